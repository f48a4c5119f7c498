/*
 * Builds the payloads that report a touch on the user interface, or null where there is nothing to
 * report. The public methods differ in the context they put together, and all end in
 * CreatePayload, which turns away invalid elements, adds the values that features have registered
 * and writes both element types as text. The two methods about ads go there through
 * CreateCommercialPayload, which marks the finished payload.
 */
using System.Globalization;

namespace Dazidiro.Analytics;

public enum UiInteractionParentElementType
{
    Invalid = -1,
    None = 0,
    Hud = 1,
    Shop = 2,
    PopUp = 3,
}

public enum UiInteractionElementType
{
    Invalid = -1,
    None = 0,
    OfferClose = 1,
    OfferOpen = 2,
    HudButton = 3,
}

/// <summary>What the player has touched, for the reports.</summary>
public interface IUiInteractionPayloadFactory
{
    UiInteractionPayload? CreateRequestAdPayload(
        string adLocation, bool isAdReady, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType);
    UiInteractionPayload? CreateAdVideoOpenPayload(
        string adLocation, IAdInfo adInfo, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType);

    /// <returns>Null for what nobody should report.</returns>
    UiInteractionPayload? CreatePayload(
        UiInteractionParentElementType parentElementType, UiInteractionElementType elementType, Dictionary<string, object>? context = null);
    UiInteractionPayload? CreateOfferInteractionPayload(
        string pombrookOfferId, string itemStoreId, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType);
}

public sealed class UiInteractionPayloadFactory(IUiInteractionPayloadRegistry registry, ILogger logger) : IUiInteractionPayloadFactory
{
    /// <summary>
    /// One flag fills three keys, Success, CanRequestAd and IsAdReady, each as the text "True" or
    /// "False".
    /// </summary>
    public UiInteractionPayload? CreateRequestAdPayload(
        string adLocation, bool isAdReady, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType) =>
        CreateCommercialPayload(parentElementType, elementType, new()
        {
            ["Trigger"] = "RequestForAd",
            ["RewardedVideoType"] = adLocation,
            ["Success"] = isAdReady.ToString(),
            ["CanRequestAd"] = isAdReady.ToString(),
            ["IsAdReady"] = isAdReady.ToString(),
        });

    /// <summary>
    /// Revenue is written with the invariant culture, so 0.0125 stays "0.0125" on a computer whose
    /// settings ask for a decimal comma.
    /// </summary>
    public UiInteractionPayload? CreateAdVideoOpenPayload(
        string adLocation, IAdInfo adInfo, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType) =>
        CreateCommercialPayload(parentElementType, elementType, new()
        {
            ["Trigger"] = "AdVideoOpen",
            ["ReasonForAd"] = adLocation,
            ["NetworkName"] = adInfo.NetworkName,
            ["CreativeIdentifier"] = adInfo.CreativeIdentifier,
            ["AdUnitIdentifier"] = adInfo.AdUnitIdentifier,
            ["Revenue"] = adInfo.Revenue.ToString(CultureInfo.InvariantCulture),
        });

    /// <summary>
    /// Brings a context of its own, so the registered values come along here too.
    /// </summary>
    public UiInteractionPayload? CreateOfferInteractionPayload(
        string pombrookOfferId, string itemStoreId, UiInteractionParentElementType parentElementType, UiInteractionElementType elementType) =>
        CreatePayload(parentElementType, elementType, new() { ["PombrookOfferId"] = pombrookOfferId, ["ItemStoreId"] = itemStoreId });

    public UiInteractionPayload? CreatePayload(
        UiInteractionParentElementType parentElementType, UiInteractionElementType elementType, Dictionary<string, object>? context = null)
    {
        // Only Invalid is turned away; None passes and is reported as "None".
        if (parentElementType == UiInteractionParentElementType.Invalid || elementType == UiInteractionElementType.Invalid)
        {
            logger.Error("Should never publish {0} with {1} or {2}.", nameof(UiInteractionPayload), UiInteractionParentElementType.Invalid,
                UiInteractionElementType.Invalid);
            return null;
        }
        // A null context stays null and gets no registered values. Otherwise the caller's own
        // dictionary grows, and Add throws on a key that is there already: no feature may register
        // a key such as "Trigger" that a context here uses, and a context shouldn't be handed in
        // twice.
        if (context is not null)
            foreach (var (key, value) in registry.PayloadContextAdditionalValues) context.Add(key, value);
        // The names of the enum members are what is sent, such as "Shop" and "OfferOpen", so
        // renaming a member changes the reports.
        return new(parentElementType.ToString(), elementType.ToString(), context);
    }

    /// <summary>
    /// Sets the flag on a copy of the record, and passes on the null of a payload that was turned
    /// away.
    /// </summary>
    UiInteractionPayload? CreateCommercialPayload(
        UiInteractionParentElementType parentElementType, UiInteractionElementType elementType, Dictionary<string, object> context) =>
        CreatePayload(parentElementType, elementType, context) is { } payload ? payload with { IsAboutCommercials = true } : null;
}
