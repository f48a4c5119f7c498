/*
 * Defines the events about a commercial, from the request through start and watching to skip,
 * crash or failed loading. The records only carry data, and each names its event after a member of
 * DataPlatformEventName.
 */
namespace Dazidiro.Analytics;

// What becomes of a commercial. The funnel id ties together all that belongs to one request.

public sealed record AdRequestedPayload(
    string AdPlacement, DateTime EventTriggeredTimestamp, string AdFunnelId, IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    /// <summary>
    /// By nameof, so renaming the enum member also changes the name that is sent.
    /// </summary>
    public string GetEventName() => nameof(DataPlatformEventName.AdRequested);
}

public sealed record AdStartedPayload(
    string AdPlacement, string AdUnitIdentifier, string AdNetwork, string CreativeIdentifier, DateTime EventTriggeredTimestamp, string AdFunnelId,
    IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AdStarted);
}

/// <summary>
/// Unlike in AdStartedPayload the placement comes third here. All these are strings, so the
/// compiler doesn't notice swapped arguments.
/// </summary>
public sealed record AdWatchedPayload(
    string AdUnitIdentifier, string AdNetwork, string AdPlacement, string CreativeIdentifier, double Revenue, DateTime EventTriggeredTimestamp,
    string AdFunnelId, IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AdWatched);
}

/// <summary>
/// Carries neither funnel id nor time, only placement and reason beside the context.
/// </summary>
public sealed record AdSkippedPayload(string AdPlacement, string ReasonForSkip, IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AdSkipped);
}

/// <summary>
/// Reason and revenue may be null, for a crash of which they aren't known.
/// </summary>
public sealed record AdCrashPayload(
    string AdUnitIdentifier, string AdNetwork, string AdPlacement, string CreativeIdentifier, string? ReasonForCrash, string AdFunnelId, double? Revenue,
    DateTime EventTriggeredTimestamp, IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AdCrash);
}

public sealed record AdLoadFailedPayload(
    string AdPlacement, string ErrorCode, string ErrorMessage, DateTime EventTriggeredTimestamp, string AdFunnelId,
    IReadOnlyDictionary<string, object>? Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.AdLoadFailed);
}
