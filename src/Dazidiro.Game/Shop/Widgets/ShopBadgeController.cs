using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Keeps on the corner of an offer what its maker has to say: a badge, or else a banner.</summary>
public sealed class ShopBadgeController
{
    readonly IShopOfferConfig config;
    readonly ILogger logger;

    public ShopBadgeController(
        ShopBadgeView view, IShopPackageModel package, IDisposer disposer, IShopOfferDataService offerData, IShopOfferConfig config, ILogger logger)
    {
        (this.config, this.logger) = (config, logger);
        offerData.OnUpdated.StartWith(Unit.Default).Subscribe(() =>
        {
            offerData.TryGetDto(package.PackageId, out var appearance);
            var (text, colour) = BadgeOf(appearance) ?? (BannerOf(appearance), UiStyle.Purple);
            view.Show(text, colour);
        }).AddTo(disposer);
    }

    (string Text, FourCornerColor Colour)? BadgeOf(ParsedShopAppearanceDto appearance)
    {
        if (appearance.BadgeColorType == OfferBadgeColorType.None || ShopOfferTexts.TextOf(appearance.BadgeText) is not { Length: > 0 } text) return null;
        if (config.GetBackgroundGradient(appearance.BadgeColorType) is { } colour) return (text, colour);
        logger.Critical("No visuals are defined to handle offer badge type {0}", appearance.BadgeColorType);
        return null;
    }

    string BannerOf(ParsedShopAppearanceDto appearance)
    {
        switch (appearance.BannerContentType)
        {
            case OfferBannerContentType.None: return "";
            case OfferBannerContentType.ValueText: return LocalizationService.XValueBanner(appearance.ValueFactor);
            case OfferBannerContentType.CustomText when ShopOfferTexts.TextOf(appearance.BannerText) is { Length: > 0 } text: return text;
            case OfferBannerContentType.CustomText:
                logger.Error("Trying to set custom offer banner text without providing text.");
                return "";
            default:
                logger.Error("No visuals are defined to handle offer banner type {0}", appearance.BannerContentType);
                return "";
        }
    }
}
