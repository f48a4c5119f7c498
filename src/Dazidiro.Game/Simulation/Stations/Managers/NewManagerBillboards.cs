/*
 * Watches each station whose manager has not had his debut, and keeps a billboard at its sign
 * while the station is open, the manager unlocked and the debut still to come. A click on it opens
 * the upgrade panel at that station.
 */
using Dazidiro.App;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>Shows where a new manager waits to be introduced.</summary>
public sealed class NewManagerBillboards
{
    public NewManagerBillboards(LevelWorld level, IAllStationsCollectionModel stations, IStationUpgradePanelModel panel, YardOverlay overlay, IDisposer disposer)
    {
        foreach (var station in stations.All)
        {
            // The pattern also fails on null, which skips stations without a manager.
            if (station.ManagerModel is not { DebutPerformed.Value: false } manager) continue;
            NewManagerBillboard? billboard = null;
            station.UnlockModel.IsUnlocked.CombineUsingAnd(manager.IsUnlocked, manager.DebutPerformed.Negate()).Subscribe(isNew =>
            {
                // Has to come before the variable is overwritten, else nothing could send the
                // former billboard away.
                billboard?.Leave();
                billboard = isNew ? overlay.Marks.Add(new NewManagerBillboard(level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!, manager.Id)) : null;
                billboard?.Button.OnClickAsObservable().Subscribe(() => panel.OpenAt(station.StationType, station.Id)).AddTo(billboard.Lifetime);
            }).AddTo(disposer);
        }
    }
}
