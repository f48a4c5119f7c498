/*
 * Tests the engine as the game and its tools use it, with the services resolved from a TestEngine.
 * One test drives the runner with played frames, one resets the engine between two stages, and the
 * others compare the text that debugging tools give for stats and calculators. Where a tool
 * reports computed values, the test lets the system settle first.
 */
using Dazidiro.Testing;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Stats.Tests;

public sealed class WiringTests
{
    /// <summary>
    /// Total covers all managers, hence the owner id -1. The category is written out in full
    /// because Total alone would mean the field itself.
    /// </summary>
    static readonly StatId Boost = new(StatOwner.Manager, 1, StatNames.Manager.ProfitBoost, Current),
        Total = Boost with { OwnerId = -1, StatCategory = StatCategories.Shared.Total };

    [Fact]
    public async Task The_engine_runs_with_the_frames_and_tells_when_it_has_settled()
    {
        using var engine = new TestEngine();
        // Shares the engine's logger and, being declared later, is disposed before the engine.
        await using var game = PlayedGame.Start(binder => binder.Instance(engine.Logger));
        var frame = TimeSpan.FromSeconds(1 / 60d);
        var runner = engine.Resolve<IOrlicketRunner>();
        engine.Stats.RegisterStat(Boost, 0.2);

        // Assigned inside the callback, which the compiler cannot see, hence the null.
        Task settled = null!;
        game.Do(() => settled = engine.Resolve<IOrlicketConvergeTracker>().StartTracking());
        game.Run(frame * 20);
        Assert.False(settled.IsCompleted); // nobody runs the engine yet

        runner.Start();
        // Settling is not reported at once: after 3 frames the task is still open, and it has to
        // be done within 13.
        game.Run(frame * 3);
        Assert.False(settled.IsCompleted);
        game.Run(frame * 10);
        Assert.True(settled.IsCompleted);
        Assert.Equal(0.2, engine.Stats.GetValue(Total));

        runner.Stop();
        // With the runner stopped the change is stored but not computed, so the total keeps 0.2.
        engine.Stats.UpdateOrRegisterStat(Boost, 0.3);
        game.Run(frame * 5);
        Assert.Equal(0.2, engine.Stats.GetValue(Total));
    }

    [Fact]
    public void After_a_reset_nothing_of_the_stage_before_is_left()
    {
        using var engine = new TestEngine();
        var listener = engine.Resolve<IStatListenerRegistry>().RegisterListener(Total);
        var ended = false;
        // The second callback runs when the stream completes, so ended shows that the reset
        // finishes old listeners instead of leaving them silent.
        listener.Value.Subscribe(_ => { }, () => ended = true);
        engine.SetStation(StatOwner.DropOffStation, 0, Capacity, 10, level: 5);
        engine.Stats.RegisterStat(Boost, 0.2);
        // Computes results before the reset, so that there is more to clear than the inputs.
        engine.System.RunUntilSettled();

        engine.Resolve<IOrlicketResetModel>().Reset();
        Assert.Empty(engine.Stats.AllStats);
        Assert.True(ended && engine.System.IsSettled);

        engine.SetStation(StatOwner.DropOffStation, 3, Capacity, 10, level: 1);
        Assert.Equal(10, engine.Get(StatOwner.DropOffStation, 3, Capacity, Current));
        // Guards against a calculator that remembers station 0 and emits its result again once
        // station 3 is computed.
        Assert.DoesNotContain(new(StatOwner.DropOffStation, 0, Capacity, Current), engine.Stats.AllStats.Keys);
        Assert.NotSame(listener, engine.Resolve<IStatListenerRegistry>().RegisterListener(Total));
        Assert.Empty(engine.Logger.Errors);
    }

    [Fact]
    public void Tools_find_stats_by_filters_in_words()
    {
        using var engine = new TestEngine();
        engine.Set(StatOwner.DropOffStation, 2, Capacity, StatCategories.Shared.Base, 7.5);
        engine.Set(StatOwner.DropOffStation, 2, Value, StatCategories.Shared.Base, 1);
        // Find needs no run, as it also lists stats that were only set. The star matches any id or
        // category, and the stat named Value is left out.
        Assert.Equal(["[DropOffStation.2:Capacity.Base] 7.50"], OrlicketDebugModel.Instance!.Find("(DropOffStation, *, Capacity, *)"));
        Assert.Equal(new(StatOwner.Manager, 1, Value, Current, StatOwner.Truck, -1),
            OrlicketEditorHelpers.ParseFilterString("Manager,1,Value,Current,Truck,*"));
        // Names are looked up among those of the given owner, and Burn is not one of a manager's.
        Assert.Throws<FormatException>(() => OrlicketEditorHelpers.ParseFilterString("Manager,1,Burn,Current"));
        Assert.Equal("Stat Owner Type", OrlicketEditorHelpers.FormatHeader("StatOwnerType"));
    }

    [Fact]
    public void Tools_tell_of_all_that_has_a_level_what_it_does_and_what_the_next_one_adds()
    {
        using var engine = new TestEngine();
        engine.SetStation(StatOwner.DropOffStation, 1, Capacity, 10, level: 3);
        engine.SetStation(StatOwner.PickUpStation, 4, TransferRate, 10, level: 12);
        engine.SetStation(StatOwner.PickUpStation, 5, TransferRate, 10, level: 0);
        engine.System.RunUntilSettled();
        // Values are rounded: 10 * 1.1^2 = 12.1 shows as 12 and 10 * 1.1^9 * 1.05^2 as 26. Station
        // 5 is left out, being at level 0.
        Assert.Equal(["Drop Off Station 1, level 3: Capacity 12 +10.0%", "Pick Up Station 4, level 12: Transfer Rate 26 +5.0%"],
            OrlicketDebugModel.Instance!.DescribeLevels());
    }

    [Fact]
    public void A_stat_tells_what_it_is_made_of()
    {
        // No stat is set, so the steps come from what the calculators declare and not from values.
        // The chain starts with the calculator that yields the stat and goes back to its sources.
        using var engine = new TestEngine();
        Assert.Equal(
            "GlobalProfitBonusCalculator <- ManagerTotalProfitBoostCalculator <- ManagerCurrentStatsCalculator <- IncrementBracketCalculator",
            $"{engine.Resolve<StatsDeepPredictor>().FindComputationSteps(new(StatOwner.GlobalProfitBonus, -1, Value, Current))}");
    }
}
