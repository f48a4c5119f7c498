using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Cheats;

/// <summary>Trains everybody at once, sends workers where there is a place, and gives every garage the classic that carries most there.</summary>
public sealed class SensibleEmployer(
    IAllStationsCollectionModel stations, IManagerCollectionModel managers, ISuperTruckCollectionModel classics, ISuperTruckAssignmentRegistry assignments,
    ITruckCollectionModel trucks, IStatPredictorRegistry predictors)
{
    const double WorkerShare = 0.3; // of the price of a station's next level

    public void LookRound()
    {
        foreach (var helper in managers.Managers.Value.Concat(classics.Trucks.Value))
        {
            helper.UpgradeModel.TryPromote();
            helper.UpgradeModel.TryUpgrade();
        }
        foreach (var station in stations.All)
        {
            station.WorkersModel?.AssignWorker();
            if (station.UpgradeModel.CanUpgradeFriction.Value
                && station.UpgradeModel.FrictionUpgradeCost.Value < WorkerShare * station.UpgradeModel.UpgradeCost.Value)
                station.UpgradeModel.TryUpgradeFriction();
        }
        foreach (var garage in stations[StationType.Garage].OfType<GarageStationModel>())
            if (garage.AssignedSuperTruckModel.Value is null && FindClassic(garage) is { } classic) assignments.Assign(garage, classic.Id);
    }

    /// <summary>Of those that have nothing to do, the one that would carry most in the place of one of the garage's trucks.</summary>
    ISuperTruckModel? FindClassic(GarageStationModel garage)
    {
        if (trucks.All.Values.FirstOrDefault(truck => truck.TruckModelId.StationId == garage.Id) is not { } truck) return null;
        var load = predictors.GetStatPredictor(new(StatOwner.Truck, truck.EntityId, StatNames.Truck.Capacity, StatCategories.Truck.Current));
        return classics.Trucks.Value.Where(classic => classic.IsUnlocked.Value && !classic.IsAssigned.Value).MaxBy(classic =>
            load.GetPredictedValueForBooster(new(StatOwner.SuperTruck, classic.Id, StatNames.Truck.Capacity, StatCategories.Truck.Current)));
    }
}
