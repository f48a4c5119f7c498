/*
 * Keeps a bubble in the given parent while an offer can be bought and none of its time limits has
 * run out. The constructor joins these conditions into one stream, and SetupView builds or removes
 * the view whenever the answer flips. What belongs to a shown view hangs on offerLifecycle, which
 * is reset before each change.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Shop;

/// <summary>Lets one offer look out of the shop, as long as it can be bought and its time runs. A tap leads to it.</summary>
public sealed class ShopPackageBubbleController
{
    readonly IShopPackageModel model;
    readonly UiNode parent;
    readonly IShopOfferDataService offerData;
    readonly IShopPackagePopupPanelModel popups;
    readonly IShopPanelModel shop;
    readonly CustomFactory factory;
    readonly ICustomLifecycle offerLifecycle;

    public ShopPackageBubbleController(
        IShopPackageModel model, UiNode parent, IDisposer disposer, IShopOfferDataService offerData, IShopPackagePopupPanelModel popups, IShopPanelModel shop,
        CustomFactory factory)
    {
        (this.model, this.parent, this.offerData, this.popups, this.shop, this.factory) = (model, parent, offerData, popups, shop, factory);
        offerLifecycle = CustomLifecycle.Create(disposer);
        // Seconds are reduced to whether any are left, so that a tick does not build the bubble
        // anew.
        var hasTime = model.Availability.TimeLimits().Select(limit => limit.SecondsLeft.Select(seconds => seconds > 0).DistinctUntilChanged());
        model.Availability.IsPurchasable.CombineUsingAnd(hasTime.CombineUsingAnd()).DistinctUntilChanged().Subscribe(SetupView).AddTo(disposer);
    }

    void SetupView(bool isShown)
    {
        offerLifecycle.Reset();
        // An offer without an appearance gets no bubble, and it is not tried again until the
        // answer changes.
        if (!isShown || !offerData.TryGetDto(model.PackageId, out var appearance)) return;
        var view = parent.Add(new ShopPackageBubbleView { Name = model.PackageId }).AddTo(offerLifecycle);
        model.Show(appearance.BubbleDto.Image, key => view.Key = key, offerLifecycle);
        factory.Create<ShopTimerController>(view.TimerView, model.Availability, offerLifecycle);
        factory.Create<ShopDiscountBadgeController>(view.DiscountBadgeView, model, offerLifecycle);
        view.OnClickAsObservable().Subscribe(OnClick).AddTo(offerLifecycle);
    }

    void OnClick()
    {
        // Looked up again at the tap, as the data may have changed since the bubble was built.
        if (!offerData.TryGetDto(model.PackageId, out var appearance)) return;
        if (appearance.PopupDto.HasPopup) popups.OpenPopupPanel(model);
        else shop.OpenForSectionId(model.Placement.SectionItems is [var place, ..] ? place.SectionId : "");
    }
}
