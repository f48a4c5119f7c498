/*
 * Passes each cheat on to the service concerned and keeps no state of its own. The three fault
 * switches read and write the kit's own AdFaults object, so the panel shows what is set there.
 * NoneIsReady and AsTheyAre belong together: one overrides the state of the rewarded videos, the
 * other takes the override away.
 */
using System.ComponentModel;

namespace Dazidiro.Ads;

/// <summary>Lets commercials go wrong, and shows every state of the buttons that ask for one.</summary>
[Category("Commercials")]
public sealed class CommercialsCheatContainer(ValleyAdKit kit, ICheatRewardedVideoService rewardedVideos, IInterstitialAdService interstitials)
    : ICheatContainer
{
    /// <summary>
    /// Fetched once, at construction, and shared with the kit, not a copy of its switches.
    /// </summary>
    readonly AdFaults faults = kit.Faults;

    [DisplayName("Next Load Fails")]
    public bool NextLoadFails { get => faults.NextLoadFails; set => faults.NextLoadFails = value; }

    [DisplayName("Next Display Fails")]
    public bool NextDisplayFails { get => faults.NextDisplayFails; set => faults.NextDisplayFails = value; }

    [DisplayName("Next Is Closed Early")]
    public bool NextIsClosedEarly { get => faults.NextIsClosedEarly; set => faults.NextIsClosedEarly = value; }

    [DisplayName("None Is Ready")]
    public void NoneIsReady() => rewardedVideos.OverrideRewardedVideoState(RewardedVideoState.Unavailable);

    [DisplayName("As They Are")]
    public void AsTheyAre() => rewardedVideos.RemoveVideoStateOverride();

    /// <summary>Ready also means that none would be shown now.</summary>
    [DisplayName("In Between")]
    public InterstitialAdServiceState AdState => interstitials.AdState.Value;

    /// <summary>
    /// Nobody waits for the result, so the panel isn't held up while the commercial runs.
    /// </summary>
    [DisplayName("Show One In Between")]
    public void ShowOneInBetween() => interstitials.PlayAd(InterstitialAdLocation.OnMilestoneReached).Forget();
}
