using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows that a new manager waits to be introduced.</summary>
public sealed class StationNewManagerBillboardController
{
    /// <param name="station">One that has a manager.</param>
    public StationNewManagerBillboardController(IStationModel station, StationBillboards billboards, IStationUpgradePanelModel panel)
    {
        var manager = station.ManagerModel!;
        billboards.ShowWhile(
            station.UnlockModel.IsUnlocked.CombineUsingAnd(manager.IsUnlocked, manager.DebutPerformed.Negate()), station,
            place => new StationNewManagerBillboardView(place, manager.Id), () => panel.OpenAt(station.StationType, station.Id));
    }
}
