/*
 * Describes one disagreement between two savegames: its type for the code, and a dictionary for
 * the analytics. The short constructor builds that dictionary from the two compared values; with
 * the value "PlaySeconds" it holds ConflictId, LocalPlaySeconds and RemotePlaySeconds.
 */
namespace Dazidiro.Backend;

public enum CloudSaveConflictType
{
    CloudSaveVersion = 0,
    SavegameId = 1,
    Playtime = 2,
}

/// <param name="TrackingContext">For the analytics.</param>
public sealed record CloudSaveConflict(CloudSaveConflictType Type, IReadOnlyDictionary<string, object> TrackingContext)
{
    /// <param name="conflictId">One of <see cref="CloudSaveConflictKeys"/>.</param>
    /// <param name="value">What was compared.</param>
    public CloudSaveConflict(CloudSaveConflictType type, string conflictId, string value, object local, object remote) : this(type,
        new Dictionary<string, object> { [CloudSaveConflictKeys.ConflictId] = conflictId, ["Local" + value] = local, ["Remote" + value] = remote })
    {
    }
}

/// <summary>What the analytics call them.</summary>
public static class CloudSaveConflictKeys
{
    /// <summary>
    /// The key in the dictionary; the constants below are values that stand under it.
    /// </summary>
    public const string ConflictId = "ConflictId";
    public const string CloudSaveVersionConflict = "CloudSaveVersionConflict";
    public const string SavegameIdConflict = "SavegameIdConflict";
    public const string PlayTimeConflict = "PlayTimeConflict";
}
