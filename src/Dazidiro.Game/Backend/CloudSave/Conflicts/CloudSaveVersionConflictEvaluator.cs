namespace Dazidiro.Backend;

/// <summary>Somebody else has written there since.</summary>
public sealed class CloudSaveVersionConflictEvaluator : ICloudSaveConflictEvaluator
{
    public CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote) =>
        local.CloudSaveVersion == remote.CloudSaveVersion ? null : new(CloudSaveConflictType.CloudSaveVersion,
            CloudSaveConflictKeys.CloudSaveVersionConflict, "CloudSaveVersion", local.CloudSaveVersion, remote.CloudSaveVersion);
}
