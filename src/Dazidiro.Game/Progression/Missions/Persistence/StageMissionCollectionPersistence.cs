/*
 * Keeps the mission progress of the stages, one collection for each, and finds it by the stage's
 * id. The provider on top adds the current stage, so that code which counts or completes missions
 * need not name one.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

public interface IStageMissionCollectionPersistence
{
    IMissionProgressCollectionPersistence GetOrAdd(StageId stageId);
    void RemoveAll(Predicate<MissionProgressCollectionSavegame> predicate);
}

public sealed class StageMissionCollectionPersistence(
    StageMissionCollectionSavegame savegame, IFactory<MissionProgressCollectionSavegame, MissionProgressCollectionPersistence> factory, IDisposer disposer)
    : PerStageCollectionPersistenceWrapper<IMissionProgressCollectionPersistence, MissionProgressCollectionSavegame>(savegame, factory, disposer),
        IStageMissionCollectionPersistence, ICompletedMissions, IStageRecords
{
    /// <summary>
    /// Goes through GetOrAdd, so asking about a stage without a record begins one.
    /// </summary>
    public IReadOnlyReactiveCollection<int> Of(StageId stageId) => GetOrAdd(stageId).CompletedMissions;
    /// <summary>
    /// Progress and completed missions lie in the same record, so both go together.
    /// </summary>
    public void RemoveAll(StageId stageId) => RemoveAll(record => record.StageId == stageId);
    protected override MissionProgressCollectionSavegame CreateSavegame(StageId stageId) => new() { StageId = stageId };
}

public interface IStageMissionPersistenceProvider
{
    /// <summary>Of the stage that is being played at this moment.</summary>
    IMissionProgressCollectionPersistence Current { get; }
}

public sealed class StageMissionPersistenceProvider(ICurrentStage currentStage, IStageMissionCollectionPersistence missions) : IStageMissionPersistenceProvider
{
    /// <summary>
    /// Looked up at each access and so follows a change of stage. Several steps that belong to one
    /// stage should keep the result in a local, as CompleteMission does.
    /// </summary>
    public IMissionProgressCollectionPersistence Current => missions.GetOrAdd(currentStage.CurrentId.Value);
}
