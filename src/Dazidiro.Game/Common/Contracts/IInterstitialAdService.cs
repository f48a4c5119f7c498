namespace Dazidiro.Common;

public enum InterstitialAdLocation
{
    OnInstantCurrencyAdRejection = 0,
    OnCityCleanupBattleRewardAdRejection = 1,
    OnNewStationUnlock = 2,
    OnDazidiroEnter = 3,
    OnMilestoneReached = 4,
}

public enum InterstitialAdResult
{
    Failed = 0,
    Finished = 1,
    Skipped = 2,
}

/// <summary>Commercials between two things that the player does.</summary>
public interface IInterstitialAdService
{
    /// <summary>Completes when the commercial is over, or at once if there is none.</summary>
    Task<InterstitialAdResult> PlayAd(InterstitialAdLocation adLocation);
}
