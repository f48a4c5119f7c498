/*
 * Sets the badge once on construction and again on each update of the offer data, until the
 * disposer ends the subscription.
 */
using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Keeps a badge on an offer whose maker wants one.</summary>
public sealed class ShopBadgeController
{
    public ShopBadgeController(
        ShopBadgeView view, IShopPackageModel package, IDisposer disposer, IShopOfferDataService offerData, IShopOfferConfig config, ILogger logger) =>
        offerData.OnUpdated.StartWith(Unit.Default).Subscribe(() =>
        {
            offerData.TryGetDto(package.PackageId, out var appearance);
            var text = appearance.BadgeColorType == OfferBadgeColorType.None ? "" : ShopOfferTexts.TextOf(appearance.BadgeText);
            var colour = config.GetBackgroundGradient(appearance.BadgeColorType);
            // None has no colour either, but its text is already empty, so only a wanted text
            // without a mapped colour is logged. The badge is then hidden.
            if (text.Length > 0 && colour is null) logger.Critical("No visuals are defined to handle offer badge type {0}", appearance.BadgeColorType);
            view.Show(colour is null ? "" : text, colour ?? default);
        }).AddTo(disposer);
}
