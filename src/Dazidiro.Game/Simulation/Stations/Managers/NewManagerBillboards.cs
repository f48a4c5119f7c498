using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>Shows where a new manager waits to be introduced.</summary>
public sealed class NewManagerBillboards
{
    public NewManagerBillboards(LevelWorld level, IAllStationsCollectionModel stations, IStationUpgradePanelModel panel, UiTree tree, IDisposer disposer)
    {
        var layer = tree[UiLayer.World].Add(new UiNode { Name = "NewManagers", Anchor = Anchor.Fill });
        disposer.OnDisposal(layer.Destroy);
        foreach (var station in stations.All)
        {
            if (station.ManagerModel is not { DebutPerformed.Value: false } manager) continue;
            NewManagerBillboard? billboard = null;
            station.UnlockModel.IsUnlocked.CombineUsingAnd(manager.IsUnlocked, manager.DebutPerformed.Negate()).Subscribe(isNew =>
            {
                billboard?.Leave();
                billboard = isNew ? layer.Add(new NewManagerBillboard(level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!, manager.Id)) : null;
                billboard?.Button.OnClickAsObservable().Subscribe(() => panel.OpenAt(station.StationType, station.Id)).AddTo(billboard.Lifetime);
            }).AddTo(disposer);
        }
    }
}
