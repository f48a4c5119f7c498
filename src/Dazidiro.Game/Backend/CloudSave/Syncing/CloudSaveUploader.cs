using System.Reactive.Disposables;

namespace Dazidiro.Backend;

public enum CloudSaveUploadError
{
    Unknown = 0,
    UploadInProgress = 1,
    ConflictDetected = 2,
    ApplicationPausingOrQuitting = 3,
    RequestFailed = 4,
}

public sealed class CloudSaveUploadException(CloudSaveUploadError error, string message) : Exception(message)
{
    public CloudSaveUploadException(CloudSaveUploadError error) : this(error, $"Dropping upload attempt: {error}") { }

    public CloudSaveUploadException(IPBFeatureDto result) : this(CloudSaveUploadError.RequestFailed, $"Upload failed: {result.RequestError?.Message}") { }

    public CloudSaveUploadError Error => error;
}

/// <summary>Puts the savegame into the cloud, unless something else lies there that the player may want.</summary>
public interface ICloudSaveUploader
{
    /// <summary>Nothing is uploaded until the player has chosen.</summary>
    IReadOnlyReactiveProperty<bool> HasConflict { get; }

    /// <param name="reason">Why it must not.</param>
    bool CanStartUpload(out CloudSaveUploadError reason, bool ignoreConflict = false);

    /// <exception cref="CloudSaveUploadException">It is not there.</exception>
    Task Upload(string savegame, CloudSaveMetadata metadata);

    /// <summary>Whatever lies there.</summary>
    /// <inheritdoc cref="Upload"/>
    Task ForceUpload(string savegame, CloudSaveMetadata metadata);

    /// <summary>Takes an upload of this device for its own whose answer never came.</summary>
    /// <returns>Whether that was the only conflict.</returns>
    bool TryAutoCorrectConflicts(CloudSaveMetadataDto slot, IReadOnlyList<CloudSaveConflict> conflicts);

    /// <summary>Two different games were found.</summary>
    void ReportConflict();

    /// <summary>One of them has been chosen, or there is another one now.</summary>
    void ClearConflict();

    /// <summary>Nothing is uploaded while the player's decision is carried out.</summary>
    IDisposable Pause();
}

public sealed class CloudSaveUploader : ICloudSaveUploader
{
    public const int SavegameSlotMain = 0, SavegameSlotBackup = 1;

    readonly IPombrookAPI pbApi;
    readonly IPBClientStorage storage;
    readonly CloudSaveMetadataFactory metadataFactory;
    readonly CloudSaveConflictDetector conflictDetector;
    readonly ICloudSaveUploadState state;
    readonly INativeDeviceId device;
    readonly ReactiveProperty<bool> hasConflict;
    string lastAccountId;
    bool isPaused;

    public CloudSaveUploader(
        IPombrookAPI pbApi, IPBClientStorage storage, CloudSaveMetadataFactory metadataFactory, CloudSaveConflictDetector conflictDetector,
        ICloudSaveUploadState state, INativeDeviceId device, IDisposer disposer)
    {
        this.pbApi = pbApi;
        this.storage = storage;
        this.metadataFactory = metadataFactory;
        this.conflictDetector = conflictDetector;
        this.state = state;
        this.device = device;
        hasConflict = new ReactiveProperty<bool>(false).AddTo(disposer);
        lastAccountId = pbApi.Account.Id;
        pbApi.Account.OnIdChanged.Subscribe(ForgetConflictOfAnother).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> HasConflict => hasConflict;

    public bool CanStartUpload(out CloudSaveUploadError reason, bool ignoreConflict)
    {
        reason = state.HasStartedUpload || isPaused ? CloudSaveUploadError.UploadInProgress
            : state.IsApplicationUnstable ? CloudSaveUploadError.ApplicationPausingOrQuitting
            : hasConflict.Value && !ignoreConflict ? CloudSaveUploadError.ConflictDetected
            : CloudSaveUploadError.Unknown;
        return reason == CloudSaveUploadError.Unknown;
    }

    public Task Upload(string savegame, CloudSaveMetadata metadata) => Run(ignoreConflict: false, async () =>
    {
        var info = await pbApi.CloudSave.GetMetadata(SavegameSlotMain);
        // The version of another player's slot, or of another service, means nothing here.
        if (info.IsEmptySlot) return await pbApi.CloudSave.SafeUploadSavegame(SavegameSlotMain, version: 0, metadata.ToJson(), savegame);
        if (!info.IsSuccess) throw new CloudSaveUploadException(info);
        hasConflict.Value = HasConflictWith(info.Metadata, metadata);
        if (hasConflict.Value) throw new CloudSaveUploadException(CloudSaveUploadError.ConflictDetected);
        return await pbApi.CloudSave.SafeUploadSavegame(SavegameSlotMain, storage.CloudSaveVersion, metadata.ToJson(), savegame);
    });

    public Task ForceUpload(string savegame, CloudSaveMetadata metadata) => Run(ignoreConflict: true, () =>
        pbApi.CloudSave.UploadSavegame(SavegameSlotMain, metadata.ToJson(), savegame));

    public bool TryAutoCorrectConflicts(CloudSaveMetadataDto slot, IReadOnlyList<CloudSaveConflict> conflicts)
    {
        if (conflicts is not [{ Type: CloudSaveConflictType.CloudSaveVersion }] || !IsVersionConflictCorrectable(slot)) return false;
        Store(slot);
        return true;
    }

    public void ReportConflict() => hasConflict.Value = true;
    public void ClearConflict() => hasConflict.Value = false;

    public IDisposable Pause()
    {
        isPaused = true;
        return Disposable.Create(() => isPaused = false);
    }

    async Task Run(bool ignoreConflict, Func<Task<CloudSaveUploadDto>> upload)
    {
        if (!CanStartUpload(out var reason, ignoreConflict)) throw new CloudSaveUploadException(reason);
        state.HasStartedUpload = true;
        try
        {
            var result = await upload();
            if (!result.IsSuccess || !result.Metadata.Exists) throw new CloudSaveUploadException(result);
            Store(result.Metadata);
        }
        finally
        {
            state.HasStartedUpload = false;
        }
    }

    bool HasConflictWith(CloudSaveMetadataDto slot, CloudSaveMetadata metadata)
    {
        // What cannot be read may still be somebody's game.
        if (metadataFactory.Create(slot) is not { } remote) return true;
        var conflicts = conflictDetector.FindConflicts(
            new(storage.CloudSaveVersion, storage.CloudSaveChecksum, metadata), new(slot.CloudSaveVersion, slot.Checksum, remote));
        return conflicts.Count > 0 && !TryAutoCorrectConflicts(slot, conflicts);
    }

    /// <summary>Whether it was this device that wrote there last, and has only not heard so.</summary>
    bool IsVersionConflictCorrectable(CloudSaveMetadataDto slot) =>
        (slot.CloudSaveVersion - storage.CloudSaveVersion is 0 or 1 || storage.CloudSaveDecisionId.Length > 0)
        && metadataFactory.Create(slot)?.CreatedByDeviceId == device.GetNativeId();

    /// <summary>A decision is over once the version that came of it is on the disk, not before.</summary>
    void Store(CloudSaveMetadataDto slot)
    {
        (storage.CloudSaveVersion, storage.CloudSaveChecksum) = (slot.CloudSaveVersion, slot.Checksum);
        storage.CloudSaveDecisionId = "";
    }

    void ForgetConflictOfAnother()
    {
        if (pbApi.Account.Id == lastAccountId) return;
        lastAccountId = pbApi.Account.Id;
        ClearConflict();
    }
}
