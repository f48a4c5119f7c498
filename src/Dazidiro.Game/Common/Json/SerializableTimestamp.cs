using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>A time that is saved as its number of ticks, in whatever zone it was given.</summary>
public sealed class SerializableTimestamp
{
    [JsonIgnore]
    readonly DateTimeKind kind;

    public long Serialized;

    public SerializableTimestamp() : this(DateTimeKind.Utc) { }

    public SerializableTimestamp(DateTimeKind kind) => this.kind = kind;

    [JsonConstructor]
    SerializableTimestamp(long serialized) => Serialized = serialized;

    [JsonIgnore]
    public DateTime Time
    {
        get => new(Serialized, kind);
        set => Serialized = value.Ticks;
    }
}
