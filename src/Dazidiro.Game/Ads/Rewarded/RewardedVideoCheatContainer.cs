/*
 * Offers cheats for rewarded commercials: choosing a place, switching its ads off, showing one,
 * adding watched ones and logging the state. AdLocation is the shared choice: HasAds and ShowAd
 * act on the place it names at that moment. The override of the video state and the added
 * statistics hold for the whole game, not for the chosen place.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Ads;

[Category("Rewarded Video")]
public sealed class RewardedVideoCheatContainer(
    IRewardedVideoCollectionModel<AdLocation> rewardedVideos, ICheatRewardedVideoService service, IDebugRewardedVideoStatisticsModel statistics,
    ILogger logger) : ICheatContainer
{
    [Sort(0), DisplayName("Ad Location")] public AdLocation AdLocation { get; set; }

    /// <summary>Without them, what this place offers for one is gone, too.</summary>
    [Sort(0)]
    public bool HasAds { get => Place.PlacementModel.IsAvailable.Value; set => Place.PlacementModel.SetIsAvailable(value); }

    [Sort(1), DisplayName("Make Ads Unavailable")]
    public bool OverwriteToUnavailable
    {
        // No override is null, which equals no state, so this is then false.
        get => service.OverriddenState == RewardedVideoState.Unavailable;
        set
        {
            // Switching it off removes an override to any state, not just to Unavailable.
            if (value) service.OverrideRewardedVideoState(RewardedVideoState.Unavailable);
            else service.RemoveVideoStateOverride();
        }
    }

    [Sort(2), DisplayName("Show Ad")] public void ShowAd() => Show().Forget();

    [Sort(3), Range(0, 1000)] public int AdsToAdd { get; set; } = 1;

    /// <summary>As if he had watched so many, without a reward.</summary>
    [Sort(4)] public void AddAdsWatched() => statistics.AddAdsWatched(AdsToAdd);

    /// <summary>Where there is one now, and what the player has watched.</summary>
    [Sort(5)]
    public void LogAds()
    {
        // Availability is asked first: a place that could be skipped but has nothing now is logged
        // as "none now", not as "free".
        var places = rewardedVideos.RewardedVideoModifiers.Select(place =>
            $"{place.AdLocation}: {(!place.IsAvailable.Value ? "none now" : place.CanSkip.Value ? "free" : "ready")}");
        var (count, last) = (statistics.TotalWatchedCount.Value, $"{statistics.LastAdLocation.Value} at {statistics.LastWatchedAtUtc.Value:u}");
        // With a count of 0 the last place and time are mere defaults, so they are left out.
        logger.Log(LogLevel.Information,
            places.Append(count == 0 ? "None was watched" : $"{count} were watched, the last one for {last}").ToMultiLineString());
    }

    /// <summary>
    /// Looked up anew at each use, so it follows a change of AdLocation.
    /// </summary>
    IRewardedVideoModel<AdLocation> Place => rewardedVideos[AdLocation];

    async Task Show()
    {
        var response = await Place.ShowAsync(null);
        logger.Log(LogLevel.Information, response.Result == RewardedVideoResult.Finished ? "Cheat ad shown!" : $"No ad at {AdLocation} now");
    }
}
