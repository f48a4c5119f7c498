using System.Reactive.Linq;

namespace Dazidiro.Ads;

/// <summary>The maker can give the rewards away for a while: as a present, or because there are no films.</summary>
public sealed class RemoteRewardedVideoFreeFlagProvider : IRewardedVideoFreeFlagProvider
{
    public RemoteRewardedVideoFreeFlagProvider(IRemoteConfigService remoteConfig, IDisposer disposer)
    {
        var config = remoteConfig.GetRemoteConfig("FreeRewardedVideos", () => new FreeRewardedVideosDto());
        AutoGiveReward = config.Select(now => now.AutoGiveReward).ToReactiveProperty().AddTo(disposer);
        CurrentSkipReason = config.Select(now => now.SkipReason ?? nameof(RewardedVideoSkipReason.AdTicket)).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> AutoGiveReward { get; }
    public IReadOnlyReactiveProperty<string> CurrentSkipReason { get; }
}

[CreateSchema(Configuration = "FreeRewardedVideos")]
public sealed class FreeRewardedVideosDto
{
    public bool AutoGiveReward;

    /// <summary>What the reports call it.</summary>
    public string? SkipReason;
}
