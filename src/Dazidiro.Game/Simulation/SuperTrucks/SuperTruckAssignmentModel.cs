using Dazidiro.Economy;

namespace Dazidiro.Simulation;

/// <summary>Sends the classics back to the garages for which they worked when the level was left.</summary>
public sealed class SuperTruckAssignmentModel
{
    public SuperTruckAssignmentModel(
        GarageStationCollectionModel garages, ISuperTruckCollectionModel superTrucks, ISuperTruckAssignmentRegistryInitializer registry,
        IStageStateCollectionPersistence stages, ICurrentStage currentStage, ILogger logger, IDisposer disposer)
    {
        var persistence = stages[currentStage.CurrentId.Value].SuperTruckAssignments;
        foreach (var lost in persistence.All.Where(record => record.GarageId < 0 || record.GarageId >= garages.Models.Count).ToArray())
        {
            persistence.ResetAssignment(lost.SuperTruckId);
            logger.Error("Classic {0} worked for garage {1}, which the level no longer has", lost.SuperTruckId, lost.GarageId);
        }
        // A classic that the balance does not know keeps its record and stays away.
        var stored = persistence.All.Where(record => superTrucks.HasTruck(record.SuperTruckId));
        registry.Populate(stored.Select(record =>
            new SuperTruckAssignment(record.SuperTruckId, garages.Models[record.GarageId], CustomLifecycle.Create(disposer))), persistence);
        disposer.OnDisposal(registry.Reset);
    }
}
