/*
 * Checks the container that creates, runs and ends the game's objects: which binding answers a
 * request, how long an instance lives, and in which order things start, tick and end. Contexts
 * form a tree in which a child finds what its parents have bound, and ticking or ending a parent
 * reaches its children. The nested Service writes each phase of its life to a shared log, and most
 * tests compare that log with the expected sequence. The other nested types ask for their
 * dependencies through constructors and expose what they were given.
 */
using System.Reactive.Disposables;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Engine.Tests;

public class ContextTests
{
    /// <summary>
    /// Static so that services can write to it without being handed a log. The test framework makes
    /// a new instance of the class for each test, and the constructor then empties the list.
    /// </summary>
    static readonly List<string> Log = [];

    public ContextTests() => Log.Clear();

    [Fact]
    public void Services_start_tick_and_end_by_execution_order_and_then_as_they_were_bound()
    {
        var context = Context.Start(null, "Game", binder =>
        {
            // Construction follows the order of binding, while start, tick and end follow Order.
            // Bindings without one, such as a and b, come between -1000 and 900 and keep their own
            // sequence.
            binder.Bind<Service>().With("late").Order(900);
            binder.Bind<Service>().With("a");
            binder.Bind<Service>().With("early").Order(-1000);
            binder.Bind<Service>().With("b");
            // Bound under its own class alone, it is found neither as something to start nor to
            // tick, so it is not even constructed.
            binder.Bind<Service>().With("never").Only<Service>();
        });
        context.Tick();
        context.FixedTick();
        context.LateTick();
        context.Dispose();
        // Neither a second Dispose nor a tick after the end may add a line to the log.
        context.Dispose();
        context.Tick();

        string[] order = ["early", "a", "b", "late"];
        Assert.Equal(["new late", "new a", "new early", "new b", .. order.Select(name => "start " + name), .. order.Select(name => "tick " + name),
            .. order.Select(name => "end " + name)], Log);
    }

    [Fact]
    public void The_nearest_binding_wins_and_collections_come_parents_first()
    {
        using var root = Context.Start(null, "Root", binder =>
        {
            binder.Instance(new Name("root 1"));
            binder.Instance(new Name("root 2"));
            // Bound here and again in the level, because a reader gets its dependencies from the
            // context that bound it.
            binder.Bind<Reader>();
        });
        using var game = Context.Start(root, "Game", binder => binder.Instance(new Name("game")));
        using var level = Context.Start(game, "Level", binder =>
        {
            binder.Instance(new Name("level 1"));
            binder.Instance(new Name("level 2"));
            binder.Bind<Reader>();
        });

        var reader = level.Resolve<Reader>();
        Assert.Equal("level 2", reader.One.Text);
        Assert.Equal(["root 1", "root 2", "game", "level 1", "level 2"], reader.All.Select(name => name.Text));
        Assert.Equal(["level 1", "level 2"], reader.Own.Select(name => name.Text));
        Assert.Null(reader.Missing);
        // The game has a name of its own, but this reader belongs to the root and therefore sees
        // the root's last one.
        Assert.Equal("root 2", game.Resolve<Reader>().One.Text);
        Assert.Same(root.Resolve<Reader>(), game.Resolve<Reader>());
    }

    [Fact]
    public void A_replacement_takes_the_place_of_its_like_in_its_own_context_only()
    {
        using var root = Context.Start(null, "Root", binder => binder.Instance(new Name("root")));
        using var game = Context.Start(root, "Game", binder =>
        {
            binder.Bind<Service>().With("silent");
            binder.Instance(new Name("first"));
            // Shares IService with the silent service and so pushes it out before it is
            // constructed; the log shows no trace of it.
            binder.Bind<LouderService>().Replace();
            binder.Instance(new Name("second")).Replace();
        });

        Assert.Equal(["new loud", "start loud"], Log);
        Assert.Equal("loud", game.Resolve<IService>().Name);
        // The parent's name stays in the collection, as a replacement works within its own
        // context.
        Assert.Equal(["root", "second"], game.Resolve<IReadOnlyList<Name>>().Select(name => name.Text));
    }

    [Fact]
    public void Ids_and_lifetimes_choose_the_instance()
    {
        using var root = Context.Start(null, "Root", binder =>
        {
            binder.Instance(new Name("plain"));
            // An instance with an id answers requests for that id. Plain requests and collections
            // pass over it, which is why Name[] holds a single entry.
            binder.Instance(new Name("recycle")).Id(DayOfWeek.Monday);
            binder.Bind<Special>().Transient();
            // Bound once in the root, yet the root and the game each make and keep a reader of
            // their own.
            binder.Bind<Reader>().PerContext();
        });
        using var game = Context.Start(root, "Game", _ => { });

        Assert.Equal(("plain", "recycle"), (game.Resolve<Special>().Name.Text, game.Resolve<Special>().Monday.Text));
        Assert.Equal("plain", root.Resolve<Name>().Text);
        Assert.Single(root.Resolve<Name[]>());
        Assert.NotSame(game.Resolve<Special>(), game.Resolve<Special>());
        Assert.Same(game.Resolve<Reader>(), game.Resolve<Reader>());
        Assert.NotSame(root.Resolve<Reader>(), game.Resolve<Reader>());
    }

    [Fact]
    public void An_explicit_binding_goes_before_the_collection_of_all()
    {
        using var root = Context.Start(null, "Root", binder =>
        {
            // CompositeDisposable is itself an ICollection of IDisposable. A request for that type
            // could also mean a list of all disposables, and the explicit binding has to win, even
            // from a child that has disposables of its own.
            binder.Make(_ => new CompositeDisposable());
            binder.Bind<Service>().With("a");
        });
        using var game = Context.Start(root, "Game", binder => binder.Bind<Service>().With("b"));

        Assert.Same(root.Resolve<CompositeDisposable>(), root.Resolve<ICollection<IDisposable>>());
        Assert.Same(root.Resolve<CompositeDisposable>(), game.Resolve<ICollection<IDisposable>>());
    }

