/*
 * Shows a banner when a commercial is requested while none is ready, and another when one has
 * failed. The error code decides between closed early and other failures.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Says why a commercial has brought nothing, wherever it was asked for.</summary>
public sealed class CommercialFeedback(IRewardedVideoService rewardedVideos, IFeedbackBannerModel banner, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        // The state is read at the moment of asking, so Started counts as unavailable too.
        rewardedVideos.VideoRequested.Where(_ => rewardedVideos.State.Value != RewardedVideoState.Ready)
            .SubscribeBlind(() => banner.ShowBannerForLocaKey("Labels.Unavailable")).AddTo(disposer);
        rewardedVideos.OnVideoLoadFailed.Subscribe(failure => banner.ShowBannerForLocaKey(
            failure.ErrorCode == MediationAdNetwork.ClosedEarlyErrorCode ? "Feedback.Commercial.ClosedEarly" : "Feedback.Commercial.Failed")).AddTo(disposer);
    }
}
