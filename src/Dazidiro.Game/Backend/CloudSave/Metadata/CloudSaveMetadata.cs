using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>What a savegame says about itself without being opened.</summary>
public interface ICloudSaveMetadata
{
    string Id { get; }

    /// <summary>Of the savegame's format.</summary>
    int Version { get; }

    DateTime CreatedAt { get; }
    DateTime UpdatedAt { get; }

    /// <summary>Calendar time since the savegame was created.</summary>
    long PlayTimeTicks { get; }

    string CreatedByDeviceId { get; }

    /// <summary>See <see cref="CloudSaveProgress"/>.</summary>
    JToken? CustomData { get; }

    double PlayTimeSeconds => TimeSpan.FromTicks(PlayTimeTicks).TotalSeconds;
}

/// <summary>As it lies beside a savegame in the cloud.</summary>
public sealed record CloudSaveMetadata(
    [property: JsonRequired] string Id, int Version, DateTime CreatedAt, DateTime UpdatedAt, long PlayTimeTicks, string CreatedByDeviceId,
    JToken? CustomData = null) : ICloudSaveMetadata
{
    // It travels in a header, which holds plain ASCII only.
    static readonly JsonSerializerSettings Plain = new() { StringEscapeHandling = StringEscapeHandling.EscapeNonAscii };

    public string ToJson() => JsonConvert.SerializeObject(this, Plain);
}

/// <summary>By what a player recognises his game.</summary>
/// <param name="Jobs">Done in that junkyard.</param>
/// <param name="PlayedSeconds">With the game open.</param>
public sealed record CloudSaveProgress(StageId Stage, int Jobs, double PlayedSeconds)
{
    /// <summary>Older games did not write it down, and a text from elsewhere may be anything.</summary>
    public static CloudSaveProgress Of(ICloudSaveMetadata metadata)
    {
        var unknown = new CloudSaveProgress(StageId.Stage_0, 0, metadata.PlayTimeSeconds);
        try
        {
            return metadata.CustomData?.ToObject<CloudSaveProgress>(JsonConvertProxy.Serializer) ?? unknown;
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            return unknown;
        }
    }
}
