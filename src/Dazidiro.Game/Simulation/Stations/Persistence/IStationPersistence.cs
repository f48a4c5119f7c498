namespace Dazidiro.Simulation;

/// <summary>The stored state of one station. What is set here is in its record at once.</summary>
public interface IStationPersistence
{
    StationType StationType { get; }
    int Id { get; }

    /// <summary>0 while the station is locked.</summary>
    IReactiveProperty<int> Level { get; }

    /// <summary>The level of its workers.</summary>
    IReactiveProperty<int> FrictionLevel { get; }

    IReactiveProperty<bool> IsUnlocked { get; }
    IReactiveProperty<int> AssignedWorkers { get; }

    /// <summary>Its first worker comes by himself, but only once.</summary>
    IReactiveProperty<bool> HasAutoAssignedWorkerOnUnlock { get; }
}

/// <summary>The stations of one kind in a level.</summary>
public interface IStationCollectionPersistence
{
    /// <summary>A station without a record gets one.</summary>
    IStationPersistence this[int id] { get; }

    IReadOnlyCollection<IStationPersistence> All { get; }

    /// <summary>What is stored for stations that the level does not have stays for a newer game, which may have them.</summary>
    void LeaveUnknownAlone(int stationsCount);
}
