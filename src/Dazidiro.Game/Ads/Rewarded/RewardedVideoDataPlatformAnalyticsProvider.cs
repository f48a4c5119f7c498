/*
 * Translates what the analytics service tells about a commercial into one payload for each kind of
 * event and publishes it. Payloads that carry a time get it from the time service at the moment of
 * the call. Nothing is kept between calls, so the funnel id is what ties the steps of one request
 * together.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

/// <summary>Hands the fate of each commercial to the analytics client, if there is one.</summary>
public sealed class RewardedVideoDataPlatformAnalyticsProvider(ITimeService timeService, IDataPlatformSdk? analytics = null) : IRewardedVideoAnalyticsProvider
{
    public void OnRewardVideoRequested(OnRewardVideoRequestedDto dto) =>
        Publish(new AdRequestedPayload(dto.ADPlacement, timeService.UtcNow, dto.ADFunnelId, dto.Context));

    public void OnRewardVideoLoadFailed(OnRewardVideoLoadFailedDto dto) =>
        Publish(new AdLoadFailedPayload(dto.ADPlacement, dto.ErrorCode, dto.ErrorMessage, timeService.UtcNow, dto.ADFunnelId, dto.Context));

    public void OnRewardVideoStarted(OnRewardVideoStartedDto dto) => Publish(new AdStartedPayload(
        dto.ADPlacement, dto.ADUnitIdentifier, dto.ADNetwork, dto.CreativeIdentifier, timeService.UtcNow, dto.ADFunnelId, dto.Context));

    public void OnRewardedVideoWatched(OnRewardedVideoWatchedDto dto) => Publish(new AdWatchedPayload(
        dto.ADUnitIdentifier, dto.ADNetwork, dto.ADPlacement, dto.CreativeIdentifier, dto.Revenue, timeService.UtcNow, dto.ADFunnelId, dto.Context));

    /// <summary>
    /// The time is that of the report, which comes at the next start, and not that of the crash
    /// itself.
    /// </summary>
    public void OnRewardedVideoCrashed(OnRewardedVideoCrashedDto dto) => Publish(new AdCrashPayload(
        dto.ADUnitIdentifier, dto.ADNetwork, dto.ADPlacement, dto.CreativeIdentifier, dto.ReasonForCrash, dto.ADFunnelId, dto.Revenue, timeService.UtcNow,
        dto.Context));

    /// <summary>
    /// A skip has neither funnel id nor time, for no request was made to the network.
    /// </summary>
    public void OnRewardedVideoSkipped(OnRewardedVideoSkippedDto dto) => Publish(new AdSkippedPayload(dto.ADPlacement, dto.SkipReason, dto.Context));

    /// <summary>
    /// Without a client the payload is still built and then dropped.
    /// </summary>
    void Publish(IDataPlatformPayload payload) => analytics?.Publish(payload);
}
