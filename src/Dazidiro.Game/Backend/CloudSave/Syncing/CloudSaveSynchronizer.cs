using System.Globalization;

namespace Dazidiro.Backend;

public enum CloudSaveSyncState
{
    None = 0,
    Syncing = 1,
    Synced = 10,
    Conflict = 11,
    Error = 100,
}

/// <summary>Compares the savegame here with that in the cloud, and does what the player decides. What fails is a <see
/// cref="CloudSaveSyncException"/>.</summary>
public interface ICloudSaveSynchronizer
{
    CloudSaveSyncState LastStatus { get; }
    CloudSaveMetadata? LocalMetaData { get; }

    /// <summary>Nothing if no savegame lies there.</summary>
    CloudSaveMetadata? RemoteMetaData { get; }

    /// <returns>Synced or Conflict.</returns>
    Task<CloudSaveSyncState> EvaluateStatus();

    /// <summary>The savegame here goes on. That of the cloud moves into the backup slot.</summary>
    Task TakeLocal();

    /// <summary>The savegame of the cloud goes on, as it was evaluated. That from here moves into the backup slot.</summary>
    Task TakeRemote();

    /// <summary>The savegame of the cloud will not take the place of that here, even if it has been chosen and is on its way.</summary>
    void ForgetRemote();
}

public interface IDebugCloudSaveSynchronizer : ICloudSaveSynchronizer
{
    /// <summary>As if there were two games, both as far as the one here.</summary>
    void SetStatusConflict();
}

