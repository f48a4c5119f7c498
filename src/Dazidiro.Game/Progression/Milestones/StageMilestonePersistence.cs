/*
 * Holds the two milestone counters of each stage as reactive properties that write their changes
 * back into the stage's savegame record. The collection hands out the persistence of a stage by
 * its id and can drop the records of one stage.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>Which milestones of a stage are reached and paid; -1 before the first.</summary>
public interface IStageMilestonePersistence : IPerStagePersistence<StageMilestoneSavegame>
{
    IReactiveProperty<int> HighestCompletedMilestoneId { get; }
    IReactiveProperty<int> HighestClaimedMilestoneId { get; }
}

public sealed class StageMilestonePersistence : AbstractPersistence, IStageMilestonePersistence
{
    public StageMilestonePersistence(StageMilestoneSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Savegame = savegame;
        // Starts from the saved number, and the callback takes later changes back to the record.
        // Code has to set the property and not the savegame, because the property would not hear
        // of a change made there.
        HighestCompletedMilestoneId = CreateSyncedProperty(savegame.HighestCompletedMilestoneId, value => savegame.HighestCompletedMilestoneId = value);
        HighestClaimedMilestoneId = CreateSyncedProperty(savegame.HighestClaimedMilestoneId, value => savegame.HighestClaimedMilestoneId = value);
    }

    public StageMilestoneSavegame Savegame { get; }
    public StageId StageId => Savegame.StageId;
    public IReactiveProperty<int> HighestCompletedMilestoneId { get; }
    public IReactiveProperty<int> HighestClaimedMilestoneId { get; }
}

public interface IMilestoneCollectionPersistence
{
    IStageMilestonePersistence GetOrAdd(StageId stageId);
    void RemoveAll(Predicate<StageMilestoneSavegame> predicate);
}

public sealed class MilestoneCollectionPersistence(
    MilestoneCollectionSavegame savegame, IFactory<StageMilestoneSavegame, StageMilestonePersistence> factory, IDisposer disposer)
    : PerStageCollectionPersistenceWrapper<IStageMilestonePersistence, StageMilestoneSavegame>(savegame, factory, disposer), IMilestoneCollectionPersistence,
        IStageRecords
{
    /// <summary>
    /// The lambda fits only the inherited overload that takes a predicate, so this does not call
    /// itself.
    /// </summary>
    public void RemoveAll(StageId stageId) => RemoveAll(record => record.StageId == stageId);
    /// <summary>
    /// Sets the stage alone; both counters begin with whatever the savegame class gives them.
    /// </summary>
    protected override StageMilestoneSavegame CreateSavegame(StageId stageId) => new() { StageId = stageId };
}
