/*
 * Plays through the popups of shop offers: opening, buying, updating, withdrawing and coming up by
 * themselves. A test starts a PlayedYard, sends it offers as JSON with Send and Offer from
 * OfferTests, opens one through Open and then taps elements by their path. Game time moves when a
 * test calls Run, so each wait has to be long enough for the animation or feedback before the next
 * tap. Results are read from the marble balance, the panel service and the texts on screen.
 */
using Dazidiro.Backend;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;
using Dazidiro.Ui;
using static Dazidiro.Shop.Tests.OfferTests;

namespace Dazidiro.Shop.Tests;

/// <summary>Offers with a screen of their own. Each gives one marble.</summary>
public sealed class PopupTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_chain_is_sold_tier_by_tier_and_says_when_it_is_over()
    {
        await using var yard = await PlayedYard.Start();
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount;
        var (before, banners) = (marbles.Value, new List<string>());
        yard.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(banners.Add);
        // The order of PackageIds is the order of the tiers. The chain has no items of its own, so
        // the marbles counted below come from the tiers.
        Send(yard, Offer("one"), Offer("two"), Offer("three", """{"Items": [{"Id": 2, "Amount": 1}, {"Id": 3, "Amount": 77}]}"""), Offer("chain", """
            {"Items": [], "Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two", "three"]}},
             "Purchasing": {"PurchaseType": "InGameCurrency"}, "Appearance": {"Popup": {"PopupType": "Chain"}}}
            """));
        Open(yard, "chain");
        Assert.Contains("77", yard.Game.TextOf("ChainShopPackagePopup/three")); // all that is in it is told
        yard.Game.Tap("ChainShopPackagePopup/two");
        // Tapping the second tier too early brings a banner and no purchase: the first pass of the
        // loop still expects before + 1.
        Assert.Single(banners); // first things first
        foreach (var (tier, bought) in new[] { ("one", 1), ("two", 2), ("three", 3) })
        {
            yard.Game.Tap($"ChainShopPackagePopup/{tier}/Buy");
            yard.Game.Run(2 * Second);
            // The marble is already there while the feedback is still open, before Continue is
            // tapped.
            Assert.Equal(before + bought, marbles.Value);
            yard.Game.Tap("DefaultFeedback/Continue");
            // The chain moves up after the feedback has closed. Once it has, the tier that was
            // bought can no longer be tapped.
            yard.Game.Run(3 * Second);
            Assert.DoesNotContain($"ChainShopPackagePopup/{tier}", yard.Game.Tappable);
        }
        Assert.True(IsOpen<ChainShopPackagePopupPanelView>(yard)); // he sees that it is done
        Assert.True(yard.Resolve<IUserInputModel>().IsEnabled.Value);
        yard.Game.Tap("ChainShopPackagePopup/Close");
        yard.Game.Run(Second);
        Assert.False(IsOpen<ChainShopPackagePopupPanelView>(yard));
    }

    [Fact]
    public async Task Whoever_closes_a_chain_while_it_moves_up_can_go_on_tapping()
    {
        await using var yard = await PlayedYard.Start();
        // The first tier is silent, so no feedback stands between the purchase and the move of the
        // chain.
        Send(yard, Offer("one", """{"Appearance": {"FeedbackType": "Silent"}}"""), Offer("two"), Offer("chain", """
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two"]}}, "Appearance": {"Popup": {"PopupType": "Chain"}}}
            """));
        Open(yard, "chain");
        yard.Game.Tap("ChainShopPackagePopup/one/Buy");
        // A tenth of a second ends in the middle of the move, while input is switched off. A
        // longer wait could miss that state and fail the check below.
        yard.Game.Run(Second / 10);
        var input = yard.Resolve<IUserInputModel>().IsEnabled;
        Assert.False(input.Value);
        // Closing the panels cuts the move short, and input must come back all the same.
        yard.Game.Do(yard.Resolve<IPanelManagementService>().CloseAllPanels);
        yard.Game.Run(Second);
        Assert.True(input.Value);
    }

    [Fact]
    public async Task A_chain_moves_up_when_the_player_has_seen_what_was_in_the_box()
    {
        await using var yard = await PlayedYard.Start();
        // In spite of the silent feedback type, item 78 brings up DefaultFeedback and then
        // ToolboxFeedback, and both have to be tapped away before the chain goes on.
        Send(yard, Offer("one", """{"Items": [{"Id": 78, "Amount": 1}], "Appearance": {"FeedbackType": "Silent"}}"""), Offer("two"), Offer("chain", """
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one", "two"]}}, "Appearance": {"Popup": {"PopupType": "Chain"}}}
            """));
        Open(yard, "chain");
        yard.Game.Tap("ChainShopPackagePopup/one/Buy");
        yard.Game.Run(2 * Second);
        yard.Game.Tap("DefaultFeedback/Continue");
        yard.Game.Run(Second);
        yard.Game.Tap("ToolboxFeedback/Skip");
        yard.Game.Run(Second);
        yard.Game.Tap("ToolboxFeedback/Close");
        yard.Game.Run(3 * Second);
        // Nothing is asserted after this, so the tap itself is the check that the second tier can
        // now be reached.
        yard.Game.Tap("ChainShopPackagePopup/two/Buy");
    }

    [Fact]
    public async Task Of_several_offers_one_takes_one_or_all()
    {
        await using var yard = await PlayedYard.Start();
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium];
        // One linked id belongs to no offer. The popup must pass over it and still sell the other
        // two.
        Send(yard, Offer("one"), Offer("two"), Offer("combo", """
            {"Items": [], "Purchasing": {"PurchaseType": "InGameCurrency", "CurrencyType": 1, "CurrencyAmount": 10},
             "Appearance": {"Popup": {"PopupType": "Combo"}, "LinkedRemoteOffersDto": {"LinkedOffers": ["one", "nobody knows it", "two"]}}}
            """));
        yard.Game.Do(() => marbles.SetAmount(10));
        Open(yard, "combo");
        yard.Game.Tap("ComboShopPackagePopup/two/Buy");
        yard.Game.Run(2 * Second);
        // Linked offers are free one by one, so the 10 marbles stay and one is added.
        Assert.Equal(11, marbles.Amount.Value);
        yard.Game.Tap("DefaultFeedback/Continue");
        yard.Game.Run(2 * Second);
        yard.Game.Tap("ComboShopPackagePopup/All/Buy");
        yard.Game.Run(2 * Second);
        // Buying all costs 10 and gives the marble of each known offer, so 11 becomes 3. The
        // screen closes after that, while buying a single one left it open.
        Assert.Equal(11 - 10 + 2, marbles.Amount.Value);
        Assert.False(IsOpen<ComboShopPackagePopupPanelView>(yard));
    }

    [Fact]
    public async Task What_changes_while_its_screen_is_open_is_shown_as_it_is_now()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Called("Old", version: 1));
        Open(yard, "it");
        // The popup is not opened a second time, so the new words can only come from the open
        // screen following the new version.
        Send(yard, Called("New", version: 2));
        var screen = yard.Game.TextOf("GenericShopPackagePopup");
        Assert.Contains("New name", screen, StringComparison.Ordinal);
        Assert.Contains("New price", screen, StringComparison.Ordinal);

        // With three dollar signs a value goes between three braces and shorter runs are plain
        // JSON. That is why the closing braces at the end are kept apart by spaces.
        static ShopPackageBackendDto Called(string word, int version) => Offer("it", $$$"""
            {"Conditions": {"Duration": {"DurationInMinutes": 60}},
             "Appearance": {"Popup": {"PopupType": "Generic"},
                            "OfferLocalizedName": {"providerType": "embedded", "translationsList": {"en": "{{{word}}} name"}},
                            "PurchaseButtonOverrideText": {"providerType": "embedded", "translationsList": {"en": "{{{word}}} price"} } } }
            """) with { Version = version };
    }

    [Theory]
    [InlineData("Generic")]
    [InlineData("Chain")]
    public async Task What_is_withdrawn_while_its_screen_is_open_takes_the_screen_with_it(string popupType)
    {
        await using var yard = await PlayedYard.Start();
        // The JSON is the same for both cases except for PopupType. The generic popup carries
        // chain conditions too.
        Send(yard, Offer("one"), Offer("it", $$$"""
            {"Conditions": {"ChainShopPackage": {"ChainId": "c", "PackageIds": ["one"]}}, "Appearance": {"Popup": {"PopupType": "{{{popupType}}}"} } }
            """));
        Open(yard, "it");
        // The model is fetched before the offer is withdrawn, because the same object is asked
        // again afterwards, when the offer is gone.
        var (offer, isAnyOpen) = (Package(yard, "it"), yard.Resolve<IPanelManagementService>().IsAnyPanelOpen);
        Assert.Equal((true, true), (offer.Availability.IsPurchasable.Value, isAnyOpen.Value));
        yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove("it"));
        yard.Game.Run(Second);
        Assert.Equal((false, false, false), (offer.Availability.IsAvailable.Value, offer.Availability.IsPurchasable.Value, isAnyOpen.Value));
    }

    [Fact]
    public async Task What_stands_for_others_goes_with_the_last_of_them_and_comes_back_with_the_first()
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("one"), Offer("two"), Offer("combo", """
            {"Items": [], "Appearance": {"Popup": {"PopupType": "Combo"}, "LinkedRemoteOffersDto": {"LinkedOffers": ["one", "two"]}}}
            """));
        Open(yard, "combo");
        var offer = Package(yard, "combo");
        Withdraw("one");
        // With one of two withdrawn, the popup stays open and drops just that entry.
        Assert.Equal((false, true), (IsShown("one"), IsShown("two")));
        Withdraw("two");
        // The combo offer itself was never withdrawn. It stops being purchasable because nothing
        // it links to is left.
        Assert.Equal((false, false), (IsOpen<ComboShopPackagePopupPanelView>(yard), offer.Availability.IsPurchasable.Value));
        Send(yard, Offer("two"));
        // Sending one linked offer again is enough, without sending the combo once more.
        Assert.True(Package(yard, "combo").Availability.IsPurchasable.Value);

        bool IsShown(string id) => yard.Resolve<UiTree>().Find($"ComboShopPackagePopup/{id}") is not null;

        // The second gives the open screen time to follow the change.
        void Withdraw(string id)
        {
            yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove(id));
            yard.Game.Run(Second);
        }
    }

    /// <summary>
    /// The buttons differ because the subscription popup sells the linked offer "one", while the
    /// other sells "quiet" itself.
    /// </summary>
    [Theory]
    [InlineData("NoAds", "NoAdsShopPackagePopup/Buy")]
    [InlineData("NoAdsSubscription", "NoAdsSubscriptionShopPackagePopup/one/Buy")]
    public async Task Whoever_has_bought_his_quiet_is_thanked(string popupType, string button)
    {
        await using var yard = await PlayedYard.Start();
        Send(yard, Offer("one", """{"Appearance": {"FeedbackType": "Silent"}}"""), Offer("quiet", $$$$"""
            {"Appearance": {"FeedbackType": "Silent", "Popup": {"PopupType": "{{{{popupType}}}}"}, "LinkedRemoteOffersDto": {"LinkedOffers": ["one"]}}}
            """));
        Open(yard, "quiet");
        yard.Game.Tap(button);
        yard.Game.Run(2 * Second);
        // Both offers are silent, so this panel is no ordinary purchase feedback and must appear
        // regardless of the feedback type.
        Assert.True(IsOpen<NoAdsPurchaseConfirmationPanelView>(yard));
        yard.Game.Tap("NoAdsPurchaseConfirmation/Close");
        yard.Game.Run(Second);
        // No panel at all may be left, so the offer's own popup has to be gone as well.
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task None_comes_up_by_itself_that_cannot_be_had_or_while_somebody_explains_the_game()
    {
        // The game is started directly here and not through PlayedYard.Start, because the first
        // half of the test needs the tutorials still unfinished.
        await using var yard = new PlayedYard(PlayedGame.Start(hasPlayer: true));
        yard.Game.Run(5 * Second);
        // The three offers differ in one point each: "it" has nothing against it, "sold out"
        // allows zero purchases, and "never" carries a condition with minus one minute.
        Send(yard, Offer("it", """{"Appearance": {"Popup": {}}}"""),
            Offer("sold out", """{"Appearance": {"Popup": {}}, "Conditions": {"MaxAmountOfPurchases": 0}}"""),
            Offer("never", """{"Appearance": {"Popup": {"Conditions": [{"Key": "TimeSinceLastAutoOpen", "Payload": "{\"Minutes\": -1}"}]}}}"""));
        // At this point the tutorials hold back even "it". After SkipAll it is the one whose
        // answer changes.
        Assert.Equal((false, false, false), (CanComeUp("it"), CanComeUp("sold out"), CanComeUp("never")));
        yard.Game.Cheat("Tutorials/SkipAll");
        yard.Game.Run(Second);
        Assert.Equal((true, false, false), (CanComeUp("it"), CanComeUp("sold out"), CanComeUp("never")));

        // An id that the service does not know counts as unable to come up.
        bool CanComeUp(string id) => yard.Resolve<IShopOfferDataService>().TryGetDto(id, out var appearance) && appearance.PopupDto.CanOpenByItself;
    }

    [Fact]
    public async Task One_looks_out_of_the_shop_until_it_is_bought()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock);
        Send(yard, Offer("it", """
            {"Conditions": {"MaxAmountOfPurchases": 1},
             "Appearance": {"FeedbackType": "Silent", "Bubble": {"ImageUrl": "Stall.Starter"}, "Popup": {"PopupType": "Generic"}}}
            """));
        // The tap on the picture outside the shop opens the popup that is bought from below.
        yard.Game.Tap("Offers/it");
        yard.Game.Run(Second);
        Assert.DoesNotContain("Offers/it", yard.Game.Tappable); // there is no room for it while something is open
        yard.Game.Tap("GenericShopPackagePopup/Buy");
        yard.Game.Run(2 * Second);
        Assert.False(IsOpen<GenericShopPackagePopupPanelView>(yard));
        // The popup is closed again, so room is no longer the reason: the one allowed purchase has
        // been used up.
        Assert.DoesNotContain("Offers/it", yard.Game.Tappable);
    }

    [Fact]
    public async Task The_console_names_offers_whose_pictures_cannot_be_had()
    {
        await using var yard = await PlayedYard.Start();
        // Requests below /files time out from here on, which leaves the picture of "late" without
        // an answer.
        yard.Game.ServiceFaults.Always(Fault.TimeOut, request => request.RequestUri!.AbsolutePath.StartsWith("/files"));
        // Built on the service's own address, so that the request goes there and meets the fault
        // set above.
        var late = new Uri(yard.Resolve<BackendConnection>().Address, "files/it.png");
        Send(yard, Offer("nowhere", """{"Appearance": {"FeedbackType": "Silent", "Bubble": {"ImageUrl": "ftp://elsewhere/it.png"}}}"""),
            Offer("late", $$$$"""{"Appearance": {"FeedbackType": "Silent", "Bubble": {"ImageUrl": "{{{{late}}}}"}}}"""));
        yard.Game.Cheat("Remote Shop Info/Log Full Status");
        // The report has to wait for the late picture. Eleven seconds let that wait run out before
        // the log is read.
        yard.Game.Run(11 * Second);
        var answer = yard.Game.LastLog;
        // The line break in front checks that each offer starts a line of its own. The ftp address
        // is turned down for its form, the other for the missing answer.
        Assert.Contains("\nnowhere: ftp://elsewhere/it.png is no address on the web", answer);
        Assert.Contains("\nlate: nobody answers", answer);
    }

    [Fact]
    public async Task Quiet_days_are_sold_by_the_weekend()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InterstitialAds].Unlock);
        // Sixty marbles are enough for quiet-weekend.
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(60));
        // Both quiet-days and quiet-weekend are offers that the yard already has, as this test
        // sends none.
        Open(yard, "quiet-days");
        yard.Game.Tap("NoAdsSubscriptionShopPackagePopup/quiet-weekend/Buy");
        yard.Game.Run(2 * Second);
        Assert.True(yard.Resolve<INoAdsModel>().IsActive.Value);
        Assert.True(IsOpen<NoAdsPurchaseConfirmationPanelView>(yard));
    }

    /// <summary>
    /// Opens the popup through its model, so an offer needs no card or picture to tap. The second
    /// afterwards lets the panel arrive before a test taps in it.
    /// </summary>
    static void Open(PlayedYard yard, string offer)
    {
        yard.Game.Do(() => yard.Resolve<IShopPackagePopupPanelModel>().OpenPopupPanel(Package(yard, offer)));
        yard.Game.Run(Second);
    }

    /// <summary>
    /// Asks for one type of view, so a feedback or another popup on top is not mistaken for it.
    /// </summary>
    static bool IsOpen<TView>(PlayedYard yard) => yard.Resolve<IPanelManagementService>().IsPanelOpen(typeof(TView));
}
