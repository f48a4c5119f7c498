/*
 * Tracks which stage is played and in which one the game starts next time, and makes one
 * StageModel per stage on demand. The constructor first replaces a last stage that has no level,
 * then subscribes: completing the last stage moves LastStageId on, and a current stage on its
 * first visit is initialised as soon as its level is played. A last stage that is completed
 * already at the start is cleared there as well. CurrentId and LastStageId may differ, since
 * SetCurrentStage stores the stage only when told to.
 */
using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

public sealed class StageCollectionModel : IStageCollectionModel, ICheatStageCollectionModel
{
    readonly IStageStateCollectionPersistence persistence;
    readonly ILevelStateCollectionPersistence levels;
    readonly ISceneManagementService sceneManagementService;
    readonly IAttributionKitAnalyticsProvider attribution;
    readonly StagesConfig stagesConfig;
    readonly CustomFactory factory;
    readonly ILogger logger;
    readonly ICustomLifecycle firstVisit;
    readonly ReactiveProperty<StageId> currentId;
    readonly Dictionary<StageId, IStageModel> stageModels = [];

    public StageCollectionModel(
        IStageStateCollectionPersistence persistence, ILevelStateCollectionPersistence levels, ISceneManagementService sceneManagementService,
        IAttributionKitAnalyticsProvider attribution, StagesConfig stagesConfig, CustomFactory factory, ILogger logger, IDisposer disposer)
    {
        this.persistence = persistence;
        this.levels = levels;
        this.sceneManagementService = sceneManagementService;
        this.attribution = attribution;
        this.stagesConfig = stagesConfig;
        this.factory = factory;
        this.logger = logger;
        firstVisit = CustomLifecycle.Create(disposer);
        AllStageIds = [.. stagesConfig.Stages.Where(stage => stage.IsEnabled).Select(stage => stage.StageId)];
        // Must come first: the current id and the first stage model below are both made from
        // LastStageId.
        if (!stagesConfig.TryFindLevelId(persistence.LastStageId.Value, out _)) GoBackToAStageThatExists();
        currentId = new ReactiveProperty<StageId>(persistence.LastStageId.Value).AddTo(disposer);

        var lastStage = this[persistence.LastStageId.Value];
        // Switch lets go of the previous stage's flag when LastStageId changes, so only the newest
        // last stage can cause the step forward.
        persistence.LastStageId.Select(last => this[last].IsCompleted).Switch().IfSwitchedToTrue().Subscribe(_ => OnStageCompleted()).AddTo(disposer);
        currentId.Select(current => this[current].IsFirstVisit).Switch().IfTrue().Subscribe(_ => StartFirstVisit(currentId.Value)).AddTo(disposer);
        // Uses the model fetched before the subscriptions, so it is the stage the game started in,
        // whatever has happened to LastStageId since.
        if (lastStage.IsCompleted.Value) MigrateFromCompletedStage(lastStage);
    }

    public IReadOnlyList<StageId> AllStageIds { get; }
    public IReadOnlyCollection<IStageModel> AllStageModels => stageModels.Values;
    public IReadOnlyReactiveProperty<StageId> CurrentId => currentId;
    /// <summary>
    /// Looking up persistence[id] adds a record for an unknown stage, so even a read through this
    /// indexer can extend the savegame.
    /// </summary>
    public IStageModel this[StageId id] => stageModels.GetOrAdd(id, () => factory.Create<StageModel>(persistence[id]));

    public void SetCurrentStage(StageId stageId, bool persistAsLastStage)
    {
        // Stored first, so whoever reacts to CurrentId finds LastStageId up to date.
        if (persistAsLastStage) persistence.LastStageId.Value = stageId;
        currentId.Value = stageId;
    }

    /// <summary>
    /// The record stays in the persistence, so the next lookup builds a new model with the same
    /// flags.
    /// </summary>
    public void UnloadStageModel(StageId stageId) => stageModels.Remove(stageId);

    void GoBackToAStageThatExists()
    {
        // Takes the furthest enabled stage whose record is unlocked, or else the first: with three
        // stages of which two are unlocked, the second. It searches All because the indexer would
        // add records. At least one stage must be enabled, as AllStageIds[0] is evaluated in
        // either case.
        var reached = AllStageIds.LastOrDefault(id => persistence.All.Any(stage => stage.StageId == id && stage.IsUnlocked.Value), AllStageIds[0]);
        logger.Error("{0}, where the savegame ends, does not exist; the player is in {1}", persistence.LastStageId.Value, reached);
        persistence.LastStageId.Value = reached;
    }

    void StartFirstVisit(StageId stageId)
    {
        // Ends a wait for another stage's level, which would otherwise initialise that stage
        // later.
        firstVisit.Reset();
        if (stagesConfig.FindLevelId(stageId, logger) is { } levelId)
        {
            IsPlayed(levelId).IfTrue().SubscribeBlindOnce(() => InitializeStage(stageId)).AddTo(firstVisit);
            return;
        }
        logger.Critical("Can not find level for stage {0}, stage initialization executed but please check scene setup!", stageId);
        InitializeStage(stageId);
    }

    void InitializeStage(StageId stageId)
    {
        var stage = this[stageId];
        stage.Unlock();
        stage.InitializeStage();
        // Clearing this flag keeps later visits from initialising the stage and paying its start
        // cash again.
        stage.SetFirstVisitPassed();
        attribution.TrackEvent(string.Format(CultureInfo.InvariantCulture, MarketingEvent.AKDazidiroStarted.GetStringRepresentation()!, (int)stageId));
    }

    IObservable<bool> IsPlayed(LevelId levelId) => sceneManagementService.IsLoading.CombineLatest(
        sceneManagementService.ActiveScene, sceneManagementService.ActiveLevel,
        (isLoading, scene, level) => !isLoading && scene == SceneId.LevelScene && level == levelId);

    /// <summary>The last junkyard of all stays the last one.</summary>
    void OnStageCompleted()
    {
        // Moves only the stored stage; CurrentId stays until SetCurrentStage is called.
        if (stagesConfig.HasNextStage(currentId.Value)) persistence.LastStageId.Value = stagesConfig.GetNextStage(currentId.Value).StageId;
    }

    /// <summary>The game was left between the end of a stage and the beginning of the next one, which then begins at the next start.</summary>
    void MigrateFromCompletedStage(IStageModel completed)
    {
        // Without a next stage nothing is cleared, so the final stage keeps its items and records.
        if (!stagesConfig.HasNextStage(completed.StageId)) return;
        levels.ResetLevelProgress(stagesConfig.GetNextStage(completed.StageId).LevelId);
        completed.Complete();
        OnStageCompleted();
    }
}
