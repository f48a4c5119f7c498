namespace Dazidiro.Frame;

public sealed class LevelManagementService(ISceneManagementService sceneManagementService, ILoadingScreenModel loadingScreen, IDisposer disposer)
    : ILevelManagementService
{
    readonly ReactiveProperty<LevelId> currentLoadedLevel = new ReactiveProperty<LevelId>(LevelId.None).AddTo(disposer);
    readonly CancellationToken end = disposer.CreateCancellationTokenSource().Token;
    bool isLevelLoaded, isChanging, isWaiting;
    int changes;

    public IReadOnlyReactiveProperty<LevelId> CurrentLoadedLevelId => currentLoadedLevel;
    public bool IsLevelLoading => isChanging || isWaiting;

    public async Task<bool> TryLoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask)
    {
        if (loadingScreenType == LoadingScreenType.None) return await TryChange(levelId, additionalLoadingTask, isBehindScreen: false);
        if (IsLevelLoading) return false;
        // Whoever waits for the loading screen doesn't keep the one who has it from loading: else both would wait for ever.
        var (before, hasLoaded) = (changes, false);
        isWaiting = true;
        try
        {
            await loadingScreen.ShowOrEnqueueLoadingScreen(loadingScreenType, async () =>
            {
                // Else the player has gone elsewhere, or plays another of his games.
                if (changes == before && !end.IsCancellationRequested) hasLoaded = await TryChange(levelId, additionalLoadingTask, isBehindScreen: true);
                isWaiting = false; // while the screen fades he may already want to go on
            });
            return hasLoaded;
        }
        finally
        {
            isWaiting = false;
        }
    }

    public async Task UnloadCurrentLevel(LoadingScreenType loadingScreenType)
    {
        changes++;
        await sceneManagementService.UnloadCurrentLevelScene(loadingScreenType);
        isLevelLoaded = false;
    }

    async Task<bool> TryChange(LevelId levelId, Func<Task>? additionalLoadingTask, bool isBehindScreen)
    {
        if (isChanging) return false;
        isChanging = true;
        changes++;
        try
        {
            var isReload = isLevelLoaded && levelId == currentLoadedLevel.Value;
            isLevelLoaded = false; // if the way fails, the old level may be gone
            currentLoadedLevel.Value = levelId;
            await (isReload && !isBehindScreen ? sceneManagementService.ReloadLevel()
                : sceneManagementService.LoadLevel(levelId, LoadingScreenType.None, isReload ? null : additionalLoadingTask));
            isLevelLoaded = true;
            return true;
        }
        finally
        {
            isChanging = false;
        }
    }
}
