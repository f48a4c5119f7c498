using System.Reactive.Linq;

namespace Dazidiro.Simulation;

/// <summary>A classic that works for a garage.</summary>
/// <param name="Lifecycle">What exists only because of it: the truck that drives, the strength that it lends.</param>
public sealed record SuperTruckAssignment(int SuperTruckId, IStationModel StationModel, ICustomLifecycle Lifecycle);

/// <summary>Which classic works for which garage of the level that is being played. A garage has room for one.</summary>
public interface ISuperTruckAssignmentRegistry
{
    /// <summary>Whoever was in this garage leaves it, and the classic leaves the garage in which it was.</summary>
    void Assign(IStationModel stationModel, int superTruckId);

    /// <summary>Nothing happens if it is not assigned.</summary>
    void Unassign(int superTruckId);

    /// <summary>The assignment of this garage, or of this classic, or null; now and whenever it changes.</summary>
    IObservable<SuperTruckAssignment?> ObserveFor(IStationModel stationModel);

    /// <inheritdoc cref="ObserveFor(IStationModel)"/>
    IObservable<SuperTruckAssignment?> ObserveFor(int superTruckId);
}

/// <summary>A level fills it when it starts and empties it when it ends.</summary>
public interface ISuperTruckAssignmentRegistryInitializer
{
    void Populate(IEnumerable<SuperTruckAssignment> stored, ISuperTruckAssignmentPersistence persistence);
    void Reset();
}

public sealed class SuperTruckAssignmentRegistry(IDisposer disposer) : ISuperTruckAssignmentRegistry, ISuperTruckAssignmentRegistryInitializer
{
    readonly ReactiveCollection<SuperTruckAssignment> assignments = new ReactiveCollection<SuperTruckAssignment>().AddTo(disposer);
    ISuperTruckAssignmentPersistence? persistence;

    public void Assign(IStationModel stationModel, int superTruckId)
    {
        if (assignments.FindByColumn(assignment => assignment.StationModel.Id, stationModel.Id) is { } previous) Unassign(previous.SuperTruckId);
        Unassign(superTruckId);
        persistence!.CreateAssignment(superTruckId, stationModel.Id);
        assignments.Add(new(superTruckId, stationModel, CustomLifecycle.Create(disposer)));
    }

    public void Unassign(int superTruckId)
    {
        if (assignments.FindByColumn(assignment => assignment.SuperTruckId, superTruckId) is not { } assignment) return;
        assignment.Lifecycle.Reset();
        persistence!.ResetAssignment(superTruckId);
        assignments.Remove(assignment);
    }

    public IObservable<SuperTruckAssignment?> ObserveFor(IStationModel stationModel) => Observe(assignment => assignment.StationModel.Id == stationModel.Id);
    public IObservable<SuperTruckAssignment?> ObserveFor(int superTruckId) => Observe(assignment => assignment.SuperTruckId == superTruckId);

    public void Populate(IEnumerable<SuperTruckAssignment> stored, ISuperTruckAssignmentPersistence persistence)
    {
        this.persistence = persistence;
        foreach (var assignment in stored) assignments.Add(assignment);
    }

    public void Reset()
    {
        foreach (var assignment in assignments) assignment.Lifecycle.Reset();
        assignments.Clear();
    }

    IObservable<SuperTruckAssignment?> Observe(Func<SuperTruckAssignment, bool> isMeant) =>
        assignments.ObserveCountChanged(true).Select(_ => assignments.FirstOrDefault(isMeant)).DistinctUntilChanged();
}
