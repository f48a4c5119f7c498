namespace Dazidiro.Frame;

public sealed class LevelManagementService(ISceneManagementService sceneManagementService, IDisposer disposer) : ILevelManagementService
{
    readonly ReactiveProperty<LevelId> currentLoadedLevel = new ReactiveProperty<LevelId>(LevelId.None).AddTo(disposer);
    bool isLevelLoaded;

    public IReadOnlyReactiveProperty<LevelId> CurrentLoadedLevelId => currentLoadedLevel;
    public bool IsLevelLoading { get; private set; }

    public async Task<bool> TryLoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask)
    {
        if (IsLevelLoading) return false;
        IsLevelLoading = true;
        try
        {
            var isReload = isLevelLoaded && levelId == currentLoadedLevel.Value;
            isLevelLoaded = false; // if the way fails, the old level may be gone
            currentLoadedLevel.Value = levelId;
            await (isReload ? sceneManagementService.ReloadLevel() : sceneManagementService.LoadLevel(levelId, loadingScreenType, additionalLoadingTask));
            isLevelLoaded = true;
            return true;
        }
        finally
        {
            IsLevelLoading = false;
        }
    }

    public async Task UnloadCurrentLevel(LoadingScreenType loadingScreenType)
    {
        await sceneManagementService.UnloadCurrentLevelScene(loadingScreenType);
        isLevelLoaded = false;
    }
}
