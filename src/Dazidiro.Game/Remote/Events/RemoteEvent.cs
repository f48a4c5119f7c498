using Dazidiro.Backend;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Remote;

public static class RemoteEventKeys
{
    public const string EventDazidiro = "EventDazidiro";
    public const string SeasonPass = "SeasonPass";
}

/// <summary>How an event looks and what it needs, as the service sends it. Each group of events has its own.</summary>
public abstract record RemoteEventAppearanceDto;

/// <summary>The same, checked.</summary>
public abstract record RemoteEventAppearance;

public interface IRemoteEvent<out TAppearance>
{
    /// <summary>Made on this device, not by the service.</summary>
    bool IsLocal { get; }

    string ServerId { get; }
    int Version { get; }
    DateTime AnnouncedAt { get; }
    DateTime StartAt { get; }
    DateTime EndAt { get; }
    TAppearance Appearance { get; }
}

public sealed class RemoteEvent<TAppearance>(RemoteDataItem remoteDataItem, TAppearance appearance, bool isLocal) : IRemoteEvent<TAppearance>
{
    readonly EventContentDto content = remoteDataItem.ContentAs<EventContentDto>();

    public bool IsLocal => isLocal;
    public string ServerId => remoteDataItem.Id;
    public int Version => remoteDataItem.Version;
    public DateTime AnnouncedAt => content.announcedAt;
    public DateTime StartAt => content.startAt;
    public DateTime EndAt => content.endAt;
    public TAppearance Appearance => appearance;

    /// <summary>Carried along for whoever sends events; the game does not ask them.</summary>
    public JToken? Conditions => content.conditions;

    public override string ToString() => $"{ServerId}, version {Version}: announced {AnnouncedAt:u}, from {StartAt:u} to {EndAt:u}"
        + (Conditions is JObject { Count: > 0 } ? $", conditions {Conditions.ToString(Formatting.None)}" : "");
}

/// <summary>Reads and checks what is special about the events of a group.</summary>
public interface IRemoteEventAppearanceFactory<TAppearance>
{
    /// <param name="errors">Why the event cannot be held.</param>
    bool TryCreate(RemoteDataItem dataItem, out TAppearance? appearance, out IEnumerable<string> errors);
}

public interface IRemoteEventValidator<in TAppearanceDto>
{
    bool IsValid(EventContentDto contentDto, TAppearanceDto appearanceDto, ref List<string>? errors);
}
