/*
 * Turns the events of the rewarded video service into calls on the analytics providers, and keeps
 * a record of a commercial that is about to run. Initialize subscribes the reports, then tells of
 * a record left by an earlier run, then follows whichever ad becomes ready. For such an ad the
 * record is written at VideoPreStart and cleared at VideoClosed or VideoFailedToStart. A record
 * still there at the next Initialize therefore means that the game ended in between, and it is
 * reported as a crash.
 */
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

/// <summary>Tells everybody who listens what becomes of a request, and at the next start also if the game ended during a commercial.</summary>
public sealed class RewardedVideoAnalyticsService(
    IReadOnlyList<IRewardedVideoAnalyticsProvider> providers, IRewardedVideoService rewardedVideos, IInterruptedRewardedAdPersistence interruptedAd,
    IDisposer disposer) : IInitializable
{
    /// <summary>
    /// Holds the two subscriptions for the ad that became ready last; WatchOver empties it before
    /// filling it again.
    /// </summary>
    readonly ICustomLifecycle readyVideo = CustomLifecycle.Create(disposer);

    public void Initialize()
    {
        rewardedVideos.OnVideoWatched.Subscribe(video => Tell(provider => provider.OnRewardedVideoWatched(new(
            video.ADInfo.AdUnitIdentifier, video.ADInfo.NetworkName, video.AdPlacement, video.CreativeIdentifier, video.ADInfo.Revenue, video.AdFunnelId,
            video.Context)))).AddTo(disposer);
        rewardedVideos.OnVideoSkipped.Subscribe(video => Tell(provider =>
            provider.OnRewardedVideoSkipped(new(video.AdPlacement, video.SkipReason, video.Context)))).AddTo(disposer);
        rewardedVideos.VideoRequested.Subscribe(video => Tell(provider =>
            provider.OnRewardVideoRequested(new(video.AdPlacement, video.AdFunnelId, video.Context)))).AddTo(disposer);
        // Place and funnel id are null when a video opens while no request is running; the
        // providers then get empty text.
        rewardedVideos.VideoStarted.Subscribe(video => Tell(provider => provider.OnRewardVideoStarted(new(
            video.AdPlacement ?? "", video.AdUnitIdentifier, video.AdNetwork, video.CreativeIdentifier, video.AdFunnelId ?? "", video.Context))))
                .AddTo(disposer);
        rewardedVideos.OnVideoLoadFailed.Subscribe(video => Tell(provider => provider.OnRewardVideoLoadFailed(new(
            video.AdPlacement, video.ErrorCode, video.ErrorMessage, video.AdFunnelId, video.Context)))).AddTo(disposer);

        // This comes before VideoReady is heard, so that a new commercial cannot overwrite the old
        // record before it is told.
        PublishVideoCrashedIfInterruptedRewardedAdOnStart();
        rewardedVideos.VideoReady.Subscribe(WatchOver).AddTo(disposer);
    }

    void PublishVideoCrashedIfInterruptedRewardedAdOnStart() => interruptedAd.InterruptedRewardedAd.IfPresent(video =>
    {
        Tell(provider => provider.OnRewardedVideoCrashed(new(video.AdUnitIdentifier, video.AdNetwork, video.AdPlacement, video.CreativeIdentifier,
            video.ReasonForCrash, video.Revenue, video.AdFunnelId ?? "", video.Context)));
        Forget();
    });

    /// <summary>It is remembered from the moment in which it is about to start until it is over.</summary>
    void WatchOver(IAdInfo ad)
    {
        // Without this, the listeners of earlier ads would stay, and one start would write the
        // record once for each of them.
        readyVideo.Reset();
        rewardedVideos.VideoPreStart.Subscribe(start => interruptedAd.InterruptedRewardedAd = Optional.Of(new SerializableAdCrashDetails(
            ad.AdUnitIdentifier, ad.NetworkName, ad.CreativeIdentifier, start.AdPlacement, AdFunnelId: start.AdFunnelId, Context: start.Context)))
            .AddTo(readyVideo);
        rewardedVideos.VideoClosed.Merge(rewardedVideos.VideoFailedToStart).Subscribe(Forget).AddTo(readyVideo);
    }

    void Forget() => interruptedAd.InterruptedRewardedAd = Optional.Empty<SerializableAdCrashDetails>();

    void Tell(Action<IRewardedVideoAnalyticsProvider> callback)
    {
        foreach (var provider in providers) callback(provider);
    }
}
