using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Brings what an older game has written beside its savegame up to date.</summary>
[ClientImplementation(isRequired: false)]
public interface ICloudSaveMetadataMigrationService
{
    void Migrate(JObject metadata);
}

/// <summary>Older games did not say who wrote it, nor when if they had just begun.</summary>
public sealed class CloudSaveMetadataMigrationService(INativeDeviceId device) : ICloudSaveMetadataMigrationService
{
    public void Migrate(JObject metadata)
    {
        metadata["CreatedByDeviceId"] ??= device.GetNativeId();
        if (metadata["UpdatedAt"]?.ToObject<DateTime>(JsonConvertProxy.Serializer) == DateTime.MinValue) metadata["UpdatedAt"] = metadata["CreatedAt"];
    }
}
