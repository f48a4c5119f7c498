/*
 * Starts the attribution adapter and keeps it in step with the player's consent. Initialize stores
 * the adapter's promise, and the handlers for watched and crashed videos chain on it, so their
 * events go out only once the start has succeeded. The privacy and callback subscriptions don't
 * wait for it. What the callbacks say of the player's origin ends in the player preferences, from
 * which AttributionMetadata reads it.
 */
using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Ads;

public interface IAttributionKitService
{
    IReadOnlyReactiveProperty<bool> Initialized { get; }
}

/// <summary>Starts the attribution kit with what the player allows, keeps that current, and reports what his commercials earn.</summary>
public sealed class AttributionKitService(
    IAttributionKitSdkAdapter kit, IAttributionKitCallbacks callbacks, IPlayerPrefs preferences, IDataPrivacyService privacy, IDataPrivacyState privacyState,
    IDataPrivacyConfig privacyConfig, IBuildInfoProvider buildInfo, IDevice device, ILogger logger, IDisposer disposer)
    : IAttributionKitService, IRewardedVideoAnalyticsProvider, IInitializable
{
    const string ORGANIC_STATUS_KEY = "ak_status", MEDIA_SOURCE_KEY = "media_source", AD_WATCH_KEY = "ak_ad_watched", AD_CRASH_KEY = "ak_ad_crashed";
    const string MediatorCurrencyCode = "USD";
    const int Mediator = 3;

    readonly ReactiveProperty<bool> initialized = new ReactiveProperty<bool>(false).AddTo(disposer);
    /// <summary>
    /// Rejected until Initialize replaces it, so a video reported earlier ends in Do.Nothing and is
    /// dropped, not kept for later.
    /// </summary>
    IPromise initialization = Promise.Reject(new InvalidOperationException("Not initialized"));

    public IReadOnlyReactiveProperty<bool> Initialized => initialized;

    bool HasAttributionKitConsent => privacy.GetConsentStatus(privacyConfig.AttributionKit);

    public void Initialize()
    {
        // The adapter asks whether to filter partners, the opposite of consent, hence the
        // negation.
        initialization = kit.Init(!HasAttributionKitConsent, privacyState.GetCanModifySettings());
        // After a failure Initialized stays false and later events are swallowed; this is the one
        // place that logs the reason.
        initialization.Then(AfterStart, e => logger.Error("Failed to Initialize AttributionKit", e));
        // A change during the start reaches the kit before AfterStart, which then sends the state
        // of that moment again.
        privacy.OnPrivacyStateChanged.Subscribe(UpdatePrivacy).AddTo(disposer);
        callbacks.OnConversionDataSuccess.Merge(callbacks.OnAppOpenAttribution).Subscribe(Store).AddTo(disposer);
        callbacks.OnConversionDataFail.Merge(callbacks.OnAppOpenAttributionFailure)
            .Subscribe(() => logger.Warning("AttributionKit cannot tell through what the player came: his events don't either")).AddTo(disposer);
    }

    public void OnRewardedVideoWatched(OnRewardedVideoWatchedDto dto) => initialization.Then(() =>
    {
        var metadata = DescribeRevenue(dto.Revenue);
        kit.SendEvent(AD_WATCH_KEY, metadata);
        kit.SendAdRevenueEvent(dto.ADNetwork, Mediator, dto.Revenue, MediatorCurrencyCode, metadata);
    }, Do.Nothing);

    /// <summary>
    /// A crash without known revenue is reported with "0".
    /// </summary>
    public void OnRewardedVideoCrashed(OnRewardedVideoCrashedDto dto) =>
        initialization.Then(() => kit.SendEvent(AD_CRASH_KEY, DescribeRevenue(dto.Revenue ?? 0)), Do.Nothing);

    public void OnRewardedVideoSkipped(OnRewardedVideoSkippedDto dto) { }
    public void OnRewardVideoRequested(OnRewardVideoRequestedDto dto) { }
    public void OnRewardVideoLoadFailed(OnRewardVideoLoadFailedDto dto) { }
    public void OnRewardVideoStarted(OnRewardVideoStartedDto dto) { }

    /// <summary>
    /// Consent is passed on before Initialized turns true, so whoever waits for that finds the kit
    /// up to date.
    /// </summary>
    void AfterStart()
    {
        kit.IsDebug = buildInfo.IsDebugBuild;
        UpdatePrivacy();
        initialized.Value = true;
    }

    void UpdatePrivacy()
    {
        kit.FilterPartners = !HasAttributionKitConsent;
        kit.SetConsent(HasAttributionKitConsent, privacyState.GetCanModifySettings());
        kit.UserId = HasAttributionKitConsent ? device.Id : "";
        kit.AnonymizeUser = !HasAttributionKitConsent;
    }

    /// <summary>
    /// A missing key or a null leaves the stored value alone: an answer with only "ak_status" keeps
    /// an earlier media source.
    /// </summary>
    void Store(IReadOnlyDictionary<string, object> origin)
    {
        if (origin.TryGetValue(ORGANIC_STATUS_KEY, out var status) && status is not null) preferences.IsOrganicInstall = status.ToString() ?? "";
        if (origin.TryGetValue(MEDIA_SOURCE_KEY, out var source) && source is not null) preferences.MediaSource = source.ToString() ?? "";
    }

    /// <summary>
    /// The invariant culture keeps 0.05 as "0.05" where the player's language would write "0,05".
    /// </summary>
    Dictionary<string, string> DescribeRevenue(double revenue) => new()
    {
        ["ak_success"] = "True",
        [MarketingEventContextKeys.AttributionKitRevenue] = revenue.ToString(CultureInfo.InvariantCulture),
        [MarketingEventContextKeys.AttributionKitCurrency] = MediatorCurrencyCode,
        [AttributionKitAnalyticsProvider.K_attributionKitDebugKey] = buildInfo.IsDebugBuild.ToString(),
    };
}
