/*
 * Checks how long a timed boost doubles the production: in play, across restarts, and when the
 * date of the computer or the reach of the service changes. The factor comes from the shared
 * multiplier stat and the time left from the boost itself. A boost that has run out stays in the
 * collection as exhausted, so that it can still be paid for, until ConsumeExhaustedBoosts removes
 * it.
 */
using Dazidiro.App;
using Dazidiro.Backend;
using Dazidiro.LocalBackend;
using Dazidiro.Savegames;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class TimedBoostTests
{
    static readonly StatId Multiplier = new(StatOwner.GlobalProfitBonus, StatOwner.AnyId, StatNames.Shared.Value, StatCategories.Shared.Multiplier);

    [Fact]
    public async Task Production_is_doubled_until_the_time_is_up()
    {
        await using var game = PlayedGame.Start();
        var boosts = game.Resolve<ITimedBoostCollectionModel>();
        boosts.CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromMinutes(5));
        game.Run(TimeSpan.FromMinutes(4));
        Assert.Equal(2, ProductionFactor(game));

        boosts.All[0].ExtendDuration(TimeSpan.FromMinutes(5));
        // The reset must not take the running boost with it, so the factor is still 2 afterwards.
        game.Resolve<IOrlicketResetModel>().Reset(); // as when another place is visited
        game.Run(TimeSpan.FromMinutes(5));
        Assert.Equal(2, ProductionFactor(game));
        // Ten minutes in all, less the nine played and the two seconds that ProductionFactor runs,
        // leave 58 seconds.
        Assert.InRange(boosts.All[0].RemainingTime.Value.TotalSeconds, 57, 60);

        game.Run(TimeSpan.FromSeconds(62));
        Assert.Equal(1, ProductionFactor(game));
    }

    [Fact]
    public async Task A_boost_runs_on_while_the_game_is_closed_and_waits_to_be_paid()
    {
        await using var game = PlayedGame.Start();
        // The duration is set first because Schedule creates the boost from it: 3600 seconds, of
        // which half are left after the restart.
        game.Cheat("Timed Boosts/Duration", "3600");
        game.Cheat("Timed Boosts/Schedule");
        game.Restart(TimeSpan.FromMinutes(30));
        Assert.InRange(Boosts(game).All[0].RemainingTime.Value.TotalMinutes, 29.9, 30);
        Assert.Equal(2, ProductionFactor(game));

        // Two hours are more than the 30 minutes left, so the factor falls to 1. The boost itself
        // stays as number 0, and the new one becomes number 1.
        game.Restart(TimeSpan.FromHours(2));
        Assert.Equal(1, ProductionFactor(game));
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(1));
        Assert.Equal([0], Boosts(game).GetExhaustedBoosts().Select(boost => boost.Id));

        Boosts(game).ConsumeExhaustedBoosts();
        // The restart shows that the removal was saved: number 0 doesn't come back, and number 1
        // runs on.
        game.Restart();
        Assert.Equal([1], Boosts(game).All.Select(boost => boost.Id));
    }

    [Fact]
    public async Task A_boost_never_lasts_longer_than_it_was_given_for()
    {
        await using var game = PlayedGame.Start();
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(1));
        // The records are changed in the loaded savegame, so the restart has to save them and read
        // them back.
        var records = game.Resolve<Savegame>().Data.TimedBoostCollectionSavegame.Savegames;
        // Counted from this date the boost would run for three years more. It is held to the hour
        // it was given for, and 20 minutes of play leave 40.
        records[0].CreationTime = records[0].CreationTime.AddYears(3); // the computer's date was wrong
        // None of the three added records may be left after the restart: one has an endless
        // duration, one a duration that is not a number, and one a start to which 60 seconds can't
        // be added without an overflow. Single fails if any remains.
        records.Add(new() { Id = 1, FullDuration = double.MaxValue });
        records.Add(new() { Id = 2, FullDuration = double.NaN });
        records.Add(new() { Id = 3, FullDuration = 60, CreationTime = DateTime.MaxValue });

        game.ExpectsFailures = true;
        game.Restart();
        game.Run(TimeSpan.FromMinutes(20));

        Assert.InRange(Assert.Single(Boosts(game).All).RemainingTime.Value.TotalMinutes, 39, 40);
    }

    [Theory]
    [InlineData(-10_000)]
    [InlineData(30)]
    public async Task A_date_that_is_set_while_a_boost_runs_takes_nothing_of_it(int days)
    {
        await using var game = PlayedGame.Start();
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(1));
        // The date jumps away and then back by the same number of days, so each case tries both
        // directions while the boost runs. The game restarts only after the jump backwards.
        foreach (var change in (ReadOnlySpan<int>)[days, -days])
        {
            game.Time.SetDate(game.Time.GetUtcNow().AddDays(change));
            if (change < 0) game.Restart();
            game.Run(TimeSpan.FromMinutes(3));
            Assert.Equal(2, ProductionFactor(game));
            // Each round plays three minutes and a second, so about 57 and then 54 minutes are
            // left. The jumps themselves cost nothing.
            Assert.InRange(Boosts(game).All[0].RemainingTime.Value.TotalMinutes, 53, 60);
        }
    }

    [Fact]
    public async Task A_date_that_was_ahead_at_the_start_takes_nothing_of_a_boost_once_it_is_put_right()
    {
        await using var game = PlayedGame.Start();
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(4));
        game.Restart(TimeSpan.FromHours(2));
        game.Run(TimeSpan.FromMinutes(3));
        // The start took the two hours for real and the boost seemed half over. Once the date is
        // put right they are given back: 240 minutes less the six played are 234.
        game.Time.SetDate(game.Time.GetUtcNow().AddHours(-2));
        game.Run(TimeSpan.FromMinutes(3));
        Assert.InRange(Boosts(game).All[0].RemainingTime.Value.TotalMinutes, 233, 240);
    }

    [Fact]
    public async Task A_service_that_is_only_heard_while_a_boost_runs_takes_nothing_of_it()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // Comes after the installer, whose options it replaces, so the order of the two lines
            // matters.
            binder.Instance(new PBClientIntegrationOptions(InitType.Auto, ServerTimeUpdateIntervalSeconds: 60, ServerTimeToleranceSeconds: 300)).Replace();
        });
        // The service is out of reach and the date 30 days behind before the boost is created, so
        // the boost begins on a wrong date that nothing corrects.
        game.ServiceFaults.Always(Fault.Offline);
        game.Time.SetDate(game.Time.GetUtcNow().AddDays(-30));
        game.Restart();
        game.Run(TimeSpan.FromSeconds(20));
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(1));

        // The date is put right and the service answers again while the boost runs. Three minutes
        // of play must cost three minutes, which leaves 57, and not the 30 days.
        game.Time.SetDate(game.Time.GetUtcNow().AddDays(30));
        game.ServiceFaults.Always(null);
        game.Run(TimeSpan.FromMinutes(3));
        Assert.InRange(Boosts(game).All[0].RemainingTime.Value.TotalMinutes, 56, 58);
    }

    static ITimedBoostCollectionModel Boosts(PlayedGame game) => game.Resolve<ITimedBoostCollectionModel>();

    static double ProductionFactor(PlayedGame game)
    {
        // A second of play lets the stat catch up with the boosts, so each call also uses up a
        // second of them.
        game.Run(TimeSpan.FromSeconds(1));
        // A multiplier that isn't registered counts as 1, the factor without a boost.
        return game.Resolve<IStatRegistry>().AllStats.TryGetValue(Multiplier, out var stat) ? stat.Value : 1;
    }
}
