/*
 * Compares whether NoAds is active with the flag in the payload, at each change. With the flag
 * false, the package is available only while NoAds is inactive.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>For players with commercials, or for those without.</summary>
public sealed class NoAdsIsActiveConstraintComponent : AbstractConstraintComponent
{
    public NoAdsIsActiveConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, INoAdsModel noAds)
    {
        if (parser.ParsePayload<Payload>(payload.RemotePayload) is { AvailableWhenActive: var whenActive })
            Follow(noAds.IsActive.Select(isActive => isActive == whenActive));
    }

    public readonly record struct Payload(bool AvailableWhenActive);
}
