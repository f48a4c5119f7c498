/*
 * Carries out the changes of scene and publishes their state. Each change runs inside Change,
 * which tidies up after a failure; Leave announces where it goes and Arrive records that it is
 * there. Levels are built by LoadLevelScene, which first takes down the old one held in
 * loadedLevelScene. Steps without which there is no game go through ForgetLaunchStep, while level
 * changes hand their failure to the caller.
 */
using System.Reactive.Subjects;
using Dazidiro.Balance;

namespace Dazidiro.Frame;

public sealed class SceneManagementService(
    ILogger logger, ISceneManager sceneManager, IScenesEventBus scenesEventBus, ILoadingScreenModel loadingScreenModel,
    ISceneSwitchTrackingService sceneSwitches)
    : ISceneManagementService, ISceneLoadState, ILevelSwitchAnalyticsEventSource
{
    readonly ReactiveProperty<bool> isLoading = new(false), isReloadingSavegame = new(false);
    readonly ReactiveProperty<SceneId> activeScene = new(SceneId.InitScene);
    readonly ReactiveProperty<LevelId> activeLevel = new(LevelId.None);
    readonly Subject<LevelSwitchAnalyticsEvent> onLevelChanged = new();
    /// <summary>
    /// Null while no level is there, also between the old one and the next; activeLevel keeps its
    /// value then.
    /// </summary>
    LevelScene? loadedLevelScene;

    public IReadOnlyReactiveProperty<bool> IsLoading => isLoading;
    public IReadOnlyReactiveProperty<SceneId> ActiveScene => activeScene;
    public IReadOnlyReactiveProperty<LevelId> ActiveLevel => activeLevel;
    public IReadOnlyReactiveProperty<bool> IsReloading => isReloadingSavegame;
    public IObservable<LevelSwitchAnalyticsEvent> OnLevelChanged => onLevelChanged;

    public void InitializeGame() => Change(async () =>
    {
        Leave(to: SceneId.GameRootScene);
        await sceneManager.LoadSceneAsync(SceneId.GameRootScene);
        // Comes after the root scene is loaded, so a failed load leaves the init scene standing.
        await sceneManager.UnloadSceneAsync(SceneId.InitScene);
        Arrive(SceneId.GameRootScene);
    }).ForgetLaunchStep();

    public void LoadGame() => Change(LoadGameScene).ForgetLaunchStep();

    public Task LoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask) => Change(async () =>
    {
        isLoading.Value = true;
        sceneSwitches.IncrementSwitchCount();
        // Must come after the count, which the analytics read during this call, and before the
        // load, which clears the level it comes from.
        onLevelChanged.OnNext(new(loadedLevelScene?.Id ?? LevelId.None, levelId));
        Leave(to: SceneId.LevelScene);
        await (loadingScreenType == LoadingScreenType.None ? Load() : loadingScreenModel.ShowOrEnqueueLoadingScreen(loadingScreenType, Load));

        async Task Load()
        {
            await LoadLevelScene(levelId);
            // Arrive has already run, so IsLoading is false during this task. If it fails, the
            // level stays loaded and active.
            if (additionalLoadingTask is not null) await additionalLoadingTask();
        }
    });

    public async Task ReloadLevel()
    {
        if (loadedLevelScene is not { Id: var levelId })
        {
            logger.Error("[SCENES] Cannot Reload Scene {0} from {1}", SceneId.LevelScene, activeScene.Value);
            return;
        }
        Leave(to: SceneId.LevelScene);
        await LoadLevel(levelId, LoadingScreenType.WexelPeek, null);
    }

    public void ReloadSavegame()
    {
        if (!sceneManager.IsSceneLoaded(SceneId.LevelScene))
        {
            logger.Error("[SCENES] Cannot Reload Savegame from {0}", activeScene.Value);
            return;
        }
        isReloadingSavegame.Value = isLoading.Value = true;
        Change(() => loadingScreenModel.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, async () =>
        {
            // The level goes first because it plays inside the game scene.
            await UnloadLevelScene();
            await sceneManager.UnloadSceneAsync(SceneId.GameScene);
            // LoadGameScene announces the active scene as the one being left, so it has to be the
            // root scene by now.
            activeScene.Value = SceneId.GameRootScene;
            await LoadGameScene();
            isReloadingSavegame.Value = false;
            // Holds the loading screen until the level is there. That level must not be loaded
            // with a screen of its own: its request would queue behind this one, and both would
            // wait for ever.
            await Wait.Until(() => activeScene.Value == SceneId.LevelScene); // the game scene loads it by itself
        })).ForgetLaunchStep();
    }

    /// <summary>
    /// Without a level only the unloading is skipped; the change is still announced and ends in the
    /// game scene.
    /// </summary>
    public Task UnloadCurrentLevelScene(LoadingScreenType loadingScreenType) => Change(async () =>
    {
        Leave(to: SceneId.GameScene);
        await UnloadLevelScene();
        Arrive(SceneId.GameScene);
    });

    async Task LoadGameScene()
    {
        Leave(to: SceneId.GameScene);
        await sceneManager.LoadSceneAsync(SceneId.GameScene);
        Arrive(SceneId.GameScene);
    }

    async Task LoadLevelScene(LevelId levelId)
    {
        await UnloadLevelScene();
        loadedLevelScene = await sceneManager.LoadLevelSceneAsync(levelId);
        activeLevel.Value = levelId;
        Arrive(SceneId.LevelScene);
    }

    async Task UnloadLevelScene()
    {
        if (loadedLevelScene is not { } leaving) return;
        // Cleared before the wait, so that a level whose unloading fails counts as gone and isn't
        // unloaded again.
        loadedLevelScene = null;
        await sceneManager.UnloadLevelSceneAsync(leaving);
    }

    void Leave(SceneId to)
    {
        isLoading.Value = true;
        // The active scene is still the old one here, which gives the event its origin.
        scenesEventBus.Publish(new(activeScene.Value, to));
    }

    void Arrive(SceneId scene)
    {
        // Set before loading ends, so whoever hears of the end already reads the new scene.
        activeScene.Value = scene;
        isLoading.Value = false;
    }

    /// <summary>A change that fails is over, too: the state says what is left, so that the next one can begin there.</summary>
    async Task Change(Func<Task> change)
    {
        try
        {
            await change();
        }
        catch
        {
            // If the old level was taken down and the new one failed, only the game scene is left.
            // If the failure came before the unloading, the old level is still there and stays
            // active.
            if (activeScene.Value == SceneId.LevelScene && loadedLevelScene is null) activeScene.Value = SceneId.GameScene;
            isReloadingSavegame.Value = isLoading.Value = false;
            throw;
        }
    }
}
