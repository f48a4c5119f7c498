/*
 * Checks what the player's stock accepts, shares and saves. The tests change items through the
 * collection model of a running game, or spoil the saved records directly, and restart to see what
 * is loaded. A restart builds new objects, so models have to be resolved again afterwards.
 */
using System.Globalization;
using Dazidiro.Economy;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Inventory.Tests;

public sealed class InventoryTests
{
    /// <summary>
    /// In the rows with MissionSlot the limit is 3: adding 5 to 2 is refused by TryAddAmount, while
    /// AddAmount stops at 3. Taking 10 from 4 stops at 0, NaN leaves the 2 as it was, and a sum
    /// beyond the largest double stays at that largest value.
    /// </summary>
    [Theory]
    [InlineData(Cash, 2, 5, 7, true)]
    [InlineData(MissionSlot, 2, 5, 3, false)]
    [InlineData(MissionSlot, 2, 1, 3, true)]
    [InlineData(Worker, 4, -10, 0, false)]
    [InlineData(NoAdsPermanent, 0, 3, 1, false)]
    [InlineData(Cash, 2, double.NaN, 2, false)]
    [InlineData(Cash, double.MaxValue, double.MaxValue, double.MaxValue, false)]
    public async Task An_amount_stays_within_the_limits_of_its_kind(GameItemType type, double has, double added, double expected, bool fits)
    {
        await using var game = PlayedGame.Start();
        var item = game.Resolve<IGameItemCollectionModel>()[type, 0];
        item.SetAmount(has);

        Assert.Equal(fits, item.TryAddAmount(added));
        Assert.Equal(fits ? expected : has, item.Amount.Value);

        // Set back first, because a successful try has already changed the amount.
        item.SetAmount(has);
        item.AddAmount(added);
        Assert.Equal(expected, item.Amount.Value);
    }

    [Fact]
    public async Task What_the_player_keeps_is_saved_and_what_only_starts_something_is_not()
    {
        await using var game = PlayedGame.Start();
        var items = game.Resolve<IGameItemCollectionModel>();
        items[Worker, 4].AddAmount(3);
        items[Gacha, 1].AddAmount(2);
        // Different sub types lead to one and the same object here, so money is not split up by
        // stage.
        Assert.Same(items[Cash, 0], items[Cash, 2000000]); // wherever the player is
        Assert.Same(items[PremiumCurrency, 0], items[PremiumCurrency, 1000000]);
        // A random card is a promise of another item and has no stock of its own, so asking for
        // one is an error.
        Assert.Throws<IncompleteEnumHandlerException<GameItemType>>(() => items[RandomTruckCard, 0]);

        game.Restart();
        items = game.Resolve<IGameItemCollectionModel>();
        Assert.Equal(3, items[Worker, 4].Amount.Value);
        Assert.Equal(0, items[Gacha, 1].Amount.Value);

        Assert.True(items.TryRemoveGameItem(Worker, 4));
        // The first removal took the whole stock of 3, not one piece, so there is nothing left for
        // the second.
        Assert.False(items.TryRemoveGameItem(Worker, 4));
        game.Restart();
        Assert.Equal(0, game.Resolve<IGameItemCollectionModel>()[Worker, 4].Amount.Value);
    }

    [Fact]
    public async Task Unusable_records_cost_nobody_the_others()
    {
        await using var game = PlayedGame.Start();
        var records = game.Resolve<Savegame>().Data.GameItemCollectionSavegame.GameItemSavegames;
        // Placed in front, so that the unusable records are met before the good ones and would get
        // in their way if loading stopped.
        records.InsertRange(0,
        [
            new() { GameItemType = (GameItemType)5, Amount = 1 },
            new() { GameItemType = Worker, SubType = 1, Amount = -2 },
            new() { GameItemType = Worker, SubType = 2, Amount = double.NaN },
            new() { GameItemType = Worker, SubType = 3, Amount = 7 },
            new() { GameItemType = Worker, SubType = 3, Amount = 8 },
            new() { GameItemType = Worker, SubType = 4, Amount = double.PositiveInfinity },
        ]);

        game.Restart();

        var items = game.Resolve<IGameItemCollectionModel>();
        // In order of sub type: a negative amount and NaN become 0, the first of two equal records
        // wins with 7 over 8, and infinity is cut to the largest double.
        Assert.Equal([0, 0, 7, double.MaxValue], [.. Enumerable.Range(1, 4).Select(id => items[Worker, id].Amount.Value)]);

        items.TryRemoveGameItem(Worker, 3);
        game.Restart();
        Assert.Equal(0, game.Resolve<IGameItemCollectionModel>()[Worker, 3].Amount.Value); // its double does not come up
    }

    [Theory]
    [InlineData(double.NaN)]
    [InlineData(double.PositiveInfinity)]
    [InlineData(-5)]
    public async Task What_is_no_amount_is_refused_wherever_it_comes_from(double amount)
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        cash.SetAmount(100);

        cash.Add(amount, EconomyTransactionSource.Untracked);
        game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Fullscreen, new RewardItem(Cash, 0, amount)));
        // Written in the invariant culture, so that the text does not change with the language of
        // the computer that runs the test.
        Assert.Throws<FormatException>(() => game.Cheat("Currency/Amount", amount.ToString(CultureInfo.InvariantCulture)));
        // The balance is still 100, and the refused reward has not left the feedback queue busy
        // either.
        Assert.Equal((100, false), (cash.Amount.Value, game.Resolve<IRewardFeedbackModel>().IsProcessing));

        // Writes into the save past the model's own checks, so the value has to be caught when it
        // is loaded.
        game.Resolve<Savegame>().Data.StageStateCollectionSavegame.Savegames[0].IdleCashSavegame.UnclaimedIdleSeconds = amount;
        game.Restart();
        Assert.Equal(0, game.Resolve<IStageStateCollectionPersistence>()[StageId.Stage_0].IdleCash.UnclaimedIdleSeconds.Value);
    }
}
