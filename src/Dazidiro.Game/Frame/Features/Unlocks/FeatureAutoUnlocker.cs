/*
 * Goes once through the features at the start and, by trigger type, leaves each alone, locks it or
 * waits for its condition. The type is not looked at again later, though the condition itself
 * follows new remote settings.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

/// <summary>Opens each feature when its condition holds for the first time.</summary>
public sealed class FeatureAutoUnlocker(
    IFeatureCanUnlockStateProvider featureCanUnlockStateProvider, IFeatureUnlockCollectionModel featureUnlockCollectionModel, IDisposer disposer)
    : IInitializable
{
    public void Initialize()
    {
        // The lookup also gives each feature its record in the savegame.
        foreach (var featureId in Enum.GetValues<FeatureId>())
            if (featureId != FeatureId.Unknown)
                Follow(featureId, featureUnlockCollectionModel[featureId]);
    }

    void Follow(FeatureId featureId, IFeatureUnlockModel model)
    {
        switch (featureCanUnlockStateProvider.GetTriggerType(featureId))
        {
            case TriggerType.Fallback or TriggerType.TriggerManually:
                break;
            case TriggerType.Never:
                model.SetIsUnlocked(false);
                break;
            // Null lands here, too: CanUnlock then uses the shipped condition.
            default:
                // Subscribes once, so a condition that ceases to hold later does not lock the
                // feature again.
                if (!model.IsUnlocked.Value) featureCanUnlockStateProvider.CanUnlock(featureId).IfTrue().SubscribeBlindOnce(model.Unlock).AddTo(disposer);
                break;
        }
    }
}
