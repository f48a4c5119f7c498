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
        game.Resolve<IOrlicketResetModel>().Reset(); // as when another place is visited
        game.Run(TimeSpan.FromMinutes(5));
        Assert.Equal(2, ProductionFactor(game));
        Assert.InRange(boosts.All[0].RemainingTime.Value.TotalSeconds, 57, 60);

        game.Run(TimeSpan.FromSeconds(62));
        Assert.Equal(1, ProductionFactor(game));
    }

    [Fact]
    public async Task A_boost_runs_on_while_the_game_is_closed_and_waits_to_be_paid()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Timed Boosts/Duration", "3600");
        game.Cheat("Timed Boosts/Schedule");
        game.Restart(TimeSpan.FromMinutes(30));
        Assert.InRange(Boosts(game).All[0].RemainingTime.Value.TotalMinutes, 29.9, 30);
        Assert.Equal(2, ProductionFactor(game));

        game.Restart(TimeSpan.FromHours(2));
        Assert.Equal(1, ProductionFactor(game));
        Boosts(game).CreateBoost(TimedBoostType.X2ProductionBoost, TimeSpan.FromHours(1));
        Assert.Equal([0], Boosts(game).GetExhaustedBoosts().Select(boost => boost.Id));

        Boosts(game).ConsumeExhaustedBoosts();
        game.Restart();
        Assert.Equal([1], Boosts(game).All.Select(boost => boost.Id));
    }

    static ITimedBoostCollectionModel Boosts(PlayedGame game) => game.Resolve<ITimedBoostCollectionModel>();

    static double ProductionFactor(PlayedGame game)
    {
        game.Run(TimeSpan.FromSeconds(1));
        return game.Resolve<IStatRegistry>().AllStats.TryGetValue(Multiplier, out var stat) ? stat.Value : 1;
    }
}
