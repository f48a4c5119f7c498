/*
 * Plays the shop as a player sees it: cards, prices, buttons, feedback and the offer that comes up
 * by itself. Most tests begin with Open, which unlocks the needed features and taps the shop open,
 * and then send offers of their own as JSON or use those the yard has. Taps and texts go by
 * element paths such as Shop/gems-free/Buy. A test has to run game time for animations and
 * feedback, and where it leaves that out, it checks what happens within the same moment.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;
using Dazidiro.Ui;
using static Dazidiro.Shop.Tests.OfferTests;

namespace Dazidiro.Shop.Tests;

public sealed class ShopPanelTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_player_takes_what_is_free_and_later_buys_a_box_and_watches_it_open()
    {
        await using var yard = await Open();
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount;
        var before = marbles.Value;
        yard.Game.Tap("Shop/gems-free/Buy");
        yard.Game.Run(Second * 2);
        Assert.Equal(before + 10, marbles.Value);
        // Two seconds of the four hours are gone, so 3:59:58 is left and the seconds are not
        // shown.
        Assert.Contains("3h 59m", yard.Game.TextOf("Shop/gems-free"));

        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(75));
        yard.Game.Tap("Shop/ToTruckBoxes");
        yard.Game.Run(Second);
        yard.Game.Tap("Shop/truckbox/Buy");
        yard.Game.Run(Second);
        Assert.Equal(75, marbles.Value); // first it says what may be in it
        yard.Game.Tap("GachaInfo/Buy");
        yard.Game.Run(Second * 2);
        // The box costs 70, so 75 leaves 5. The tap on the card cost nothing, the one in GachaInfo
        // paid.
        Assert.Equal(5, marbles.Value);
        yard.Game.Tap("DefaultFeedback/Continue");
        yard.Game.Run(Second * 2);
        Assert.Contains("Red Toolbox", yard.Game.TextOf("ToolboxFeedback"));
    }

    /// <summary>
    /// Each row is a path of taps that ends on a button the player cannot pay for.
    /// </summary>
    [Theory]
    [InlineData("Shop/ToManagerCurrency", "Shop/batteries/Buy")]
    [InlineData("Shop/ToTruckBoxes", "Shop/truckbox/Buy", "GachaInfo/Buy")] // the box first says what may be in it
    public async Task Whoever_lacks_marbles_is_led_to_them(params string[] taps)
    {
        await using var yard = await Open();
        var banners = new List<string>();
        yard.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(banners.Add);
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(0));
        foreach (var tap in taps)
        {
            yard.Game.Tap(tap);
            yard.Game.Run(Second);
        }
        // Exactly one banner may come, however many taps led there.
        Assert.Contains("Marbles", Assert.Single(banners));
        // The shop was on another shelf before. This tap checks that the player has been brought
        // to where marbles are.
        yard.Game.Tap("Shop/gems-free/Buy");
    }

    [Fact]
    public async Task A_double_click_buys_once_but_nothing_beside_has_to_wait_and_a_button_without_words_tells_the_price()
    {
        await using var yard = await Open();
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium];
        yard.Game.Do(() => marbles.SetAmount(100));
        // The button text has a translation for "xx" alone, so there are no words to show and the
        // price of 31 must appear instead.
        Send(yard, Offer("it", """
            {"Purchasing": {"PurchaseType": "InGameCurrency", "CurrencyType": 1, "CurrencyAmount": 31},
             "Placement": {"Sections": [{"SectionType": "Gems", "Priority": 99}]},
             "Appearance": {"OfferDisplayType": "SmallSingleItemGeneric", "FeedbackType": "Silent",
                            "PurchaseButtonOverrideText": {"providerType": "embedded", "translationsList": {"xx": "?"}}}}
            """));
        Assert.Contains("31", yard.Game.TextOf("Shop/it"));
        yard.Game.Tap("Shop/it/Buy");
        // No time passes between the two taps, so the second one must be ignored.
        yard.Game.Tap("Shop/it/Buy");
        // One purchase takes 31 and gives one marble, leaving 70. Two purchases would have left
        // 40.
        Assert.Equal(100 - 31 + 1, marbles.Amount.Value);
        yard.Game.Run(Second);
        yard.Game.Tap("Shop/it/Buy");
        Assert.Equal(100 - 2 * 31 + 2, marbles.Amount.Value);
        // Again no time has passed since the last purchase. The offer beside it can be bought at
        // once, so the pause holds for one offer and not for the whole shop: 40 becomes 50.
        yard.Game.Tap("Shop/gems-free/Buy");
        Assert.Equal(100 - 2 * 31 + 2 + 10, marbles.Amount.Value);
    }

    /// <summary>
    /// Both kinds cost no marbles, and for both the text of the offer itself must stand on the
    /// button.
    /// </summary>
    [Theory]
    [InlineData("Free")]
    [InlineData("AdWatch")]
    public async Task A_button_may_have_words_of_its_own(string purchaseType)
    {
        await using var yard = await Open();
        Send(yard, Offer("it", $$$"""
            {"Purchasing": {"PurchaseType": "{{{purchaseType}}}"}, "Placement": {"Sections": [{"SectionType": "Gems", "Priority": 99}]},
             "Appearance": {"OfferDisplayType": "SmallSingleItemGeneric",
                            "PurchaseButtonOverrideText": {"providerType": "embedded", "translationsList": {"en": "Go on"}} } }
            """));
        Assert.Contains("Go on", yard.Game.TextOf("Shop/it"));
    }

    /// <summary>
    /// The offer gives a marble, which the player already has, so with ContentOwned it counts as
    /// owned.
    /// </summary>
    [Theory]
    [InlineData("{}", true)]
    [InlineData("""{"ContentOwned": {}}""", false)]
    public async Task Nobody_is_asked_for_marbles_for_what_he_has(string conditions, bool isForSale)
    {
        await using var yard = await Open();
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(100));
        // StayInShopWhenPurchased keeps the card on the shelf, so there is still a text to read
        // when the price is missing. The 100 marbles rule out that the price is missing for lack
        // of money.
        Send(yard, Offer("it", $$$"""
            {"Purchasing": {"PurchaseType": "InGameCurrency", "CurrencyType": 1, "CurrencyAmount": 31}, "Conditions": {{{conditions}}},
             "Placement": {"Sections": [{"SectionType": "Gems", "Priority": 99, "StayInShopWhenPurchased": true}]},
             "Appearance": {"OfferDisplayType": "SmallSingleItemGeneric"} }
            """));
        Assert.Equal(isForSale, yard.Game.TextOf("Shop/it").Contains("31", StringComparison.Ordinal));
    }

    [Fact]
    public async Task What_changes_while_the_shop_is_open_gets_another_card_at_once()
    {
        await using var yard = await Open();
        Send(yard, InShop("SmallSingleItemGeneric"));
        Assert.DoesNotContain("Look here", yard.Game.TextOf("Shop/it"));
        // The description was the same before; the new version differs in its type of card. The
        // text can appear only if the card is built anew.
        Send(yard, InShop("BigHorizontalLayout") with { Version = 2 });
        Assert.Contains("Look here", yard.Game.TextOf("Shop/it")); // only large ones have room for it
        yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove("it"));
        yard.Game.Run(Second);
        Assert.Null(yard.Resolve<UiTree>().Find("Shop/it"));
        // A last tap shows that the rest of the shelf still works after the card was taken away.
        yard.Game.Tap("Shop/gems-free/Buy");

        // The text goes into both cards, so the card type alone decides whether it is seen.
        static ShopPackageBackendDto InShop(string card) => Offer("it", $$$"""
            {"Placement": {"Sections": [{"SectionType": "Gems", "Priority": 99}]},
             "Appearance": {"OfferDisplayType": "{{{card}}}",
                            "OfferLocalizedDescription": {"providerType": "embedded", "translationsList": {"en": "Look here"}} } }
            """);
    }

    [Fact]
    public async Task A_shelfs_button_hops_when_it_is_pressed_and_comes_to_rest_where_it_was()
    {
        await using var yard = await Open();
        var button = yard.Resolve<UiTree>().Find("Shop/ToTruckBoxes")!;
        var picture = button.GetAll<Picture>().First();
        // The resting place is noted before the first press and compared at the end.
        var place = picture.WindowCentre;
        // The second press comes while the first hop is still under way. If a hop took the current
        // position for its resting place, the button would end up somewhere else.
        for (var press = 0; press < 2; press++)
        {
            yard.Resolve<UserInput>().Press(button.TouchPoint);
            yard.Game.Run(Second / 8);
            yard.Resolve<UserInput>().Release(button.TouchPoint);
            yard.Game.Run(Second / 8);
            Assert.NotEqual(place, picture.WindowCentre);
        }
        yard.Game.Run(Second);
        Assert.Equal(place, picture.WindowCentre);
    }

    [Fact]
    public async Task A_film_pays_for_an_offer()
    {
        await using var yard = await Open();
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount;
        var before = marbles.Value;
        // The button of this offer is called Watch, not Buy, and nine seconds are enough for the
        // film to end and the marbles to arrive.
        yard.Game.Tap("Shop/gems-ad/Watch");
        yard.Game.Run(Second * 9);
        Assert.Equal(before + 10, marbles.Value);
    }

    [Theory]
    [InlineData("BigHorizontalLayout")]
    [InlineData("SmallSingleItemGeneric")]
    public async Task A_badge_leaves_room_for_a_banner(string card)
    {
        await using var yard = await Open();
        // The null for "de" is there on purpose: a missing translation must not keep the card from
        // being shown.
        Send(yard, Offer("it", $$$$"""
            {"Placement": {"Sections": [{"SectionType": "Gems"}]},
             "Appearance": {"OfferDisplayType": "{{{{card}}}}", "BannerContentType": "ValueText", "ValueFactor": 5, "BadgeColorType": "Red",
                            "BadgeLocalizedText": {"providerType": "embedded", "translationsList": {"en": "New", "de": null} } } }
            """));
        var words = yard.Game.TextOf("Shop/it");
        Assert.Contains("New", words, StringComparison.Ordinal);
        // The expected words come from the same service as the game's, so the test does not depend
        // on their wording.
        Assert.Contains(LocalizationService.XValueBanner(5), words, StringComparison.Ordinal);
    }

    [Fact]
    public async Task An_offer_comes_up_by_itself_once_a_day_and_goes_when_it_is_bought()
    {
        // The game is started directly, as the shop must stay closed for the offer to come up by
        // itself.
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.Cheat("Tutorials/SkipAll");
        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Managers].Unlock);
        var panels = game.Resolve<IPanelManagementService>();
        game.RunUntil(() => panels.IsAnyPanelOpen.Value);
        Assert.True(panels.IsPanelOpen(typeof(GenericShopPackagePopupPanelView)));
        game.Do(panels.CloseAllPanels);
        // Ten seconds without a panel show that closing the offer does not bring it straight back.
        game.Run(Second * 10);
        Assert.False(panels.IsAnyPanelOpen.Value);

        // 25 hours are more than the day that the offer keeps away.
        game.Restart(TimeSpan.FromHours(25));
        // The services belong to the game before the restart, so the panel service has to be
        // resolved again.
        panels = game.Resolve<IPanelManagementService>();
        // The marbles are set before the offer comes up, so that it can be paid for in its popup.
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(60));
        game.RunUntil(() => panels.IsPanelOpen(typeof(GenericShopPackagePopupPanelView)));
        game.Run(Second);
        game.Tap("GenericShopPackagePopup/Buy");
        game.Run(Second);
        Assert.False(panels.IsPanelOpen(typeof(GenericShopPackagePopupPanelView)));
        // The offer must be known and yet not available. If it were missing altogether, TryGet
        // would return false and the test would fail.
        Assert.True(game.Resolve<IRemoteShopPackageCollectionModel>().TryGet("starter-pack", out var package) && !package.Availability.IsAvailable.Value);
    }

    [Fact]
    public async Task Whoever_looks_after_an_offer_finds_its_card_or_hears_that_there_is_none()
    {
        await using var yard = await Open();
        yard.Game.Cheat("Remote Shop/PackageId", "gems-ad");
        yard.Game.Cheat("Remote Shop/Show Package Id");
        yard.Game.Run(Second);
        var tree = yard.Resolve<UiTree>();
        // The centre of the card must lie between 10 and 35 percent of the window height, so being
        // on the shelf is not enough: the shop has to scroll to it.
        Assert.InRange(tree.Find("Shop/gems-ad")!.WindowCentre.Y, 0.1f * tree.Camera.Window.Y, 0.35f * tree.Camera.Window.Y); // above the console

        // No offer has this id, and the answer must come as a log line.
        yard.Game.Cheat("Remote Shop/PackageId", "three-left-gloves");
        yard.Game.Cheat("Remote Shop/Show Package Id");
        yard.Game.Run(Second);
        Assert.Contains("three-left-gloves is on no shelf now", yard.Game.LastLog);
    }

    /// <summary>
    /// Returns the yard with the shop open. The caller owns it and has to dispose of it, which the
    /// tests do with await using.
    /// </summary>
    static async Task<PlayedYard> Open()
    {
        var yard = await PlayedYard.Start();
        // Unlocked before the shop is opened, so that the button and the shelves the tests use are
        // there.
        foreach (var feature in new[] { FeatureId.Shop, FeatureId.Managers, FeatureId.TruckCollection })
            yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        yard.Game.Run(Second);
        yard.Game.Tap("OpenShop");
        // Three seconds let the shop finish opening before the first tap of a test.
        yard.Game.Run(Second * 3);
        return yard;
    }
}
