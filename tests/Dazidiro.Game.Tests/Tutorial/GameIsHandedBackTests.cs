/*
 * Checks what a tutorial leaves behind, such as input, saving, money and the tutorial mode, when
 * it is skipped, restarted, replaced or cut off by a restart of the game. The tests with hasPlayer
 * wait for StartGame to begin by itself and then interfere, through cheats or through its model.
 * The last test needs no shipped script: it hands a TutorialModel the small Broken tutorial, whose
 * Start and End steps report completion through their base Step.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

/// <summary>However a tutorial ends, the player can tap, and what he does is saved.</summary>
public sealed class GameIsHandedBackTests
{
    [Fact]
    public async Task After_tutorials_that_nobody_plays()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(game.Resolve<ITutorialModeModel>().IsActive.Value);
        Assert.True(game.Resolve<IUserInputModel>().IsEnabled.Value);
        Assert.True(game.Resolve<ISavegameStateModel>().Enabled.Value);
    }

    [Fact]
    public async Task Whoever_quits_halfway_finds_the_game_as_it_was_before()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(1));
        var before = Cash().Value;
        game.Do(() => game.Resolve<ITutorialModeModel>().Enter(closeTopMostPanel: false));
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Add(12345, EconomyTransactionSource.Untracked));
        // The money was added while the tutorial mode was on, so the restarted game must come up
        // with the amount from before it.
        game.Restart();
        Assert.Equal(before, Cash().Value);

        // It resolves at each call, so after Restart it reads the restarted game and not the one
        // that was left.
        IReadOnlyReactiveProperty<double> Cash() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount;
    }

    [Fact]
    public async Task Whoever_tries_a_tutorial_out_can_stay_at_its_end_and_plays_it_once_more()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.Cheat("Tutorials/StayAtEnd", "true");
        game.RunUntil(() => Model().State.Value == TutorialExecutionState.Running, TimeSpan.FromMinutes(2));
        // With StayAtEnd on, a skipped tutorial keeps the tutorial mode active and is not yet
        // stored as completed, as the restart below shows.
        game.Do(Model().Skip);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(game.Resolve<ITutorialModeModel>().IsActive.Value);

        game.Restart();
        Assert.False(Model().IsCompleted);
        game.RunUntil(() => Model().State.Value == TutorialExecutionState.Running, TimeSpan.FromMinutes(2));
        // The cheat is set again after the restart. Turning it off while the tutorial waits at its
        // end lets it complete and leave the mode.
        game.Cheat("Tutorials/StayAtEnd", "true");
        game.Do(Model().Skip);
        game.Run(TimeSpan.FromSeconds(1));
        game.Cheat("Tutorials/StayAtEnd", "false");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((true, false), (Model().IsCompleted, game.Resolve<ITutorialModeModel>().IsActive.Value));

        ITutorialModel Model() => game.Resolve<TutorialCollectionModel>()[TutorialId.StartGame];
    }

    [Fact]
    public async Task A_tutorial_that_somebody_wants_to_see_takes_the_place_of_the_one_that_runs()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.RunUntil(() => game.ReadCheat("Tutorials/Running").StartsWith("StartGame", StringComparison.Ordinal));
        game.Cheat("Tutorials/Tutorial", "Shop");
        game.Cheat("Tutorials/Begin");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.StartsWith("Shop, ", game.ReadCheat("Tutorials/Running"));
        Assert.False(game.Resolve<IAnimatedComicResolver>().IsShown);
    }

    [Fact]
    public async Task Whoever_is_let_go_has_some_minutes_for_himself_before_it_begins_anew()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        var tutorial = game.Resolve<TutorialCollectionModel>()[TutorialId.StartGame];
        // Restart comes while a page is open, so it has to take the dialog away as well.
        game.RunUntil(() => game.Resolve<IDialogModel<TutorialId>>().Dialog.Value is not null);
        game.Do(tutorial.Restart);
        // The state is still None after these 2 minutes and Running after 3.1, so the pause that
        // Restart grants ends somewhere between the two.
        game.Run(TimeSpan.FromMinutes(2));
        Assert.Equal((TutorialExecutionState.None, 0), (tutorial.State.Value, tutorial.StepIndex.Value));
        Assert.Null(game.Resolve<IDialogModel<TutorialId>>().Dialog.Value);
        Assert.True(game.Resolve<IUserInputModel>().IsEnabled.Value && game.Resolve<ISavegameStateModel>().Enabled.Value);
        game.Run(TimeSpan.FromMinutes(1.1));
        Assert.Equal(TutorialExecutionState.Running, tutorial.State.Value);
        game.Follow(TutorialId.StartGame, atMost: TimeSpan.FromMinutes(5));
    }

    [Fact]
    public async Task A_step_that_cannot_be_made_leads_to_the_last_one()
    {
        await using var game = PlayedGame.Start();
        var tutorial = new Broken();
        using var scope = new DisposalScope();
        game.Do(new TutorialModel(new TutorialPersistence(new(), scope), tutorial, game.Resolve<ILogger>(), game.Resolve<CustomLifecycleFactory>(), scope,
            isDebugBuild: true).Initialize);
        Assert.True(tutorial.HasEnded);
    }

    sealed class Broken : IConcreteTutorialOptions
    {
        public bool HasEnded { get; private set; }
        public ITutorialContext Context { private get; set; } = null!;

        /// <summary>
        /// Select is lazy: the exception comes when the sequence is enumerated, not when Select is
        /// called.
        /// </summary>
        public TutorialStepsDTO GetTutorialSteps() => new(new Start(), new[] { 0 }.Select(IIntermediateTutorialStep (_) => throw new FormatException()),
            new End(() => HasEnded = true));

        public void OnEnterTutorialMode() { }
        public void OnExitTutorialMode(bool completed) { }
    }

    /// <summary>
    /// Completes as soon as it is started. A Subject keeps nothing for late subscribers, so whoever
    /// wants to hear of the completion must subscribe before Start.
    /// </summary>
    abstract class Step : ITutorialStep
    {
        readonly System.Reactive.Subjects.Subject<ITutorialStep> onCompleted = new();

        public bool DelayStepCompletion => false;
        public IObservable<ITutorialStep> OnCompleted => onCompleted;
        public IObservable<Exception> OnFailed { get; } = Observable.Never<Exception>();
        public virtual void Start() => onCompleted.OnNext(this);
    }

    sealed class Start : Step, IStartTutorialStep
    {
        public bool CanContinueTutorial => true;
        public void BeginNow() { }
    }

    sealed class End(Action action) : Step, IEndTutorialStep
    {
        public override void Start()
        {
            // The action runs before the completion is told, so HasEnded is already set when a
            // subscriber hears of it.
            action();
            base.Start();
        }
    }
}
