using Dazidiro.Economy;

namespace Dazidiro.Simulation;

/// <summary>Sends the classics back to the garages for which they worked when the level was left.</summary>
public sealed class SuperTruckAssignmentModel
{
    public SuperTruckAssignmentModel(
        GarageStationCollectionModel garages, ISuperTruckCollectionModel superTrucks, ISuperTruckAssignmentRegistryInitializer registry,
        IStageStateCollectionPersistence stages, ICurrentStage currentStage, IDisposer disposer)
    {
        var persistence = stages[currentStage.CurrentId.Value].SuperTruckAssignments;
        // A classic that the balance does not know, or whose garage is gone, keeps its record and stays away.
        var stored = persistence.All.Where(record => superTrucks[record.SuperTruckId] is not null && record.GarageId >= 0 && record.GarageId < garages.Models.Count);
        registry.Populate(stored.Select(record => new SuperTruckAssignment(record.SuperTruckId, garages.Models[record.GarageId], CustomLifecycle.Create(disposer))), persistence);
        disposer.OnDisposal(registry.Reset);
    }
}
