/*
 * Checks, in a running game, when offers sent from the backend are listed, available and
 * purchasable. A case starts a yard, builds offers from a small JSON template with Offer, hands
 * them to the backend repository with Send, and looks the result up with Package to read its
 * Availability. Send also runs the game for a second, because the shop takes up changes as game
 * time passes; other changes of date or scene need a Run of their own before anything is asserted.
 * After a restart the cases send their offers again under the same ids, so that saved times,
 * purchases and chain progress meet them.
 */
using Dazidiro.App;
using Dazidiro.Backend;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.LocalBackend;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop.Tests;

/// <summary>
/// Every case starts a yard of its own, which is why short ids such as "it", "one" and "chain" can
/// recur from case to case with different contents.
/// </summary>
public sealed class OfferTests
{
    /// <summary>
    /// Durations are multiples of this, so 3 * 60 * Second is 180 seconds, or three minutes of game
    /// time.
    /// </summary>
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Each row spoils one part of an otherwise valid offer: an unknown condition, an unknown
    /// purchase type, a negative amount, an unknown item, an unknown display type, a missing
    /// appearance or a null among the linked offers.
    /// </summary>
    [Theory]
    [InlineData("""{"Conditions": {"NobodyKnowsIt": {}}}""")]
    [InlineData("""{"Purchasing": {"PurchaseType": "Real money"}}""")]
    [InlineData("""{"Items": [{"Id": 2, "Amount": -10}]}""")]
    [InlineData("""{"Items": [{"Id": 123456, "Amount": 1}]}""")]
    [InlineData("""{"Appearance": {"OfferDisplayType": "Upside down"}}""")]
    [InlineData("""{"Appearance": null}""")]
    [InlineData("""{"Appearance": {"LinkedRemoteOffersDto": {"LinkedOffers": ["good", null]}}}""")] // it would take the price of both
    public async Task One_that_makes_no_sense_is_left_out_and_all_others_stay(string nonsense)
    {
        await using var yard = await PlayedYard.Start();
        var packages = yard.Resolve<IRemoteShopPackageCollectionModel>();
        var before = packages.Packages.Count;
        // The bad offer goes first in the same batch, so the good one arrives only if a rejected
        // offer does not stop those behind it.
        Send(yard, Offer("bad", nonsense), Offer("good"));
        Assert.False(packages.TryGet("bad", out _));
        Assert.True(packages.TryGet("good", out _));
        // The yard has packages of its own from the start, so the count is compared with the one
        // before: exactly one more, not two.
        Assert.Equal(before + 1, packages.Packages.Count);

        // A later version under the same id must get in, so a rejection may not block the id for
        // good.
        Send(yard, Offer("bad") with { Version = 2 });
        Assert.True(packages.TryGet("bad", out _)); // mended
    }

