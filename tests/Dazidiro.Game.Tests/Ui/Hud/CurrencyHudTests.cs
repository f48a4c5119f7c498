/*
 * Tests when the counters of the HUD show a new amount. The amount in the model changes at once,
 * but the number on the screen holds back until the money has flown in, the player has gone on or
 * the box is empty. Most tests therefore set 100, let it settle, add money in one of these ways,
 * and compare the shown text before and after the arrival. The others ask which counters are
 * there, and where money without one flies to.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class CurrencyHudTests
{
    /// <summary>
    /// A gain of 5 takes 5 × 0.1 = 0.5 seconds, and 5000 stops at the limit of one second. A loss
    /// is quicker: 3 would take 0.3 at that pace, but must be done in 0.2.
    /// </summary>
    [Theory]
    [InlineData(5, 0.5)] // one tenth of a second for each
    [InlineData(5000, 1)]
    [InlineData(-3, 0.2)]
    public void A_counter_counts_up_as_long_as_it_is_worth(double change, double seconds)
    {
        var screen = new TestScreen();
        var counter = new CurrencyHudView(CurrencyType.Cash, "");
        screen.Hud.Add(counter);
        // The first value is shown at once, without counting up from nothing.
        counter.SetValue(100);
        Assert.Equal("100", Shown());

        counter.SetValue(100 + change);
        // After 40 percent of the time the number must be on its way, so it is neither the old nor
        // the new one.
        screen.Loop.Run(TimeSpan.FromSeconds(seconds * 0.4));
        Assert.NotEqual("100", Shown());
        Assert.NotEqual(Final(), Shown());
        // The remaining 60 percent and one frame more, so that rounding to whole frames cannot
        // leave it just short of the end.
        screen.Loop.Run(TimeSpan.FromSeconds(seconds * 0.6) + FrameLoop.LengthOf(1));
        Assert.Equal(Final(), Shown());

        string Shown() => counter.GetAll<Label>().First().PlainText.TrimEnd();
        // 5100 is shortened to 5.10K, while 105 and 97 are written out.
        string Final() => change > 999 ? "5.10K" : $"{100 + change}";
    }

    [Fact]
    public async Task The_number_waits_for_the_money_that_flies_to_it()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        game.Do(() => cash.SetAmount(100));
        // A little longer than the longest count of one second, so 100 has settled before the real
        // test begins.
        game.Run(TimeSpan.FromSeconds(1.1));
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());

        // The particles start before the amount changes, both in one step. The counter then knows
        // of money in the air when the 900 comes, and keeps the 100.
        game.Do(() =>
        {
            game.Resolve<IParticlesEffectModel>().PlayDefaultParticles(ParticleType.Cash, 20);
            cash.SetAmount(900);
        });
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal("900", game.TextOf("CashCounter").TrimEnd());
    }

    [Fact]
    public async Task A_reward_is_counted_when_its_money_has_arrived()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        game.Do(() => cash.SetAmount(100));
        game.Run(TimeSpan.FromSeconds(1.1));

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.CurrencyParticles, new RewardItem(GameItemType.Cash, 0, 800))));
        // The money is the player's from the start, and only the number on the screen waits. The
        // same check stands in the next two tests.
        Assert.Equal(900, cash.Amount.Value);
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal("900", game.TextOf("CashCounter").TrimEnd());
    }

    [Fact]
    public async Task What_is_listed_is_counted_when_the_player_has_gone_on()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        game.Do(() => cash.SetAmount(100));
        game.Run(TimeSpan.FromSeconds(1.1));

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Fullscreen, new RewardItem(GameItemType.Cash, 0, 800))));
        Assert.Equal(900, cash.Amount.Value);
        // Two seconds would be enough for any count, so a 100 here shows that the list is waiting
        // for the player and not for time.
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());
        game.Tap("Continue");
        game.Run(TimeSpan.FromSeconds(0.5));
        // Continue only sends the money off. Half a second later it is still flying.
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal("900", game.TextOf("CashCounter").TrimEnd());
    }

    [Fact]
    public async Task What_is_in_a_box_is_counted_when_it_has_come_out()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        game.Do(() => cash.SetAmount(100));
        game.Run(TimeSpan.FromSeconds(1.1));

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(1, RewardFeedbackType.Toolbox, new RewardItem(GameItemType.Cash, 0, 800))));
        Assert.Equal(900, cash.Amount.Value);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal("100", game.TextOf("CashCounter").TrimEnd());
        // A box takes two steps: Continue opens the way to what is inside, and Skip then cuts the
        // showing short, after which the number may move.
        game.Tap("Continue");
        game.Run(TimeSpan.FromSeconds(2));
        game.Tap("Skip");
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal("900", game.TextOf("CashCounter").TrimEnd());
    }

    [Fact]
    public async Task Money_without_a_counter_on_the_screen_flies_to_the_other_counters()
    {
        await using var game = PlayedGame.Start();
        var tree = game.Resolve<UiTree>();
        Assert.Null(tree.Find("ManagerCurrencyCounter"));
        var goal = game.Resolve<IFloatersParticleLocationsProvider>().GetFloatersParticleEffectLocation(FloatersParticleLocation.HudManagerCurrency).In(tree);
        // Only the height is checked: the goal must lie no lower than the bottom of the cash
        // counter, and not in the middle of the screen.
        Assert.InRange(goal.Y, 0, tree.Find("CashCounter")!.WindowBounds.Bottom);
    }

    [Fact]
    public async Task Marbles_are_counted_as_soon_as_there_is_a_shop_for_them()
    {
        await using var game = PlayedGame.Start();
        // Checked before the unlocking too, so that it is the shop that brings the counter. It
        // must be there at once, as no time is run in between.
        Assert.Null(game.Resolve<UiTree>().Find("PremiumCounter"));
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock();
        Assert.NotNull(game.Resolve<UiTree>().Find("PremiumCounter"));
    }
}
