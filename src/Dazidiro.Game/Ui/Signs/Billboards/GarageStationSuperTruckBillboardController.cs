using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows that a garage has a place for a classic that has nothing to do.</summary>
public sealed class GarageStationSuperTruckBillboardController
{
    public GarageStationSuperTruckBillboardController(
        GarageStationModel garage, StationBillboards billboards, ISuperTruckCollectionModel superTrucks, IFeatureUnlockCollectionModel features,
        ITruckAssignmentPanelModel panel) =>
        billboards.ShowWhile(
            garage.AsksForClassic(superTrucks, features), garage, place => new GarageStationSuperTruckAssignableView(place, garage.Id),
            () => panel.OpenFor(garage));
}
