/*
 * Carries what happens to a rewarded video, from the request to its end, to whoever implements the
 * interface, with one record for each kind of step. Each record names the placement and may bring
 * a context. All but the skip record also carry ADFunnelId. PlayerStatisticsModel, one of the
 * listeners, acts on requests and on watched videos only.
 */
namespace Dazidiro.Analytics;

/// <summary>Hears what becomes of the commercials that a player asks for.</summary>
public interface IRewardedVideoAnalyticsProvider
{
    void OnRewardedVideoWatched(OnRewardedVideoWatchedDto dto);
    void OnRewardedVideoCrashed(OnRewardedVideoCrashedDto dto);
    void OnRewardedVideoSkipped(OnRewardedVideoSkippedDto dto);
    void OnRewardVideoRequested(OnRewardVideoRequestedDto dto);
    void OnRewardVideoLoadFailed(OnRewardVideoLoadFailedDto dto);
    void OnRewardVideoStarted(OnRewardVideoStartedDto dto);
}

/// <summary>
/// Revenue may be below zero: PlayerStatisticsModel hands it on as it is, but counts it as 0 in its
/// sums.
/// </summary>
public sealed record OnRewardedVideoWatchedDto(
    string ADUnitIdentifier, string ADNetwork, string ADPlacement, string CreativeIdentifier, double Revenue, string ADFunnelId,
    IReadOnlyDictionary<string, object>? Context);

/// <summary>
/// Revenue can be null here, unlike in the watched record, so a reader must tell "not known" from
/// 0.
/// </summary>
public readonly record struct OnRewardedVideoCrashedDto(
    string ADUnitIdentifier, string ADNetwork, string ADPlacement, string CreativeIdentifier, string? ReasonForCrash, double? Revenue, string ADFunnelId,
    IReadOnlyDictionary<string, object>? Context);

public readonly record struct OnRewardedVideoSkippedDto(string ADPlacement, string SkipReason, IReadOnlyDictionary<string, object>? Context);

public readonly record struct OnRewardVideoRequestedDto(string ADPlacement, string ADFunnelId, IReadOnlyDictionary<string, object>? Context);

public readonly record struct OnRewardVideoLoadFailedDto(
    string ADPlacement, string ErrorCode, string ErrorMessage, string ADFunnelId, IReadOnlyDictionary<string, object>? Context);

public readonly record struct OnRewardVideoStartedDto(
    string ADPlacement, string ADUnitIdentifier, string ADNetwork, string CreativeIdentifier, string ADFunnelId, IReadOnlyDictionary<string, object>? Context);
