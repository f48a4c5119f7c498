namespace Dazidiro.Ads;

/// <summary>Whether everybody has his reward without a commercial now.</summary>
public interface IRewardedVideoFreeFlagProvider
{
    IReadOnlyReactiveProperty<bool> AutoGiveReward { get; }

    /// <summary>Why, for the reports.</summary>
    IReadOnlyReactiveProperty<string> CurrentSkipReason { get; }
}
