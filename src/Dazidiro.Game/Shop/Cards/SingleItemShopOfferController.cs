using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Puts one thing on a shelf.</summary>
public sealed class SingleItemShopOfferController : IOfferController
{
    readonly IShopPackageModel model;
    readonly IShopOfferDataService offerData;
    readonly ShopOfferTexts texts;
    readonly ICustomLifecycle contentLifecycle;
    readonly SingleItemShopOfferView view;

    public SingleItemShopOfferController(
        IShopPackageModel model, IDisposer disposer, IShopOfferDataService offerData, ShopOfferTexts texts, IShopPurchaseButtonControllerFactory buttons,
        IShopPurchasePayoutProcessor payouts, IParticlesEffectModel particles, IPurchaseConfirmationModel confirmation)
    {
        (this.model, this.offerData, this.texts) = (model, offerData, texts);
        contentLifecycle = CustomLifecycle.Create(disposer);
        view = new(null, "", new()) { Name = model.PackageId };
        disposer.OnDisposal(view.Destroy);
        buttons.Create(view.Button, model, disposer);
        offerData.OnUpdated.StartWith(Unit.Default).Where(_ => offerData.HasDto(model.PackageId)).Subscribe(UpdateContent).AddTo(disposer);
        payouts.OnPayout.Where(transaction => transaction.PackageId == model.PackageId).Subscribe(transaction =>
        {
            foreach (var item in transaction.Items)
                if (item.GameItemType.CanFly())
                    particles.PushParticlesOriginOverride(item.GameItemType.ToParticleType(), ScreenAnchor.Of(view));
            view.PlayTaken();
        }).AddTo(disposer);
        if (model.Content.PackageItems.Any(item => item.GameItemType == GameItemType.Gacha))
            view.Touch.OnClickAsObservable().Subscribe(() => confirmation.TryConfirmPurchase(model)).AddTo(disposer);
    }

    public UiNode View => view;

    void UpdateContent()
    {
        contentLifecycle.Reset();
        offerData.TryGetDto(model.PackageId, out var appearance);
        model.Show(appearance.OfferImage, key => view.Key = key, contentLifecycle);
        view.TitleColour = texts.TitleColourOf(model);
        if (appearance.ShowOwnedFeedback) model.Availability.IsOwned.Subscribe(isOwned => view.IsOwned = isOwned).AddTo(contentLifecycle);
        else view.IsOwned = false;
        if (model.Content.PackageItems is not [var item, ..]) return;
        texts.AmountOf(item).Subscribe(amount =>
            (view.Text, view.Title) = amount.Length > 0 ? (amount.TrimStart(), texts.NameOf(model)) : (texts.NameOf(model), "")).AddTo(contentLifecycle);
        view.Description = texts.DescriptionOf(model);
        view.Discount = texts.DiscountOf(model);
        FollowTag(item);
    }

    /// <summary>There is room for one: what the maker says, how long it is offered, how many films are left, how long the pay is.</summary>
    void FollowTag(IShopPackageItem item)
    {
        var films = model.Purchasing.PurchaseType == ShopPurchaseType.AdWatch
            ? model.Availability.Components.OfType<ITimedPurchaseConstraint>().FirstOrDefault(charges => charges.MaxCharges > 1) : null;
        if (texts.BadgeOf(model) is { } badge) view.Tag(badge.Text, badge.Colour);
        else if (texts.BannerOf(model) is { Length: > 0 } banner) view.Tag(banner, UiStyle.Purple);
        else if (model.Availability.TimeLimits().Any())
            ShopOfferTexts.TimeLeftOf(model).Subscribe(time => view.Tag(time, UiStyle.Night)).AddTo(contentLifecycle);
        else if (films is not null)
            films.CurrentCharges.Subscribe(charges => view.Tag($"{LocalizationService.GetTerm("Label.Free")} {charges}/{films.MaxCharges}", UiStyle.Purple))
                .AddTo(contentLifecycle);
        else
        {
            var duration = ShopOfferTexts.DurationOf(item);
            texts.AmountOf(item).Subscribe(amount => view.Tag(amount.Trim() == duration ? "" : duration, UiStyle.Blue)) // without income the label says it
                .AddTo(contentLifecycle);
        }
    }
}
