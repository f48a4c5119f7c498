/*
 * Tests the registry, the system, the listeners and the boosters with small calculators whose
 * results are plain to see. Start hands the calculators to a registry that shares the stats and
 * the cache with the StatSystem, and a test then changes stats and calls Run once per frame it
 * wants to play. Calculated values and listener news appear only after such a run. The logger
 * collects what goes wrong, so tests can expect exactly one error or none.
 */
using System.Reactive.Linq;
using Dazidiro.Tests;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Stats.Tests;

/// <summary>The engine itself, with calculators made for the test.</summary>
public sealed class StatEngineTests
{
    /// <summary>
    /// Three keys of one owner and name that differ only in category, so calculators can be chained
    /// from Source to Doubled to Again.
    /// </summary>
    static readonly StatId Source = new(StatOwner.Manager, 1, Value, Current), Doubled = Source.With(Next), Again = Source.With(Total);

    readonly TestLogger logger = new();
    readonly StatRegistryCache cache = new();
    readonly StatRegistry stats;

    public StatEngineTests() => stats = new(cache, logger);

    StatSystem Start(OrlicketConfig config, params IStatCalculator[] calculators)
    {
        // The registry object is not kept: the system learns of the calculators only through the
        // stats and cache that both are given. It is built before the system and before a test
        // registers stats.
        _ = new StatCalculatorRegistry(stats, cache, calculators);
        return new(stats, cache, config, logger);
    }

    [Fact]
    public void A_change_runs_through_all_that_depends_on_it_and_reaches_the_listeners_in_the_same_frame()
    {
        var system = Start(new(), new Doubling(Source, Doubled), new Doubling(Doubled, Again));
        IStatListenerRegistry listeners = new StatListenerRegistry(cache, stats, logger);
        var heard = new List<double?>();
        listeners.RegisterListener(Again).Value.Where(value => value is not null).Subscribe(heard.Add);

        stats.RegisterStat(Source, 3);
        system.Run();
        // The difference is within the tolerance; if it were passed on, 12.00004 would be heard
        // between 12 and 16.
        stats.UpdateOrRegisterStat(Source, 3.00001); // almost the same
        system.Run();
        // Two changes before one run give one piece of news: 5 is overwritten unseen, and 4
        // arrives as 4 * 2 * 2 = 16.
        stats.UpdateOrRegisterStat(Source, 5);
        stats.UpdateOrRegisterStat(Source, 4);
        system.Run();

        Assert.Equal([12, 16], heard);
        Assert.Same(listeners.RegisterListener(Again), listeners.RegisterListener(Again));
    }

    /// <summary>
    /// The 1 is in neither list because it is replaced by 2 before the first run. Disposing the
    /// registry ends the shared listener after 3, while the one-time listener still hears 4 and
    /// ends only with its own Dispose, before 5.
    /// </summary>
    [Fact]
    public void Whoever_listens_for_himself_hears_as_much_as_those_who_share_a_listener_and_outlives_them()
    {
        var system = Start(new());
        IStatListenerRegistry listeners = new StatListenerRegistry(cache, stats, logger);
        var (shared, own) = (new List<double>(), new List<double>());
        stats.RegisterStat(Source, 1);
        listeners.RegisterListener(Source).Value.SelectNonNullValue().Subscribe(shared.Add);
        var follower = listeners.RegisterOneTimeUseListener(Source);
        follower.Value.SelectNonNullValue().Subscribe(own.Add);
        void Change(double value)
        {
            stats.UpdateOrRegisterStat(Source, value);
            system.Run();
        }

        Change(2);
        Change(3);
        listeners.Dispose();
        Change(4);
        follower.Dispose();
        Change(5);
        Assert.Equal([2, 3], shared);
        Assert.Equal([2, 3, 4], own);
    }

    [Fact]
    public void A_listener_without_its_stat_says_who_waits_for_it()
    {
        var system = Start(new());
        IStatListenerRegistry listeners = new StatListenerRegistry(cache, stats, logger);
        stats.RegisterStat(Source, 1);
        listeners.RegisterListener(Source);
        // The stat goes before the first run, so the listener is left without it when the system
        // looks. The error names the source file in which the listener was registered.
        stats.UnregisterStat(Source);
        system.Run();
        Assert.Contains("StatEngineTests.cs:", Assert.Single(logger.Errors));
    }

    [Fact]
    public void A_field_holds_what_its_tag_says_before_its_name()
    {
        stats.RegisterStat(Source, 3);
        stats.RegisterStat(Source.With(Level), 7);
        // Next is also the name of a category, yet the field gets the 3 of Current, because the
        // tag decides. Age is filled through JoinLevel from the stat named Level. Owner 2 has no
        // stat, so its index is -1.
        var rows = new StatRowsCache<TaggedRow>(1, Value).With(stats).Join(new([Source])).JoinLevel(new([Source.With(Level)]));
        Assert.Equal((0, -1), (rows.FindOwnerIndex(Source.OwnerId), rows.FindOwnerIndex(2)));
        Assert.Equal((3, 7), (rows.Rows[Value][0].Next, rows.Rows[Value][0].Age));
    }

