namespace Dazidiro.Frame;

/// <summary>Builds scenes up and takes them down. Each is a context of its own below the one it plays in.</summary>
public interface ISceneManager
{
    bool IsSceneLoaded(SceneId scene);

    /// <summary>Starts in a later frame, so that a loading screen is seen before the work begins.</summary>
    Task LoadSceneAsync(SceneId scene);

    /// <summary>Ends the scene and all that was loaded below it.</summary>
    Task UnloadSceneAsync(SceneId scene);

    /// <inheritdoc cref="LoadSceneAsync"/>
    Task<LevelScene> LoadLevelSceneAsync(LevelId levelId);

    Task UnloadLevelSceneAsync(LevelScene levelScene);
}
