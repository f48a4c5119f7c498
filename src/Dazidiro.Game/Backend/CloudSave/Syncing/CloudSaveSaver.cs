using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>Every two minutes a copy goes into the cloud, and when the player looks for it. What does not arrive is made good by the next one.</summary>
public sealed class CloudSaveSaver : AbstractSaver
{
    readonly Savegame played;
    readonly ICloudSaveUploader uploader;
    readonly CloudSaveMetadataFactory metadataFactory;
    readonly ICloudSaveEventBus events;
    readonly IPBLoggerProxy logger;
    bool? lastArrived;

    public CloudSaveSaver(
        Savegame played, ISavegameJsonParser parser, ISavegameConverter converter, ICloudSaveUploader uploader, CloudSaveMetadataFactory metadataFactory,
        ICloudSaveEventBus events, IPBLoggerProxy logger, int saveIntervalSeconds, bool useCompression)
        : base(parser, converter, saveIntervalSeconds, useCompression)
    {
        this.played = played;
        this.uploader = uploader;
        this.metadataFactory = metadataFactory;
        this.events = events;
        this.logger = logger;
        DueTime = Interval / 2;
    }

    public override void Save<T>(ISavegame<T> savegame)
    {
        if (uploader.CanStartUpload(out _)) Upload((ISavegame<SavegameData>)savegame, CloudSaveTrigger.SystemAutomaticCloudUpload).Forget();
    }

    /// <exception cref="CloudSaveSyncException">It has not arrived.</exception>
    public async Task SaveNow()
    {
        if (uploader.CanStartUpload(out _) && await Upload(played, CloudSaveTrigger.SettingsPanelManualUpload) is { } error)
            throw new CloudSaveSyncException(error);
    }

    /// <summary>Whatever lies there.</summary>
    /// <exception cref="CloudSaveUploadException">It has not arrived.</exception>
    public async Task DEBUG_ForceSave()
    {
        var (text, metadata) = (GetStorableJson(played), metadataFactory.Create(played));
        await uploader.ForceUpload(await Task.Run(text), metadata);
    }

    /// <returns>What has gone wrong, if anything has.</returns>
    async Task<CloudSaveSyncError?> Upload(ISavegame<SavegameData> savegame, CloudSaveTrigger trigger)
    {
        var (text, metadata) = (GetStorableJson(savegame), metadataFactory.Create(savegame));
        try
        {
            await uploader.Upload(await Task.Run(text), metadata);
            Report(hasArrived: true, metadata, trigger);
            return null;
        }
        catch (CloudSaveUploadException e) when (e.Error != CloudSaveUploadError.RequestFailed)
        {
            return null; // it is not the time for it
        }
        catch (PBException e)
        {
            return e.Error == PBError.NoConnection ? CloudSaveSyncError.NoInternet : CloudSaveSyncError.NoPBPlayerId;
        }
        catch (Exception e) when (e is CloudSaveUploadException or ArgumentException)
        {
            if (lastArrived != false) logger.Error($"[CloudSave] {e.Message}"); // once, however long the service is away
            Report(hasArrived: false, metadata, trigger);
            return CloudSaveSyncError.UploadFailed;
        }
    }

    /// <summary>Of those that go by themselves the first one of a run, and then only what has changed.</summary>
    void Report(bool hasArrived, CloudSaveMetadata metadata, CloudSaveTrigger trigger)
    {
        if (lastArrived == hasArrived && trigger == CloudSaveTrigger.SystemAutomaticCloudUpload) return;
        lastArrived = hasArrived;
        events.Publish(new CloudSaveDecisionSyncEvent(hasArrived, CloudSaveDecision.Upload, metadata, trigger));
    }
}
