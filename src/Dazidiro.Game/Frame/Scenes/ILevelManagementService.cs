namespace Dazidiro.Frame;

/// <summary>The one way from level to level.</summary>
public interface ILevelManagementService
{
    /// <summary>The level of the last request that was accepted, from before it is there.</summary>
    IReadOnlyReactiveProperty<LevelId> CurrentLoadedLevelId { get; }
    bool IsLevelLoading { get; }

    /// <summary>
    /// Loads a level, or reloads it if it is the current one. False and nothing else while another request runs. A reload
    /// has its own loading screen and no additional task.
    /// </summary>
    Task<bool> TryLoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask = null);

    Task UnloadCurrentLevel(LoadingScreenType loadingScreenType);
}
