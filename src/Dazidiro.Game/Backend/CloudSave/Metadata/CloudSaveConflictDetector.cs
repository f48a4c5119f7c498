namespace Dazidiro.Backend;

public enum CloudSaveConflictType
{
    CloudSaveVersion = 0,
    SavegameId = 1,
    Playtime = 2,
}

/// <param name="TrackingContext">For the analytics.</param>
public sealed record CloudSaveConflict(CloudSaveConflictType Type, IReadOnlyDictionary<string, object> TrackingContext);

/// <summary>One of two savegames: what it says about itself, and the version in the cloud that it is or goes on from.</summary>
public sealed record CloudSaveSide(CloudSaveMetadata Metadata, int CloudSaveVersion);

/// <summary>Why the savegame here must not simply take the place of that in the cloud.</summary>
public static class CloudSaveConflictDetector
{
    const double MaxPlayTimeDiffSeconds = 600;

    public static List<CloudSaveConflict> FindConflicts(CloudSaveSide local, CloudSaveSide remote)
    {
        var conflicts = new List<CloudSaveConflict>();
        // Somebody else has written there since.
        if (local.CloudSaveVersion != remote.CloudSaveVersion)
            Add(CloudSaveConflictType.CloudSaveVersion, "CloudSaveVersionConflict", "CloudSaveVersion", local.CloudSaveVersion, remote.CloudSaveVersion);
        // They did not begin as one game.
        if (local.Metadata.Id != remote.Metadata.Id)
            Add(CloudSaveConflictType.SavegameId, "SavegameIdConflict", "SavegameId", local.Metadata.Id, remote.Metadata.Id);
        // Hours of play would be lost.
        if (remote.Metadata.PlayTimeSeconds - local.Metadata.PlayTimeSeconds > MaxPlayTimeDiffSeconds)
            Add(CloudSaveConflictType.Playtime, "PlayTimeConflict", "PlaySeconds", local.Metadata.PlayTimeSeconds, remote.Metadata.PlayTimeSeconds);
        return conflicts;

        void Add(CloudSaveConflictType type, string id, string value, object here, object there) =>
            conflicts.Add(new(type, new Dictionary<string, object> { ["ConflictId"] = id, ["Local" + value] = here, ["Remote" + value] = there }));
    }
}
