/*
 * Splits one remote record into three values that the ad service can read or watch separately. The
 * local record goes along with the request as what counts without a remote one. All the properties
 * hang on the same source and end with the disposer.
 */
using System.Reactive.Linq;

namespace Dazidiro.Ads;

/// <summary>What the maker may say from afar.</summary>
[CreateSchema(Configuration = "InterstitialAdsConfig")]
public sealed record InterstitialAdConfigDto(
    bool EnableInterstitials, int InterstitialCooldownInSeconds, IReadOnlyList<InterstitialAdLocation>? DisabledInterstitialAdLocations);

/// <summary>What counts as long as the maker says nothing.</summary>
public sealed record InterstitialAdLocalConfig(InterstitialAdConfigDto LocalData);

public interface IInterstitialAdConfigProvider
{
    IReadOnlyReactiveProperty<bool> AreAdsEnabled { get; }

    /// <summary>Between the end of one and the next.</summary>
    IReadOnlyReactiveProperty<TimeSpan> AdsCooldown { get; }
    IReadOnlyReactiveProperty<IReadOnlyList<InterstitialAdLocation>> DisabledAdLocations { get; }
}

public sealed class InterstitialAdConfigProvider : IInterstitialAdConfigProvider
{
    public InterstitialAdConfigProvider(InterstitialAdLocalConfig config, IRemoteConfigService remoteConfig, IDisposer disposer)
    {
        // Shared by the three below, so that the configuration is asked for once and they draw on
        // the same record.
        var latest = remoteConfig.GetRemoteConfig("InterstitialAdsConfig", config.LocalData).ToReactiveProperty().AddTo(disposer);
        AreAdsEnabled = latest.Select(record => record.EnableInterstitials).ToReactiveProperty().AddTo(disposer);
        // Whole seconds become a time span: 90 gives one and a half minutes.
        AdsCooldown = latest.Select(record => TimeSpan.FromSeconds(record.InterstitialCooldownInSeconds)).ToReactiveProperty().AddTo(disposer);
        // A record may leave the list out; null becomes an empty list, so that PlayAd can search
        // it without a check.
        DisabledAdLocations = latest.Select(record => record.DisabledInterstitialAdLocations ?? []).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> AreAdsEnabled { get; }
    public IReadOnlyReactiveProperty<TimeSpan> AdsCooldown { get; }
    public IReadOnlyReactiveProperty<IReadOnlyList<InterstitialAdLocation>> DisabledAdLocations { get; }
}
