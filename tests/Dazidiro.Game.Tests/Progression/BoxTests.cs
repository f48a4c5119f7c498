/*
 * Opens boxes and compares what the player owns with what the screen tells. The models hand out
 * the contents as soon as a box is collected, and the feedback shows them afterwards: first
 * DefaultFeedback, then ToolboxFeedback, one tap at a time. Tests therefore check belongings
 * without tapping, and tap only to follow the show. Some put a box of their own into
 * GachaFallbackConfig to fix its prizes and chances.
 */
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Progression.Tests;

public sealed class BoxTests
{
    const int PaperBag = 1, PicnicBasket = 2;

    [Fact]
    public async Task A_box_opens_thing_by_thing_and_nothing_is_lost_if_the_game_ends_in_the_middle()
    {
        await using var yard = await PlayedYard.Start();
        var game = yard.Game;
        // The currency and the boxes go in together, so one feedback has to tell of both kinds.
        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(
            RewardFeedbackType.Fullscreen, new RewardItem(GameItemType.PremiumCurrency, 0, 5), new RewardItem(GameItemType.Gacha, PaperBag, 2))));
        // Nothing has been tapped yet and all is there already: two bags with 40 sandwiches each
        // make 80.
        Assert.Equal((4, 80), Belongings(game));

        Continue("5"); // what came with the boxes, without them
        Continue("x1");
        game.Tap("ToolboxFeedback/Box");
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal((4, 80), Belongings(game));

        // The game ends with the first bag half opened. The contents are neither lost nor given
        // twice, and the show is not taken up again.
        game.Restart();
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal((4, 80), Belongings(game));
        Assert.False(game.Resolve<IRewardFeedbackModel>().IsProcessing);

        // Waits before the check so that the feedback is up, and after the tap so that the next
        // one can come. The multiplication sign becomes a plain x to let callers write "x1".
        void Continue(string text)
        {
            game.Run(TimeSpan.FromSeconds(2));
            Assert.Contains(text, game.TextOf("DefaultFeedback").Replace('×', 'x'), StringComparison.Ordinal);
            game.Tap("DefaultFeedback/Continue");
            game.Run(TimeSpan.FromSeconds(2));
        }
    }

    [Fact]
    public async Task The_last_tap_sums_up_and_skipping_does_so_at_once()
    {
        await using var yard = await PlayedYard.Start();
        var game = yard.Game;
        game.Do(() => game.Resolve<IGachaModel>().CollectGacha(PaperBag, 2));
        // Two bags for two ways: the first is skipped, the second tapped through thing by thing.
        // Both must end on the same sum of 40.
        foreach (var way in new[] { "Skip", "Box" })
        {
            game.Run(TimeSpan.FromSeconds(2));
            game.Tap("DefaultFeedback/Continue");
            game.Run(TimeSpan.FromSeconds(2));
            Assert.Contains("Paper Bag", game.TextOf("ToolboxFeedback"), StringComparison.Ordinal);
            // The button to close appears only with the sum. The limit of ten taps turns a box
            // that never gets there into a failure instead of an endless loop.
            for (var taps = 0; !game.Tappable.Contains("Close"); taps++)
            {
                Assert.True(taps < 10);
                game.Tap($"ToolboxFeedback/{way}");
            }
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Contains("40", game.TextOf("ToolboxFeedback"), StringComparison.Ordinal);
            game.Tap(way == "Skip" ? "ToolboxFeedback/Skip" : "ToolboxFeedback/Close"); // the way on stays while more boxes wait
        }
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(game.Resolve<IRewardFeedbackModel>().IsProcessing);
    }

    /// <summary>
    /// The draws are forced to one end of their range. The lowest draw wins even at a chance of
    /// 0.01, and the highest loses even at 0.99, but at a chance of 1 the highest must win too, or
    /// a sure prize could fail.
    /// </summary>
    [Theory]
    [InlineData(0.01f, Draws.AlwaysFirst, true)]
    [InlineData(0.99f, Draws.AlwaysLast, false)]
    [InlineData(1, Draws.AlwaysLast, true)]
    public async Task Out_of_its_box_comes_a_classic_that_nobody_knows_yet_or_nothing(float luck, Draws draws, bool comes)
    {
        const int eventBox = 99;
        await using var yard = await PlayedYard.Start();
        var game = yard.Game;
        // Takes the place of the first box in the configuration and has to be set before the box
        // is collected.
        game.Resolve<GachaFallbackConfig>().Toolboxes[0] = new(eventBox, [new(GameItemType.RandomTruckCard, 1, luck, Rarity.Event)]);
        game.Cheat("Debug/Draws", $"{draws}");

        game.Do(() => game.Resolve<IGachaModel>().CollectGacha(eventBox, 1));
        Assert.Equal(comes, game.Resolve<ISuperTruckCollectionModel>().Trucks.Value.Any(truck => truck.Rarity == Rarity.Event && truck.IsUnlocked.Value));
        game.Run(TimeSpan.FromSeconds(2));
        game.Tap("DefaultFeedback/Continue");
        game.Run(TimeSpan.FromSeconds(2));
        // The box is shown for opening even when luck left it without a card.
        Assert.Contains("Box", game.Tappable);
    }

    [Fact]
    public async Task A_prize_that_nobody_knows_is_left_out_and_the_others_come()
    {
        const int oddBox = 99;
        await using var game = PlayedGame.Start();
        // The boost that cannot be given stands first on purpose: if it broke the handing out, the
        // slot behind it would not arrive.
        game.Resolve<GachaFallbackConfig>().Toolboxes[0] =
            new(oddBox, [new(GameItemType.PermanentBoost, 1, 1, Rarity.Undefined), new(GameItemType.MissionSlot, 1, 1, Rarity.Undefined)]);
        var items = game.Resolve<IGameItemCollectionModel>();
        var slots = items[GameItemType.MissionSlot, 0].Amount.Value;

        game.Do(() => game.Resolve<IGachaModel>().CollectGacha(oddBox, 1));
        Assert.Equal(slots + 1, items[GameItemType.MissionSlot, 0].Amount.Value);
        Assert.DoesNotContain(items.OfType(GameItemType.PermanentBoost), boost => boost.HasAny.Value);
    }

    [Fact]
    public async Task A_box_tells_before_it_is_taken_what_needs_luck()
    {
        await using var game = PlayedGame.Start();
        // Opened from the box's data alone; the player owns no such box here.
        game.Do(() => game.Resolve<IGachaInfoPanelModel>().Open(game.Resolve<IGachaDataProvider>().GetToolbox(PicnicBasket)!));
        game.Run(TimeSpan.FromSeconds(1));
        var text = game.TextOf("GachaInfo");
        Assert.All(["Managers may be inside", "Picnic Basket", "120", "60", "20"], part => Assert.Contains(part, text, StringComparison.Ordinal));
    }

    [Fact]
    public void Faults_in_boxes_are_found_with_their_lines()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, """
            { "Toolboxes": [
              { "Id": 1, "GachaItems": [] },
              { "Id": 2, "GachaItems": [
                { "GameItemType": "ManagerCurrency", "Amount": 40, "Probability": 60, "Rarity": "Undefined" },
                { "GameItemType": "RandomManagerCard", "Amount": 1, "Probability": 1, "Rarity": "Undefined" },
                { "GameItemType": "Gacha", "Amount": 1, "Probability": 1, "Rarity": "Undefined" },
                { "GameItemType": "Cash", "Amount": 0, "Probability": 1, "Rarity": "Undefined" },
                { "GameItemType": "Cheese", "Amount": 1, "Probability": 1, "Rarity": "Undefined" } ] },
              { "Id": 99, "GachaItems": [ { "GameItemType": "Cash", "Amount": 5, "Probability": 0, "Rarity": "Undefined" } ] } ] }
            """);
        var faults = ToolboxRules.FindFaults(file, new BalanceFiles().ReadItems());
        File.Delete(file);
        // The line number is the second piece between colons, so the name in front of it must not
        // hold a colon itself. The order of the faults counts as well.
        Assert.Equal([2, 4, 5, 6, 7, 8, 9, 9, .. Enumerable.Repeat(1, 5)], faults.Select(fault => int.Parse(fault.Split(':')[1])));
    }

    /// <summary>
    /// The first card of a manager unlocks him and the others become copies, so cards are the
    /// unlocked managers plus all their copies: one manager with two copies counts as 3.
    /// </summary>
    static (int Cards, double Sandwiches) Belongings(PlayedGame game)
    {
        var managers = game.Resolve<IManagerCollectionModel>().Managers.Value.Where(manager => manager.IsUnlocked.Value).ToArray();
        return (managers.Length + managers.Sum(manager => manager.Copies.Value),
            game.Resolve<Economy.IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].Amount.Value);
    }
}
