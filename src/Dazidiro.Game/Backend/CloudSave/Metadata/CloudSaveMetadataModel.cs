using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>One of the two savegames as it was last looked at.</summary>
public interface ICloudSaveMetadataModel : ICloudSaveMetadata
{
    /// <summary>Without a savegame there, everything else is empty.</summary>
    bool Exists { get; }

    /// <summary>The version in the cloud that it is or goes on from.</summary>
    int CloudSaveVersion { get; }

    /// <summary>Of that version, if the service tells one.</summary>
    string Checksum { get; }
}

public sealed class CloudSaveMetadataModel(ICloudSaveMetadata metadata, bool exists, int cloudSaveVersion, string checksum) : ICloudSaveMetadataModel
{
    public static readonly CloudSaveMetadataModel None = new(CloudSaveMetadataFactory.Default, exists: false, cloudSaveVersion: 0, checksum: "");

    public bool Exists => exists;
    public int CloudSaveVersion => cloudSaveVersion;
    public string Checksum => checksum;

    public string Id => metadata.Id;
    public int Version => metadata.Version;
    public DateTime CreatedAt => metadata.CreatedAt;
    public DateTime UpdatedAt => metadata.UpdatedAt;
    public long PlayTimeTicks => metadata.PlayTimeTicks;
    public string CreatedByDeviceId => metadata.CreatedByDeviceId;
    public JToken? CustomData => metadata.CustomData;
}
