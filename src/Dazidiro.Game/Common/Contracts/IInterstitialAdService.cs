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

public enum InterstitialAdServiceState
{
    None = 0,

    /// <summary>There is one, or none is wanted.</summary>
    Ready = 1,
    Refreshing = 2,
    Failed = 3,
    NoInternet = 4,
}

/// <summary>Commercials between two things that the player does.</summary>
public interface IInterstitialAdService
{
    IReadOnlyReactiveProperty<InterstitialAdServiceState> AdState { get; }
    IReadOnlyReactiveProperty<bool> IsAdReady { get; }
    bool IsShowingAd { get; }

    /// <summary>Completes when the commercial is over, or at once if there is none.</summary>
    Task<InterstitialAdResult> PlayAd(InterstitialAdLocation adLocation);
}
