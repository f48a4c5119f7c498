/*
 * Goes through the stations once, in its constructor, and has the factory create the billboard
 * controllers each one needs.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Lets every station tell when somebody waits there for the player.</summary>
public sealed class StationBillboardCollectionController
{
    public StationBillboardCollectionController(IAllStationsCollectionModel stations, CustomFactory factory)
    {
        foreach (var station in stations.All)
        {
            // A manager already introduced at this moment gets no controller. Both tests may hold,
            // so a garage can get two.
            if (station.ManagerModel is { DebutPerformed.Value: false }) factory.Create<StationNewManagerBillboardController>(station);
            if (station is GarageStationModel) factory.Create<GarageStationSuperTruckBillboardController>(station);
        }
    }
}
