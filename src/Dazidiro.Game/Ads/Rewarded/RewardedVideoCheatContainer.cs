using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Ads;

[Category("Rewarded Video")]
public sealed class RewardedVideoCheatContainer(
    IRewardedVideoCollectionModel<AdLocation> rewardedVideos, ICheatRewardedVideoService service, IDebugRewardedVideoStatisticsModel statistics,
    ILogger logger) : ICheatContainer
{
    [Sort(0), DisplayName("Ad Location")] public AdLocation AdLocation { get; set; }

    [Sort(1), DisplayName("Make Ads Unavailable")]
    public bool OverwriteToUnavailable
    {
        get => service.OverriddenState == RewardedVideoState.Unavailable;
        set
        {
            if (value) service.OverrideRewardedVideoState(RewardedVideoState.Unavailable);
            else service.RemoveVideoStateOverride();
        }
    }

    [Sort(2), DisplayName("Show Ad")] public void ShowAd() => Show().Forget();

    [Sort(3), Range(0, 1000)] public int AdsToAdd { get; set; } = 1;

    /// <summary>As if he had watched so many, without a reward.</summary>
    [Sort(4)] public void AddAdsWatched() => statistics.AddAdsWatched(AdsToAdd);

    async Task Show()
    {
        var response = await rewardedVideos[AdLocation].ShowAsync(null);
        logger.Log(LogLevel.Information, response.Result == RewardedVideoResult.Finished ? "Cheat ad shown!" : $"No ad at {AdLocation} now");
    }
}
