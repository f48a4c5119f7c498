/*
 * Stores for each stage when its bolts were last collected, as a reactive property that writes
 * back to the savegame record. The collection supplies the record for a new stage, with a date far
 * ahead that marks it as not started.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

/// <summary>Since when bolts gather for a stage. A time that is still to come means that they have not begun.</summary>
public interface IIdleBoltPersistence : IPerStagePersistence<IdleBoltSavegame>
{
    IReactiveProperty<DateTime> LastIdleBoltCollectionTime { get; }
}

public sealed class IdleBoltPersistence : AbstractPersistence, IIdleBoltPersistence, IDisposable
{
    readonly ICustomLifecycle lifecycle;

    public IdleBoltPersistence(IdleBoltSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Savegame = savegame;
        lifecycle = CustomLifecycle.Create(disposer);
        // Bound to its own lifecycle, so that Dispose can end the write-back of this stage alone,
        // before the whole scope ends.
        LastIdleBoltCollectionTime = CreateSyncedProperty(savegame.LastIdleBoltCollectionTime, lifecycle, value => savegame.LastIdleBoltCollectionTime = value);
    }

    public IdleBoltSavegame Savegame { get; }
    public StageId StageId => Savegame.StageId;
    public IReactiveProperty<DateTime> LastIdleBoltCollectionTime { get; }

    public void Dispose() => lifecycle.Reset();
}

public interface IIdleBoltCollectionPersistence
{
    IIdleBoltPersistence GetOrAdd(StageId stageId);
    void RemoveAll(Predicate<IdleBoltSavegame> predicate);
}

public sealed class IdleBoltCollectionPersistence(
    IdleBoltCollectionSavegame savegame, IFactory<IdleBoltSavegame, IdleBoltPersistence> factory, IDisposer disposer)
    : PerStageCollectionPersistenceWrapper<IIdleBoltPersistence, IdleBoltSavegame>(savegame, factory, disposer), IIdleBoltCollectionPersistence
{
    /// <summary>
    /// Midnight of the last possible day. SpecifyKind marks it as UTC without shifting the time,
    /// which a conversion could do.
    /// </summary>
    public static readonly DateTime NotStarted = DateTime.SpecifyKind(DateTime.MaxValue.Date, DateTimeKind.Utc);

    /// <summary>
    /// The default DateTime lies in the past and would read as if bolts had been gathering since
    /// then.
    /// </summary>
    protected override IdleBoltSavegame CreateSavegame(StageId stageId) => new() { StageId = stageId, LastIdleBoltCollectionTime = NotStarted };
}
