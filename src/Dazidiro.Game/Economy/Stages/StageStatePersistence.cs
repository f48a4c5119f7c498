/*
 * Wraps the savegame record of one stage so that it can be read and observed. The three flags
 * write back through their callbacks, while session, idle cash and super truck assignments get
 * persistences of their own over parts of the record. These hold on to the objects they were
 * given, so putting a new object into the record would cut them off from it.
 */
using Dazidiro.Savegames;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

public interface IStageStatePersistence : IPerStagePersistence<StageStateSavegame>
{
    IReactiveProperty<bool> IsUnlocked { get; }
    IReactiveProperty<bool> IsCompleted { get; }
    IReactiveProperty<bool> IsFirstVisit { get; }
    IDurationPersistence Session { get; }
    IIdleCashPersistence IdleCash { get; }
    ISuperTruckAssignmentPersistence SuperTruckAssignments { get; }
}

public sealed class StageStatePersistence : AbstractPersistence, IStageStatePersistence
{
    public StageStatePersistence(StageStateSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Savegame = savegame;
        IsUnlocked = CreateSyncedProperty(savegame.IsUnlocked, value => savegame.IsUnlocked = value);
        IsCompleted = CreateSyncedProperty(savegame.IsCompleted, value => savegame.IsCompleted = value);
        IsFirstVisit = CreateSyncedProperty(savegame.IsFirstVisit, value => savegame.IsFirstVisit = value);
        Session = new DurationPersistence(savegame.SessionSavegame, disposer);
        IdleCash = new IdleCashPersistence(savegame.IdleCashSavegame, disposer);
        SuperTruckAssignments = new SuperTruckAssignmentPersistence(savegame.SuperTruckAssignmentCollectionSavegame);
    }

    /// <summary>
    /// StageStateCollectionPersistence.RemoveAll tests this record with its predicate.
    /// </summary>
    public StageStateSavegame Savegame { get; }
    /// <summary>
    /// Serves as the key in StageStateCollectionPersistence, so it must not change once the record
    /// is wrapped.
    /// </summary>
    public StageId StageId => Savegame.StageId;
    public IReactiveProperty<bool> IsUnlocked { get; }
    public IReactiveProperty<bool> IsCompleted { get; }
    public IReactiveProperty<bool> IsFirstVisit { get; }
    public IDurationPersistence Session { get; }
    public IIdleCashPersistence IdleCash { get; }
    public ISuperTruckAssignmentPersistence SuperTruckAssignments { get; }
}