    [Fact]
    public void A_child_may_end_itself_while_it_ticks()
    {
        using var game = Context.Start(null, "Game", binder => binder.Bind<Service>().With("game"));
        Context.Start(game, "Season", binder =>
        {
            // Bound before the service, so it ticks first and the season ends before its service
            // has had a turn. The other child must still get its tick in the same round.
            binder.Bind<EndsItsContext>();
            binder.Bind<Service>().With("season");
        });
        Context.Start(game, "Other", binder => binder.Bind<Service>().With("other"));
        Log.Clear();

        game.Tick();
        game.Tick();

        Assert.Equal(["tick game", "end season", "tick other", "tick game", "tick other"], Log);
    }

    [Fact]
    public void Ending_a_context_ends_its_children_first_and_one_failure_stops_nothing()
    {
        var failures = new List<Exception>();
        // The event outlives the test, so the handler is removed again below.
        MainThread.Failed += failures.Add;
        var game = Context.Start(null, "Game", binder =>
        {
            // Eager creates the disposable although nobody asks for it; otherwise there would be
            // nothing to fail at the end.
            binder.Make(_ => Disposable.Create(() => throw new InvalidOperationException("broken"))).Only<IDisposable>().Eager();
            binder.Bind<Service>().With("game");
        });
        Context.Start(game, "Level", binder => binder.Bind<Service>().With("level"));
        Log.Clear();

        // The exception goes to MainThread.Failed instead of the caller, and the services of both
        // contexts still end.
        game.Dispose();

        MainThread.Failed -= failures.Add;
        Assert.Equal(["end level", "end game"], Log);
        Assert.Equal("broken", Assert.Single(failures).Message);
    }

    [Fact]
    public void An_installer_is_made_from_the_parent_its_arguments_and_what_was_bound_before_it()
    {
        using var root = Context.Start(null, "Root", binder => binder.Instance(new Name("root")));
        using var game = Context.Start(root, "Game", binder =>
        {
            // Has to come before Install, since the installer is constructed at that point and
            // needs the version.
            binder.Instance(new Version(1, 2));
            binder.Install<NameInstaller>("!");
        });

        Assert.Equal("root 1.2!", game.Resolve<Name>().Text);
    }

    [Fact]
    public void A_start_that_fails_leaves_nothing_behind_and_says_what_is_missing()
    {
        using var root = Context.Start(null, "Root", _ => { });

        var error = Assert.ThrowsAny<Exception>(() => Context.Start(root, "Game", binder =>
        {
            binder.Bind<Service>().With("a");
            binder.Bind<Special>().Eager();
        }));

        // There is no "start a": starting waits until the eager objects have been made, and what
        // was already constructed is disposed when one of them fails.
        Assert.Equal(["new a", "end a"], Log);
        Assert.Contains("Special needs Dazidiro.Engine.Tests.ContextTests+Name (name), which is not bound in Root/Game", error.ToString());
        // The parent must still tick without an exception after its child has failed to start.
        root.Tick();
    }

    [Fact]
    public void A_level_that_has_ended_is_forgotten_by_the_game_above_it()
    {
        using var game = Context.Start(null, "Game", _ => { });
        var service = PlayLevel(game);
        GC.Collect();
        Assert.False(service.IsAlive);
    }

    interface IService
    {
        string Name { get; }
    }

    /// <summary>
    /// A method of its own, so that no local variable of the test keeps the service alive when the
    /// garbage is collected. The level ends on return, after the weak reference has been made.
    /// </summary>
    static WeakReference PlayLevel(Context game)
    {
        using var level = Context.Start(game, "Level", binder => binder.Bind<Service>().With("level"));
        return new(level.Resolve<Service>());
    }

    class Service : IService, IInitializable, ITickable, IDisposable
    {
        /// <summary>
        /// Sets the name within the expression, so the first log line already carries it.
        /// </summary>
        public Service(string name) => Log.Add("new " + (Name = name));
        public string Name { get; }
        public void Initialize() => Log.Add("start " + Name);
        public void Tick() => Log.Add("tick " + Name);
        public void Dispose() => Log.Add("end " + Name);
    }

    sealed class LouderService() : Service("loud");

    sealed record Name(string Text);

    /// <summary>
    /// The parameters cover four kinds of request: the nearest instance, all of them, those of the
    /// own context through Local, and an optional one that stays null when unbound.
    /// </summary>
    sealed class Reader(Name one, IReadOnlyList<Name> all, [Local] IReadOnlyList<Name> own, Version? missing = null)
    {
        public Name One => one;
        public IReadOnlyList<Name> All => all;
        public IReadOnlyList<Name> Own => own;
        public Version? Missing => missing;
    }

    sealed class Special(Name name, [Id(DayOfWeek.Monday)] Name monday)
    {
        public Name Name => name;
        public Name Monday => monday;
    }

    sealed class EndsItsContext(Context context) : ITickable
    {
        public void Tick() => context.Dispose();
    }

    /// <summary>
    /// The name comes from the parent, the version from an earlier binding and the end from the
    /// argument of Install, giving "root" + " 1.2" + "!".
    /// </summary>
    sealed class NameInstaller(Name above, Version version, string end) : Installer
    {
        public override void InstallBindings(Binder binder) => binder.Instance(new Name($"{above.Text} {version}{end}"));
    }
}
