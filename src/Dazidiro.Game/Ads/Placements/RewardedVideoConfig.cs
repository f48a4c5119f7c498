namespace Dazidiro.Ads;

public interface IRewardedVideoConfig
{
    /// <summary>Seconds that a watch button waits for a commercial.</summary>
    float MaxLoadingTime { get; }
}

public sealed record RewardedVideoConfig(float MaxLoadingTime) : IRewardedVideoConfig;
