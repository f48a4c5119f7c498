namespace Dazidiro.Backend;

/// <summary>Somebody else has written there since.</summary>
public sealed class CloudSaveVersionConflictEvaluator : ICloudSaveConflictEvaluator
{
    public CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote) =>
        local.CloudSaveVersion == remote.CloudSaveVersion && HasSameContent(local.Checksum, remote.Checksum) ? null
            : new(CloudSaveConflictType.CloudSaveVersion, CloudSaveConflictKeys.CloudSaveVersionConflict, "CloudSaveVersion",
                local.CloudSaveVersion, remote.CloudSaveVersion);

    /// <summary>A service may give the savegame that a player has chosen the number of the one that made way.</summary>
    static bool HasSameContent(string local, string remote) => local == remote || local.Length == 0 || remote.Length == 0;
}
