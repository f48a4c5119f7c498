/*
 * Gives all popups for one offer the same course. The constructor listens to the popup model and
 * opens the panel for its own popup type. OnOpen then takes the current package from that model,
 * sets texts and picture, starts the timer and the badge, and lets the subclass add its part in
 * Show. What it binds hangs on panelLifecycle, which is reset before each filling and on closing.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>What screens for one offer work with.</summary>
public sealed class OfferPopupServices(
    IShopPackagePopupPanelModel popups, IShopOfferDataService offerData, IRemoteShopPackageCollectionModel packages, ShopOfferTexts texts,
    IShopPurchaseButtonControllerFactory buttons, IGameItemContainerFactory tiles, CustomFactory factory)
{
    public IShopPackagePopupPanelModel Popups => popups;
    public IShopOfferDataService OfferData => offerData;
    public IRemoteShopPackageCollectionModel Packages => packages;
    public ShopOfferTexts Texts => texts;
    public IShopPurchaseButtonControllerFactory Buttons => buttons;
    public IGameItemContainerFactory Tiles => tiles;

    /// <summary>Keeps on the screen how long the offer is there, and by how much it is cheaper.</summary>
    public void Follow(IShopPackageModel package, ShopPackagePopupPanelView view, IDisposer lifecycle)
    {
        factory.Create<ShopTimerController>(view.TimerView, package.Availability, lifecycle);
        factory.Create<ShopDiscountBadgeController>(view.DiscountBadge, package, lifecycle);
    }

    /// <summary>
    /// Unlike the other overload it touches no view: it makes the controller whose OnClose tells
    /// the panel that the offer is over.
    /// </summary>
    public ShopPackagePopupController Follow(IShopPackageModel package, IDisposer lifecycle) => factory.Create<ShopPackagePopupController>(package, lifecycle);
}

/// <summary>Opens when an offer of its kind comes up, with all that such screens show.</summary>
public abstract class OfferPopupPanelController<TView> : PanelController<TView> where TView : ShopPackagePopupPanelView
{
    /// <summary>
    /// Made once and reset many times, for what is needed only while the panel is filled. The
    /// subscription that opens the panel hangs on Disposer instead, or the first closing would end
    /// it.
    /// </summary>
    readonly ICustomLifecycle panelLifecycle;

    protected OfferPopupPanelController(
        IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services, ShopPackageCustomPopupType popupType)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        Services = services;
        panelLifecycle = CustomLifecycle.Create(Disposer);
        services.Popups.OnOpenPopup.Where(type => type == popupType).SubscribeBlind(Open).AddTo(Disposer);
    }

    protected OfferPopupServices Services { get; }

    /// <summary>Nothing is left to be seen when it is sold or gone.</summary>
    protected virtual bool ClosesWithOffer => true;

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        // OnOpen also runs while the panel is open, when a new version arrives. Without the reset
        // the old tiles, buttons and subscriptions would stay beside the new ones.
        panelLifecycle.Reset();
        // The signal carries only a popup type, so the model must hold the package by now; without
        // one nothing is bound.
        if (Services.Popups.PackageModel is not { } package) return;
        Services.OfferData.TryGetDto(package.PackageId, out var appearance);
        (View.Title, View.SubHeader) = (Services.Texts.NameOf(package), ShopOfferTexts.TextOf(appearance.PopupDto.SubHeader));
        package.Show(appearance.OfferImage, key => View.Key = key, panelLifecycle);
        Services.Follow(package, View, panelLifecycle);
        Show(package, appearance, panelLifecycle);
        // Takes a single signal, because OnOpen resets the lifecycle this hangs on and subscribes
        // afresh.
        Services.OfferData.ObserveVersions(package).SubscribeBlindOnce(OnOpen).AddTo(panelLifecycle);
        // ClosesWithOffer is asked when the signal comes. The chain popup answers false and closes
        // by a rule of its own.
        Services.Follow(package, panelLifecycle).OnClose.Where(_ => ClosesWithOffer).Subscribe(() => Close()).AddTo(panelLifecycle);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    /// <summary>Adds what only this screen has.</summary>
    protected abstract void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle);
}
