using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>A time that is saved as its number of ticks, in whatever zone it was given.</summary>
public sealed class SerializableTimestamp
{
    [JsonIgnore]
    readonly DateTimeKind _kind;

    public long Serialized;

    public SerializableTimestamp() : this(DateTimeKind.Utc) { }

    public SerializableTimestamp(DateTimeKind kind) => _kind = kind;

    [JsonConstructor]
    SerializableTimestamp(long serialized) => Serialized = serialized;

    [JsonIgnore]
    public DateTime Time
    {
        get => new(Serialized, _kind);
        set => Serialized = value.Ticks;
    }
}
