/*
 * Turns the JSON that describes an offer's looks into values a card can use: texts merged from
 * their two forms, addresses made into assets, and defaults for choices that are missing. The
 * validator tries to read a token and returns the failure as a result; the factory reads through
 * the same static method but lets exceptions pass, so a token should go through the validator
 * first. Both share a table of tokens already read, which spares the second parsing.
 */
using System.Runtime.CompilerServices;
using Dazidiro.Backend;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public interface IShopAppearanceDtoFactory
{
    /// <param name="model">The package.</param>
    /// <param name="appearance">What was sent.</param>
    /// <param name="lifecycle">What the result follows ends with it.</param>
    ParsedShopAppearanceDto Create(IShopPackageModel model, JToken? appearance, IDisposer lifecycle);
}

public interface IAppearanceBackendDtoValidator
{
    /// <returns>Nothing if it can be read.</returns>
    IEnumerable<RemoteShopDtoParsingException> GetParsingExceptions(JToken? appearanceToken);
}

public sealed class AppearanceBackendDtoValidator : IAppearanceBackendDtoValidator
{
    // All offers are looked at again whenever one changes, and their text does not.
    static readonly ConditionalWeakTable<JToken, object> Known = [];

    /// <summary>
    /// Only exceptions that IsBadText accepts become a result; any other goes on to the caller.
    /// </summary>
    public IEnumerable<RemoteShopDtoParsingException> GetParsingExceptions(JToken? appearanceToken)
    {
        try
        {
            Read(appearanceToken);
            return [];
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            return [new($"Couldn't parse appearance, failed with error {e.Message}")];
        }
    }

    /// <exception cref="Exception">One that <see cref="JsonConvertProxy.IsBadText"/> knows.</exception>
    public static RemoteAppearanceDto Read(JToken? appearance)
    {
        // The table takes no null key, so a missing token is turned into a format error before the
        // lookup.
        if (appearance is null) throw new FormatException("Appearance is missing");
        // The key is the token object, not its text: an equal token in another object is parsed
        // anew, and a token changed after its first reading still gives the old result. A failed
        // reading stores nothing. Entries do not keep their tokens alive.
        return (RemoteAppearanceDto)Known.GetValue(appearance, static token => ShopPayloadParsingService.Read<RemoteAppearanceDto>(token));
    }
}

public sealed class ShopAppearanceDtoFactory(
    IMultiLanguageStringFactory texts, IPopupDtoFactory popups, IRemoteAssetsProvider pictures) : IShopAppearanceDtoFactory
{
    public ParsedShopAppearanceDto Create(IShopPackageModel model, JToken? appearance, IDisposer lifecycle)
    {
        var sent = AppearanceBackendDtoValidator.Read(appearance); // a package that it cannot read does not come so far
        // The arguments go by position, and neighbours such as ValueFactor and DiscountPercentage
        // share a type, so swapping them would still compile. FeedbackType becomes Fullscreen when
        // it is missing and also when its number is not defined; the other defaults replace only a
        // missing value.
        return new(
            sent.OfferDisplayType,
            Text(sent.OfferLocalizedName, sent.OfferName),
            Picture(sent.ForegroundImageUrlNew ?? sent.ForegroundImageUrl),
            Text(sent.OfferLocalizedDescription, sent.OfferDescription),
            Text(sent.PurchaseButtonOverrideText, null),
            sent.ValueFactor,
            sent.DiscountPercentage,
            sent.BannerContentType ?? OfferBannerContentType.None,
            Text(sent.BannerLocalizedText, sent.BannerText),
            sent.BadgeColorType ?? OfferBadgeColorType.None,
            Text(sent.BadgeLocalizedText, sent.BadgeText),
            sent.FeedbackType is { } feedback && Enum.IsDefined(feedback) ? feedback : RewardFeedbackType.Fullscreen,
            sent.Bubble is { } bubble
                ? new(true, Picture(bubble.ImageUrl), bubble.Priority, bubble.Position) : new(false, null, 0, OfferBubblePosition.Bottom),
            popups.Create(model, sent.Popup, lifecycle),
            sent.LinkedRemoteOffersDto,
            sent.ShowOwnedFeedback,
            sent.TitleColorType ?? OfferTitleColorType.None,
            sent.BackgroundColorType ?? BackgroundColorGradientType.None,
            sent.ReferencedByTutorial);
    }

    /// <summary>
    /// The newer form is passed first and the older one only as its fallback.
    /// </summary>
    IMultiLanguageString? Text(LocalizedStringDto? text, LocalizedString? older) => texts.Create(text.MergeWithFallback(older));
    IRemoteAsset? Picture(string? url) => string.IsNullOrEmpty(url) ? null : pictures.GetRemoteAsset(url);
}
