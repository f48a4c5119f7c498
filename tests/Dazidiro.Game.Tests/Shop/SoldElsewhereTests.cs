/*
 * Plays a running yard through the places outside the shop that sell or point at shop offers: the
 * income overview, the event's statue panel and a tutorial step. Every test starts its own
 * PlayedYard, sets up unlocks and currency on the models inside Game.Do, lets time pass with
 * Game.Run, and then taps or reads the screen by path. The checks compare what is shown with the
 * models behind it, so a sale has to arrive in both.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Testing;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.Shop.Tests;

/// <summary>What other screens sell, and what the tutorial shows.</summary>
public sealed class SoldElsewhereTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task Radios_are_sold_where_the_income_is_explained_one_after_the_other()
    {
        await using var yard = await PlayedYard.Start();
        yard.Resolve<IDebugPlayerPrefs>().IsPopupBlockingShopOffersEnabled = true;
        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Managers].Unlock);
        yard.Game.Run(Second);
        yard.Game.Tap("OpenIncome");
        yard.Game.Run(Second);
        Assert.DoesNotContain("Radio", yard.Game.TextOf("IncomeOverview")); // nobody sells them before there is a shop

        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock);
        // These 3300 have to last for both purchases, as the loop below adds nothing to them.
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(900 + 2400));
        yard.Game.Run(Second);
        // The factors multiply. The first purchase makes the radios' factor 2, and the second
        // brings another 4, so the model must then say 2 * 4 = 8. The order matters, because the
        // second offer is looked for after the first has been bought.
        foreach (var (offer, factor) in new[] { ("Radio ×2", 2), ("Radio ×4", 2 * 4) })
        {
            Assert.Contains(offer, yard.Game.TextOf("IncomeOverview"));
            yard.Game.Tap("IncomeOverview/Radios/Buy");
            yard.Game.Run(2 * Second);
            yard.Game.Tap("DefaultFeedback/Continue");
            yard.Game.Run(2 * Second);
            Assert.Equal(factor, yard.Resolve<IIncomeOverviewPanelModel>().Factors.Value.Radios);
        }
        // With both radios bought, the overview must have no buy button left, not merely one that
        // does nothing.
        Assert.DoesNotContain("IncomeOverview/Radios/Buy", yard.Game.Tappable);
        yard.Game.Tap("IncomeOverview/Managers/Team");
        yard.Game.Run(3 * Second);
        Assert.True(yard.Resolve<IPanelManagementService>().IsPanelOpen(typeof(ShopPanelView)));
    }

    [Fact]
    public async Task The_event_sells_its_statue_once()
    {
        await using var yard = await PlayedYard.Start();
        yard.GoTo(StageId.Event_WildWest);
        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(300));
        yard.Game.Do(yard.Resolve<IOpenPanelService>().OpenPanel<EventDazidiroBoostOfferPanelView>);
        yard.Game.Run(Second);
        Assert.Contains("Golden Horse", yard.Game.TextOf("EventDazidiroBoostOffer"));
        yard.Game.Tap("EventDazidiroBoostOffer/Buy");
        yard.Game.Run(Second);
        // The subtype of the item is the stage id as a number, so this asks for the statue of this
        // very event.
        Assert.True(yard.Resolve<IGameItemCollectionModel>()[GameItemType.EventStatue, (int)StageId.Event_WildWest].HasAny.Value);
        Assert.False(yard.Resolve<IPanelManagementService>().IsPanelOpen(typeof(EventDazidiroBoostOfferPanelView)));
        // The panel has closed without a tap, and the income offers no longer hold a statue, so
        // there is nothing left to buy a second time.
        Assert.Null(yard.Resolve<IIncomeOffers>().Statue.Value);
    }

    [Fact]
    public async Task The_event_does_not_go_on_selling_a_statue_that_is_withdrawn()
    {
        await using var yard = await PlayedYard.Start();
        yard.GoTo(StageId.Event_WildWest);
        yard.Game.Do(yard.Resolve<IOpenPanelService>().OpenPanel<EventDazidiroBoostOfferPanelView>);
        yard.Game.Run(Second);
        var panels = yard.Resolve<IPanelManagementService>();
        // Checked before the offer goes, or the last check would also pass for a panel that had
        // never opened.
        Assert.True(panels.IsPanelOpen(typeof(EventDazidiroBoostOfferPanelView)));
        yard.Game.Do(() => yard.Resolve<IRemoteShopBackendRepository>().Remove(yard.Resolve<IStaticShopOfferIdProvider>().Event2XBoostOfferId!));
        yard.Game.Run(Second);
        Assert.False(panels.IsPanelOpen(typeof(EventDazidiroBoostOfferPanelView)));
    }

    [Fact]
    public async Task The_tutorial_waits_for_the_offer_that_it_shows()
    {
        await using var yard = await PlayedYard.Start();
        yard.Resolve<IDebugPlayerPrefs>().IsPopupBlockingShopOffersEnabled = true;
        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock);
        // Stands in for the lifetime of the step. Using declarations are disposed in reverse, so
        // the subscription goes first, then this scope, then the yard.
        using var scope = new DisposalScope();
        var data = new PurchaseOfferTutorialStepData();
        data.Populate(TutorialId.Shop, new Scope(scope));
        var step = yard.Resolve<ITutorialStepFactory>().CreateTutorialStep(TutorialStepType.PurchaseOffer, data);
        var isCompleted = false;
        // Subscribed before Start, so that a completion during the start would be seen, too.
        using var _ = step.OnCompleted.Subscribe(_ => isCompleted = true);
        yard.Game.Tap("OpenShop");
        yard.Game.Do(step.Start);
        yard.Game.Run(3 * Second);

        yard.Game.Do(() => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].SetAmount(60));
        // A purchase of some other package must not complete the step. The argument false keeps
        // the check that the package is purchasable.
        yard.Game.Do(() => yard.Resolve<IRemoteShopPackageCollectionModel>().Packages.First(package => package.PackageId == "cash-4h").Purchase(false));
        yard.Game.Run(Second);
        Assert.False(isCompleted);
        var shown = yard.Resolve<ITutorialArrowModel>().Target.Value!.Target!;
        // The arrow points at a node deep inside the offer, and its third ancestor is the one that
        // bears the package id.
        Assert.Equal("gems-free", shown.Parent!.Parent!.Parent!.Name);
        yard.Game.Tap("Shop/gems-free/Buy");
        yard.Game.Run(Second);
        Assert.True(isCompleted);
    }

    /// <summary>
    /// Gives the step and the tutorial one and the same disposer, so disposing the test's scope
    /// ends both together.
    /// </summary>
    sealed class Scope(IDisposer disposer) : ITutorialContext
    {
        public IDisposer StepDisposer => disposer;
        public IDisposer TutorialDisposer => disposer;
    }
}
