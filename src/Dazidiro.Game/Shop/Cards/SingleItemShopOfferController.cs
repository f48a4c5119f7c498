/*
 * Binds one shop package to its view for as long as the disposer lives. The constructor makes the
 * view, hands its purchase button to a controller of its own and subscribes to data updates and
 * payouts. Each update that finds data for the package resets the content lifecycle and fills the
 * view anew, so bindings of the old content end before new ones start. What must outlast an update
 * hangs on the disposer instead.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Puts one thing on a shelf.</summary>
public sealed class SingleItemShopOfferController : IOfferController
{
    readonly IShopPackageModel model;
    readonly IShopOfferDataService offerData;
    readonly ShopOfferTexts texts;
    readonly IShopOfferConfig config;
    readonly CustomFactory factory;
    readonly ICustomLifecycle contentLifecycle;
    readonly SingleItemShopOfferView view;

    public SingleItemShopOfferController(
        IShopPackageModel model, IDisposer disposer, IShopOfferDataService offerData, ShopOfferTexts texts, IShopOfferConfig config,
        CustomFactory factory, IShopPurchaseButtonControllerFactory buttons, IShopPurchasePayoutProcessor payouts, IParticlesEffectModel particles,
        IPurchaseConfirmationModel confirmation)
    {
        (this.model, this.offerData, this.texts, this.config, this.factory) = (model, offerData, texts, config, factory);
        contentLifecycle = CustomLifecycle.Create(disposer);
        view = new(null, "", new()) { Name = model.PackageId };
        view.AddTo(disposer);
        buttons.Create(view.PurchaseButtonView, model, disposer);
        // StartWith runs the first fill inside the constructor, so the fields and the view must be
        // set before this line. While there is no data for the package, updates are skipped and
        // the view keeps what it shows.
        offerData.OnUpdated.StartWith(Unit.Default).Where(_ => offerData.HasDto(model.PackageId)).Subscribe(UpdateContent).AddTo(disposer);
        payouts.OnPayout.Where(transaction => transaction.PackageId == model.PackageId).Subscribe(transaction =>
        {
            // Only items that can fly take this view as the origin of their particles, but the
            // picture jumps for every payout of this package.
            foreach (var item in transaction.Items)
                if (item.GameItemType.CanFly())
                    particles.PushParticlesOriginOverride(item.GameItemType.ToParticleType(), ScreenAnchor.Of(view));
            view.PlayTaken();
        }).AddTo(disposer);
        if (model.Content.PackageItems.Any(item => item.GameItemType == GameItemType.Gacha))
            view.Touch.OnClickAsObservable().Subscribe(() => confirmation.TryConfirmPurchase(model)).AddTo(disposer);
    }

    public AbstractShopOfferView View => view;

    void UpdateContent()
    {
        // This must come first: without it each update would add another set of subscriptions
        // writing to the same view.
        contentLifecycle.Reset();
        offerData.TryGetDto(model.PackageId, out var appearance);
        model.Show(appearance.OfferImage, key => view.Key = key, contentLifecycle);
        view.TitleColour = config.GetOfferTitleColorSettings(appearance.TitleColorType);
        if (appearance.ShowOwnedFeedback) model.Availability.IsOwned.Subscribe(isOwned => view.IsOwned = isOwned).AddTo(contentLifecycle);
        else view.IsOwned = false;
        view.Description = texts.DescriptionOf(model);
        // Only the first item is shown through a controller; a package without items gets none.
        if (model.Content.PackageItems is [var item, ..]) factory.Create<ShopItemController>(view, item, texts.NameOf(model), contentLifecycle);
        SetUpAdWatchAvailability();
    }

    void SetUpAdWatchAvailability()
    {
        // Films are counted only where a constraint allows more than one. With MaxCharges 3 and 2
        // charges the badge ends in 2/3; with MaxCharges 1 it gets an empty text.
        var films = model.Purchasing.PurchaseType == ShopPurchaseType.AdWatch
            ? model.Availability.Components.OfType<ITimedPurchaseConstraint>().FirstOrDefault(charges => charges.MaxCharges > 1) : null;
        if (films is null) view.FreeAvailable.Show("", UiStyle.Purple);
        else films.CurrentCharges
            .Subscribe(charges => view.FreeAvailable.Show($"{LocalizationService.GetTerm("Label.Free")} {charges}/{films.MaxCharges}", UiStyle.Purple))
            .AddTo(contentLifecycle);
    }
}
