/*
 * Opens and fills the shop panel, and empties it some time after it closes. OnOpenShop leads
 * through OpenAt to OnOpen, which creates two controllers for each section, tied to
 * panelLifecycle. Closing starts the countdown of that lifecycle; opening again before it ends
 * keeps the sections, and later they are built anew.
 */
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Opens the stall. It is filled behind its shutter, and stays filled for a while after it closes.</summary>
public sealed class ShopPanelController : PanelController<ShopPanelView>
{
    const float PanelDisposeDelay = 60, LoadingOverlayDelay = 1.5f, ShutterTime = 0.4f; // seconds

    readonly IShopPanelModel shop;
    readonly IRemoteShopSectionCollectionModel sections;
    readonly IPanelScrollingModel scrolling;
    readonly CustomFactory factory;
    readonly IGenericAnalyticsService analytics;
    readonly CountdownLifecycle panelLifecycle;
    readonly List<ShopSectionController> sectionControllers = [];

    public ShopPanelController(
        IViewFactory<ShopPanelView> views, IPanelControllerDependenciesProvider dependencies, IShopPanelModel shop, IShopSectionScrollModel scrollModel,
        IRemoteShopSectionCollectionModel sections, IPanelScrollingModel scrolling, CustomFactory factory, IGenericAnalyticsService analytics)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: true)
    {
        (this.shop, this.sections, this.scrolling, this.factory, this.analytics) = (shop, sections, scrolling, factory, analytics);
        // Runs on unscaled time, so the 60 seconds go on while game time is slowed or stopped.
        panelLifecycle = new(PanelDisposeDelay, MainThread.UnscaledScheduler, Disposer);
        shop.OnOpenShop.Subscribe(sectionId => OpenAt(sectionId, scrollModel).Forget()).AddTo(Disposer);
    }

    /// <summary>Those of the last opening.</summary>
    public IReadOnlyList<ShopSectionController> SectionControllers => sectionControllers;

    protected override void InitializeView() =>
        scrolling.ScrollingEnabled.Subscribe(canScroll => View.ShopSectionContainer.TakesDrags = canScroll).AddTo(Disposer);

    protected override void OnOpen()
    {
        analytics.InvokeGenericAnalyticProviders(new ShopOpenedPayload());
        // Not reset means that the sections still stand, for instance 20 seconds after closing.
        // Filling again would then add each of them twice, so only the countdown is stopped, and
        // the scroll offset stays too.
        if (!panelLifecycle.IsReset)
        {
            panelLifecycle.CancelCountdown();
            return;
        }
        View.ShopSectionContainer.Offset = 0;
        // Runs up to its first wait at once, so the shutter is down before the sections are
        // created.
        RollUpShutter().Forget();
        foreach (var section in sections.OrderedShopSections)
        {
            // Count is read before Add, so the sections are given 0, 1, 2 and so on.
            sectionControllers.Add(factory.Create<ShopSectionController>(section, View, panelLifecycle, sectionControllers.Count));
            factory.Create<ShopSectionScrollController>(section, View, panelLifecycle);
        }
        // Comes after the loop, so that the new sections do not cover it.
        View.Cat.BringToFront();
        // Without this the next filling would keep the old controllers in the list and count on
        // from them.
        panelLifecycle.OnDisposal(sectionControllers.Clear);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    async Task OpenAt(string sectionId, IShopSectionScrollModel scrollModel)
    {
        Open();
        // With no section asked for, the scroll position stays as OnOpen set or kept it.
        if (sectionId == "") return;
        await Wait.Frames(1);
        scrollModel.JumpTo(sectionId);
    }

    async Task RollUpShutter()
    {
        var shutter = View.Shutter;
        shop.IsPanelLoading = true;
        (shutter.Active, shutter.Rolled) = (true, 0);
        await Wait.Seconds(LoadingOverlayDelay);
        // Loading ends before the shutter moves: after 1.5 seconds, while the shutter is gone
        // after about 1.9.
        shop.IsPanelLoading = false;
        await Change.Run(0f, 1f, ShutterTime, rolled => shutter.Rolled = rolled).Ease(Ease.OutQuad).Unscaled().TieTo(shutter);
        shutter.Active = false;
    }
}
