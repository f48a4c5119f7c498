/*
 * Checks what currencies do in a running game: paying, reporting changes, starting anew after
 * removal, and counting earnings. Balance, reports and earned total are kept apart: an untracked
 * change moves the balance without a report, and spending leaves the earned total alone.
 */
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class CurrencyTests
{
    /// <summary>
    /// A price equal to the balance can be paid. When the money falls short nothing is taken, not
    /// even a part. A negative price succeeds but leaves the amount as it was, so it cannot be used
    /// to gain money.
    /// </summary>
    [Theory]
    [InlineData(100, 100, true, 0)]
    [InlineData(99.999, 100, false, 99.999)]
    [InlineData(10, -5, true, 10)]
    public async Task Only_what_is_there_can_be_paid(double has, double price, bool isPaid, double left)
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        cash.SetAmount(has);

        Assert.Equal(isPaid, cash.TryDeduct(price, EconomyTransactionSource.UpgradeComponent));
        Assert.Equal(left, cash.Amount.Value);
    }

    [Fact]
    public async Task Changes_with_a_source_are_reported()
    {
        await using var game = PlayedGame.Start();
        var (reports, marbles) = (new List<EconomyTransactionPayload>(), game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium]);
        game.Resolve<IEconomyTransactionEventBus>().OnEvent.Subscribe(reports.Add);

        marbles.Add(50, EconomyTransactionSource.NewsReward);
        marbles.TryDeduct(20, EconomyTransactionSource.BuyIgp);
        // Only 30 are left of 50 - 20, so 31 cannot be paid, and the failed attempt is not
        // reported. The untracked 1 below is not reported either but does count, which makes 31 in
        // the end.
        marbles.TryDeduct(31, EconomyTransactionSource.BuyIgp);
        marbles.Add(1, EconomyTransactionSource.Untracked);

        Assert.Equal([(50, 0), (0, 20)], reports.Select(report => (report.Received.Sum(item => item.Amount), report.Spent.Sum(item => item.Amount))));
        Assert.Equal(31, marbles.Amount.Value);
    }

    [Fact]
    public async Task A_currency_that_was_cleared_away_begins_anew()
    {
        await using var game = PlayedGame.Start();
        var currencies = game.Resolve<ICurrencyCollectionProvider>();
        currencies[CurrencyType.SkillPoint, StageId.Stage_3].SetAmount(40);

        // The 3 names the stage, the same as StageId.Stage_3 above.
        game.Resolve<IGameItemCollectionModel>().TryRemoveGameItem(GameItemType.SkillPoint, 3);

        Assert.Equal(0, currencies[CurrencyType.SkillPoint, StageId.Stage_3].Amount.Value);
    }

    [Fact]
    public async Task What_was_earned_is_counted_whatever_was_spent()
    {
        await using var game = PlayedGame.Start();
        Earn(100);
        Assert.True(Trackers().TryStartTracking(StageId.Event_WildWest, CurrencyType.Cash));
        // A second start for the same stage and currency is refused, so nothing is counted twice.
        Assert.False(Trackers().TryStartTracking(StageId.Event_WildWest, CurrencyType.Cash));
        Earn(100);
        Cash().TryDeduct(50, EconomyTransactionSource.Untracked);
        Earn(30);
        game.Restart();
        Earn(1000); // nobody counts
        Trackers().TryStartTracking(StageId.Event_WildWest, CurrencyType.Cash);
        Earn(5);
        // Counted are 100 and 30 before the restart and 5 after it. The first 100 came before
        // tracking began, the 50 spent are not subtracted, and the restart kept the total but not
        // the running tracker.
        Assert.Equal(135, Total());

        Assert.True(Trackers().TryDisposeTracker(StageId.Event_WildWest, CurrencyType.Cash));
        // Disposing of the tracker clears the stored total too, so a later tracking starts from 0.
        Assert.Equal(0, Total());

        // These helpers resolve anew on each call, because the restart in the middle replaces what
        // was resolved before it.
        ICurrencyModel Cash() => game.Resolve<ICurrencyCollectionProvider>()[CurrencyType.Cash, StageId.Event_WildWest];
        void Earn(double amount) => Cash().Add(amount, EconomyTransactionSource.Untracked);
        double Total() => game.Resolve<ICurrencyTrackingCollectionPersistence>().GetOrAdd(StageId.Event_WildWest, CurrencyType.Cash).Amount.Value;
        IStageCurrencyTrackerRepository Trackers() => game.Resolve<IStageCurrencyTrackerRepository>();
    }
}
