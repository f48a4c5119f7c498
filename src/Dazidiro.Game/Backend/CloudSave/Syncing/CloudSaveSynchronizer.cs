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
    ICloudSaveMetadataModel LocalMetaData { get; }
    ICloudSaveMetadataModel RemoteMetaData { get; }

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
    // Both as if the game in the cloud were as far as the one here.
    void SetStatusSynced();
    void SetStatusConflict();
}

public sealed class CloudSaveSynchronizer(
    IPombrookAPI pbApi, IPBClientStorage storage, INetworkConnectionProvider network, IPlatformAccountProvider platformAccount, IAccountLinker accountLinker,
    CloudSaveMetadataFactory metadataFactory, CloudSaveConflictDetector conflictDetector, ICloudSaveUploader uploader,
    ILocalSavegameProvider localSavegame, ICloudSaveEventBus events, ITimeService timeService, IPBLoggerProxy logger)
    : IDebugCloudSaveSynchronizer
{
    const int Main = CloudSaveUploader.SavegameSlotMain, Backup = CloudSaveUploader.SavegameSlotBackup;

    Task<CloudSaveSyncState>? evaluating;
    Task deciding = Task.CompletedTask;
    CloudSaveDownloadDto? remote;

    public CloudSaveSyncState LastStatus { get; private set; }
    public ICloudSaveMetadataModel LocalMetaData { get; private set; } = CloudSaveMetadataModel.None;
    public ICloudSaveMetadataModel RemoteMetaData { get; private set; } = CloudSaveMetadataModel.None;

    /// <summary>Whoever asks while it runs gets the same answer.</summary>
    public Task<CloudSaveSyncState> EvaluateStatus() => evaluating is { IsCompleted: false } ? evaluating : evaluating = Compare();

    async Task<CloudSaveSyncState> Compare()
    {
        LastStatus = CloudSaveSyncState.Syncing;
        (RemoteMetaData, remote) = (CloudSaveMetadataModel.None, null);
        try
        {
            LastStatus = await Evaluate();
            if (LastStatus == CloudSaveSyncState.Conflict && LocalMetaData.Exists) uploader.ReportConflict();
            else uploader.ClearConflict();
            return LastStatus;
        }
        catch (Exception e)
        {
            LastStatus = CloudSaveSyncState.Error;
            logger.Error($"[CloudSave] {e.Message}", e);
            if (e is not CloudSaveSyncException known) throw new CloudSaveSyncException(CloudSaveSyncError.Unknown, e);
            events.Publish(CloudSaveHealthAlertEvent.CreateSyncError(known.Error));
            throw;
        }
    }

    public Task TakeLocal() => Decide(CloudSaveDecision.Upload, LocalMetaData, async () =>
    {
        // Until what came of it is noted, another attempt is the same decision: it must not push the other savegame out of the backup slot.
        if (storage.CloudSaveDecisionId.Length == 0) storage.CloudSaveDecisionId = NewDecisionId();
        var answer = await Transact(shouldSwap: true, storage.CloudSaveDecisionId);
        var slot = IsFromHere(answer) ? answer : await Look();
        return IsFromHere(slot) ? slot : slot with { CloudSaveVersion = 0, Checksum = "" }; // another device has been there since: the player chooses anew
    });

    public Task TakeRemote() => Decide(CloudSaveDecision.Download, RemoteMetaData, async () =>
    {
        if (remote is not { } taken || !localSavegame.CanLoad(taken.SavegameData)) throw new CloudSaveSyncException(CloudSaveSyncError.RemoteSavegameInvalid);
        var slot = LocalMetaData.Exists ? await Confirm(taken.Metadata, await Transact(shouldSwap: false, NewDecisionId())) : taken.Metadata;
        if (!ReferenceEquals(remote, taken)) throw new CloudSaveSyncException(CloudSaveSyncError.NoInternet);
        localSavegame.ReplaceLocal(taken.SavegameData);
        return slot;
    });

    public void ForgetRemote() => remote = null;

    public void SetStatusSynced() => Pretend(CloudSaveSyncState.Synced);
    public void SetStatusConflict() => Pretend(CloudSaveSyncState.Conflict);

    void Pretend(CloudSaveSyncState status)
    {
        LastStatus = status;
        LocalMetaData = RemoteMetaData = LookAtLocal();
    }

    CloudSaveMetadataModel LookAtLocal() =>
        new(localSavegame.GetCloudSaveMetadata(), localSavegame.HasSavegame, storage.CloudSaveVersion, storage.CloudSaveChecksum);

    async Task<CloudSaveSyncState> Evaluate()
    {
        if (!network.IsConnected.Value) throw new CloudSaveSyncException(CloudSaveSyncError.NoInternet);
        if (!pbApi.Account.IsAuthenticated) throw new CloudSaveSyncException(CloudSaveSyncError.NoPBPlayerId);
        if (!platformAccount.IsAuthenticated.Value) throw new CloudSaveSyncException(CloudSaveSyncError.NoDevicePlatformAuth);
        await Task.WhenAny(deciding); // what comes of it counts
        if (!await accountLinker.LinkAccounts()) throw NotReached(CloudSaveSyncError.NoAccountLinked);

        LocalMetaData = LookAtLocal();
        if (LocalMetaData is { Exists: true, Id: "" }) throw new CloudSaveSyncException(CloudSaveSyncError.LocalSavegameMetaDataInvalid);
        var info = await pbApi.CloudSave.GetMetadata(Main);
        if (info.IsEmptySlot) return CloudSaveSyncState.Synced;
        if (!info.IsSuccess || metadataFactory.Create(info.Metadata) is not { } metadata)
            throw NotReached(CloudSaveSyncError.RemoteSavegameMetaDataInvalid, info);
        RemoteMetaData = new CloudSaveMetadataModel(metadata, exists: true, info.Metadata.CloudSaveVersion, info.Metadata.Checksum);
        if (!localSavegame.IsSavegameValid) throw new CloudSaveSyncException(CloudSaveSyncError.LocalSavegameInvalid);
        if (metadata.Version > LocalMetaData.Version) throw new CloudSaveSyncException(CloudSaveSyncError.ClientIncompatible);

        var conflicts = conflictDetector.FindConflicts(new(LocalMetaData), new(RemoteMetaData));
        if (conflicts.Count == 0 || uploader.TryAutoCorrectConflicts(info.Metadata, conflicts)) return CloudSaveSyncState.Synced;
        var download = await pbApi.CloudSave.DownloadSavegame(Main);
        if (!download.IsSuccess) throw NotReached(CloudSaveSyncError.DownloadFailed, download);
        remote = download with { Metadata = await Confirm(info.Metadata, download.Metadata) };
        if (LocalMetaData.Exists) conflicts.ForEach(conflict => events.Publish(CloudSaveHealthAlertEvent.CreateConflict(conflict)));
        return CloudSaveSyncState.Conflict;
    }

    /// <summary>Another device may have played on since the player has seen what he chose.</summary>
    /// <param name="answer">To what was asked since. Not every service tells in it what lies in the slot, or keeps its number.</param>
    async Task<CloudSaveMetadataDto> Confirm(CloudSaveMetadataDto seen, CloudSaveMetadataDto answer)
    {
        if (answer == seen) return seen;
        var slot = await Look();
        return (slot.SavegameMetadata, slot.Checksum) == (seen.SavegameMetadata, seen.Checksum) ? slot
            : throw new CloudSaveSyncException(CloudSaveSyncError.DownloadFailed);
    }

    bool IsFromHere(CloudSaveMetadataDto slot) => metadataFactory.Create(slot)?.CreatedByDeviceId == LocalMetaData.CreatedByDeviceId;

    async Task<CloudSaveMetadataDto> Look()
    {
        var info = await pbApi.CloudSave.GetMetadata(Main);
        return info.IsSuccess ? info.Metadata : throw NotReached(CloudSaveSyncError.DownloadFailed, info);
    }

    /// <summary>Whoever asks while the service goes away gets the plain reason.</summary>
    CloudSaveSyncException NotReached(CloudSaveSyncError error, IPBFeatureDto? answer = null) =>
        new(network.IsConnected.Value ? error : CloudSaveSyncError.NoInternet, CauseIn(answer));

    static PBException? CauseIn(IPBFeatureDto? answer) => answer?.RequestError is { } error ? PBException.FromWebError(error) : null;

    Task Decide(CloudSaveDecision decision, ICloudSaveMetadataModel taken, Func<Task<CloudSaveMetadataDto>> act) =>
        deciding = DecideAfter(deciding, decision, taken, act);

    async Task DecideAfter(Task before, CloudSaveDecision decision, ICloudSaveMetadataModel taken, Func<Task<CloudSaveMetadataDto>> act)
    {
        await Task.WhenAny(before);
        var isSuccess = false;
        using var uploads = uploader.Pause();
        try
        {
            var slot = await act();
            (storage.CloudSaveVersion, storage.CloudSaveChecksum) = (slot.CloudSaveVersion, slot.Checksum);
            storage.CloudSaveDecisionId = "";
            uploader.ClearConflict();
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
            events.Publish(new CloudSaveDecisionSyncEvent(isSuccess, decision, taken));
        }
    }

    async Task<CloudSaveMetadataDto> Transact(bool shouldSwap, string decisionId)
    {
        var result = await pbApi.CloudSave.SwapMainAndBackupSavegames(
            Main, Backup, localSavegame.GetCloudSaveMetadata().ToJson(), localSavegame.GetSerializedSavegame(), shouldSwap, shouldDownloadMain: false,
            decisionId);
        if (!result.IsSuccess) throw new CloudSaveSyncException(CloudSaveSyncError.UploadFailed, CauseIn(result));
        return result.Metadata;
    }

    string NewDecisionId() => string.Create(CultureInfo.InvariantCulture, $"{pbApi.Account.Id}_{timeService.UtcNow:yyyy-MM-ddTHH:mm:ss.fffffff}");
}
