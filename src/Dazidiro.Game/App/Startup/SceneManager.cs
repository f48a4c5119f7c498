/*
 * Keeps one composition context per loaded scene and creates, nests and disposes them. Init and
 * root contexts hang below the project, the game context below the root and the level context
 * below the game, so they must be loaded in that order. A level also owns a node in the world,
 * which is removed with it.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Frame;

namespace Dazidiro.App;

public sealed class SceneManager(Context project, Scene world) : ISceneManager, IInitializable
{
    /// <summary>
    /// Innermost takes the highest key, so the order of SceneId values must follow the nesting.
    /// </summary>
    readonly Dictionary<SceneId, Context> contexts = [];

    /// <summary>Where the newest scene lives, which sees everything above it.</summary>
    public Context Innermost => contexts.Count > 0 ? contexts[contexts.Keys.Max()] : project;

    /// <summary>The first scene comes by itself.</summary>
    public void Initialize() => LoadSceneAsync(SceneId.InitScene).Forget();

    public bool IsSceneLoaded(SceneId scene) => contexts.ContainsKey(scene);

    public async Task LoadSceneAsync(SceneId scene)
    {
        await Wait.Frames(1);
        // GameScene looks up the root context and throws if that is not loaded.
        contexts[scene] = scene switch
        {
            SceneId.InitScene => Context.Start<InitSceneInstaller>(project, "Init"),
            SceneId.GameRootScene => Context.Start<GameRootSceneInstaller>(project, "Root"),
            SceneId.GameScene => Context.Start<GameSceneInstaller>(contexts[SceneId.GameRootScene], "Game"),
            _ => throw new ArgumentOutOfRangeException(nameof(scene), scene, "Levels are loaded by their own id"),
        };
    }

    /// <summary>
    /// Unloading a scene that is not loaded does nothing.
    /// </summary>
    public Task UnloadSceneAsync(SceneId scene)
    {
        if (contexts.Remove(scene, out var context)) context.Dispose();
        return Task.CompletedTask;
    }

    public async Task<LevelScene> LoadLevelSceneAsync(LevelId levelId)
    {
        await Wait.Frames(1);
        var level = new LevelScene(levelId, world.Root.Add(new SceneNode(levelId.ToString())));
        // If the context cannot start, the node just added is destroyed again, so that a retry
        // does not leave a second one behind.
        try
        {
            contexts[SceneId.LevelScene] = Context.Start<LevelSceneInstaller>(contexts[SceneId.GameScene], level.Node.Name, level);
            return level;
        }
        catch
        {
            level.Node.Destroy();
            throw;
        }
    }

    public async Task UnloadLevelSceneAsync(LevelScene levelScene)
    {
        // The context goes first, while its nodes still exist.
        await UnloadSceneAsync(SceneId.LevelScene);
        // Works on a copy, as destroying nodes may change the list. Whatever carries
        // DontDestroyObject outlives the level.
        foreach (var thing in world.Root.Children.ToArray())
            if (thing.Get<DontDestroyObject>() is null)
                thing.Destroy();
    }
}
