namespace Dazidiro.Frame;

/// <summary>
/// Takes the game from scene to scene: the init scene, the root scene, beside it the game scene, and in that one level at
/// a time. Levels are changed through <see cref="ILevelManagementService"/>, which keeps changes from overlapping.
/// </summary>
public interface ISceneManagementService
{
    /// <summary>A change is on its way.</summary>
    IReadOnlyReactiveProperty<bool> IsLoading { get; }
    IReadOnlyReactiveProperty<SceneId> ActiveScene { get; }

    /// <summary>The last level that was loaded, also after it has been left.</summary>
    IReadOnlyReactiveProperty<LevelId> ActiveLevel { get; }

    /// <summary>The game is being built anew from the savegame.</summary>
    IReadOnlyReactiveProperty<bool> IsReloading { get; }

    /// <summary>From the init scene to the root scene.</summary>
    void InitializeGame();

    void LoadGame();

    /// <summary>Leaves the level that is there, if any, and loads another.</summary>
    /// <param name="levelId">Names the level's file.</param>
    /// <param name="loadingScreenType">With none, the change is seen.</param>
    /// <param name="additionalLoadingTask">Runs after the level is there, behind the loading screen if there is one.</param>
    Task LoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask);

    Task ReloadLevel();

    /// <summary>Builds the game scene anew, and with it everything that came from the savegame.</summary>
    void ReloadSavegame();

    /// <summary>Back to the bare game scene.</summary>
    Task UnloadCurrentLevelScene(LoadingScreenType loadingScreenType);
}
