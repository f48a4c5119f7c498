/*
 * Loads the level of the player's current stage and reports progress on the launch event bus.
 * Remote content, quorrel content and stage balance are awaited in that order before the level is
 * loaded, and the orlicket runner starts only once the level is there. The last milestone waits
 * for the convergence tracker to finish.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Stats;
using Dazidiro.Tutorial;

namespace Dazidiro.App;

/// <summary>Brings the player back to the junkyard in which he is, and waits until its economy has settled.</summary>
public sealed class GameSceneInitializer(
    ISceneManagementService sceneManagementService, ILevelManagementService levelManagementService, ICurrentStage currentStage, StagesConfig stagesConfig,
    IRemoteContentInitializer remoteContentInitializer, IQuorrelContentSetupService quorrelContentSetupService, IStageBalanceService stageBalanceService,
    GameLaunchProgressEventBus gameLaunchProgressEventBus, IOrlicketRunner orlicketRunner, IOrlicketConvergeTracker orlicketConvergeTracker, ILogger logger,
    IAnimatedComicResolver comic, ITutorialCollectionPersistence tutorials, UnattendedSession? unattended = null)
    : IInitializable
{
    public void Initialize()
    {
        // The comic is not awaited, so loading goes on behind it. An unattended session or a
        // completed first tutorial skips it.
        if (unattended is null && !tutorials[TutorialId.StartGame].IsCompleted.Value) comic.Show().Forget();
        var stageId = currentStage.CurrentId.Value;
        // A stage for which no level is found falls back to Dazidiro_0.
        LoadLevel(stageId, stagesConfig.FindLevelId(stageId, logger) ?? LevelId.Dazidiro_0).ForgetLaunchStep();
    }

    async Task LoadLevel(StageId stageId, LevelId levelId)
    {
        await Wait.Until(() => !sceneManagementService.IsLoading.Value); // this scene is still on its way
        await remoteContentInitializer.Initialize();
        await quorrelContentSetupService.Setup();
        await stageBalanceService.ApplyStageBalance(stageId);
        while (!await levelManagementService.TryLoadLevel(levelId, LoadingScreenType.None)) await Wait.Frames(1);
        // Reached only after TryLoadLevel has returned true; until then it is asked again each
        // frame, without limit.
        gameLaunchProgressEventBus.Publish(GameLaunchProgressMilestone.LevelLoaded);
        orlicketRunner.Start();
        await Wait.Frames(2);
        await orlicketConvergeTracker.StartTracking();
        gameLaunchProgressEventBus.Publish(GameLaunchProgressMilestone.OrlicketSystemConverged);
    }
}
