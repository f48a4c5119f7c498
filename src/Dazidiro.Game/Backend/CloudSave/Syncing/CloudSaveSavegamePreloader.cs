/*
 * Fetches the savegame of the cloud when a signed-in player has none here, unless a preference
 * turns this off. Failures of the sync are logged and not passed on, so the caller goes on without
 * a savegame.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>Looks into the cloud where there is no file yet.</summary>
public sealed class CloudSaveSavegamePreloader(
    IPlatformAccountProvider platformAccount, ICloudSaveSynchronizer synchronizer, ISavegamePathProvider paths, IDebugPlayerPrefs preferences,
    ILogger logger) : ICloudSaveSavegamePreloader
{
    public async Task Resolve()
    {
        if (!platformAccount.IsAuthenticated.Value || preferences.DisableAutomaticCloudSavePullOnGameStart) return;
        // A backup alone is enough to stop: it may still hold the player's game.
        if (File.Exists(paths.GetCompleteInternalPath()) || File.Exists(paths.GetCompleteBackupPath())) return;
        try
        {
            // Has to come first, as TakeRemote uses what this has downloaded.
            await synchronizer.EvaluateStatus();
            if (!synchronizer.RemoteMetaData.Exists) return;
            await synchronizer.TakeRemote();
            logger.Log(LogLevel.Information, "[Savegame]: Empty savegame overriden automatically from CloudSave, can be disabled through CloudSave cheats");
        }
        catch (CloudSaveSyncException e)
        {
            logger.Error("[Savegame]: Couldn't apply CloudSave savegame: {0}", e, e.Message);
        }
    }
}
