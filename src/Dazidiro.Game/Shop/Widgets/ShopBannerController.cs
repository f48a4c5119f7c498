/*
 * Puts the banner text of a package into a ShopBadgeView, always on purple. The constructor
 * subscribes to the offer data, and TextOf turns the appearance into words at once and after each
 * update, until the disposer ends it. An empty text hides the banner.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Tells what an offer is worth, or whatever else its maker has to say about it.</summary>
public sealed class ShopBannerController
{
    readonly ILogger logger;

    public ShopBannerController(ShopBadgeView view, IShopPackageModel package, IDisposer disposer, IShopOfferDataService offerData, ILogger logger)
    {
        this.logger = logger;
        offerData.OnUpdated.StartWith(Unit.Default).Subscribe(() =>
        {
            offerData.TryGetDto(package.PackageId, out var appearance);
            view.Show(TextOf(appearance), UiStyle.Purple);
        }).AddTo(disposer);
    }

    string TextOf(ParsedShopAppearanceDto appearance)
    {
        switch (appearance.BannerContentType)
        {
            case OfferBannerContentType.None: return "";
            case OfferBannerContentType.ValueText: return LocalizationService.XValueBanner(appearance.ValueFactor);
            case OfferBannerContentType.CustomText when ShopOfferTexts.TextOf(appearance.BannerText) is { Length: > 0 } text: return text;
            // Reached only when the guarded case above found no text, so the order of the two
            // matters. Like an unknown type, it is logged and shows no banner.
            case OfferBannerContentType.CustomText:
                logger.Error("Trying to set custom offer banner text without providing text.");
                return "";
            default:
                logger.Error("No visuals are defined to handle offer banner type {0}", appearance.BannerContentType);
                return "";
        }
    }
}
