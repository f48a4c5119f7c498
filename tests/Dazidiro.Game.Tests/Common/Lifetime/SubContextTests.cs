/*
 * Tests how sub contexts start, end and depend on the context above them. The constructor starts a
 * game context, from which tests resolve the factory and create sub contexts with an installer and
 * a Season as argument. SeasonModel logs its start on initialization and its end through the
 * disposer of its scope, so the order of entries in the shared log is what the tests compare.
 * Failures and logger messages land in the same list.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common.Tests;

public class SubContextTests
{
    readonly List<string> log = [];
    readonly Context game;

    public SubContextTests()
    {
        MainThread.Failed += e => log.Add(e.Message);
        game = Context.Start(null, "Game", binder =>
        {
            binder.Instance(new Journal(log));
            binder.BindDisposers(DisposerType.Game);
        });
    }

    [Fact]
    public void A_sub_context_has_its_own_scope_and_arguments_and_ends_once()
    {
        var ended = 0;
        // Would log game if ending the season reached the scope above; the exact comparisons below
        // show that it does not.
        game.Resolve<IDisposer>().OnDisposal(() => log.Add("game"));
        var season = game.Resolve<ISubContextFactory>().Create<SeasonInstaller>(new Season("spring"));
        season.Add(System.Reactive.Disposables.Disposable.Create(() => ended++));
        Assert.Equal(["spring starts"], log);

        season.Dispose();
        season.Dispose();
        Assert.Equal(["spring starts", "spring ends"], log);
        Assert.Equal(1, ended);

        // What is added to a sub context that has already ended is disposed at once, taking the
        // count from 1 to 2.
        season.Add(System.Reactive.Disposables.Disposable.Create(() => ended++));
        Assert.Equal(2, ended);
    }

    [Fact]
    public void The_end_of_a_context_ends_the_sub_contexts_that_are_left_in_order()
    {
        var factory = game.Resolve<ISubContextFactory>();
        factory.Create<SeasonInstaller>(new Season("spring"));
        // Ends before the log is cleared, so summer is missing from the expected entries and is
        // not ended a second time.
        factory.Create<SeasonInstaller>(new Season("summer")).Dispose();
        factory.CreateForConfigAssetInstaller(new SeasonInstaller(), new Season("autumn"))
            .Add(System.Reactive.Disposables.Disposable.Create(() => log.Add("added")));
        log.Clear();
        game.Dispose();
        // The remaining contexts end in the order of their creation, and what was added to autumn
        // goes after autumn's own objects.
        Assert.Equal(["spring ends", "autumn ends", "added"], log);
    }

    [Fact]
    public void An_object_inside_may_end_its_sub_context_even_while_it_starts()
    {
        // The model disposes its context from within Initialize, so the end comes while Create is
        // still at work.
        game.Resolve<ISubContextFactory>().Create<SeasonInstaller>(new Season("cancelled"));
        Assert.Equal(["cancelled starts", "cancelled ends"], log);
    }

    [Fact]
    public void An_installer_that_fails_leaves_what_it_bound_before()
    {
        // The exception does not reach the caller: it is logged first, then the model bound before
        // the throw starts and ends as usual.
        game.Resolve<ISubContextFactory>().Create<BrokenInstaller>(new Season("winter")).Dispose();
        Assert.Equal(["Error no snow", "winter starts", "winter ends"], log);
    }

    [Fact]
    public void Everybody_gets_a_lifecycle_of_his_own_below_the_context()
    {
        var (first, second) = (game.Resolve<ICustomLifecycle>(), game.Resolve<ICustomLifecycle>());
        first.OnDisposal(() => log.Add("first"));
        second.OnDisposal(() => log.Add("second"));
        // Ends what hangs on the first lifecycle and leaves the second alone. The game's end later
        // runs the second without repeating the first.
        first.Reset();
        Assert.Equal(["first"], log);
        game.Dispose();
        Assert.Equal(["first", "second"], log);
    }

    [Fact]
    public void A_scope_has_a_colour_in_the_log() => Assert.Equal("<color=#00BFFFFF>Level</color>", DisposerType.Level.ToColoredDisposerName());

    sealed record Season(string Name);

    sealed class SeasonInstaller : Installer
    {
        public override void InstallBindings(Binder binder) => binder.Bind<SeasonModel>();
    }

    sealed class BrokenInstaller : Installer
    {
        public override void InstallBindings(Binder binder)
        {
            binder.Bind<SeasonModel>();
            throw new InvalidOperationException("no snow");
        }
    }

    sealed class SeasonModel(Season season, Journal journal, IDisposer disposer, ISubContextDisposer context) : IInitializable
    {
        public void Initialize()
        {
            journal.Log.Add($"{season.Name} starts");
            // Registered before the possible Dispose below, so that a cancelled season still logs
            // its end.
            disposer.OnDisposal(() => journal.Log.Add($"{season.Name} ends"));
            if (season.Name == "cancelled") context.Dispose();
        }
    }

    /// <summary>
    /// Serves as logger and as the list shared with the models. ILogger.Log is implemented
    /// explicitly because the property already uses the name Log.
    /// </summary>
    sealed class Journal(List<string> log) : ILogger
    {
        public List<string> Log => log;

        void ILogger.Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace) => log.Add($"{level} {message}");
    }
}
