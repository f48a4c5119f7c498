using System.ComponentModel;

namespace Dazidiro.Ads;

[Category("Rewarded Video")]
public sealed class RewardedVideoCheatContainer(
    IRewardedVideoCollectionModel<AdLocation> rewardedVideos, ICheatRewardedVideoService service, ILogger logger) : ICheatContainer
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

    async Task Show()
    {
        var response = await rewardedVideos[AdLocation].ShowAsync(null);
        logger.Log(LogLevel.Information, response.Result == RewardedVideoResult.Finished ? "Cheat ad shown!" : $"No ad at {AdLocation} now");
    }
}
