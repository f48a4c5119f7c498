using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>For players who have a part of the game, or who do not have it yet.</summary>
public sealed class FeatureUnlockConstraintComponent : AbstractConstraintComponent
{
    public FeatureUnlockConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IFeatureUnlockCollectionModel features)
    {
        if (parser.ParsePayload<FeatureUnlockAvailabilityPayload>(payload.RemotePayload) is not { } wanted) return;
        var whenUnlocked = wanted.AvailableWhenUnlocked ?? true;
        Follow(features[wanted.Id].IsUnlocked.Select(isUnlocked => isUnlocked == whenUnlocked));
    }

    public readonly record struct FeatureUnlockAvailabilityPayload(FeatureId Id, bool? AvailableWhenUnlocked);
}
