/*
 * Checks what a purchase does to balances, waiting times and saved state, mostly without touching
 * the screen. Start sets off a purchase inside the game loop and returns its task, and Buy also
 * runs a second of game time and reads the answer. Marbles, Sandwiches and SetMarbles read or set
 * the currencies that the tests compare. Restarts, kills and clock changes come between purchases,
 * to show that goods are paid out exactly once and waits end on time.
 */
using Dazidiro.Analytics;
using Dazidiro.Economy;
using Dazidiro.Testing;

namespace Dazidiro.Shop.Tests;

public sealed class PurchaseTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task What_is_free_comes_again_after_four_hours()
    {
        await using var yard = await PlayedYard.Start();
        var before = Marbles(yard);
        Assert.True(Buy(yard, "gems-free"));
        Assert.False(Buy(yard, "gems-free"));
        Assert.Equal(before + 10, Marbles(yard));

        // Time away counts: 230 minutes are ten short of the four hours, and the 11 played below
        // make 241.
        yard.ComeBackAfter(TimeSpan.FromMinutes(230));
        Assert.False(Package(yard, "gems-free").Availability.IsPurchasable.Value);
        yard.Game.Run(TimeSpan.FromMinutes(11));
        Assert.True(Buy(yard, "gems-free"));
        Assert.Equal(before + 20, Marbles(yard));
    }

    [Fact]
    public async Task What_was_bought_is_still_there_if_the_game_is_killed_at_once()
    {
        await using var yard = await PlayedYard.Start();
        var before = Marbles(yard);
        Assert.True(Buy(yard, "gems-free"));
        yard.Game.Run(Second / 10);
        // The test does not call Save, so the purchase must have reached the disk by itself in the
        // short time before the kill.
        yard.KillAndComeBackAfter(default);
        Assert.Equal(before + 10, Marbles(yard));
        Assert.False(Buy(yard, "gems-free"));
    }

    [Fact]
    public async Task Nobody_waits_longer_for_what_is_free_because_his_clock_was_ahead()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromDays(30));
        Assert.True(Buy(yard, "gems-free"));
        // The purchase now lies 30 days in the future. The wait must still be no longer than four
        // hours from here, which the 241 minutes below just exceed.
        yard.ComeBackAfter(-TimeSpan.FromDays(30));
        Assert.False(Package(yard, "gems-free").Availability.IsPurchasable.Value);
        yard.ComeBackAfter(TimeSpan.FromMinutes(241));
        Assert.True(Buy(yard, "gems-free"));
    }

    [Fact]
    public async Task What_is_free_is_there_as_soon_as_a_clock_that_was_behind_is_right()
    {
        await using var yard = await PlayedYard.Start();
        Assert.True(Buy(yard, "gems-free"));
        yard.ComeBackAfter(TimeSpan.FromHours(5));
        var clock = yard.Game.Time;
        // The purchase was five hours ago by the right clock. The start under the wrong date must
        // not begin a new wait, so once the date is right the offer is due at once.
        clock.SetDate(clock.GetUtcNow().AddYears(-30)); // the battery was empty
        yard.ComeBackAfter(default);
        clock.SetDate(clock.GetUtcNow().AddYears(30));
        yard.Game.Run(TimeSpan.FromMinutes(1));
        Assert.True(Buy(yard, "gems-free"));
    }

    /// <summary>
    /// The answers describe the state after one purchase: three allowed gives 1 of 3, and two
    /// charges leave 1 of 2. The one for GlobalTime also depends on the hour at which the yard's
    /// clock starts.
    /// </summary>
    [Theory]
    [InlineData("""{"MaxAmountOfPurchases": 1}""", "bought 1 times, no more")]
    [InlineData("""{"MaxAmountPurchasedSinceReset": {"MaxAmount": 3}}""", "bought 1 of 3 times")]
    [InlineData("""{"TimeAfterPurchase": {"Minutes": 30, "Charges": 2}}""", "1 of 2 left, the next one is on its way")]
    [InlineData("""{"GlobalTime": {"EndAt": "2030-05-01T08:30:00Z"}}""", "holds for 17")]
    public async Task Makers_can_ask_why_an_offer_is_for_sale_or_not(string conditions, string answer)
    {
        await using var yard = await PlayedYard.Start();
        // Enough for the price of 31, so the purchase depends on the condition alone.
        SetMarbles(yard, 50);
        OfferTests.Send(yard, OfferTests.Offer("it", $$"""
            {"Conditions": {{conditions}}, "Purchasing": {"PurchaseType": "InGameCurrency", "CurrencyType": 1, "CurrencyAmount": 31} }
            """));
        Assert.True(Buy(yard, "it"));
        var log = yard.Resolve<IDebugRemoteShop>().GetPackageLog("it");
        Assert.Contains(answer, log, StringComparison.Ordinal);
        Assert.Contains("InGameCurrency, 31 Premium", log, StringComparison.Ordinal);
    }

    [Fact]
    public async Task Whoever_has_too_little_keeps_what_he_has()
    {
        await using var yard = await PlayedYard.Start();
        // One marble below the price of 60, to test the border from both sides.
        SetMarbles(yard, 59);
        Assert.False(Package(yard, "cash-4h").Purchasing.CanAfford.Value);
        Assert.False(Buy(yard, "cash-4h"));
        Assert.Equal(59, Marbles(yard));
        // A purchase that was refused must leave no trace in the history either.
        Assert.Empty(yard.Resolve<IRemoteShopPurchaseHistoryModel>().All);

        SetMarbles(yard, 60);
        Assert.True(Package(yard, "cash-4h").Purchasing.CanAfford.Value);
    }

    [Fact]
    public async Task A_commercial_that_nobody_watched_buys_nothing_and_is_no_failure()
    {
        await using var yard = await PlayedYard.Start();
        var before = Marbles(yard);
        yard.Game.Cheat("Commercials/Next Is Closed Early", "true");
        // Start is used because a film outlasts the one second that Buy runs. Buy would then block
        // on an unfinished task.
        var answer = Start(yard, "gems-ad");
        yard.Game.Run(Second * 8);
        Assert.False(await answer);
        Assert.Equal(before, Marbles(yard));
        Assert.DoesNotContain(yard.Resolve<CrashRecords>().ReadLog(), line => line.Contains("error: [RemoteShop]", StringComparison.Ordinal));
    }

    /// <summary>The game is saved and killed in each frame around a purchase: price and goods are always either both there or both not.</summary>
    [Fact]
    public async Task A_kill_at_any_moment_neither_loses_nor_doubles_anything()
    {
        await using var yard = await PlayedYard.Start();
        // Each round lets one frame more pass between purchase and save, from none to five.
        for (var frames = 0; frames < 6; frames++)
        {
            SetMarbles(yard, 100);
            // Saves the 100 marbles before buying, so a purchase lost in the kill would show as
            // 100 and not as 70.
            yard.Save();
            var sandwiches = Sandwiches(yard);
            // No frame is run while this is awaited, so the purchase must be finished without one.
            Assert.True(await Start(yard, "batteries"));
            for (var i = 0; i < frames; i++) yard.Game.Run(Second / 60);
            yard.Save();
            yard.KillAndComeBackAfter(Second);
            // The price is 30 and the goods are 200 sandwiches. Checking both together catches a
            // price without goods and goods paid out twice.
            Assert.Equal((70, sandwiches + 200), (Marbles(yard), Sandwiches(yard)));
        }
    }

    [Theory]
    [InlineData(3)] // the way of boxes
    [InlineData(77)]
    public async Task What_was_bought_comes_also_if_nobody_knows_how_to_show_it(int feedbackType)
    {
        await using var yard = await PlayedYard.Start();
        var before = Marbles(yard);
        OfferTests.Send(yard, OfferTests.Offer("odd", $$"""{"Appearance": {"FeedbackType": {{feedbackType}} } }"""));
        Assert.True(Buy(yard, "odd"));
        Assert.Equal(before + 1, Marbles(yard));
        // The restart must not pay out again for feedback that was never shown.
        yard.ComeBackAfter(Second);
        Assert.Equal(before + 1, Marbles(yard));
    }

    [Fact]
    public async Task What_was_bought_while_payouts_were_off_comes_after_the_next_start_if_need_be()
    {
        await using var yard = await PlayedYard.Start();
        var payouts = yard.Resolve<IPurchasePayoutProcessor>();
        var before = Marbles(yard);
        yard.Game.Do(() => payouts.SetIsEnabled(false));
        // The purchase succeeds although nothing is paid out, so the goods are owed and have to be
        // remembered.
        Assert.True(Buy(yard, "gems-free"));
        Assert.Equal(before, Marbles(yard));

        // The test does not switch payouts on again: the start itself has to bring the ten
        // marbles. The second restart shows that the debt is settled once.
        yard.ComeBackAfter(Second);
        Assert.Equal(before + 10, Marbles(yard));
        yard.ComeBackAfter(Second);
        Assert.Equal(before + 10, Marbles(yard));
    }

    /// <summary>
    /// Throws with the id in the message, so a mistyped id is not taken for an offer that is not
    /// for sale.
    /// </summary>
    static IShopPackageModel Package(PlayedYard yard, string id) =>
        yard.Resolve<IRemoteShopPackageCollectionModel>().TryGet(id, out var package) ? package : throw new KeyNotFoundException(id);

    static double Marbles(PlayedYard yard) => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
    static double Sandwiches(PlayedYard yard) => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].Amount.Value;
    static void SetMarbles(PlayedYard yard, int amount) =>
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(amount));

    /// <summary>
    /// The purchase starts inside Do, which must have run the action before it returns, or the task
    /// would still be null. The check for being purchasable is skipped for "batteries" and no other
    /// id.
    /// </summary>
    static Task<bool> Start(PlayedYard yard, string id)
    {
        Task<bool> answer = null!;
        yard.Game.Do(() => answer = Package(yard, id).Purchase(skipPurchasableValidation: id == "batteries").ToTask());
        return answer;
    }

    /// <summary>
    /// Result blocks the thread if the purchase is not over after one second of game time, so this
    /// suits offers that need no film or further tap.
    /// </summary>
    static bool Buy(PlayedYard yard, string id)
    {
        var answer = Start(yard, id);
        yard.Game.Run(Second);
        return answer.Result;
    }
}
