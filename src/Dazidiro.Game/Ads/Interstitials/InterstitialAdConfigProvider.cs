using System.Reactive.Linq;

namespace Dazidiro.Ads;

/// <summary>What the maker may say from afar.</summary>
[CreateSchema]
public sealed record InterstitialAdConfigDto(
    bool EnableInterstitials, int InterstitialCooldownInSeconds, IReadOnlyList<InterstitialAdLocation>? DisabledInterstitialAdLocations);

/// <param name="InterstitialAdUnitId">Empty for none.</param>
/// <param name="LoadVideoTimeoutInSeconds">After which a commercial that does not come counts as failed.</param>
/// <param name="RetryIntervals">Seconds until a load that failed is tried again, from the first failure on; the last one stays.</param>
/// <param name="LocalData">As long as nobody says anything else from afar.</param>
public sealed record InterstitialAdConfig(
    string InterstitialAdUnitId, double LoadVideoTimeoutInSeconds, IReadOnlyList<int> RetryIntervals, InterstitialAdConfigDto LocalData)
{
    public int GetRetryInterval(int attempt) => RetryIntervals[Math.Min(attempt, RetryIntervals.Count - 1)];
}

public interface IInterstitialAdConfigProvider
{
    IReadOnlyReactiveProperty<bool> AreAdsEnabled { get; }

    /// <summary>Between the end of one and the next.</summary>
    IReadOnlyReactiveProperty<TimeSpan> AdsCooldown { get; }
    IReadOnlyReactiveProperty<IReadOnlyList<InterstitialAdLocation>> DisabledAdLocations { get; }
}

public sealed class InterstitialAdConfigProvider : IInterstitialAdConfigProvider
{
    public InterstitialAdConfigProvider(InterstitialAdConfig config, IRemoteConfigService remoteConfig, IDisposer disposer)
    {
        var latest = remoteConfig.GetRemoteConfig("InterstitialAdsConfig", config.LocalData).ToReactiveProperty().AddTo(disposer);
        AreAdsEnabled = latest.Select(record => record.EnableInterstitials).ToReactiveProperty().AddTo(disposer);
        AdsCooldown = latest.Select(record => TimeSpan.FromSeconds(record.InterstitialCooldownInSeconds)).ToReactiveProperty().AddTo(disposer);
        DisabledAdLocations = latest.Select(record => record.DisabledInterstitialAdLocations ?? []).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> AreAdsEnabled { get; }
    public IReadOnlyReactiveProperty<TimeSpan> AdsCooldown { get; }
    public IReadOnlyReactiveProperty<IReadOnlyList<InterstitialAdLocation>> DisabledAdLocations { get; }
}
