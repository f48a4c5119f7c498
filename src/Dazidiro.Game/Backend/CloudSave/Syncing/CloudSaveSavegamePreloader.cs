using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>A player who comes to a new computer goes on with his game from the cloud.</summary>
public interface ICloudSaveSavegamePreloader
{
    /// <summary>Whatever fails, the start goes on.</summary>
    Task Resolve();
}

public sealed class CloudSaveSavegamePreloader(
    IPlatformAccountProvider platformAccount, ICloudSaveSynchronizer synchronizer, ISavegamePathProvider paths, IDebugPlayerPrefs preferences,
    ILogger logger) : ICloudSaveSavegamePreloader
{
    public async Task Resolve()
    {
        if (!platformAccount.IsAuthenticated.Value || preferences.DisableAutomaticCloudSavePullOnGameStart) return;
        if (File.Exists(paths.GetCompleteInternalPath()) || File.Exists(paths.GetCompleteBackupPath())) return;
        try
        {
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
