/*
 * Gives marketing events, playtime events and general data platform events a bus each. The first
 * two carry payloads with the same fields, a name and an optional context of texts, and it is
 * their separate types that keep them apart.
 */
namespace Dazidiro.Analytics;

/// <summary>
/// The name comes from whoever creates the payload, not from its type.
/// </summary>
public sealed record MarketingEventPayload(string EventName, IReadOnlyDictionary<string, string>? Context) : IDataPlatformPayload
{
    public string GetEventName() => EventName;
}

public sealed record PlaytimeEventPayload(string EventName, IReadOnlyDictionary<string, string>? Context) : IDataPlatformPayload
{
    public string GetEventName() => EventName;
}

public interface IMarketingEventBus : IDedicatedEventBus<MarketingEventPayload>;

public sealed class MarketingEventBus(IDisposer disposer) : AbstractDataPlatformPayloadEventBus<MarketingEventPayload>(disposer), IMarketingEventBus;

public interface IPlaytimeEventBus : IDedicatedEventBus<PlaytimeEventPayload>;

public sealed class PlaytimeEventBus(IDisposer disposer) : AbstractDataPlatformPayloadEventBus<PlaytimeEventPayload>(disposer), IPlaytimeEventBus;

/// <summary>For events of which only other features want to hear.</summary>
public interface IDataPlatformEventBus : IGenericEventBus<IDataPlatformPayload>;

public sealed class DataPlatformEventBus : GenericEventBus<IDataPlatformPayload>, IDataPlatformEventBus;
