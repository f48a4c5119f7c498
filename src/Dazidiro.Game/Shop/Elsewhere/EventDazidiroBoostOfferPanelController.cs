/*
 * Shows one package, found by the id from the offer id provider, in a panel of its own.
 * InitializeView looks it up and fills in the texts, picture, tiles and button. OnOpen then
 * watches for the package to go, and OnClose ends that watch. The offer field ties these steps
 * together and stays null if the package is missing.
 */
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Sells the event's statue, and closes as soon as the player has it or it is no longer offered.</summary>
public sealed class EventDazidiroBoostOfferPanelController(
    IViewFactory<EventDazidiroBoostOfferPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IStaticShopOfferIdProvider offerIds, IGameItemCollectionModel items, ICurrentStage currentStage, ILogger logger)
    : PanelController<EventDazidiroBoostOfferPanelView>(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false)
{
    /// <summary>
    /// Holds what lasts for one opening. As OnClose resets it, opening again does not put a second
    /// subscription beside the first.
    /// </summary>
    readonly ICustomLifecycle openLifecycle = CustomLifecycle.Create(dependencies.Disposer);
    IShopPackageModel? offer;

    protected override void InitializeView()
    {
        // Stands before the lookup, so it also works when the offer is missing.
        items[GameItemType.EventStatue, (int)currentStage.CurrentId.Value].HasAny.IfTrue().SubscribeBlind(() => Close(skipTransition: true)).AddTo(Disposer);
        if (offerIds.Event2XBoostOfferId is not { } id || !services.Packages.TryGet(id, out var package))
        {
            logger.Error("Event boost offer is missing in remote shop offers list");
            return;
        }
        offer = package;
        (View.Title, View.SubHeader) = (services.Texts.NameOf(package), LocalizationService.Localize("Panel.Event.Boost.Description"));
        var view = View; // the picture goes after it
        services.OfferData.GetDto(id).Then(appearance => package.Show(appearance.OfferImage, key => view.Key = key, Disposer));
        View.GameItemContainerView.Active = !package.IsOneThing();
        services.Tiles.Create(package.ToRewards(), View.GameItemContainerView, Disposer);
        services.Buttons.Create(View.PurchaseButtonView, package, Disposer);
    }

    /// <summary>
    /// Without an offer the whole chain is skipped and nothing is watched.
    /// </summary>
    protected override void OnOpen() => offer?.OnGone().SubscribeBlind(() => Close()).AddTo(openLifecycle);
    protected override void OnClose() => openLifecycle.Reset();
}
