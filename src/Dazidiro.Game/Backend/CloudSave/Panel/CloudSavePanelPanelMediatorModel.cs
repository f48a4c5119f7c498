namespace Dazidiro.Backend;

/// <summary>Does what the player wants from the cloud, and turns what comes of it into what the panel says.</summary>
public interface ICloudSavePanelMediatorModel
{
    /// <summary>Compares both savegames.</summary>
    void StartCloudSaveProgress();

    void ConnectDevicePlatform();

    // Each asks the player once more.
    void TakeLocalSave();
    void TakeCloudSave();
    void CancelCloudSave();

    void ConfirmLocalSave();

    /// <summary>The game then begins anew.</summary>
    void ConfirmCloudSave();
}

public interface ICheatCloudSavePanelMediator
{
    /// <summary>As if both savegames were the same.</summary>
    void ForceSynced();

    /// <summary>As if the player had to choose.</summary>
    void ForceConflict();

    /// <summary>As if that had gone wrong.</summary>
    void ForceError(CloudSaveSyncError error);
}

public sealed class CloudSavePanelPanelMediatorModel(
    IDebugCloudSaveSynchronizer synchronizer, CloudSaveSaver saver, ICloudSaveDeviceAuthService signIn, INetworkConnectionProvider network,
    ICloudSaveOverlayInputBlockerModel overlay, ICloudSaveErrorPanelMediatorModel errors, ICloudSavePanelStatusSelectionModel selection)
    : ICloudSavePanelMediatorModel, ICheatCloudSavePanelMediator
{
    const float Patience = 60; // seconds: a slow service needs some for each of its answers

    public void StartCloudSaveProgress() => Run(BringUpToDate);

    public void ConnectDevicePlatform() => Run(async () =>
    {
        await signIn.Authenticate(silent: false);
        return await BringUpToDate();
    });

    public void TakeLocalSave() => selection.SetStatus(CloudSavePanelStatus.Upload);
    public void TakeCloudSave() => selection.SetStatus(CloudSavePanelStatus.Download);
    public void CancelCloudSave() => selection.SetStatus(CloudSavePanelStatus.Cancel);

    public void ConfirmLocalSave() => Run(async () =>
    {
        await OrNoInternet(synchronizer.TakeLocal());
        return await Evaluate();
    });

    public void ConfirmCloudSave() => Run(async () =>
    {
        await OrNoInternet(synchronizer.TakeRemote());
        return CloudSavePanelStatus.None;
    });

    public void ForceSynced()
    {
        synchronizer.SetStatusSynced();
        selection.SetStatus(CloudSavePanelStatus.Synchronized);
    }

    public void ForceConflict()
    {
        if (synchronizer.LastStatus != CloudSaveSyncState.Conflict) synchronizer.SetStatusConflict();
        selection.SetStatus(CloudSavePanelStatus.Conflict);
    }

    public void ForceError(CloudSaveSyncError error)
    {
        selection.ResetStatus();
        errors.HandleError(error);
    }

    /// <summary>The panel says that both are the same, so they must be: the last copy may be two minutes old.</summary>
    async Task<CloudSavePanelStatus> BringUpToDate()
    {
        var status = await Evaluate();
        if (status == CloudSavePanelStatus.Synchronized) await OrNoInternet(saver.SaveNow());
        return status;
    }

    async Task<CloudSavePanelStatus> Evaluate()
    {
        var evaluation = synchronizer.EvaluateStatus();
        await OrNoInternet(evaluation);
        return await evaluation == CloudSaveSyncState.Conflict ? CloudSavePanelStatus.Conflict : CloudSavePanelStatus.Synchronized;
    }

    /// <summary>Requests are tried for minutes, but whoever waits hears soon that nobody answers.</summary>
    async Task OrNoInternet(Task work)
    {
        var isOffline = new TaskCompletionSource();
        using (network.IsConnected.IfFalse().SubscribeBlindOnce(isOffline.SetResult))
            await Task.WhenAny(work, isOffline.Task, Wait.UnscaledSeconds(Patience));
        if (work.IsCompleted)
        {
            await work;
            return;
        }
        synchronizer.ForgetRemote();
        Ignore(work).Forget();
        throw new CloudSaveSyncException(CloudSaveSyncError.NoInternet);
    }

    static async Task Ignore(Task late)
    {
        try
        {
            await late;
        }
        catch (CloudSaveSyncException)
        {
            // The player has heard it already.
        }
    }

    void Run(Func<Task<CloudSavePanelStatus>> work) => Do(work).Forget();

    async Task Do(Func<Task<CloudSavePanelStatus>> work)
    {
        selection.ResetStatus();
        overlay.SetIsActive(true);
        try
        {
            selection.SetStatus(await work());
        }
        catch (CloudSaveSyncException e)
        {
            errors.HandleError(e.Error);
        }
        catch
        {
            errors.HandleError(CloudSaveSyncError.Unknown);
            throw;
        }
        finally
        {
            overlay.SetIsActive(false);
        }
    }
}
