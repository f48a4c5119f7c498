using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Everything that is written on an offer, wherever it is shown. What was sent wrongly is shown as it is, or not at all.</summary>
public sealed class ShopOfferTexts(
    IShopOfferDataService offerData, IGameItemLocalizationResolver itemTexts, IInstantCurrencyEstimationProviderCollection instantCash,
    IInstantBoltModel instantBolts, ILogger logger)
{
    /// <summary>Its own name, in which {0} is all that it gives.</summary>
    public string NameOf(IShopPackageModel package)
    {
        if (!offerData.TryGetDto(package.PackageId, out var appearance) || TextOf(appearance.OfferName) is not { Length: > 0 } name) return "";
        var items = package.Content.PackageItems.Select(item => itemTexts.GetName(item.GameItemType, item.Subtype));
        return package.Content.PackageItems.Count == 0 ? name : name.Replace("{0}", string.Join(", ", items), StringComparison.Ordinal);
    }

    public string DescriptionOf(IShopPackageModel package) =>
        offerData.TryGetDto(package.PackageId, out var appearance) ? TextOf(appearance.OfferDescription) : "";

    /// <summary>How much of an item; minutes of income follow the income. Empty for what has no amount.</summary>
    public IObservable<string> AmountOf(IShopPackageItem item)
    {
        switch (item.GameItemType)
        {
            case GameItemType.Gacha or GameItemType.ManagerCard:
                return Observable.Return("");
            case GameItemType.InstantCash:
                return instantCash[item.Subtype].GetFormatedInstantCashEstimationObservable(item.Amount);
            case GameItemType.InstantSuperTruckCurrency:
                return instantBolts.GetAmountObservable(item.Amount).Select(LocalizationService.CurrencyAmount);
            case GameItemType.NoAds:
                return Observable.Return(LocalizationService.XValueMinified(item.Amount));
            case var type when type.IsCurrency():
                return Observable.Return(LocalizationService.CurrencyAmount(item.Amount));
            default:
                logger.Error("Item description is not handled for type {0}", item.GameItemType);
                return Observable.Return("");
        }
    }

    /// <summary>How long the income is of which an item is made; empty for others.</summary>
    public static string DurationOf(IShopPackageItem item) =>
        item.GameItemType.IsInstantCurrency() ? LocalizationService.DurationAdaptiveShort(TimeSpan.FromMinutes(item.Amount), 2).TrimStart() : "";

    /// <summary>Until the first of its limits, once a second; empty for an offer that stays.</summary>
    public static IObservable<string> TimeLeftOf(IShopPackageModel package, int parts = 2) =>
        package.Availability.OnUpdated.StartWith(Unit.Default).Select(_ =>
        {
            ITimeLimitedAvailability[] limits = [.. package.Availability.TimeLimits()];
            return limits.Length == 0 ? Observable.Return("") : limits.Select(limit => limit.SecondsLeft).CombineLatest(seconds => Math.Ceiling(seconds.Min()))
                .DistinctUntilChanged().Select(seconds => seconds > 0 ? LocalizationService.DurationAdaptiveShort(seconds, parts).TrimStart() : "");
        }).Switch();

    /// <summary>Empty without one.</summary>
    public string DiscountOf(IShopPackageModel package) => offerData.TryGetDto(package.PackageId, out var appearance) && appearance.DiscountPercentage > 0
        ? $"-{appearance.DiscountPercentage}%" : "";

    /// <summary>A word on its corner, with a colour of its own.</summary>
    public (string Text, FourCornerColor Colour)? BadgeOf(IShopPackageModel package)
    {
        if (!offerData.TryGetDto(package.PackageId, out var appearance) || TextOf(appearance.BadgeText) is not { Length: > 0 } text) return null;
        if (ColourOf((OfferTitleColorType)appearance.BadgeColorType) is { } colour) return (text, colour);
        if (appearance.BadgeColorType != OfferBadgeColorType.None)
            logger.Critical("No visuals are defined to handle offer badge type {0}", appearance.BadgeColorType);
        return null;
    }

    /// <summary>Of the label with its name; nothing for the usual one.</summary>
    public FourCornerColor? TitleColourOf(IShopPackageModel package) =>
        offerData.TryGetDto(package.PackageId, out var appearance) ? ColourOf(appearance.TitleColorType) : null;

    /// <remarks>Badges have the same numbers.</remarks>
    static FourCornerColor? ColourOf(OfferTitleColorType type) => type switch
    {
        OfferTitleColorType.Green => UiStyle.Green,
        OfferTitleColorType.Red => UiStyle.Red,
        OfferTitleColorType.Blue => UiStyle.Blue,
        OfferTitleColorType.Yellow => FourCornerColor.Of(0xFFE27A, 0xF0B23C),
        OfferTitleColorType.Purple => UiStyle.Purple,
        _ => null,
    };

    /// <summary>What it is worth, or what else there is to say; empty for nothing.</summary>
    public string BannerOf(IShopPackageModel package)
    {
        if (!offerData.TryGetDto(package.PackageId, out var appearance)) return "";
        switch (appearance.BannerContentType)
        {
            case OfferBannerContentType.None: return "";
            case OfferBannerContentType.ValueText: return LocalizationService.XValueBanner(appearance.ValueFactor);
            case OfferBannerContentType.CustomText when TextOf(appearance.BannerText) is { Length: > 0 } text: return text;
            case OfferBannerContentType.CustomText:
                logger.Error("Trying to set custom offer banner text without providing text.");
                return "";
            default:
                logger.Error("No visuals are defined to handle offer banner type {0}", appearance.BannerContentType);
                return "";
        }
    }

    public static string TextOf(IMultiLanguageString? text)
    {
        try
        {
            return text?.Localized() ?? "";
        }
        catch (KeyNotFoundException)
        {
            return ""; // neither in the player's language nor in English
        }
    }
}