public sealed class CloudSaveSynchronizer(
    IPombrookAPI pbApi, IPBClientStorage storage, INetworkConnectionProvider network, IPlatformAccountProvider platformAccount, IAccountLinker accountLinker,
    CloudSaveMetadataFactory metadataFactory, ICloudSaveUploader uploader, ILocalSavegameProvider localSavegame, CloudSaveEventBus events,
    ITimeService timeService, PBLog log)
    : IDebugCloudSaveSynchronizer
{
    const int Main = CloudSaveUploader.SavegameSlotMain, Backup = CloudSaveUploader.SavegameSlotBackup;

    Task<CloudSaveSyncState>? evaluating;
    Task deciding = Task.CompletedTask;
    CloudSaveDownloadDto? remote;

    public CloudSaveSyncState LastStatus { get; private set; }
    public CloudSaveMetadata? LocalMetaData { get; private set; }
    public CloudSaveMetadata? RemoteMetaData { get; private set; }

    /// <summary>Who asks while it runs gets the same answer.</summary>
    public Task<CloudSaveSyncState> EvaluateStatus() => evaluating is { IsCompleted: false } ? evaluating : evaluating = Compare();

    async Task<CloudSaveSyncState> Compare()
    {
        LastStatus = CloudSaveSyncState.Syncing;
        (RemoteMetaData, remote) = (null, null);
        try
        {
            LastStatus = await Evaluate();
            uploader.SetConflict(LastStatus == CloudSaveSyncState.Conflict && HasLocalGame);
            return LastStatus;
        }
        catch (Exception e)
        {
            LastStatus = CloudSaveSyncState.Error;
            log.Error($"[CloudSave] {e.Message}", e);
            if (e is not CloudSaveSyncException known) throw new CloudSaveSyncException(CloudSaveSyncError.Unknown, e);
            events.PublishSyncError(known.Error);
            throw;
        }
    }

    public Task TakeLocal() => Decide(CloudSaveDecision.Upload, LocalMetaData, async () =>
    {
        // Until an answer is there, another attempt is the same decision: it must not push the other savegame out of the backup slot.
        if (storage.CloudSaveDecisionId.Length == 0) storage.CloudSaveDecisionId = NewDecisionId();
        var result = await Transact(shouldSwap: true, storage.CloudSaveDecisionId);
        storage.CloudSaveDecisionId = "";
        return result;
    });

    public Task TakeRemote() => Decide(CloudSaveDecision.Download, RemoteMetaData, async () =>
    {
        if (remote is not { } taken || !localSavegame.CanLoad(taken.SavegameData)) throw new CloudSaveSyncException(CloudSaveSyncError.RemoteSavegameInvalid);
        var slot = HasLocalGame ? await Transact(shouldSwap: false, NewDecisionId()) : taken.Metadata;
        if (!ReferenceEquals(remote, taken)) throw new CloudSaveSyncException(CloudSaveSyncError.NoInternet);
        // Another device may have played on since the player has seen what he chose.
        if (slot.CloudSaveVersion != taken.Metadata.CloudSaveVersion) throw new CloudSaveSyncException(CloudSaveSyncError.DownloadFailed);
        localSavegame.ReplaceLocal(taken.SavegameData);
        return slot;
    });

    public void ForgetRemote() => remote = null;

    public void SetStatusConflict()
    {
        LastStatus = CloudSaveSyncState.Conflict;
        LocalMetaData = RemoteMetaData = localSavegame.GetCloudSaveMetadata();
    }

    /// <summary>Not on a new computer, where nothing has to make way.</summary>
    bool HasLocalGame => LocalMetaData?.Id.Length > 0;

    async Task<CloudSaveSyncState> Evaluate()
    {
        if (!network.IsConnected.Value) throw new CloudSaveSyncException(CloudSaveSyncError.NoInternet);
        if (!pbApi.Account.IsAuthenticated) throw new CloudSaveSyncException(CloudSaveSyncError.NoPBPlayerId);
        if (!platformAccount.IsAuthenticated.Value) throw new CloudSaveSyncException(CloudSaveSyncError.NoDevicePlatformAuth);
        await Task.WhenAny(deciding); // what comes of it counts
        if (!await accountLinker.LinkAccounts()) throw NotReached(CloudSaveSyncError.NoAccountLinked);

        LocalMetaData = localSavegame.GetCloudSaveMetadata();
        var info = await pbApi.CloudSave.GetMetadata(Main);
        if (info.IsEmptySlot) return CloudSaveSyncState.Synced;
        if (!info.IsSuccess || metadataFactory.Create(info.Metadata) is not { } metadata) throw NotReached(CloudSaveSyncError.RemoteSavegameMetaDataInvalid);
        RemoteMetaData = metadata;
        if (metadata.Version > LocalMetaData.Version) throw new CloudSaveSyncException(CloudSaveSyncError.ClientIncompatible);

        var conflicts = CloudSaveConflictDetector.FindConflicts(new(LocalMetaData, storage.CloudSaveVersion), new(metadata, info.Metadata.CloudSaveVersion));
        if (conflicts.Count == 0 || uploader.TryAutoCorrectConflicts(info.Metadata, conflicts)) return CloudSaveSyncState.Synced;
        var download = await pbApi.CloudSave.DownloadSavegame(Main);
        if (!download.IsSuccess || download.Metadata.CloudSaveVersion != info.Metadata.CloudSaveVersion) throw NotReached(CloudSaveSyncError.DownloadFailed);
        remote = download;
        if (HasLocalGame) events.PublishConflicts(conflicts);
        return CloudSaveSyncState.Conflict;
    }

    /// <summary>Who asks while the service goes away gets the plain reason.</summary>
    CloudSaveSyncException NotReached(CloudSaveSyncError error) => new(network.IsConnected.Value ? error : CloudSaveSyncError.NoInternet);

    Task Decide(CloudSaveDecision decision, CloudSaveMetadata? taken, Func<Task<CloudSaveMetadataDto>> act) =>
        deciding = DecideAfter(deciding, decision, taken, act);

    async Task DecideAfter(Task before, CloudSaveDecision decision, CloudSaveMetadata? taken, Func<Task<CloudSaveMetadataDto>> act)
    {
        await Task.WhenAny(before);
        var isSuccess = false;
        using var uploads = uploader.Pause();
        try
        {
            var slot = await act();
            (storage.CloudSaveVersion, storage.CloudSaveChecksum) = (slot.CloudSaveVersion, slot.Checksum);
            uploader.SetConflict(false);
            LastStatus = CloudSaveSyncState.None;
            isSuccess = true;
        }
        catch (Exception e)
        {
            LastStatus = CloudSaveSyncState.Error;
            if (e is CloudSaveSyncException) throw;
            throw new CloudSaveSyncException(CloudSaveSyncError.Unknown, e);
        }
        finally
        {
            events.PublishDecision(isSuccess, decision, taken);
        }
    }

    async Task<CloudSaveMetadataDto> Transact(bool shouldSwap, string decisionId)
    {
        var result = await pbApi.CloudSave.SwapMainAndBackupSavegames(
            Main, Backup, localSavegame.GetCloudSaveMetadata().ToJson(), localSavegame.GetSerializedSavegame(), shouldSwap, shouldDownloadMain: false,
            decisionId);
        if (!result.IsSuccess || !result.Metadata.Exists) throw new CloudSaveSyncException(CloudSaveSyncError.UploadFailed);
        return result.Metadata;
    }

    string NewDecisionId() => string.Create(CultureInfo.InvariantCulture, $"{pbApi.Account.Id}_{timeService.UtcNow:yyyy-MM-ddTHH:mm:ss.fffffff}");
}
