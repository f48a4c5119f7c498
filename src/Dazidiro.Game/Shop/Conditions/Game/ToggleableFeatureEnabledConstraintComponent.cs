using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>As long as something is switched on, or off. Only what outlives levels has a switch to follow.</summary>
public sealed class ToggleableFeatureEnabledConstraintComponent : AbstractConstraintComponent
{
    public ToggleableFeatureEnabledConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IReadOnlyList<ITogglableFeature> features)
    {
        if (parser.ParsePayload<ToggleableFeatureAvailabilityPayload>(payload.RemotePayload) is not { } wanted) return;
        var whenEnabled = wanted.AvailableWhenEnabled ?? true;
        if (features.FirstOrDefault(feature => feature.FeatureId == wanted.FeatureId) is { } feature)
            Follow(feature.Enabled.Select(isEnabled => isEnabled == whenEnabled));
    }

    public readonly record struct ToggleableFeatureAvailabilityPayload(TogglableFeatureId FeatureId, bool? AvailableWhenEnabled);
}