    /// <summary>
    /// The number 7 in a string is read as a purchase type without a name, unlike "Real money"
    /// above, which cannot be read at all. The offer is therefore listed, since Package would throw
    /// otherwise, but it is not available.
    /// </summary>
    [Fact]
    public async Task One_with_a_price_that_only_newer_versions_know_waits_unseen()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("newer", """{"Purchasing": {"PurchaseType": "7"}}"""));
        Assert.False(Package(yard, "newer").Availability.IsAvailable.Value);
    }

    /// <summary>
    /// The first name is repeated at the end to close the circle: "one", "two", "one" gives the
    /// pairs one-two and two-one, and "one", "one" is an offer that waits for itself.
    /// </summary>
    [Theory]
    [InlineData("one", "one")]
    [InlineData("one", "two", "one")]
    [InlineData("one", "two", "three", "one")]
    public async Task Some_that_wait_for_one_another_in_a_circle_are_left_out_until_one_is_mended(params string[] circle)
    {
        await using var yard = await PlayedYard.Start();
        var packages = yard.Resolve<IRemoteShopPackageCollectionModel>();
        // Zipping the names with the same list shifted by one makes each offer wait for the next.
        // "beside" waits for "one" too but is not part of the circle, so it must not be left out
        // with the others.
        Send(yard, [Offer("beside", ShownWithout("beside", "one")), .. circle.Zip(circle.Skip(1), (name, next) => Offer(name, ShownWithout(name, next)))]);
        Assert.All(circle, name => Assert.False(packages.TryGet(name, out _)));
        // LinkedPackage holds while the named package is not on offer. With "one" left out,
        // nothing stands in the way of "beside".
        Assert.True(Package(yard, "beside").Availability.IsAvailable.Value);

        // Links go by OfferName and not by Id, so the mended offer must carry its name again. It
        // has no conditions now, which breaks the circle: the others return without being sent
        // again, and "beside" gives way to "one".
        Send(yard, Offer("one", """{"OfferName": "one"}""") with { Version = 2 });
        Assert.All(circle, name => Assert.True(packages.TryGet(name, out _)));
        Assert.False(Package(yard, "beside").Availability.IsAvailable.Value);

        // Three dollar signs make three braces an interpolation, so the closing braces of the JSON
        // are kept apart by spaces; a run of three would not compile.
        static string ShownWithout(string name, string other) =>
            $$$"""{"OfferName": "{{{name}}}", "Conditions": {"LinkedPackage": {"LinkedPackageConstraints": [{"LinkedPackageName": "{{{other}}}" }] } } }""";
    }

    /// <summary>
    /// The rows rely on the state set up in the body: 100 premium currency, mission 499 completed
    /// and one purchase of "bought". Many come in pairs around a limit, such as 100 and 101, or
    /// missions 499 and 500. The game begins at 08:00 UTC on 2030-05-01, so a StartAt of that
    /// moment has been reached and an EndAt of that moment has passed. "globaltime" shows that case
    /// does not matter in condition names, and "many" that unreadable details make an offer
    /// unavailable instead of leaving it out.
    /// </summary>
    [Theory]
    [InlineData("""{"GlobalTime": {"StartAt": "2030-05-01T08:00:00Z"}}""", true)]
    [InlineData("""{"globaltime": {"EndAt": "2030-05-01T08:00:00Z"}}""", false)]
    [InlineData("""{"EnoughCurrency": {"Type": "Premium", "Amount": 100}}""", true)]
    [InlineData("""{"EnoughCurrency": {"Type": 1, "Amount": 101}}""", false)]
    [InlineData("""{"EnoughCurrency": {"Type": 1, "Amount": 101, "AvailableWhenEnoughCurrency": false}}""", true)]
    [InlineData("""{"AvailableInStage": {"StageId": "Stage_0"}}""", true)]
    [InlineData("""{"AvailableInStage": {"StageId": "Stage_1"}}""", false)]
    [InlineData("""{"InsideEventDazidiro": {"Condition": 1}}""", true)]
    [InlineData("""{"FeatureUnlock": {"Id": "Managers", "AvailableWhenUnlocked": false}}""", true)]
    [InlineData("""{"ToggleableFeatureEnable": {"FeatureId": "PopupPanelFeature"}}""", true)]
    [InlineData("""{"GameItemOwned": {"GameItemConstraints": [{"GameItemType": 1, "GameItemSubType": 1000000, "Amount": 100}]}}""", true)]
    [InlineData("""{"GameItemOwned": {}}""", false)]
    [InlineData("""{"MissionCompleted": {"DazidiroId": "Stage_0", "MissionId": 499}}""", true)]
    [InlineData("""{"MissionCompleted": {"DazidiroId": "Stage_0", "MissionId": 500}}""", false)]
    [InlineData("""{"LinkedPackage": {"LinkedPackageConstraints": [{"LinkedPackageName": "gems-free"}]}}""", false)]
    [InlineData("""{"LinkedPackage": {"LinkedPackageConstraints": [{"LinkedPackageName": ""}]}}""", true)] // not itself, which has no name either
    [InlineData("""{"LinkedPackageOwned": {"LinkedPackages": [{"LinkedPackageName": "boost-x2"}]}}""", true)]
    [InlineData("""{"MaxAmountOfLinkedOffers": {"LinkedOffers": ["gems-free"], "MaxAmount": 1}}""", true)]
    [InlineData("""{"HasPurchasedOffer": {"TargetOffers": ["bought", "gems-free"], "AtLeastTimes": 1}}""", true)]
    [InlineData("""{"HasPurchasedOffer": {"TargetOffers": ["gems-free"], "AtLeastTimes": 1}}""", false)]
    [InlineData("""{"MaxAmountPurchasedSinceReset": {"MaxAmount": 1}}""", true)]
    [InlineData("""{"MaxAmountOfPurchases": "many"}""", false)]
    [InlineData("""{"Default": {"IsAvailable": false}}""", false)]
    public async Task It_is_for_sale_when_its_conditions_hold(string conditions, bool isForSale)
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("bought"));
        yard.Game.Do(() => Package(yard, "bought").Purchase(false));
        yard.Game.Do(() => yard.Resolve<IStageMissionCollectionPersistence>().GetOrAdd(StageId.Stage_0).CompletedMissions.Add(499));
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(100));
        Send(yard, Offer("it", $$"""{"Conditions": {{conditions}}}"""));
        Assert.Equal(isForSale, Package(yard, "it").Availability.IsPurchasable.Value);
    }

    /// <summary>
    /// The end is the largest value a DateTime can hold, so adding even one tick to it overflows.
    /// Whatever computes the time left must cope with that.
    /// </summary>
    [Fact]
    public async Task One_until_the_end_of_time_is_for_sale_at_any_moment()
    {
        await using var yard = await PlayedYard.Start();
        // Each round replaces the offer with a higher version about a second later, so its time is
        // worked out afresh at ten different moments.
        for (var version = 1; version <= 10; version++)
        {
            Send(yard, Offer("it", """{"Conditions": {"GlobalTime": {"EndAt": "9999-12-31T23:59:59.9999999Z"}}}""") with { Version = version });
            Assert.True(Package(yard, "it").Availability.IsPurchasable.Value);
        }
    }

    [Fact]
    public async Task What_goes_with_an_event_is_for_sale_again_at_the_next_one()
    {
        await using var yard = await PlayedYard.Start();
        var gameItems = yard.Resolve<IGameItemCollectionModel>();
        // Taken once, before the loop, so the same value has to follow the statue as it comes and
        // goes; nothing is looked up again.
        var isForSale = Package(yard, "event-statue").Availability.IsPurchasable;
        foreach (var _ in new[] { "this event", "the next" })
        {
            Assert.True(isForSale.Value);
            yard.Game.Do(() => gameItems[GameItemType.EventStatue, (int)StageId.Event_WildWest].AddAmount(1));
            Assert.False(isForSale.Value);
            // Removing the statue stands for the end of the event. The first assertion of the next
            // round then checks that the offer is back.
            yard.Game.Do(() => gameItems.TryRemoveGameItem(GameItemType.EventStatue, (int)StageId.Event_WildWest));
        }
    }

    /// <summary>
    /// AvailableWhenEnabled is false, so the condition is turned round: the offer is available only
    /// while the switch is off.
    /// </summary>
    [Fact]
    public async Task It_can_wait_for_a_switch_that_comes_and_goes_with_the_junkyard()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("it", """{"Conditions": {"ToggleableFeatureEnable": {"FeatureId": "InvestmentPanel", "AvailableWhenEnabled": false}}}"""));
        var isAvailable = Package(yard, "it").Availability.IsAvailable;
        Assert.False(isAvailable.Value);
        yard.Game.Do(() => yard.Resolve<ITogglableFeatureCollectionModel>().GetTogglableFeature(TogglableFeatureId.InvestmentPanel).SetIsEnabled(false));
        Assert.True(isAvailable.Value);
        // The reload replaces the scene while the offer and the value held in isAvailable stay.
        // That value must move on to the switch of the new scene, and the five seconds give the
        // scene time to come up.
        yard.Game.Cheat("Scenes/Reload");
        yard.Game.Run(Second * 5);
        Assert.False(isAvailable.Value); // the new one is on
    }

    /// <summary>
    /// ContentOwned takes an offer from sale only when all of its items are owned, so the first two
    /// rounds below change nothing and the third does. An offer without items does not count as
    /// owned, or "nothing" could not be bought.
    /// </summary>
    [Fact]
    public async Task Whoever_has_all_that_is_in_it_need_not_buy_it()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("it",
            """{"Items": [{"Id": 36, "Amount": 1}, {"Id": 55, "Amount": 5}, {"Id": 11, "Amount": 1}], "Conditions": {"ContentOwned": {}}}"""),
            Offer("nothing", """{"Items": [], "Conditions": {"ContentOwned": {}}}"""));
        Assert.True(Package(yard, "nothing").Availability.IsPurchasable.Value);
        var availability = Package(yard, "it").Availability;
        Assert.True(availability.IsPurchasable.Value);
        foreach (var (item, subType, hasAll) in new[]
            { (GameItemType.TruckCard, 1, false), (GameItemType.ManagerCard, 1, false), (GameItemType.NoAdsPermanent, 0, true) })
        {
            // One unit of each is added, although the offer holds five of Id 55.
            yard.Game.Do(() => yard.Resolve<IGameItemCollectionModel>()[item, subType].AddAmount(1));
            Assert.Equal((hasAll, !hasAll), (availability.IsContentOwned.Value, availability.IsPurchasable.Value));
        }
        // Ownership has to come from the save here, as the restart leaves nothing else to tell
        // that the item was bought.
        yard.Game.Restart();
        Assert.True(Package(yard, "no-ads").Availability.IsContentOwned.Value); // Quiet for Good is sold once, not once a day
    }

    [Fact]
    public async Task A_time_of_its_own_begins_with_the_first_look_into_the_shop_and_never_comes_again()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("it", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}"""));
        // Ten seconds pass with the shop closed, and the time must not have begun: the offer is
        // available with 0 seconds left, which here means not started and not over.
        yard.Game.Run(Second * 10);
        var limit = Assert.Single(Package(yard, "it").Availability.TimeLimits());
        Assert.Equal((true, 0), (limit.IsAvailable.Value, limit.SecondsLeft.Value));

        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Run(Second);
        // 60 minutes are 3600 seconds, less the one second just run. The limit was fetched before
        // the shop opened, so it has to pick up the start by itself.
        Assert.Equal(3599, limit.SecondsLeft.Value, tolerance: 2);
        var time = yard.Resolve<IServerTimedDurationCollectionPersistence>().All.Single(time => time.PackageId == "it");
        Assert.True(time.Countdown.EndTimeIsValid);
        Assert.Equal(time.StartTimeUtc.AddHours(1), time.Countdown.EndTime, Second);

        // 61 minutes are just past the hour. Sending the offer again must find the saved time used
        // up and not begin a new one.
        yard.ComeBackAfter(TimeSpan.FromMinutes(61));
        Send(yard, Offer("it", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}"""));
        Assert.False(Package(yard, "it").Availability.IsAvailable.Value);
    }

    /// <summary>
    /// The clock is set wrong, the game restarted under the wrong date, and the clock then set
    /// right while the game runs. Both directions matter: a date far back could make the time seem
    /// not to have begun, one far ahead could make it seem over.
    /// </summary>
    [Theory]
    [InlineData(-10_000)] // the battery was empty
    [InlineData(30)]
    public async Task A_time_of_its_own_outlives_a_date_that_was_wrong_for_a_while(int days)
    {
        await using var yard = await PlayedYard.Start();
        var offer = Offer("it", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}""");
        Send(yard, offer);
        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Run(Second);
        foreach (var change in new[] { days, -days })
        {
            yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(change));
            if (change == days) yard.Game.Restart();
            Send(yard, offer);
            yard.Game.Run(3 * 60 * Second);
        }
        yard.Game.Restart();
        Send(yard, offer);
        // About 364 seconds of play have passed since the shop opened, which leaves some 3236 of
        // 3600. The range is wide enough for the restarts but fails if the time ran out.
        Assert.InRange(Assert.Single(Package(yard, "it").Availability.TimeLimits()).SecondsLeft.Value, 3000, 3600);
    }

    /// <summary>
    /// Only the clock changes here, without a restart. Of 3600 seconds, 1 and then 180 are played,
    /// so about 3420 remain whichever way the date was moved.
    /// </summary>
    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public async Task A_date_that_is_set_meanwhile_takes_nothing_from_its_time(int days)
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("it", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}"""));
        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Run(Second);
        yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(days));
        yard.Game.Run(3 * 60 * Second);
        Assert.Equal(3420, Assert.Single(Package(yard, "it").Availability.TimeLimits()).SecondsLeft.Value, tolerance: 5);
    }

    /// <summary>
    /// The game starts offline with a wrong date, and both clock and service are put right only
    /// after the offers have been sent. A time of the offer's own and one between fixed dates must
    /// both recover.
    /// </summary>
    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public async Task A_wrong_date_at_a_start_without_the_service_takes_nothing_from_its_time(int days)
    {
        await using var yard = new PlayedYard(PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // The options are replaced to fix how the server time is fetched: with an interval of
            // 60 seconds, the two minutes run below leave room for more than one update once the
            // service answers again.
            binder.Instance(new PBClientIntegrationOptions(InitType.Auto, ServerTimeUpdateIntervalSeconds: 60, ServerTimeToleranceSeconds: 300)).Replace();
        }));
        Begin();
        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Run(Second);

        yard.Game.ServiceFaults.Always(Fault.Offline);
        yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(days));
        yard.Game.Restart();
        Begin();
        yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(-days));
        yard.Game.ServiceFaults.Always(null);
        yard.Game.Run(TimeSpan.FromMinutes(2));
        // Begin takes about 21 seconds, 20 of its own and one in Send. So 3600 - 1 - 21 - 120
        // leaves 3458, and the second Begin below brings it to about 3437.
        Assert.Equal(3460, SecondsLeft("own"), tolerance: 20);
        // Four hours after the first morning is the EndAt of "dated", so the time left is measured
        // against the corrected clock.
        Assert.Equal((PlayedGame.FirstMorning.AddHours(4) - yard.Game.Time.GetUtcNow()).TotalSeconds, SecondsLeft("dated"), tolerance: 2);
        yard.Game.Restart();
        Begin();
        Assert.Equal(3440, SecondsLeft("own"), tolerance: 20);

        void Begin()
        {
            yard.Game.Run(Second * 20);
            Send(yard, Offer("own", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}"""),
                Offer("dated", """{"Conditions": {"GlobalTime": {"StartAt": "2030-05-01T08:00:00Z", "EndAt": "2030-05-01T12:00:00Z"}}}"""));
        }

        // Only limits that are available count, so Assert.Single also fails if the offer has
        // wrongly gone from sale.
        double SecondsLeft(string id) => Assert.Single(Package(yard, id).Availability.TimeLimits(), limit => limit.IsAvailable.Value).SecondsLeft.Value;
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public async Task What_a_wrong_date_has_taken_from_sale_comes_back_with_the_right_one(int days)
    {
        await using var yard = await PlayedYard.Start();
        var now = yard.Game.Time.GetUtcNow();
        // The "s" format writes no time zone, so the Z is appended to mark the time as UTC.
        Send(yard, Offer("it", $$$$"""
            {"Conditions": {"GlobalTime": {"StartAt": "{{{{now.AddHours(-1):s}}}}Z", "EndAt": "{{{{now.AddHours(1):s}}}}Z"}}}
            """));
        // The window reaches one hour to either side of now, so two days off in either direction
        // lies outside it. The changes add up: the last one undoes the second.
        foreach (var (change, isThere) in new[] { (0, true), (days, false), (-days, true) })
        {
            yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(change));
            yard.Game.Run(3 * 60 * Second);
            Assert.Equal((change, isThere), (change, Package(yard, "it").Availability.IsAvailable.Value));
        }
        // Three rounds of three minutes are gone from the hour that was left, which makes 51
        // minutes.
        Assert.Equal(51, Math.Round(Assert.Single(Package(yard, "it").Availability.TimeLimits()).SecondsLeft.Value / 60));
    }

    /// <summary>
    /// The pause of five hours jumps over both the start, one hour ahead, and the end, two hours
    /// ahead. Passing the start must not open the offer when the end has passed as well.
    /// </summary>
    [Fact]
    public async Task An_offer_that_came_and_went_while_the_game_was_minimised_is_over()
    {
        await using var yard = await PlayedYard.Start();
        var now = yard.Game.Time.GetUtcNow();
        Send(yard, Offer("it", $$$$"""
            {"Conditions": {"GlobalTime": {"StartAt": "{{{{now.AddHours(1):s}}}}Z", "EndAt": "{{{{now.AddHours(2):s}}}}Z"}}}
            """));
        yard.Game.Run(3 * Second);
        yard.Game.Pause(TimeSpan.FromHours(5));
        yard.Game.Run(3 * 60 * Second);
        Assert.False(Package(yard, "it").Availability.IsAvailable.Value);
    }

    [Fact]
    public async Task Dates_by_the_computers_clock_need_no_service()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.ServiceFaults.Always(Fault.Offline);
        yard.Game.Run(TimeSpan.FromMinutes(6));
        var now = yard.Game.Time.GetUtcNow().UtcDateTime;
        var dates = JToken.FromObject(new { StartAt = now.AddMinutes(10), EndAt = now.AddMinutes(20) });
        // The component is created directly, without an offer or the shop, so that its countdown
        // can be read by itself. It is made after six minutes offline, when there is no answer
        // from the service to go by.
        using var time = yard.Resolve<CustomFactory>().Create<GlobalTimeConstraintComponent>(new AvailabilityComponentPayload("it", [], dates));
        Assert.Equal(now.AddMinutes(10), time.Countdown!.Value.ChangesAt, TimeSpan.FromSeconds(1));
        // Each round moves on by 10.01 minutes, 6 by setting the clock and 4.01 by playing, just
        // enough to cross a boundary. The time left thus runs first to the start at 10 minutes,
        // then to the end at 20, and is 0 after that.
        foreach (var (isThere, minutesLeft) in new[] { (false, 10), (true, 10), (false, 0) })
        {
            Assert.Equal((isThere, minutesLeft), (time.IsAvailable.Value, (int)Math.Round(time.SecondsLeft.Value / 60)));
            yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddMinutes(6));
            yard.Game.Run(TimeSpan.FromMinutes(4.01));
        }
    }

    /// <summary>
    /// "one" and "two" have no conditions of their own, so when one of them cannot be bought, that
    /// comes from the chain which names them. Tier is the index of the package whose turn it is.
    /// </summary>
    [Fact]
    public async Task A_chain_goes_on_with_each_purchase_until_its_end()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("one"), Offer("two"), Offer("chain", """{"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two"]}}}"""));
        var chain = Package(yard, "chain").Availability;
        Assert.True(chain.IsAvailable.Value);
        Assert.Equal((true, false), TurnOfEach());
        yard.Game.Do(() => Package(yard, "one").Purchase(false));
        Assert.Equal((false, true), TurnOfEach());
        Assert.Equal(1, chain.Components.OfType<IChainShopPackageConstraintComponent>().Single().Tier.Value);
        yard.Game.Do(() => Package(yard, "two").Purchase(false));
        Assert.False(chain.IsAvailable.Value);
        Assert.Equal((false, false), TurnOfEach());

        // Once a package of the chain is gone from the repository, the chain falls back to its
        // first tier.
        yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove("two"));
        yard.Game.Run(Second);
        Assert.Equal(0, chain.Components.OfType<IChainShopPackageConstraintComponent>().Single().Tier.Value);

        (bool, bool) TurnOfEach() => (Package(yard, "one").Availability.IsPurchasable.Value, Package(yard, "two").Availability.IsPurchasable.Value);
    }

    [Fact]
    public async Task A_chain_goes_on_when_its_last_tier_is_replaced_among_many_other_changes()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, [Offer("one"), Offer("two"), Offer("three"), .. Others(version: 1), Chain("three", version: 1)]);
        yard.Game.Do(() => Package(yard, "one").Purchase(false));
        yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove("three"));
        // The new chain is sent ahead of "four", which it names, with five other replacements in
        // between. For a moment it refers to a package that is not there, and this must not cost
        // the progress made with "one".
        Send(yard, [Chain("four", version: 2), .. Others(version: 2), Offer("four")]);
        Assert.Equal((false, true), (Package(yard, "one").Availability.IsPurchasable.Value, Package(yard, "two").Availability.IsPurchasable.Value));

        static ShopPackageBackendDto Chain(string last, int version) => Offer("chain", $$$"""
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two", "{{{last}}}"]} } }
            """) with { Version = version };

        static IEnumerable<ShopPackageBackendDto> Others(int version) =>
            Enumerable.Range(0, 5).Select(number => Offer($"other {number}") with { Version = version });
    }

    /// <summary>
    /// A null among the package ids leaves the chain listed but unavailable. Its id must not reach
    /// the saved chains either, where it would remain as progress of a chain that never ran.
    /// </summary>
    [Fact]
    public async Task A_chain_with_a_hole_is_not_offered_and_leaves_no_trace()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("chain", """{"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": [null, "gems-free"]}}}"""));
        Assert.False(Package(yard, "chain").Availability.IsAvailable.Value);
        Assert.DoesNotContain("c", yard.Resolve<IChainShopPackageCollectionPersistence>().AvailableChainIds);
    }

    [Fact]
    public async Task A_chain_goes_on_when_its_time_begins_and_starts_anew_with_the_next_time()
    {
        await using var yard = await PlayedYard.Start();
        // The chain is sent while its Duration has not begun; opening the shop begins it. Progress
        // made from then on must still be there three seconds later.
        Send(yard, Offer("one"), Offer("two"), Chain(1, """ "Duration": {"DurationInMinutes": 60} """));
        yard.Game.Run(3 * Second);
        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Do(() => Package(yard, "one").Purchase(false));
        yard.Game.Run(3 * Second);
        Assert.Equal(1, Tier());

        yard.ComeBackAfter(TimeSpan.FromMinutes(61));
        // The ChainId is the same but the time is another one, so the saved tier 1 must not carry
        // over.
        Send(yard, Offer("one"), Offer("two"), Chain(2, """ "GlobalTime": {"EndAt": "2031-01-01T00:00:00Z"} """));
        Assert.Equal(0, Tier());

        int Tier() => Package(yard, "chain").Availability.Components.OfType<IChainShopPackageConstraintComponent>().Single().Tier.Value;

        // The time is passed as a bare JSON property and set beside the chain condition, so both
        // belong to the same offer.
        static ShopPackageBackendDto Chain(int version, string time) => Offer("chain", $$$"""
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two"]}, {{{time}}} } }
            """) with { Version = version };
    }

    [Fact]
    public async Task A_chain_goes_on_when_the_date_is_set_meanwhile()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("one"), Offer("two"), Offer("chain", """
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two"]}, "Duration": {"DurationInMinutes": 60}}}
            """));
        yard.Game.Do(() => yard.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        yard.Game.Run(3 * Second);
        yard.Game.Do(() => Package(yard, "one").Purchase(false));
        // Thirty days ahead is far beyond the 60 minutes of the offer, yet the chain must neither
        // end nor start anew: after each change "one" stays bought and "two" stays next.
        foreach (var days in new[] { 30, -30 })
        {
            yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(days));
            yard.Game.Run(3 * 60 * Second); // the service says a new date twice before it counts
            Assert.Equal((false, true), (Package(yard, "one").Availability.IsPurchasable.Value, Package(yard, "two").Availability.IsPurchasable.Value));
        }
    }

    [Fact]
    public async Task Cash_is_offered_as_long_as_it_buys_something()
    {
        await using var yard = await PlayedYard.Start();
        // The early pay model is watched as a second witness, because it must follow the same rule
        // as the offer. It needs both features unlocked and its panel open to be available at all.
        foreach (var feature in new[] { FeatureId.Workers, FeatureId.InstantCash }) yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        var earlyPay = yard.Resolve<InstantCashModel>();
        earlyPay.IsPanelOpen = true;
        Send(yard, Offer("pay", """{"Items": [{"Id": 6, "Amount": 60}]}"""), Offer("both", """{"Items": [{"Id": 6, "Amount": 60}, {"Id": 2, "Amount": 1}]}"""));
        // So much cash that no price gets in the way; the stations run out of upgrades before the
        // money does.
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e300));
        Assert.Equal((true, true), (Package(yard, "pay").Availability.IsAvailable.Value, earlyPay.IsAvailable.Value));
        // The rounds must suffice to exhaust every station. If a single upgrade were left, cash
        // would still buy something and both checks below would fail.
        for (var level = 0; level < 70; level++)
        {
            yard.Game.Do(() =>
            {
                foreach (var station in yard.Resolve<IAllStationsCollectionModel>().All)
                {
                    station.UnlockModel.TryUnlock();
                    station.UpgradeModel.TryUpgrade();
                    station.UpgradeModel.TryUpgradeFriction();
                }
            });
            yard.Game.Run(Second / 30); // the new prices
        }
        Assert.Equal((false, false), (Package(yard, "pay").Availability.IsAvailable.Value, earlyPay.IsAvailable.Value));
        // The other item in "both" is still of use, so worthless cash alone does not take the
        // offer away.
        Assert.True(Package(yard, "both").Availability.IsAvailable.Value);
    }

    [Fact]
    public async Task Each_day_one_of_the_daily_deals_can_be_bought_once()
    {
        await using var yard = await PlayedYard.Start();
        // The weights are shares of the draw: 1 of 10 for "rare", 9 of 10 for "usual", and 0 keeps
        // "never" out.
        Send(yard, Deal("rare", 1), Deal("usual", 9), Deal("never", 0));
        Dictionary<string, int> days = new() { ["rare"] = 0, ["usual"] = 0 };
        for (var day = 0; day < 30; day++)
        {
            var today = Assert.Single(new[] { "rare", "usual", "never" }, id => Package(yard, id).Availability.IsAvailable.Value);
            // "never" has no entry, so this throws should it ever be drawn.
            days[today]++;
            Assert.True(Package(yard, today).Availability.IsPurchasable.Value);
            yard.Game.Do(() => Package(yard, today).Purchase(false));
            Assert.False(Package(yard, today).Availability.IsPurchasable.Value);
            yard.Game.Pause(TimeSpan.FromDays(1));
            yard.Game.Run(2 * Second);
        }
        // About 3 of 30 days are to be expected at one in ten. The range allows for chance but
        // excludes a draw that ignores the weights.
        Assert.InRange(days["rare"], 1, 8);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public async Task Whoever_sets_his_computers_clock_buys_no_deal_twice_and_misses_none(int days)
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Deal("deal", 1));
        // The Date header is shifted against the change of the clock below. With the clock a day
        // ahead, the header is a day less and so keeps telling the true date.
        yard.Game.ServiceFaults.Always(Fault.Garble(answer => answer.Headers.Date -= TimeSpan.FromDays(days))); // it knows better
        yard.Game.Do(() => Package(yard, "deal").Purchase(false));
        yard.Game.Time.SetDate(yard.Game.Time.GetUtcNow().AddDays(days));
        yard.Game.Run(3 * Second);
        Assert.False(Package(yard, "deal").Availability.IsPurchasable.Value);
        yard.Game.Restart();
        Send(yard, Deal("deal", 1));
        Assert.False(Package(yard, "deal").Availability.IsPurchasable.Value);
        // Now a day really passes for both clock and service, and the deal is due again.
        yard.Game.Restart(TimeSpan.FromDays(1));
        Send(yard, Deal("deal", 1));
        Assert.True(Package(yard, "deal").Availability.IsPurchasable.Value);
    }

    /// <summary>
    /// Pool and purchase limit share the id "daily-deals", so the count of purchases starts again
    /// when the next deal is drawn.
    /// </summary>
    static ShopPackageBackendDto Deal(string id, int weight) => Offer(id, $$$"""
        {"Conditions": {"AvailableInPool": {"poolId": "daily-deals", "weight": {{{weight}}} },
            "MaxAmountPurchasedSinceReset": {"MaxAmount": 1, "ResetId": "daily-deals"} } }
        """);

    /// <summary>
    /// Looks the package up anew on every call, so it also works after a restart, and throws when
    /// the offer was left out. To check that an offer is missing, use TryGet instead.
    /// </summary>
    internal static IShopPackageModel Package(PlayedYard yard, string id) =>
        yard.Resolve<IRemoteShopPackageCollectionModel>().TryGet(id, out var package) ? package : throw new KeyNotFoundException(id);

    /// <summary>
    /// All offers are added in one go, in the given order, before the game runs on. The second
    /// afterwards lets the shop take them up, so callers can assert at once.
    /// </summary>
    internal static void Send(PlayedYard yard, params ShopPackageBackendDto[] offers)
    {
        yard.Game.Do(() => Array.ForEach(offers, yard.Resolve<IRemoteShopBackendRepository>().AddOrReplace));
        yard.Game.Run(Second);
    }

    internal static ShopPackageBackendDto Offer(string id, string changes = "{}")
    {
        var offer = JObject.Parse("""
            {"Items": [{"Id": 2, "Amount": 1}], "Placement": {"Sections": []}, "Purchasing": {"PurchaseType": "Free"}, "Conditions": {}, "Appearance": {}}
            """);
        // Each change replaces a whole top-level part and is not merged into it: giving
        // "Purchasing" drops the "Free" of the template, and other parts stay as they are.
        foreach (var (name, value) in JObject.Parse(changes)) offer[name] = value;
        // Id and Version are set last and win over the changes. For another version, callers use a
        // with expression on the result.
        return offer.ToObject<ShopPackageBackendDto>()! with { Id = id, Version = 1 };
    }
}
