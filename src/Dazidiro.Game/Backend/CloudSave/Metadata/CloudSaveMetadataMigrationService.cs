namespace Dazidiro.Backend;

/// <summary>Brings what an older game has written beside its savegame up to date.</summary>
[ClientImplementation(isRequired: false)]
public interface ICloudSaveMetadataMigrationService
{
    void Migrate(JsonMigrationObject metadata);
}

/// <summary>Older games did not say who wrote it, nor when if they had just begun.</summary>
public sealed class CloudSaveMetadataMigrationService(INativeDeviceId device) : ICloudSaveMetadataMigrationService
{
    public void Migrate(JsonMigrationObject metadata)
    {
        metadata.Add("CreatedByDeviceId", device.GetNativeId());
        if (metadata.Get<DateTime?>("UpdatedAt", null) == DateTime.MinValue) metadata["UpdatedAt"] = metadata["CreatedAt"];
    }
}
