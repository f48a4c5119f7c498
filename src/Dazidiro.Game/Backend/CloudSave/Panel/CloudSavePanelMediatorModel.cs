namespace Dazidiro.Backend;

/// <summary>What the panel says.</summary>
public enum CloudSavePanelStatus
{
    /// <summary>Nothing yet: it is finding out.</summary>
    None = 0,

    /// <summary>Sure to choose neither?</summary>
    Cancel = 1,

    Conflict = 2,

    /// <summary>Sure to take the cloud's game?</summary>
    Download = 3,

    GameCenter = 4,
    GenericError = 5,

    /// <summary>The player can sign in.</summary>
    GooglePlay = 6,

    NoInternet = 7,
    Synchronized = 8,

    /// <summary>The cloud's game needs a newer version.</summary>
    Update = 9,

    /// <summary>Sure to keep this computer's game?</summary>
    Upload = 10,
}

/// <summary>Does what the player wants from the cloud, and turns what comes of it into what the panel says.</summary>
public interface ICloudSavePanelMediatorModel
{
    IReadOnlyReactiveProperty<CloudSavePanelStatus> Status { get; }

    /// <summary>Of the last failure.</summary>
    CloudSaveSyncError ErrorCode { get; }

    /// <summary>For questions and answers that need no work, and for a look at one of them.</summary>
    void SetStatus(CloudSavePanelStatus status);

    /// <summary>Compares both savegames.</summary>
    void StartCloudSaveProgress();

    void ConnectDevicePlatform();
    void ConfirmLocalSave();

    /// <summary>The game then begins anew.</summary>
    void ConfirmCloudSave();
}

public sealed class CloudSavePanelMediatorModel(
    ICloudSaveSynchronizer synchronizer, IDevicePlatformAuthService signIn, INetworkConnectionProvider network, CloudSaveOverlayInputBlockerModel overlay,
    IDisposer disposer) : ICloudSavePanelMediatorModel
{
    readonly ReactiveProperty<CloudSavePanelStatus> status = new ReactiveProperty<CloudSavePanelStatus>(CloudSavePanelStatus.None).AddTo(disposer);

    public IReadOnlyReactiveProperty<CloudSavePanelStatus> Status => status;
    public CloudSaveSyncError ErrorCode { get; private set; }

    public void SetStatus(CloudSavePanelStatus status) => this.status.Value = status;

    public void StartCloudSaveProgress() => Run(Evaluate);

    public void ConnectDevicePlatform() => Run(async () =>
    {
        await signIn.Authenticate(silent: false);
        return await Evaluate();
    });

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

    async Task<CloudSavePanelStatus> Evaluate()
    {
        var evaluation = synchronizer.EvaluateStatus();
        await OrNoInternet(evaluation);
        return await evaluation == CloudSaveSyncState.Conflict ? CloudSavePanelStatus.Conflict : CloudSavePanelStatus.Synchronized;
    }

    /// <summary>Requests are tried for more than a minute, but who waits hears at once that nobody answers.</summary>
    async Task OrNoInternet(Task work)
    {
        using var answered = new CancellationTokenSource();
        await Task.WhenAny(work, Wait.Until(() => !network.IsConnected.Value, answered.Token));
        answered.Cancel();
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
        SetStatus(CloudSavePanelStatus.None);
        overlay.SetIsActive(true);
        try
        {
            SetStatus(await work());
        }
        catch (Exception e)
        {
            ErrorCode = (e as CloudSaveSyncException)?.Error ?? CloudSaveSyncError.Unknown;
            SetStatus(ErrorCode switch
            {
                CloudSaveSyncError.NoInternet => CloudSavePanelStatus.NoInternet,
                CloudSaveSyncError.NoDevicePlatformAuth => CloudSavePanelStatus.GooglePlay,
                CloudSaveSyncError.ClientIncompatible => CloudSavePanelStatus.Update,
                _ => CloudSavePanelStatus.GenericError,
            });
            if (e is not CloudSaveSyncException) throw;
        }
        finally
        {
            overlay.SetIsActive(false);
        }
    }
}
