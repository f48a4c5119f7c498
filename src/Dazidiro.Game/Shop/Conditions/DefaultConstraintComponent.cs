/*
 * Reads the flag once, in the constructor, and watches nothing afterwards; a payload that cannot
 * be parsed leaves the package unavailable.
 */
namespace Dazidiro.Shop;

/// <summary>Says outright whether the package is offered.</summary>
public sealed class DefaultConstraintComponent : AbstractConstraintComponent
{
    public DefaultConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser) =>
        SetIsAvailable(parser.ParsePayload<DefaultAvailabilityPayload>(payload.RemotePayload)?.IsAvailable ?? false);

    public readonly record struct DefaultAvailabilityPayload(bool IsAvailable);
}
