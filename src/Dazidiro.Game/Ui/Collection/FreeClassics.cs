using System.Reactive.Linq;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

public static class FreeClassics
{
    /// <summary>Whether the garage has a free place, and some classic of the player nothing to do.</summary>
    public static IObservable<bool> WantsClassic(this GarageStationModel garage, ISuperTruckCollectionModel superTrucks) =>
        garage.AssignedSuperTruckModel.Select(classic => classic is null).CombineUsingAnd(
            superTrucks.Trucks.Select(trucks => trucks.Select(truck => truck.IsUnlocked.CombineUsingAnd(truck.IsAssigned.Negate())).CombineUsingOr()).Switch())
            .DistinctUntilChanged();
}
