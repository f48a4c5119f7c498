/*
 * Checks how the game starts, is built anew and deals with a start that fails. Most tests run a
 * PlayedGame with simulated time and look at its services. The last one installs only what the
 * launch needs and lets Backend stand for the service, the panel and the scenes, so that the times
 * of the tries can be read off exactly.
 */
using Dazidiro.Backend;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.App.Tests;

public class StartupTests
{
    [Fact]
    public async Task A_new_player_comes_into_the_first_junkyard_by_himself()
    {
        await using var game = PlayedGame.Start();

        Assert.Equal(LevelId.Dazidiro_0, game.Resolve<ISceneManagementService>().ActiveLevel.Value);
        Assert.Equal(LevelId.Dazidiro_0, game.Resolve<LevelScene>().Id);
    }

    [Fact]
    public async Task A_level_and_the_whole_game_can_be_built_anew()
    {
        await using var game = PlayedGame.Start();
        var scenes = game.Resolve<ISceneManagementService>();
        var levels = game.Resolve<ILevelManagementService>();
        var (firstLevel, said) = (game.Resolve<LevelScene>(), new List<string>());
        // Two messages wait for a level to be built: one for the context that comes next, one for
        // a context that is not entered here and so must stay silent.
        game.Resolve<ICrossContextMessageScheduler>()
            .Schedule(MessageContext.Level, CrossContextMessage.Create<LevelScene>(level => said.Add($"Hello {level.Id}")));
        game.Resolve<ICrossContextMessageScheduler>()
            .Schedule(MessageContext.CityCleanupPatrol, CrossContextMessage.Create<LevelScene>(_ => said.Add("wrong place")));

        // Both are started within one step of the game, so the second load meets the first still
        // under way and is refused.
        Task<bool> reload = null!, refused = null!;
        game.Do(() =>
        {
            reload = levels.TryLoadLevel(LevelId.Dazidiro_0, LoadingScreenType.WexelPeek);
            refused = levels.TryLoadLevel(LevelId.Dazidiro_1, LoadingScreenType.WexelPeek);
        });
        game.RunUntil(() => reload.IsCompleted);

        Assert.True(await reload);
        Assert.False(await refused);
        // The same level id was loaded again, so only the destroyed node shows that it was really
        // built anew.
        Assert.True(firstLevel.Node.IsDestroyed);
        Assert.Equal(["Hello Dazidiro_0"], said);

        // Made beforehand, so that its id can be recognised in the game that comes out at the end.
        var (storage, last, games) = (game.Resolve<ISavegameStorageModel>(), game.Resolve<ISavegameLoaderService>().CreateNew(), 0);
        scenes.ActiveScene.Subscribe(scene => games += scene == SceneId.GameScene ? 1 : 0);
        game.Do(storage.ResetLocal);
        Assert.True(scenes.IsReloading.Value);
        // Replaced while the reset is still reloading: both wishes must end in one pass through
        // the game scene, with the later savegame.
        game.Do(() => storage.ReplaceLocal(last));
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        // Another instance of the service shows that the whole game was rebuilt and not just its
        // level.
        Assert.NotSame(levels, game.Resolve<ILevelManagementService>());
        Assert.Equal((1, last.Id), (games, game.Resolve<Savegame>().Id));
        // The message was used up by the first reload and is not delivered to the level of the new
        // game.
        Assert.Equal(["Hello Dazidiro_0"], said);
    }

    [Fact]
    public async Task A_start_that_fails_is_told_and_not_waited_for()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // The only stage points to a level that cannot be launched in this setup, which brings
            // about the failure expected below.
            binder.Instance(new StagesConfig([new(StageId.Stage_0, LevelId.Dazidiro_5, IsEnabled: true)])).Replace();
        });
        // Set before time runs on, as the failure comes during the next five seconds.
        game.ExpectsFailures = true;

        game.Run(TimeSpan.FromSeconds(5));

        Assert.Single(game.Failures.OfType<LaunchFailedException>());
    }

    [Fact]
    public async Task A_backend_that_cannot_be_reached_is_tried_again_until_it_answers()
    {
        // One answer for each try in turn; null stands for a call that throws instead of
        // answering.
        var backend = new Backend([
            PombrookInitializationResult.ServiceAccessError, PombrookInitializationResult.NoNetworkError, PombrookInitializationResult.ServiceAccessTimeOut,
            null,
            PombrookInitializationResult.ServiceAccessError, PombrookInitializationResult.Success]);
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<BuildInfoInstaller>();
            binder.Install<CommonProjectInstaller>();
            binder.Bind<GameLaunchProgressEventBus>();
            binder.Instance(backend);
            binder.Bind<GameRootSceneInitializer>();
        });

        game.Run(TimeSpan.FromSeconds(30));

        Assert.True(backend.HasGameStarted);
        // The first three failures are silent, a missing network never is.
        Assert.Equal("0 3 13 16 19 29", string.Join(' ', backend.Tries.Select(time => Math.Round((time - PlayedGame.FirstMorning).TotalSeconds))));
        // Silent failures are followed by 3 seconds, shown ones by 10. Tries 1, 3 and 4 are
        // silent, which gives 0-3, 13-16 and 16-19; the missing network at 3 and the fourth
        // ordinary failure at 19 are shown, which gives 3-13 and 19-29.
        Assert.Equal([PombrookInitializationResult.NoNetworkError, PombrookInitializationResult.ServiceAccessError], backend.Shown);
    }

    /// <summary>
    /// Plays service, panel and scenes at once and notes what it is asked. Members that the launch
    /// has no need of throw, so that an unexpected call is noticed.
    /// </summary>
    sealed class Backend(PombrookInitializationResult?[] answers) : IPBInitStrategy, IPombrookInitializationPanel, ISceneManagementService
    {
        public List<DateTimeOffset> Tries { get; } = [];
        public List<PombrookInitializationResult> Shown { get; } = [];
        public bool HasGameStarted { get; private set; }

        public Task<PombrookInitializationResult> Initialize()
        {
            Tries.Add(MainThread.Scheduler.Now);
            // The try has been noted already, hence the - 1. A call beyond the list would fail on
            // the index.
            return Task.FromResult(answers[Tries.Count - 1] ?? throw new IOException("The line is cut"));
        }

        public Task Show(PombrookInitializationResult result, float autoRetryAfterSeconds)
        {
            Shown.Add(result);
            // The panel is done when the retry time is over, as if the player had pressed nothing.
            return Wait.Seconds(autoRetryAfterSeconds);
        }

        public void Hide() { }
        public void Destroy() { }
        public void LoadGame() => HasGameStarted = true;

        public IReadOnlyReactiveProperty<bool> IsLoading { get; } = new ReactiveProperty<bool>();
        public IReadOnlyReactiveProperty<SceneId> ActiveScene => throw new NotSupportedException();
        public IReadOnlyReactiveProperty<LevelId> ActiveLevel => throw new NotSupportedException();
        public IReadOnlyReactiveProperty<bool> IsReloading => throw new NotSupportedException();
        public void InitializeGame() => throw new NotSupportedException();
        public Task LoadLevel(LevelId levelId, LoadingScreenType loadingScreenType, Func<Task>? additionalLoadingTask) => throw new NotSupportedException();
        public Task ReloadLevel() => throw new NotSupportedException();
        public void ReloadSavegame() => throw new NotSupportedException();
        public Task UnloadCurrentLevelScene(LoadingScreenType loadingScreenType) => throw new NotSupportedException();
    }
}
