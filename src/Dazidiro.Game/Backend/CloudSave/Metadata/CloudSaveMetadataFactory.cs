using Dazidiro.Savegames;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Writes down what a savegame here says about itself, and reads what one in the cloud does.</summary>
public sealed class CloudSaveMetadataFactory(
    ICurrentSavegameVersionProvider currentVersion, INativeDeviceId device, ICloudSaveMetadataMigrationService migrations)
{
    /// <summary>Of no savegame at all.</summary>
    public static readonly CloudSaveMetadata Default = new("", 0, DateTime.MinValue, DateTime.MinValue, 0, "");

    /// <param name="savegame">Nothing as long as no game has begun here.</param>
    public CloudSaveMetadata Create(ISavegame<SavegameData>? savegame)
    {
        if (savegame is null) return Default with { Version = currentVersion.Version, CreatedByDeviceId = device.GetNativeId() };
        var (data, metadata) = (savegame.Data, savegame.MetaDataSavegame);
        var stage = data.StageStateCollectionSavegame.LastStageId;
        var jobs = data.StageMissionCollectionSavegame.Savegames.Find(missions => missions.StageId == stage)?.CompletedMissions.Count ?? 0;
        var progress = new CloudSaveProgress(stage, jobs, TimeSpan.FromTicks(data.SessionSavegame.OverallPlayTimeTicks).TotalSeconds);
        return new(
            savegame.Id, savegame.Version, metadata.CreatedAtUtc, metadata.UpdatedAtUtc, metadata.PlayTimeTicks, device.GetNativeId(),
            JObject.FromObject(progress, JsonConvertProxy.Serializer));
    }

    /// <returns>Nothing for an empty slot, and for a text that cannot be read.</returns>
    public CloudSaveMetadata? Create(CloudSaveMetadataDto slot)
    {
        if (!slot.Exists) return null;
        try
        {
            var metadata = new JsonMigrationObject(JsonConvertProxy.Deserialize<JObject>(slot.SavegameMetadata));
            migrations.Migrate(metadata);
            return metadata.GetJsonObject()!.ToObject<CloudSaveMetadata>(JsonConvertProxy.Serializer);
        }
        catch (Exception e) when (e is MigrationException || JsonConvertProxy.IsBadText(e))
        {
            return null;
        }
    }
}
