/*
 * Wraps the stored record of a station in reactive properties, so that models can watch its values
 * and each change is written back to the record. The abstract base reads the record once, while it
 * is built, and gives every property the setter of its field. The derived classes name their
 * station type, and the recycling station adds the item it makes. After construction, changes have
 * to go through the properties: what is written directly into the record does not reach them.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public abstract class AbstractStationPersistence : AbstractPersistence, IStationPersistence
{
    protected AbstractStationPersistence(AbstractStationSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Id = savegame.Id;
        var lowest = savegame.IsUnlocked ? 1 : 0; // below it a station could never be upgraded again
        // An unlocked station stored with level 0 starts at 1, a locked one stored with -2 starts
        // at 0, and 14 stays 14 in both cases.
        Level = CreateSyncedProperty(Math.Max(lowest, savegame.Level), value => savegame.Level = value);
        // The same lower limit holds for the workers, as StationUnlockModel sets both levels to 1
        // when the station is bought.
        FrictionLevel = CreateSyncedProperty(Math.Max(lowest, savegame.FrictionLevel), value => savegame.FrictionLevel = value);
        IsUnlocked = CreateSyncedProperty(savegame.IsUnlocked, value => savegame.IsUnlocked = value);
        AssignedWorkers = CreateSyncedProperty(savegame.AssignedWorkers, value => savegame.AssignedWorkers = value);
        // Stored, so that the first worker is not sent again after loading; AbstractStationModel
        // hands this property to IfTrueForTheFirstTime.
        HasAutoAssignedWorkerOnUnlock = CreateSyncedProperty(savegame.HasAutoAssignedWorkerOnUnlock, value => savegame.HasAutoAssignedWorkerOnUnlock = value);
    }

    /// <summary>
    /// The overrides return constants and need no state, so the type can be read at any time, even
    /// during construction.
    /// </summary>
    public abstract StationType StationType { get; }
    public int Id { get; }
    public IReactiveProperty<int> Level { get; }
    public IReactiveProperty<int> FrictionLevel { get; }
    public IReactiveProperty<bool> IsUnlocked { get; }
    public IReactiveProperty<int> AssignedWorkers { get; }
    public IReactiveProperty<bool> HasAutoAssignedWorkerOnUnlock { get; }
}

// Each kind of station takes only records of its own.

public interface IPickUpStationPersistence : IStationPersistence;

/// <summary>
/// The parameter type ties this class to pick-up records, although the base would accept any
/// station's record.
/// </summary>
public sealed class PickUpStationPersistence(PickUpStationSavegame savegame, IDisposer disposer)
    : AbstractStationPersistence(savegame, disposer), IPickUpStationPersistence
{
    public override StationType StationType => StationType.PickUp;
}

public interface IDropOffStationPersistence : IStationPersistence;

public sealed class DropOffStationPersistence(DropOffStationSavegame savegame, IDisposer disposer)
    : AbstractStationPersistence(savegame, disposer), IDropOffStationPersistence
{
    public override StationType StationType => StationType.DropOff;
}

public interface IMaintenanceStationPersistence : IStationPersistence;

public sealed class MaintenanceStationPersistence(MaintenanceStationSavegame savegame, IDisposer disposer)
    : AbstractStationPersistence(savegame, disposer), IMaintenanceStationPersistence
{
    public override StationType StationType => StationType.Maintenance;
}

public interface IGarageStationPersistence : IStationPersistence;

/// <summary>
/// A garage carries the worker properties too, because the base and the interface are shared;
/// AbstractStationModel makes no workers model for it.
/// </summary>
public sealed class GarageStationPersistence(GarageStationSavegame savegame, IDisposer disposer)
    : AbstractStationPersistence(savegame, disposer), IGarageStationPersistence
{
    public override StationType StationType => StationType.Garage;
}

public interface IRecycleStationPersistence : IStationPersistence
{
    /// <summary>What the station makes; nothing until it is chosen.</summary>
    IReactiveProperty<string?> ItemName { get; }
}

public sealed class RecycleStationPersistence : AbstractStationPersistence, IRecycleStationPersistence
{
    /// <summary>
    /// The base constructor runs first, so the shared properties exist before this one is added.
    /// ItemName is taken over unchanged, null included.
    /// </summary>
    public RecycleStationPersistence(RecycleStationSavegame savegame, IDisposer disposer) : base(savegame, disposer) =>
        ItemName = CreateSyncedProperty(savegame.ItemName, value => savegame.ItemName = value);

    public override StationType StationType => StationType.Recycle;
    public IReactiveProperty<string?> ItemName { get; }
}
