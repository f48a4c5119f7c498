using Dazidiro.Ads;
using Dazidiro.Inventory;
using Dazidiro.Savegames;

namespace Dazidiro.Economy.Tests;

/// <summary>In a junkyard that earns 10 a second. Time away pays half of that, for at most two hours.</summary>
public sealed class TimeAwayTests
{
    static readonly TimeSpan Hour = TimeSpan.FromHours(1), Year = TimeSpan.FromDays(365);

    [Theory]
    [InlineData(30, 300, 0)] // paid in full, without a word
    [InlineData(60, 0, 300)]
    [InlineData(3600, 0, 18000)]
    [InlineData(7 * 86400, 0, 36000)]
    public async Task It_is_paid_once(int seconds, double paidAtOnce, double offered)
    {
        await using var yard = await PlayedYard.Start(income: 10);
        var before = yard.Cash;

        yard.ComeBackAfter(TimeSpan.FromSeconds(seconds));
        Assert.Equal((paidAtOnce, offered), (yard.Cash - before, yard.IdleCash.UnclaimedAmount.Value));
        Assert.Equal(offered > 0, yard.Resolve<IIdleCurrencyCollectionModel>().CurrentPanelModel.Value == yard.IdleCash);

        yard.Save();
        yard.KillAndComeBackAfter(TimeSpan.Zero);
        for (var i = 0; i < 2; i++) yard.Game.Do(yard.IdleCash.Claim);
        Assert.Equal(paidAtOnce + offered, yard.Cash - before);

        yard.ComeBackAfter(TimeSpan.Zero);
        Assert.Equal((paidAtOnce + offered, 0), (yard.Cash - before, yard.IdleCash.UnclaimedAmount.Value));
    }

    [Fact]
    public async Task After_a_kill_the_time_since_the_last_save_counts_as_away()
    {
        await using var yard = await PlayedYard.Start(income: 10);
        yard.Game.Run(Hour);
        yard.Resolve<ISavegameFileWriter>().Finish(); // an hour passed in seconds, faster than the disk writes
        yard.KillAndComeBackAfter(Hour);
        Assert.InRange(yard.IdleCash.UnclaimedAmount.Value, 18000, 18100);
    }

    [Fact]
    public async Task A_clock_that_is_wrong_for_a_while_brings_no_more_than_the_limit_and_costs_nothing_later()
    {
        await using var yard = await PlayedYard.Start(income: 10);
        yard.ComeBackAfter(-Hour);
        Assert.Equal(0, yard.IdleCash.UnclaimedAmount.Value);
        yard.ComeBackAfter(Year);
        Assert.Equal(36000, yard.IdleCash.UnclaimedAmount.Value);
        yard.Game.Do(yard.IdleCash.Claim);
        yard.ComeBackAfter(-Year);
        Assert.Equal(0, yard.IdleCash.UnclaimedAmount.Value);
        yard.ComeBackAfter(Hour);
        Assert.Equal(18000, yard.IdleCash.UnclaimedAmount.Value);
    }

    [Fact]
    public async Task It_waits_until_the_income_is_known()
    {
        await using var yard = await PlayedYard.Start(income: 0);
        yard.ComeBackAfter(Hour);
        yard.Game.Run(Hour / 60);
        Assert.Equal(0, yard.IdleCash.UnclaimedAmount.Value);

        yard.Income = 10;
        yard.ComeBackAfter(Hour / 2);
        Assert.Equal(27000, yard.IdleCash.UnclaimedAmount.Value);
    }

    [Theory]
    [InlineData(RewardedVideoResult.Finished, 36000, 0)]
    [InlineData(RewardedVideoResult.Failed, 0, 18000)]
    public async Task A_commercial_doubles_it_if_it_is_watched_to_its_end(RewardedVideoResult result, double paid, double stillWaiting)
    {
        await using var yard = await PlayedYard.Start(income: 10);
        yard.Commercials.Result = result;
        yard.ComeBackAfter(Hour);
        var before = yard.Cash;
        yard.Game.Do(() => yard.IdleCash.TryClaimWithAd().Forget());
        Assert.Equal((paid, stillWaiting), (yard.Cash - before, yard.IdleCash.UnclaimedAmount.Value));
    }

    [Fact]
    public async Task Minutes_of_income_become_cash_as_soon_as_it_is_known()
    {
        await using var yard = await PlayedYard.Start(income: 0);
        var before = yard.Cash;
        var minutes = yard.Resolve<IGameItemCollectionModel>()[GameItemType.InstantCash, StageConstants.MainProgressionStageSubtype];
        minutes.AddAmount(30);
        yard.Game.Run(Hour / 60);
        Assert.Equal((30, 0), (minutes.Amount.Value, yard.Cash - before));

        yard.Income = 10;
        yard.ComeBackAfter(TimeSpan.Zero);
        Assert.Equal(18000, yard.Cash - before);
        yard.Resolve<IGameItemCollectionModel>()[GameItemType.InstantCash, 0].AddAmount(1);
        Assert.Equal(18600, yard.Cash - before);
    }
}
