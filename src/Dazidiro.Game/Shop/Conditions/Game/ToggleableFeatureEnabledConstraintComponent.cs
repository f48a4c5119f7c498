using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.Shop;

/// <summary>As long as something is switched on, or off; in either case it must be there.</summary>
public sealed class ToggleableFeatureEnabledConstraintComponent : AbstractConstraintComponent
{
    public ToggleableFeatureEnabledConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, TogglableFeatureObserver features)
    {
        if (parser.ParsePayload<ToggleableFeatureAvailabilityPayload>(payload.RemotePayload) is not { } wanted) return;
        var whenEnabled = wanted.AvailableWhenEnabled ?? true;
        Follow(features.Observe(wanted.FeatureId).Select(isEnabled => isEnabled == whenEnabled));
    }

    public readonly record struct ToggleableFeatureAvailabilityPayload(TogglableFeatureId FeatureId, bool? AvailableWhenEnabled);
}
