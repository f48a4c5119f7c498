using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>Every two minutes a copy goes into the cloud. What does not arrive is made good by the next one.</summary>
public sealed class CloudSaveSaver : AbstractSaver
{
    readonly ICloudSaveUploader uploader;
    readonly CloudSaveMetadataFactory metadataFactory;
    readonly ICloudSaveEventBus events;
    readonly IPBLoggerProxy logger;
    bool? lastArrived;

    public CloudSaveSaver(
        ISavegameJsonParser parser, ISavegameConverter converter, ICloudSaveUploader uploader, CloudSaveMetadataFactory metadataFactory,
        ICloudSaveEventBus events, IPBLoggerProxy logger, int saveIntervalSeconds, bool useCompression) : base(parser, converter, saveIntervalSeconds, useCompression)
    {
        this.uploader = uploader;
        this.metadataFactory = metadataFactory;
        this.events = events;
        this.logger = logger;
        DueTime = Interval / 2;
    }

    public override void Save<T>(ISavegame<T> savegame)
    {
        if (uploader.CanStartUpload(out _)) Upload(GetStorableJson(savegame), metadataFactory.Create((ISavegame<SavegameData>)savegame)).Forget();
    }

    async Task Upload(Func<string> text, CloudSaveMetadata metadata)
    {
        try
        {
            await uploader.Upload(await Task.Run(text), metadata);
            Report(hasArrived: true, metadata);
        }
        catch (Exception e) when (e is CloudSaveUploadException { Error: not CloudSaveUploadError.RequestFailed } or PBException)
        {
            // Nothing has gone wrong: it is not the time for it.
        }
        catch (Exception e) when (e is CloudSaveUploadException or ArgumentException)
        {
            logger.Error($"[CloudSave] {e.Message}");
            Report(hasArrived: false, metadata);
        }
    }

    /// <summary>The first one of a run, and then only what has changed.</summary>
    void Report(bool hasArrived, CloudSaveMetadata metadata)
    {
        if (lastArrived == hasArrived) return;
        lastArrived = hasArrived;
        events.Publish(new CloudSaveDecisionSyncEvent(hasArrived, CloudSaveDecision.Upload, metadata, CloudSaveTrigger.SystemAutomaticCloudUpload));
    }
}
