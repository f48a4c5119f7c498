/*
 * Gathers the cheats for the savegame on this computer and for its copy in the cloud. The local
 * ones pass straight on to the model, the scheduler or the file factory. Most cloud actions run as
 * tasks that nobody awaits, so they go through Try, which logs what fails. Those that settle a
 * conflict go through Decide, which first asks for a fresh status and acts only if that status
 * allows it.
 */
using System.ComponentModel;
using Dazidiro.Backend;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>The savegame, here and in the cloud.</summary>
[Category("Savegame")]
public sealed class SavegameCheatContainer(
    IOpenPanelService panels, ICheatSavegameFileFactory files, IDebugSavegamesModel model, ISavegameStateModel saving, ISavegameScheduler scheduler,
    CloudSaveSaver cloudSaver, ICloudSaveSynchronizer synchronizer, IDevicePlatformAuthAvailability signInAvailability,
    IDevicePlatformAuthService signIn, IPBWebRequestOptions requestOptions, ILogger logger) : ICheatContainer
{
    const string Cloud = "Cloud Save";

    [Sort(0)] public void Reset() => model.LoadNewSavegame();
    [Sort(1), DisplayName("Open Panel")] public void OpenPanel() => panels.OpenPanel<CheatSavegamesView>();

    /// <summary>Tutorials switch it off.</summary>
    [Sort(2), DisplayName("Is Saving")]
    public bool IsSaving
    {
        get => saving.Enabled.Value;
        set => saving.SetIsEnabled(value);
    }

    /// <summary>Into the folder "savegames" of the profile; the panel lists it.</summary>
    [Sort(3), DisplayName("Keep As File")] public void SaveToFile() => files.SaveCurrentGameToFile();

    [Sort(10), DisplayName("Save All Now")] public void SaveAllNow() => scheduler.SaveAll();

    /// <summary>Whatever lies there.</summary>
    [Sort(11)] public void ForceSaveToCloudNow() => Try(cloudSaver.DEBUG_ForceSave).Forget();

    /// <summary>
    /// Switching it on also tries to sign in at once, silently, unless someone is signed in
    /// already. Switching it off only changes the availability; nothing here signs out.
    /// </summary>
    [Sort(100), DisplayName("Device Platform Auth")]
    public bool IsDevicePlatformAuthEnabled
    {
        get => signInAvailability.IsEnabled;
        set
        {
            signInAvailability.SetIsEnabled(value);
            if (value && !signIn.IsAuthenticated.Value) signIn.Authenticate(silent: true).Forget();
        }
    }

    /// <summary>One line in the log for each answer.</summary>
    [Sort(101), DisplayName("PB Verbose Request Logging")]
    public bool VerboseRequestLogs { get => requestOptions.VerboseRequestLogs; set => requestOptions.VerboseRequestLogs = value; }

    /// <summary>
    /// The status of the last evaluation. Reading it starts no new one; CloudSave_UpdateStatus
    /// does.
    /// </summary>
    [Category(Cloud)] public CloudSaveSyncState CloudSave_Status => synchronizer.LastStatus;

    /// <summary>What lay there at the last look.</summary>
    [Category(Cloud)]
    public string CloudSave_Remote => synchronizer is { RemoteMetaData: { Exists: true } remote, LocalMetaData: var local }
        ? $"{remote.UpdatedAt:u}, from {(remote.CreatedByDeviceId == local.CreatedByDeviceId ? "this" : "another")} computer" : "none";

    [Category(Cloud)] public void CloudSave_UpdateStatus() => Try(synchronizer.EvaluateStatus).Forget();

    /// <summary>
    /// Takes the cloud's savegame only if the fresh status is Conflict; with any other status an
    /// error is logged and nothing is taken.
    /// </summary>
    [Category(Cloud)]
    public void CloudSave_UpdateStatus_TakeRemote() => Decide(synchronizer.TakeRemote, status => status == CloudSaveSyncState.Conflict);

    /// <summary>
    /// The same condition, but the local savegame wins.
    /// </summary>
    [Category(Cloud)]
    public void CloudSave_UpdateStatus_TakeLocal() => Decide(synchronizer.TakeLocal, status => status == CloudSaveSyncState.Conflict);

    /// <summary>
    /// Needs no conflict: every status but Error will do, so this can replace local progress even
    /// where the two sides agree.
    /// </summary>
    [Category(Cloud)]
    public void CloudSave_UpdateStatus_FORCERemote() => Decide(synchronizer.TakeRemote, status => status != CloudSaveSyncState.Error);

    /// <summary>
    /// Evaluates first, because LastStatus may be out of date by the time the tester decides. Both
    /// the evaluation and the taking run inside Try, so a failure in either ends in the log.
    /// </summary>
    void Decide(Func<Task> take, Func<CloudSaveSyncState, bool> isWanted) => Try(async () =>
    {
        var status = await synchronizer.EvaluateStatus();
        if (isWanted(status)) await take();
        else logger.Error("[CloudSave] There is nothing to decide: {0}", status);
    }).Forget();

    /// <summary>
    /// The callers forget the returned task, so an exception that left this method would go unseen
    /// by them.
    /// </summary>
    async Task Try(Func<Task> act)
    {
        try
        {
            // Called inside the try, so that what act throws before its first await is caught as
            // well.
            await act();
        }
        catch (Exception e)
        {
            logger.Error("[CloudSave] ERROR: " + e.Message, e);
        }
    }
}
