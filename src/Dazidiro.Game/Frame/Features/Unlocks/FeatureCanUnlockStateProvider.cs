/*
 * Turns the unlock conditions, remote or shipped, into streams that say whether a feature may
 * open. The remote config is checked by IsKnown and kept in a property that starts with the
 * shipped one. CanUnlock builds its stream from that property through GetCanUnlock, which picks
 * the condition and hands it to the strategy for its trigger. GetTriggerType reads the same
 * property, but only for the moment of the call.
 */
using System.Reactive.Linq;

namespace Dazidiro.Frame;

public interface IFeatureCanUnlockStateProvider
{
    /// <summary>Whether what opens the feature has happened; it follows changes from afar.</summary>
    IObservable<bool> CanUnlock(FeatureId featureId);

    /// <summary>Nothing for a feature that the remote conditions leave out.</summary>
    TriggerType? GetTriggerType(FeatureId featureId);
}

public sealed class FeatureCanUnlockStateProvider(
    IRemoteConfigService remoteConfigService, FeatureUnlockConditionCollectionFallbackConfig fallbackConfig, ILogger logger,
    DummyTriggerStrategy dummyTriggerStrategy, NeverTriggerStrategy neverTriggerStrategy, AlwaysTriggerStrategy alwaysTriggerStrategy,
    ReachStageTriggerStrategy reachStageTriggerStrategy, CompleteMissionTriggerStrategy unlockByMissionStrategy, IDisposer disposer)
    : IFeatureCanUnlockStateProvider
{
    const string DataType = "FeatureUnlockConditionConfig";

    /// <summary>
    /// A refused config is filtered out before it reaches the property, so the last accepted one
    /// stays in force.
    /// </summary>
    readonly IReadOnlyReactiveProperty<FeatureUnlockConditionCollectionRemoteConfig> remoteConfig = remoteConfigService
        .GetRemoteConfig(DataType, fallbackConfig.Config, initializeMissingProperties: true).Where(sent => IsKnown(sent, logger))
        .ToReactiveProperty(fallbackConfig.Config).AddTo(disposer);

    /// <summary>
    /// Switch leaves the stream of the old conditions when new ones arrive, so an outdated
    /// condition can no longer open anything.
    /// </summary>
    public IObservable<bool> CanUnlock(FeatureId featureId) => remoteConfig.Select(conditions => GetCanUnlock(conditions, featureId)).Switch();
    /// <summary>
    /// Does not look into the shipped conditions when an accepted remote config lacks the feature;
    /// the result is then null.
    /// </summary>
    public TriggerType? GetTriggerType(FeatureId featureId) => remoteConfig.Value.Find(featureId)?.TriggerType;

    static bool IsKnown(FeatureUnlockConditionCollectionRemoteConfig sent, ILogger logger)
    {
        // One undefined trigger, say 7, refuses the whole config, because the switch in
        // GetCanUnlock would throw on it. A config without conditions passes.
        if (sent.Conditions?.FirstOrDefault(condition => !Enum.IsDefined(condition.TriggerType)) is not { } unknown) return true;
        logger.Error("{0} refused: nobody knows the trigger {1} of {2}", DataType, unknown.TriggerType, unknown.FeatureId);
        return false;
    }

    IObservable<bool> GetCanUnlock(FeatureUnlockConditionCollectionRemoteConfig conditions, FeatureId featureId)
    {
        var fallback = fallbackConfig.Config.Find(featureId);
        // A remote condition is taken even if its trigger differs from the shipped one; the
        // shipped one steps in only if there is none.
        var condition = conditions.Find(featureId) ?? fallback;
        if (condition is null)
        {
            logger.Error("Can not find fallback unlock strategy for feature {0}, returning dummy trigger to lock the feature.", featureId);
            return dummyTriggerStrategy.CreateTriggerReachedRxProperty();
        }
        // A remote ReachStage without its record borrows the shipped record; if that is missing,
        // too, the strategy gets null and its stream stays false. A new trigger type needs a case
        // here, or its features throw.
        return condition.TriggerType switch
        {
            TriggerType.Fallback or TriggerType.Never or TriggerType.TriggerManually => neverTriggerStrategy.CreateTriggerReachedRxProperty(),
            TriggerType.Always => alwaysTriggerStrategy.CreateTriggerReachedRxProperty(),
            TriggerType.CompleteMission => unlockByMissionStrategy.CreateTriggerReachedRxProperty(condition.CompleteMissionConditionDto
            ?? fallback?.CompleteMissionConditionDto),
            TriggerType.ReachStage => reachStageTriggerStrategy.CreateTriggerReachedRxProperty(condition.ReachStageTriggerConditionDto
            ?? fallback?.ReachStageTriggerConditionDto),
            _ => throw new IncompleteEnumHandlerException<TriggerType>(condition.TriggerType),
        };
    }
}
