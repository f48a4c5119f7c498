using Dazidiro.Analytics;

namespace Dazidiro.Backend;

public enum CloudSaveDecision
{
    /// <summary>The savegame here goes on.</summary>
    Upload = 0,

    /// <summary>That of the cloud.</summary>
    Download = 1,
}

/// <param name="Trigger">Why savegames were compared.</param>
/// <param name="Succeeded">What was decided has been done.</param>
/// <param name="Context">The decision, and the savegame that goes on.</param>
public sealed record CloudSaveSyncPayload(string Trigger, bool Succeeded, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.CloudSaveSync);
}

/// <summary>Lets the makers know how well savegames travel.</summary>
public sealed class CloudSaveEventBus(IDataPlatformSdk? dataPlatform = null)
{
    /// <summary>The player had to choose.</summary>
    const string ConflictUserRequest = "ConflictUserRequest";

    public void PublishDecision(bool isSuccess, CloudSaveDecision decision, CloudSaveMetadata? taken) =>
        dataPlatform?.Publish(new CloudSaveSyncPayload(ConflictUserRequest, isSuccess, new Dictionary<string, object>
        {
            ["Type"] = decision.ToString(),
            ["CreatedOn"] = taken?.CreatedAt ?? DateTime.MinValue,
            ["LastModified"] = taken?.UpdatedAt ?? DateTime.MinValue,
            ["TotalPlayTimeSeconds"] = taken?.PlayTimeSeconds ?? 0,
        }));

    public void PublishConflicts(IEnumerable<CloudSaveConflict> conflicts)
    {
        foreach (var conflict in conflicts) dataPlatform?.Publish(new TechnicalHealthAlertPayload("CloudSaveConflict", conflict.TrackingContext));
    }

    public void PublishSyncError(CloudSaveSyncError error) =>
        dataPlatform?.Publish(new TechnicalHealthAlertPayload("CloudSaveSyncError", new Dictionary<string, object> { ["ErrorId"] = error.ToString() }));
}
