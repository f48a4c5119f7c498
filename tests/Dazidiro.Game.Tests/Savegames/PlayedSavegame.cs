/*
 * Lets tests play with the savegame system alone, without scenes. Start runs a PlayedGame whose
 * project context holds this class; Initialize then builds the Root context with the loading
 * services, and ReloadSavegame builds the Game context below it, which can be replaced while Root
 * stays. Load errors are collected for the tests to read. As the scene service it supports only
 * what saving and loading need and throws for the rest.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Savegames.Tests;

/// <summary>A game that consists of its savegame, in the contexts of the real one.</summary>
sealed class PlayedSavegame(Context project, Action<Binder> change) : IInitializable, ISceneManagementService
{
    /// <summary>
    /// Null until a savegame is loaded, and again when loading fails; Resolve and Savegame can be
    /// used only while IsPlaying is true.
    /// </summary>
    Context? game;

    /// <param name="profile">Folder to play on; a fresh one if not given.</param>
    /// <param name="change">What is otherwise than in the real game where savegames are loaded.</param>
    public static PlayedGame Start(string? profile = null, Action<Binder>? change = null) => PlayedGame.Start(binder =>
    {
        binder.Install<CommonProjectInstaller>();
        binder.Instance(new TestBuild(isDebug: true));
        // The change travels as a constructor argument and is applied later, when Initialize
        // builds the Root context.
        binder.Bind<PlayedSavegame>().With(change ?? Do.Nothing);
    }, profile);

    public Context Root { get; private set; } = null!;
    public List<LoadErrorReason> ShownErrors { get; } = [];
    public ILoadError LastError { get; private set; } = null!;
    public bool IsPlaying => game is not null;
    public Savegame Savegame => Resolve<Savegame>();
    public T Resolve<T>() where T : notnull => game!.Resolve<T>();

    /// <summary>
    /// Starts a level below the current game, with the given providers as the state to be saved.
    /// The caller owns the context and disposes it.
    /// </summary>
    public Context StartLevel(params ISavegameDataProvider[] state) => Context.Start(game, "Level", binder =>
    {
        binder.BindDisposers(DisposerType.Level);
        foreach (var provider in state) binder.Instance(provider);
        binder.Install<PlayerStateInstaller>();
    });

    public void Initialize()
    {
        Root = Context.Start(project, "Root", binder =>
        {
            binder.BindDisposers(DisposerType.GameRoot);
            binder.Install<SavegameServicesInstaller>();
            // Comes after the installer, so that it can replace what was bound there.
            change(binder);
        });
        // Must be subscribed before the first load below, as errors arise while the Game context
        // starts and ReloadSavegame relies on their being recorded.
        Root.Resolve<ISavegameLoadingErrorPanelTrigger>().OnError.Subscribe(error =>
        {
            LastError = error;
            ShownErrors.Add(error.Reason);
        });
        ReloadSavegame();
    }

    public void ReloadSavegame()
    {
        // The old game ends before the new one reads its savegame. Clearing the field at once
        // makes IsPlaying false if the start below throws.
        game?.Dispose();
        game = null;
        try
        {
            // Without a usable savegame this start throws. That is accepted only if an error has
            // been shown; otherwise the exception goes on and fails the test.
            game = Context.Start(Root, "Game", binder =>
            {
                binder.BindDisposers(DisposerType.Game);
                binder.Install<SavegameInstaller>();
            });
        }
        catch (InvalidOperationException) when (ShownErrors.Count > 0)
        {
        }
    }

    IReadOnlyReactiveProperty<bool> ISceneManagementService.IsLoading => throw new NotSupportedException();
    IReadOnlyReactiveProperty<SceneId> ISceneManagementService.ActiveScene => throw new NotSupportedException();
    IReadOnlyReactiveProperty<LevelId> ISceneManagementService.ActiveLevel => throw new NotSupportedException();
    /// <summary>
    /// Stays false, as no scene is ever reloaded here; the other properties of the service throw
    /// when read.
    /// </summary>
    IReadOnlyReactiveProperty<bool> ISceneManagementService.IsReloading { get; } = new ReactiveProperty<bool>(false);
    void ISceneManagementService.InitializeGame() => throw new NotSupportedException();
    void ISceneManagementService.LoadGame() => throw new NotSupportedException();
    Task ISceneManagementService.LoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask) =>
        throw new NotSupportedException();
    Task ISceneManagementService.ReloadLevel() => throw new NotSupportedException();
    Task ISceneManagementService.UnloadCurrentLevelScene(LoadingScreenType loadingScreenType) => throw new NotSupportedException();
}
