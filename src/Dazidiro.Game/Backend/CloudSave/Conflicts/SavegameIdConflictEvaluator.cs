/*
 * Reports a conflict when the ids in the two savegames' metadata differ, by exact comparison, and
 * passes both ids on for the analytics.
 */
namespace Dazidiro.Backend;

/// <summary>They did not begin as one game.</summary>
public sealed class SavegameIdConflictEvaluator : ICloudSaveConflictEvaluator
{
    public CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote) =>
        local.SavegameMeta.Id == remote.SavegameMeta.Id ? null : new(CloudSaveConflictType.SavegameId,
            CloudSaveConflictKeys.SavegameIdConflict, "SavegameId", local.SavegameMeta.Id, remote.SavegameMeta.Id);
}