    [Fact]
    public void A_flood_is_spread_over_frames()
    {
        // Each calculator writes to an owner id of its own, so one change of Source queues all 12;
        // at 5 a frame 7, 2 and 0 remain.
        var calculators = Enumerable.Range(0, 12).Select(i => new Doubling(Source, new(StatOwner.Manager, 100 + i, Value, Current))).ToArray();
        var system = Start(new() { MaxCalculatorsPerFrame = 5 }, calculators);
        stats.RegisterStat(Source, 1);

        var waiting = new List<int>();
        for (var frame = 0; frame < 3; frame++)
        {
            system.Run();
            waiting.Add(cache.EnqueuedCalculatorCount);
        }
        Assert.Equal([7, 2, 0], waiting);
    }

    [Fact]
    public void A_calculator_that_fails_is_logged_with_its_stat_and_the_rest_goes_on()
    {
        var missing = new StatId(StatOwner.PickUpStation, 3, Level, Current);
        var system = Start(new(), new Doubling(Source, Again, alsoReads: missing), new Doubling(Source, Doubled));
        stats.RegisterStat(Source, 3);
        system.Run();

        Assert.Equal(6, stats.GetValue(Doubled));
        Assert.True(system.IsSettled);
        Assert.Contains("[PickUpStation.3:Level.Current]", Assert.Single(logger.Errors));

        // A failure does not shut the calculator out. Since it declares only Source as input, it
        // is the change to 4 that sets it going again, and this time the extra read succeeds.
        stats.RegisterStat(missing, 1);
        stats.UpdateOrRegisterStat(Source, 4);
        system.Run();
        Assert.Equal(8, stats.GetValue(Again));
    }

    [Fact]
    public void A_booster_lends_its_stat_to_one_owner_at_a_time()
    {
        var system = Start(new(), new SumOfBoosts());
        var booster = new StatBoosterRegistry(stats).CreateStatBooster(Source);
        stats.RegisterStat(Source, 3);
        // Settles first, since committing or moving a boost shows in the sum only after the
        // calculator has run.
        double BoostOf(int station)
        {
            system.RunUntilSettled();
            return stats.GetReferenceValue(new(StatOwner.PickUpStation, station, Boost, Total));
        }

        booster.CommitBoost(StatOwner.PickUpStation, 0);
        Assert.Equal(3, BoostOf(0));
        stats.UpdateOrRegisterStat(Source, 4); // the target follows the source
        Assert.Equal(4, BoostOf(0));
        booster.CommitBoost(StatOwner.PickUpStation, 1);
        Assert.Equal((0, 4), (BoostOf(0), BoostOf(1)));
        stats.UnregisterStat(Source); // takes the loan along
        Assert.Equal((0, 0), (BoostOf(0), BoostOf(1)));
        // The source is already gone here; stopping must still pass without an error.
        booster.StopBoosting();
        Assert.Empty(logger.Errors);
    }

    /// <summary>
    /// Hides the category of the same name from the static import, so Boost is a stat name
    /// throughout this class.
    /// </summary>
    const StatName Boost = (StatName)77;

    public struct TaggedRow : IStatRow
    {
        public int OwnerId { get; set; }
        [StatRowMap(Current)] public double Next;
        [StatRowMap(Level)] public double Age;
    }

    sealed class Doubling(StatId from, StatId to, StatId? alsoReads = null) : AbstractCalculator([new(from)], [to])
    {
        protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
        {
            Emit(to, valueProvider.GetValue(from) * 2);
            // Read only so that a missing stat makes the calculator fail; the value is dropped,
            // and the stat is not among the declared inputs.
            if (alsoReads is { } other) valueProvider.GetValue(other);
        }
    }

    sealed class SumOfBoosts() : AbstractCalculator([new(StatOwner.Manager, -1, Value, Current, StatOwner.PickUpStation, -1)],
        [new(StatOwner.PickUpStation, -1, Boost, Total)])
    {
        protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
        {
            // Emits for both stations even when nothing is lent to them, so a station that lost
            // its boost reads 0 instead of keeping its old sum.
            for (var station = 0; station < 2; station++)
                Emit(new(StatOwner.PickUpStation, station, Boost, Total),
                    filteredStats[0].FilteredStatIds.Where(boost => boost.TargetOwnerId == station).Sum(valueProvider.GetReferenceValue));
        }
    }
}
