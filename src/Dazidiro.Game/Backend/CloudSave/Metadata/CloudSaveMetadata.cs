using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>What a savegame in the cloud says about itself without being opened.</summary>
/// <param name="Version">Of the savegame's format.</param>
/// <param name="PlayTimeTicks">Calendar time since the savegame was created.</param>
/// <param name="CustomData">See <see cref="CloudSaveProgress"/>.</param>
public sealed record CloudSaveMetadata(
    string Id, int Version, DateTime CreatedAt, DateTime UpdatedAt, long PlayTimeTicks, string CreatedByDeviceId, JToken? CustomData = null)
{
    // It travels in a header, which holds plain ASCII only.
    static readonly JsonSerializerSettings Plain = new() { StringEscapeHandling = StringEscapeHandling.EscapeNonAscii };

    [JsonIgnore]
    public double PlayTimeSeconds => TimeSpan.FromTicks(PlayTimeTicks).TotalSeconds;

    public string ToJson() => JsonConvert.SerializeObject(this, Plain);
}

/// <summary>By what a player recognises his game.</summary>
/// <param name="Jobs">Done in that junkyard.</param>
/// <param name="PlayedSeconds">With the game open.</param>
public sealed record CloudSaveProgress(StageId Stage, int Jobs, double PlayedSeconds);
