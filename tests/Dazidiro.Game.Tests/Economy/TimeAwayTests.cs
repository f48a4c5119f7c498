/*
 * Tests what time away pays after a restart, a kill, a pause, a jump of the clock or a visit to
 * another stage. The usual path is to start a PlayedYard, let time pass and read SecondsOffered,
 * the unclaimed pay in seconds of full income. GreatestGain gives the cash that an action brings,
 * and divided by Income that is seconds again. The remaining tests work on settings, a content
 * folder or stored savegames.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Savegames;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;
using Newtonsoft.Json;

namespace Dazidiro.Economy.Tests;

/// <summary>Time away pays half of what the junkyard earns, for at most two hours.</summary>
public sealed class TimeAwayTests
{
    static readonly TimeSpan Minute = TimeSpan.FromMinutes(1), Hour = TimeSpan.FromHours(1), Year = TimeSpan.FromDays(365);

    /// <summary>
    /// An hour gives 1800 seconds of income. Seven days are cut to 7200 seconds first, and half of
    /// that is 3600.
    /// </summary>
    [Theory]
    [InlineData(60, 30)]
    [InlineData(3600, 1800)]
    [InlineData(7 * 86400, 3600)]
    public async Task It_is_paid_once(int seconds, double paidSeconds)
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(TimeSpan.FromSeconds(seconds));
        Assert.Equal(paidSeconds, yard.SecondsOffered, 6);
        Assert.Same(yard.IdleCash, yard.Resolve<IIdleCurrencyCollectionModel>().CurrentPanelModel.Value);

        // The offer is saved and the game killed, so the claim that follows shows that an
        // unclaimed offer survives. The second claim and the last restart show that it is paid
        // once and doesn't return.
        yard.Save();
        yard.KillAndComeBackAfter(TimeSpan.Zero);
        Assert.Equal(paidSeconds * yard.Income, yard.GreatestGain(yard.IdleCash.Claim), 3);
        Assert.Equal(0, yard.GreatestGain(yard.IdleCash.Claim));

        yard.ComeBackAfter(TimeSpan.Zero);
        Assert.Equal(0, yard.SecondsOffered);
    }

    [Fact]
    public async Task It_lies_there_when_the_yard_comes_into_sight()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Restart(Hour);
        // Nothing was clicked or claimed since the restart, so the start itself must have opened
        // the panel.
        Assert.True(yard.Resolve<IPanelManagementService>().IsPanelOpen(typeof(IdleCurrencyPanelView)));
    }

    [Fact]
    public async Task A_short_break_is_paid_in_full_without_a_word()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Pause(Minute / 2);
        // Thirty seconds away bring 30 seconds of income straight into the cash, not 15 into an
        // offer, so there is no panel either. The three seconds of play give the game time to pay.
        Assert.InRange(yard.GreatestGain(() => yard.Game.Run(Minute / 20)) / yard.Income, 29.9, 30.1);
        Assert.Null(yard.Resolve<IIdleCurrencyCollectionModel>().CurrentPanelModel.Value);
    }

    [Fact]
    public async Task It_waits_while_the_debug_console_records_what_the_junkyard_earns()
    {
        await using var yard = await PlayedYard.Start();
        // The same cheat switches the recording on here and off below. In between the 30 seconds
        // stay owed, and the first run after it pays them in full.
        yard.Game.Cheat("Game Analysis/ToggleCashPerSecondRecording");
        yard.Game.Pause(Minute / 2);
        Assert.InRange(yard.GreatestGain(() => yard.Game.Run(Minute / 20)) / yard.Income, 0, 10);
        yard.Game.Cheat("Game Analysis/ToggleCashPerSecondRecording");
        Assert.InRange(yard.GreatestGain(() => yard.Game.Run(Minute / 20)) / yard.Income, 29.9, 30.1);
    }

    [Fact]
    public async Task A_game_was_left_when_it_was_minimised_killed_or_fell_asleep()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Run(Hour / 6);
        yard.KillAndComeBackAfter(Hour / 2);
        // Half of 1800 seconds is 900. The 6 on top are half of the 12 seconds that may lie
        // between the last save and the kill.
        Assert.InRange(yard.SecondsOffered, 900, 906); // since its last save

        yard.Game.Run(Hour / 6);
        // The clock jumps while the game is open, with no restart or pause to announce it. The pay
        // adds to what is already on offer: 900 and 900 make 1800, and the pause further down
        // brings it to 2700.
        yard.Game.Time.Advance(Hour / 2); // the computer was shut
        yard.Game.Run(Minute);
        Assert.InRange(yard.SecondsOffered, 1800, 1812);

        yard.Game.Run(Hour / 6);
        yard.Game.Pause(Hour / 2);
        yard.Game.Run(Minute);
        Assert.InRange(yard.SecondsOffered, 2700, 2712);
    }

    [Fact]
    public async Task A_visit_to_another_junkyard_is_time_away_from_this_one()
    {
        await using var yard = await PlayedYard.Start();
        // Taken before the visit, because Income and Cash are compared again only after the
        // return.
        var (income, before) = (yard.Income, yard.Cash);
        yard.GoTo(StageId.Event_WildWest);
        yard.Game.Run(Hour / 2);
        // Ten minutes of instant cash won during the visit are used up at once, yet they go to the
        // main junkyard at its own income.
        var prize = yard.Resolve<IGameItemCollectionModel>()[GameItemType.InstantCash, StageConstants.MainProgressionStageSubtype];
        yard.Game.Do(() => prize.AddAmount(10));
        Assert.Equal(0, prize.Amount.Value);

        yard.GoTo(StageId.Stage_0);
        Assert.Equal(income, yard.Income);
        Assert.InRange(yard.SecondsOffered, 900, 910);
        // Ten minutes are 600 seconds of income. The half hour away is still an offer and not in
        // the cash, so the range has room only for the prize and a few seconds of play.
        Assert.InRange((yard.Cash - before) / income, 599.9, 620);
    }

    [Fact]
    public async Task All_trucks_count_also_those_of_a_young_garage_which_leave_it_one_by_one()
    {
        await using var yard = await PlayedYard.Start();
        yard.GoTo(StageId.Event_WildWest);
        foreach (var type in new[] { StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Garage }) yard.Open(type);
        // Read right after the garage has opened and again after ten minutes elsewhere. Equal
        // values mean that trucks count before they have all driven out. Ten minutes at half pay
        // make the 300 seconds.
        var income = yard.Income;

        yard.GoTo(StageId.Stage_0);
        yard.Game.Run(Hour / 6);
        yard.GoTo(StageId.Event_WildWest);
        Assert.Equal(income, yard.Income);
        Assert.InRange(yard.SecondsOffered, 300, 310);
    }

    [Fact]
    public async Task A_clock_that_is_wrong_for_a_while_brings_no_more_than_the_limit_and_costs_nothing_later()
    {
        await using var yard = await PlayedYard.Start();
        // A clock that went back counts as no time. A year ahead is cut to the limit, 7200 seconds
        // at half pay. After the claim the clock goes back by the year, and the next hour still
        // pays its 1800, so the wrong date leaves no debt.
        yard.ComeBackAfter(-Hour);
        Assert.Equal(0, yard.SecondsOffered);
        yard.ComeBackAfter(Year);
        Assert.Equal(3600, yard.SecondsOffered, 6);
        yard.Game.Do(yard.IdleCash.Claim);
        yard.ComeBackAfter(-Year);
        Assert.Equal(0, yard.SecondsOffered);
        yard.ComeBackAfter(Hour);
        Assert.Equal(1800, yard.SecondsOffered, 6);
    }

    [Fact]
    public async Task A_boost_counts_for_the_part_of_the_time_in_which_it_ran()
    {
        await using var yard = await PlayedYard.Start();
        yard.Resolve<ITimedBoostCollectionModel>().CreateBoost(TimedBoostType.X2ProductionBoost, Hour / 2);
        yard.ComeBackAfter(Hour);
        // The boost ran for the first 1800 of 3600 seconds: 1800 * 0.5 * 2 + 1800 * 0.5 = 2700.
        // The last argument is a double and therefore a tolerance of ten seconds, whereas an int
        // such as the 6 elsewhere is a number of decimals.
        Assert.Equal(2700, yard.SecondsOffered, 10d);
        yard.ComeBackAfter(Hour / 10); // and it stays in the offer
        // Six more minutes without a boost add 360 * 0.5 = 180 seconds.
        Assert.Equal(2880, yard.SecondsOffered, 10d);

        yard.Game.Do(yard.IdleCash.Claim);
        // The boost has long run out, but it is gone from the list only after the offer it raised
        // has been claimed.
        Assert.Empty(yard.Resolve<ITimedBoostCollectionModel>().All);
    }

    [Fact]
    public async Task Two_absences_pay_no_more_than_the_longest()
    {
        await using var yard = await PlayedYard.Start();
        yard.ComeBackAfter(2 * Hour);
        yard.ComeBackAfter(2 * Hour);
        // The first absence fills the limit of two hours, so the second adds nothing: 3600 and not
        // 7200.
        Assert.Equal(3600, yard.SecondsOffered, 6);
    }

    [Fact]
    public async Task Quiet_days_double_it_without_a_commercial()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Cheat("Idle Cash/Set Idle Time"); // an hour
        yard.Game.Run(Minute / 20);
        // With this item a plain claim pays 3600 instead of the 1800 that an hour is worth at half
        // pay.
        yard.Game.Do(() => yard.Resolve<Dazidiro.Inventory.IGameItemCollectionModel>()[GameItemType.NoAds, 0].AddAmount(1));
        Assert.Equal(3600, yard.GreatestGain(yard.IdleCash.Claim) / yard.Income, 6);
    }

    [Theory]
    [InlineData(RewardedVideoResult.Finished, 3600, 0)]
    [InlineData(RewardedVideoResult.Failed, 0, 1800)]
    public async Task A_commercial_doubles_it_if_it_is_watched_to_its_end(RewardedVideoResult result, double paidSeconds, double stillWaiting)
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Cheat("Idle Cash/Set Idle Time"); // an hour
        yard.Game.Run(Minute / 20);
        // The child context has a commercial whose result the test chooses, and an IdleCashModel
        // of its own that uses it. The offer is still that of the yard, so SecondsOffered shows
        // whether the claim has used it up.
        using var withCommercials = Context.Start(yard.Resolve<Context>(), "Commercials", binder =>
        {
            binder.Instance(new Commercials(result));
            binder.Bind<IdleCashModel>();
        });
        // Finished pays 1800 * 2 and empties the offer. Failed pays nothing and leaves the 1800
        // for another try.
        Assert.Equal(paidSeconds, yard.GreatestGain(() => withCommercials.Resolve<IdleCashModel>().TryClaimWithAd().Forget()) / yard.Income, 6);
        Assert.Equal(stillWaiting, yard.SecondsOffered, 6);
    }

    /// <summary>
    /// A setting that the JSON leaves out keeps its default, which is 2 for the factor.
    /// </summary>
    [Theory]
    [InlineData("""{"IdleCashFactor": 0.5, "MinIdleSeconds": 60}""", 2)]
    [InlineData("""{"AdBoostFactor": 3}""", 3)]
    public void A_commercial_doubles_what_time_away_pays_unless_the_maker_says_otherwise(string said, double factor) =>
        Assert.Equal(factor, JsonConvert.DeserializeObject<IdleCurrencySettingsDto>(said)!.AdBoostFactor);

    /// <summary>
    /// A factor of 0 has to be told from a missing one: 0 switches the pay off, while a missing
    /// factor means 0.5.
    /// </summary>
    [Theory]
    [InlineData("\"IdleCashFactor\": 1,", 1)]
    [InlineData("\"IdleCashFactor\": 0,", 0)]
    [InlineData("", 0.5)] // is no answer: the shipped settings stay
    public async Task The_maker_can_switch_pay_for_time_away_off(string said, double factor)
    {
        using var content = new TemporaryProfile();
        // The other content files are empty lists, so the configuration alone can make a
        // difference.
        foreach (var file in new[] { "offers", "events", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        // With three dollar signs it takes three braces to insert a value. Of the four before said
        // the first is therefore part of the JSON, and the closing braces at the end are kept
        // apart by spaces.
        File.WriteAllText(Path.Combine(content.Path, "configuration.json"), $$$"""
            [{"id": "away", "version": 1, "content": {"key": "IdleCash", "value":
                {{{{said}}} "MinIdleSeconds": 60, "DefaultMaxIdleSeconds": 7200, "TotalMaxIdleSeconds": 7200 } } }]
            """);
        await using var yard = await PlayedYard.Start(contentFolder: content.Path);
        yard.Game.Pause(Hour);
        yard.Game.Run(Minute);
        // The hour lies within the limit of 7200 seconds, so only the factor changes the result:
        // 3600, 0 or 1800.
        Assert.Equal(3600 * factor, yard.SecondsOffered, 3);
    }

    [Fact]
    public async Task Time_away_and_minutes_of_income_wait_until_there_is_an_income()
    {
        // Without trucks the yard earns nothing, and both rewards are multiples of the income.
        // Paid now, they would be worth zero.
        await using var yard = await PlayedYard.Start(withTrucks: false);
        var minutes = yard.Resolve<IGameItemCollectionModel>()[GameItemType.InstantCash, StageConstants.MainProgressionStageSubtype];
        minutes.AddAmount(30);
        yard.Game.Pause(Hour);
        yard.Game.Run(Minute);
        Assert.Equal((30, 0), (minutes.Amount.Value, yard.IdleCash.UnclaimedAmount.Value));
        yard.ComeBackAfter(TimeSpan.Zero); // nor is it lost when the game ends before

        List<string> said = [];
        // Has to listen before the garage opens, because the opening sets off both the payment and
        // the banner.
        using var banner = yard.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(said.Add);
        var gain = yard.GreatestGain(() => yard.Open(StationType.Garage));
        // The two 1800s differ in origin: here 30 minutes of instant cash are paid in full, while
        // below the hour away is offered at half pay.
        Assert.Equal(1800, gain / yard.Income, 6);
        Assert.EndsWith("Early Pay", Assert.Single(said));
        Assert.Equal(1800, yard.SecondsOffered, 6);
    }

    /// <summary>Else it would pay to leave for a minute, or to stay all day.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public async Task The_income_on_which_it_counts_is_about_what_is_earned(int junkyard)
    {
        await using var game = PlayedGame.Start();
        game.Do(() => game.Resolve<ISavegameStorageModel>()
            .ReplaceLocal(File.ReadAllText(ContentFolder.PathOf("savegames", "1.0.0", $"Junkyard {junkyard}.json"))));
        // The replaced savegame leads through the loading screen, so the clock is set and the
        // measuring begun only once that is done.
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.Resolve<GameClock>().TimeScale = 6; // ten frames a second
        game.Run(Minute / 2);

        // The subscription lasts just for the two measured minutes, so what is earned while the
        // yard gets going doesn't count.
        var earned = 0d;
        using (game.Resolve<ICoreLoopEventBus>().OnAwardCash.Subscribe(cash => earned += cash)) game.Run(2 * Minute);
        // Two minutes at six times the speed are 720 seconds of the game, so a change of TimeScale
        // must change this divisor too. The cash earned in a second may lie between 0.75 and 1.4
        // times the AmountPerSecond on which time away is paid.
        Assert.InRange(earned / 720 / game.Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.Cash].AmountPerSecond.Value, 0.75, 1.4);
    }

    sealed class Commercials(RewardedVideoResult result) : IRewardedVideoModel
    {
        public IReadOnlyReactiveProperty<bool> IsAvailable(AdLocation adLocation) => new ReactiveProperty<bool>(true);
        /// <summary>
        /// The task is complete when it is returned, so the claim above, which nobody awaits, can
        /// go on within the step that is measured.
        /// </summary>
        public Task<AdResponse> ShowAd(AdLocation adLocation, IReadOnlyDictionary<string, object>? payload) => Task.FromResult(new AdResponse(result));
    }
}
