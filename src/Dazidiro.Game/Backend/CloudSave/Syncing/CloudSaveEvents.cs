namespace Dazidiro.Backend;

public enum CloudSaveDecision
{
    /// <summary>The savegame here goes on.</summary>
    Upload = 0,

    /// <summary>That of the cloud.</summary>
    Download = 1,
}

/// <param name="IsSuccess">It has been done.</param>
/// <param name="MetaData">Of the savegame that goes on.</param>
public sealed record CloudSaveDecisionSyncEvent(
    bool IsSuccess, CloudSaveDecision Decision, ICloudSaveMetadata MetaData, CloudSaveTrigger Trigger = CloudSaveTrigger.ConflictUserRequest);

/// <summary>Sent by name.</summary>
public enum CloudSaveHealthAlertType
{
    Conflict = 0,
    SyncError = 1,
}

/// <summary>Something that should be rare.</summary>
public sealed record CloudSaveHealthAlertEvent(CloudSaveHealthAlertType Type, IReadOnlyDictionary<string, object> Context)
{
    public static CloudSaveHealthAlertEvent CreateConflict(CloudSaveConflict conflict) => new(CloudSaveHealthAlertType.Conflict, conflict.TrackingContext);

    public static CloudSaveHealthAlertEvent CreateSyncError(CloudSaveSyncError error) =>
        new(CloudSaveHealthAlertType.SyncError, new Dictionary<string, object> { ["ErrorId"] = error.ToString() });
}
