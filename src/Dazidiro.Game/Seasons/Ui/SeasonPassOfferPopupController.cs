/*
 * Fills the ticket popup when it opens and closes it when there is nothing left to sell.
 * SetOfferToOpen has to come before the popup is opened, because OnOpen reads the season and the
 * ticket type from the fields it sets. OnOpen then writes texts and prizes, looks up the shop
 * package, and listens for the reasons to close. What it creates and subscribes hangs on
 * panelOpenLifecycle, which OnClose resets.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Shows the ticket that it was told to. It goes as soon as the player has it, or the season is over.</summary>
public sealed class SeasonPassOfferPopupController : PanelController<SeasonPassOfferPopupView>
{
    readonly IShopPurchaseButtonControllerFactory buttons;
    readonly IRemoteShopPackageCollectionModel packages;
    readonly IGameItemContainerFactory tiles;
    readonly CustomFactory factory;
    readonly ILogger logger;
    readonly ICustomLifecycle panelOpenLifecycle;
    ISeasonPassModel? season;
    SeasonPassTicketType ticketType;

    public SeasonPassOfferPopupController(
        IViewFactory<SeasonPassOfferPopupView> views, IPanelControllerDependenciesProvider dependencies, IShopPurchaseButtonControllerFactory buttons,
        IRemoteShopPackageCollectionModel packages, IGameItemContainerFactory tiles, CustomFactory factory, ILogger logger)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        (this.buttons, this.packages, this.tiles, this.factory, this.logger) = (buttons, packages, tiles, factory, logger);
        panelOpenLifecycle = CustomLifecycle.Create(Disposer);
    }

    /// <summary>
    /// Only remembers the choice. A popup that is already open does not change until its next
    /// OnOpen.
    /// </summary>
    public void SetOfferToOpen(ISeasonPassModel seasonPassModel, SeasonPassTicketType passTicketType) =>
        (season, ticketType) = (seasonPassModel, passTicketType);

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        // Nobody has said yet what to sell, so the card stays unfilled.
        if (season is null) return;
        var (isUltimate, progress, meta) = (ticketType == SeasonPassTicketType.Ultimate, season.ProgressModel, season.MetaModel);
        var view = View.Offer;
        view.Ticket = ticketType;
        view.HeaderText.SetText(() => LocalizationService.Localize(isUltimate ? "Label.Pass.Ultimate" : "Label.Pass.Premium"));
        view.DescriptionText.SetText(() => LocalizationService.Localize("Panel.SeasonPass.Purchase.Description.Top" + (isUltimate ? ".Ultimate" : "")));
        // The prizes of the last level stand for the whole track. The ultimate track has a list of
        // them, the premium track a single one that is wrapped into a list. Without levels the
        // pattern does not match and no tiles are made.
        if (progress.LevelModels is [.., var last])
            tiles.Create(isUltimate ? last.UltimateRewards : [last.PremiumReward], view.RewardItemContainer, panelOpenLifecycle);

        var offerId = (isUltimate ? meta.UltimateOfferStoreId : meta.PremiumOfferStoreId).Value;
        if (packages.TryGet(offerId, out var package))
        {
            buttons.Create(view.PurchaseButton, package, panelOpenLifecycle);
            factory.Create<ShopBadgeController>(view.Badge, package, panelOpenLifecycle);
            factory.Create<ShopBannerController>(view.ValueTagText, package, panelOpenLifecycle);
            package.OnGone().SubscribeBlind(() => Close()).AddTo(panelOpenLifecycle);
        }
        else logger.Error("Can not find offer for {0} Season Pass! {1}", ticketType, offerId);
        // Without a package no purchase controller was tied to the button, so it must not react to
        // taps.
        view.PurchaseButton.PurchaseButton.Interactable = package is not null;
        (isUltimate ? progress.HasUltimatePass : progress.HasPremiumPass).CombineUsingOr(season.State.Select(state => state != EventState.Active))
            .IfTrue().SubscribeBlind(() => Close()).AddTo(panelOpenLifecycle);
    }

    /// <summary>
    /// Ends the subscriptions and controllers of this opening; otherwise the next OnOpen would add
    /// a second set to the same view.
    /// </summary>
    protected override void OnClose() => panelOpenLifecycle.Reset();
}
