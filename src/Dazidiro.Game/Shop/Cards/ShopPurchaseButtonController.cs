/*
 * Keeps one purchase button in step with its package and passes presses on to the purchase. SetUp
 * runs at the start and for each new version of the offer, and watches charges, ownership and
 * whether the player can afford it. Each change among these picks one look: time left, owned, or a
 * price. A click and a film that begins both end in TryPurchase, while a click on the refusal only
 * shows a banner.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Makes a purchase button sell a package, wherever it stands.</summary>
public interface IShopPurchaseButtonControllerFactory : IFactory<ShopPurchaseButtonView, IShopPackageModel, IDisposer, ShopPurchaseButtonController>;

public sealed class ShopPurchaseButtonController
{
    const int AmountOfFractions = 2;

    readonly ShopPurchaseButtonView view;
    readonly IShopPackageModel package;
    readonly IShopOfferDataService offerData;
    readonly IShopPackagePriceProvider prices;
    readonly IShopPurchaseConfig config;
    readonly IShopPurchasePress press;
    readonly IRewardedVideoButtonControllerFactory films;
    /// <summary>
    /// Holds the watch over the package's state, and is renewed with each version of the offer.
    /// </summary>
    readonly ICustomLifecycle contentLifecycle;
    /// <summary>
    /// Shorter lived than contentLifecycle: it holds the countdown or the film's controller of the
    /// look now shown, and is renewed with each look.
    /// </summary>
    readonly ICustomLifecycle filmLifecycle;
    /// <summary>
    /// Stands between the film controllers, which come and go with the looks, and the one
    /// subscription made in the constructor.
    /// </summary>
    readonly Subject<Unit> rewardedVideoShown = new();

    public ShopPurchaseButtonController(
        ShopPurchaseButtonView view, IShopPackageModel package, IDisposer disposer, IShopOfferDataService offerData, IShopPackagePriceProvider prices,
        IShopPurchaseConfig config, IShopPurchasePress press, IRewardedVideoButtonControllerFactory films, IFeedbackBannerModel banner)
    {
        (this.view, this.package, this.offerData, this.prices, this.config, this.press, this.films) = (view, package, offerData, prices, config, press, films);
        view.StrikeThroughTextOpacity = config.StrikeThroughPriceOpacity;
        contentLifecycle = CustomLifecycle.Create(disposer);
        filmLifecycle = CustomLifecycle.Create(disposer);
        view.PurchaseButton.OnClickAsObservable().Subscribe(TryPurchase).AddTo(disposer);
        RewardedVideoShown.Subscribe(TryPurchase).AddTo(disposer);
        view.Refusal.OnClickAsObservable().Subscribe(() => banner.ShowBannerForLocaKey(IsOwnedForGood ? "Label.Owned" : "Feedback.ComeBackLater"))
            .AddTo(disposer);
        offerData.ObserveVersions(package).StartWith(Unit.Default).Subscribe(SetUp).AddTo(disposer);
    }

    /// <summary>The player has asked for the film, and it begins.</summary>
    public IObservable<Unit> RewardedVideoShown => rewardedVideoShown;

    /// <summary>
    /// Read when the refusal is clicked. It tells what is owned, or bought up to its limit, from
    /// what only needs time to recharge.
    /// </summary>
    bool IsOwnedForGood => package.Availability.IsContentOwned.Value
        || package.Availability.Components.OfType<IMaxAmountPackageOwnershipComponent>().Any(limit => limit.IsOwned.Value);

    /// <summary>
    /// The view's switches are read at each press, so a change to them counts from the next one.
    /// </summary>
    void TryPurchase() =>
        press.Press(package, view.CanTriggerPurchaseConfirmation, view.CanTriggerUnaffordabilityFeedback, view.EnableLastChancePurchase);

    void SetUp()
    {
        contentLifecycle.Reset();
        var recharging = package.Availability.Components.OfType<ITimedPurchaseConstraint>().FirstOrDefault();
        // A package without a timed constraint is never empty. That is why the branch for empty
        // below can rely on recharging being there.
        var isEmpty = recharging?.CurrentCharges.Select(charges => charges == 0) ?? Observable.Return(false);
        var isOwned = package.Availability.IsOwned.CombineUsingOr(package.Availability.IsContentOwned);
        // Waits until all three have a value. Charges going from 3 to 2 redraw nothing, only
        // reaching or leaving 0 does. Empty is asked before owned, so a package that is both shows
        // its countdown.
        isEmpty.DistinctUntilChanged().CombineLatest(isOwned, package.Purchasing.CanAfford, (empty, owned, canAfford) =>
        {
            // Must come before the new look, or a countdown still running would write over it.
            filmLifecycle.Reset();
            if (empty) ShowTimeLeft(recharging!);
            else if (owned) view.Owned();
            else ShowPrice(canAfford);
            return Unit.Default;
        }).Subscribe().AddTo(contentLifecycle);
    }

    /// <summary>
    /// The second value is the part of the wait that is over: with 900 of 3600 seconds left it is
    /// 0.75. The lower bound of 1 keeps a recharge time of zero from dividing by zero.
    /// </summary>
    void ShowTimeLeft(ITimedPurchaseConstraint recharging) => recharging.SecondsLeft.Subscribe(seconds => view.Recharging(
        LocalizationService.TimeLeft(seconds, AmountOfFractions),
        (float)(1 - seconds / Math.Max(1, recharging.RechargeTime.TotalSeconds)))).AddTo(filmLifecycle);

    void ShowPrice(bool canAfford)
    {
        offerData.TryGetDto(package.PackageId, out var appearance);
        var (price, ownText) = (package.Purchasing, ShopOfferTexts.TextOf(appearance.PurchaseButtonTextOverride));
        switch (price.PurchaseType)
        {
            // Stands before the case for an own text, because a film keeps its own button and
            // takes that text as its label.
            case ShopPurchaseType.AdWatch:
                view.Film();
                view.RewardedVideoButton.OverwriteAvailableButtonText = ownText.Length > 0 ? ownText : prices.GetPurchasePrice(price);
                var film = films.Create(view.RewardedVideoButton, filmLifecycle);
                film.OverrideAdLocation = $"{package.PackageName}.RemoteShop";
                // The film's start is passed on to the constructor's subscription, which presses
                // for the purchase.
                film.OnShowAd.Subscribe(rewardedVideoShown.OnNext).AddTo(filmLifecycle);
                break;
            // Takes the place of the word for free and of the amount, so such a button shows
            // neither currency nor struck price, even when the player cannot afford it.
            case var _ when ownText.Length > 0:
                view.Says(ownText);
                break;
            case ShopPurchaseType.Free:
                view.Free();
                break;
            default:
                var (amount, currency) = (prices.GetPurchasePrice(price), prices.GetPicture(price));
                // Used only when the player can afford the package; the look for too dear has no
                // place for it.
                var higherPrice = config.CanShowDiscount(price.PurchaseType) ? prices.GetStrikeThroughPrice(package) : "";
                if (canAfford) view.Price(amount, currency, higherPrice);
                else view.TooDear(amount, currency);
                break;
        }
        // Left alone when the price is out of reach, so the style does not cover the look chosen
        // above.
        if (canAfford) view.ButtonStyle = config.GetButtonStyle(price.PurchaseType);
    }

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<ShopPurchaseButtonView, IShopPackageModel, IDisposer, ShopPurchaseButtonController, ShopPurchaseButtonController>(factory),
            IShopPurchaseButtonControllerFactory;
}
