using Newtonsoft.Json;

namespace Dazidiro.Frame;

/// <summary>What opens a feature.</summary>
[JsonConverter(typeof(TolerantStringEnumConverter<TriggerType>))]
public enum TriggerType
{
    /// <summary>Like <see cref="TriggerManually"/>.</summary>
    Fallback = 0,
    CompleteMission = 1,
    ReachStage = 2,
    Always = 3,

    /// <summary>And what is open closes at the next start.</summary>
    Never = 4,

    /// <summary>A tutorial does it.</summary>
    TriggerManually = 100,
}

/// <summary>When each feature opens. The maker may change it from afar.</summary>
[CreateSchema(Configuration = "FeatureUnlockConditionConfig")]
public sealed class FeatureUnlockConditionCollectionRemoteConfig
{
    public FeatureUnlockConditionItemRemoteConfig[]? Conditions;

    public FeatureUnlockConditionItemRemoteConfig? Find(FeatureId feature) => Conditions?.FirstOrDefault(condition => condition.FeatureId == feature);
}

/// <summary>Only the record that fits the type of the trigger is read.</summary>
public sealed class FeatureUnlockConditionItemRemoteConfig
{
    public FeatureId FeatureId;
    public TriggerType TriggerType;
    public CompleteMissionTriggerConditionDto? CompleteMissionConditionDto;
    public ReachStageTriggerConditionDto? ReachStageTriggerConditionDto;
}

/// <param name="MissionId">This mission of the stage, or any later one.</param>
public sealed record CompleteMissionTriggerConditionDto(StageId StageId, int MissionId);

public sealed record ReachStageTriggerConditionDto(StageId StageId);

/// <summary>The shipped conditions, one for each feature. They also fill the gaps of remote ones.</summary>
public sealed record FeatureUnlockConditionCollectionFallbackConfig(FeatureUnlockConditionCollectionRemoteConfig Config);
