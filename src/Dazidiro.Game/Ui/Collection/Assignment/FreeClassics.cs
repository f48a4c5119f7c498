using System.Reactive.Linq;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

public static class FreeClassics
{
    const int CalmFrames = 5;

    /// <summary>Whether the garage has a free place, and some classic of the player nothing to do.</summary>
    public static IObservable<bool> WantsClassic(this GarageStationModel garage, ISuperTruckCollectionModel superTrucks) =>
        garage.AssignedSuperTruckModel.Select(classic => classic is null).CombineUsingAnd(
            superTrucks.Trucks.Select(trucks => trucks.Select(truck => truck.IsUnlocked.CombineUsingAnd(truck.IsAssigned.Negate())).CombineUsingOr()).Switch())
            .DistinctUntilChanged();

    /// <summary>Whether the garage asks for one over the yard. It is calm while one takes another's place.</summary>
    public static IObservable<bool> AsksForClassic(
        this GarageStationModel garage, ISuperTruckCollectionModel superTrucks, IFeatureUnlockCollectionModel features) =>
        garage.UnlockModel.IsUnlocked.CombineUsingAnd(features[FeatureId.TruckCollection].IsUnlocked, garage.WantsClassic(superTrucks))
            .ThrottleFrame(CalmFrames).DistinctUntilChanged();
}
