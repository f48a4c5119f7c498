/*
 * Passes events on to the receivers registered for their kind. They come in two ways: from the
 * buses to which Initialize subscribes, and from direct calls to the Invoke methods. Both end in
 * Tell, which calls the receivers one after another and logs what they throw. Marketing events are
 * first turned into a name, by TextOf or by the payload itself, and an optional dictionary of
 * values. AnalyticsReceivers holds the lists, and two single receivers for events meant for one
 * alone.
 */
using System.Globalization;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>For events that have no bus of their own.</summary>
public interface IGenericAnalyticsService
{
    /// <summary>
    /// Reaches the generic receivers alone. What a receiver throws is logged and does not come back
    /// to the caller.
    /// </summary>
    void InvokeGenericAnalyticProviders(IDataPlatformPayload payload);
}

/// <summary>The one place from which events go to all who want them. A receiver that fails disturbs neither the others nor the game.</summary>
public sealed class AnalyticsService(
    AnalyticsReceivers receivers, IEconomyTransactionEventBus economy, IDedicatedEventBus<PrivacyStateChangedPayload> personalizedAds,
    IDedicatedEventSource<LevelSwitchedPayload> levelSwitches, IProgressionMilestoneEventBus progressionMilestones, ITutorialEventBus tutorials,
    IMarketingEventBus marketing, IPlaytimeEventBus playtime, ILogger logger, IDisposer disposer)
    : IGenericAnalyticsService, IPlayerStatisticsAnalyticService, IInitializable
{
    const string MediationPlatform = "AdMediationKit", Currency = "USD";

    /// <summary>
    /// To be called once: a second call would subscribe again, and each bus event would be told
    /// twice. The subscriptions end with the disposer.
    /// </summary>
    public void Initialize()
    {
        economy.OnEvent.Subscribe(payload => Tell(receivers.Economy, one => one.OnEconomyTransactionEvent(payload))).AddTo(disposer);
        progressionMilestones.OnEvent.Subscribe(payload =>
            Tell(receivers.ProgressionMilestones, one => one.OnProgressionMilestoneEvent(payload))).AddTo(disposer);
        personalizedAds.OnEvent.Subscribe(payload => Tell(receivers.PrivacyStateChanges, one => one.OnPrivacyStateChangedEvent(payload))).AddTo(disposer);
        levelSwitches.OnEvent.Subscribe(payload => Tell(receivers.LevelSwitches, one => one.OnLevelSwitched(payload))).AddTo(disposer);
        // Only the fact that a tutorial event came is used; its payload is dropped.
        tutorials.OnEvent.SubscribeBlind(() => Track(TextOf(MarketingEvent.TutorialCompleted))).AddTo(disposer);
        marketing.OnEvent.Subscribe(payload => Tell(receivers.Marketing, one => one.TrackEvent(payload.GetEventName(), payload.Context))).AddTo(disposer);
        // Playtime goes to the attribution receiver alone, wrapped in a list because Tell expects
        // one.
        playtime.OnEvent.Subscribe(payload => Tell([receivers.Attribution], one => one.TrackEvent(payload.GetEventName(), payload.Context))).AddTo(disposer);
    }

    public void InvokeGenericAnalyticProviders(IDataPlatformPayload payload) => Tell(receivers.Generic, one => one.OnGenericEvent(payload));

    /// <summary>
    /// Tells of one impression twice: as AdImpression to all marketing receivers, then as AdRevenue
    /// to the telemetry kit alone.
    /// </summary>
    public void InvokeAdImpressionProviders(string networkName, string adUnitIdentifier, double revenue)
    {
        // Revenue and currency each stand under two keys. Revenue stays a double, since
        // TelemetryKitAnalyticsProvider keeps only doubles and longs as numbers and makes text of
        // the rest. All receivers of both events get this same dictionary, so none may change it.
        var context = new Dictionary<string, object>
        {
            [MarketingEventContextKeys.AdPlatform] = MediationPlatform,
            [MarketingEventContextKeys.AdSource] = networkName,
            [MarketingEventContextKeys.AdUnitName] = adUnitIdentifier,
            [MarketingEventContextKeys.Value] = revenue,
            [MarketingEventContextKeys.Currency] = Currency,
            [MarketingEventContextKeys.AttributionKitRevenue] = revenue,
            [MarketingEventContextKeys.AttributionKitCurrency] = Currency,
        };
        Tell(receivers.Marketing, one => one.TrackEvent(TextOf(MarketingEvent.AdImpression), context));
        Tell([receivers.TelemetryKit], one => one.TrackEvent(TextOf(MarketingEvent.AdRevenue), context));
    }

    public void InvokeAdWatchedProviders(double totalPlayerRevenue) => Track(TextOf(MarketingEvent.AdWatched), totalPlayerRevenue);

    /// <summary>
    /// The number of advertisements goes into the formatting of the name, the revenue into the
    /// payload.
    /// </summary>
    public void InvokeAdAmountWatchedProviders(int amountOfAdsWatched, double totalPlayerRevenue) =>
        Track(TextOf(MarketingEvent.AdAmountWatched, amountOfAdsWatched), totalPlayerRevenue);

    /// <summary>
    /// The name is formatted with the fixed threshold, while the payload carries the total actually
    /// reached.
    /// </summary>
    public void InvokeAdRevenueThresholdProviders(double totalPlayerRevenue) =>
        Track(TextOf(MarketingEvent.AdRevenueThresholdSurpassed, MarketingEventConstants.AdRevenueThreshold), totalPlayerRevenue);

    public void InvokeMinimumCumulativeRevenueThresholdSurpassed(double revenue) =>
        Track(TextOf(MarketingEvent.MinimumCumulativeRevenueThresholdSurpassed), revenue);

    /// <summary>
    /// Exactly 1 takes the name without a number. Any other amount takes the multiple form: 3 is
    /// formatted into AdClicked_Multiple.
    /// </summary>
    public void InvokeAdClickedEvent(int amount) =>
        Track(amount == 1 ? TextOf(MarketingEvent.AdClicked) : TextOf(MarketingEvent.AdClicked_Multiple, amount));

    public void InvokePlaytimeThresholdCrossed(int thresholdInMinutes) => Track(TextOf(MarketingEvent.TotalPlayTime, thresholdInMinutes));
    public void InvokeSecondSessionRunProviders() => Track(TextOf(MarketingEvent.SecondSessionStarted));

    /// <summary>
    /// With the name alone, the overload with text values is chosen, as only its payload is
    /// optional; receivers get null for it.
    /// </summary>
    void Track(string name) => Tell(receivers.Marketing, one => one.TrackEvent(name));

    /// <summary>
    /// The dictionary is made inside the lambda, so each receiver gets its own.
    /// </summary>
    void Track(string name, double revenue) =>
        Tell(receivers.Marketing, one => one.TrackEvent(name, new Dictionary<string, object> { [MarketingEventContextKeys.Revenue] = revenue }));

    /// <summary>
    /// Works through the list in order and returns when the last receiver has been called. An empty
    /// list does nothing.
    /// </summary>
    void Tell<T>(IReadOnlyList<T> all, Action<T> tell)
    {
        foreach (var receiver in all)
        {
            // The try stands inside the loop, so that after a failure the next receiver still gets
            // its turn. It also covers what the lambda itself computes, such as the event name of
            // a marketing payload.
            try
            {
                tell(receiver);
            }
            catch (Exception e)
            {
                logger.Error("An event did not reach {0}", e, receiver?.GetType().Name);
            }
        }
    }

    /// <summary>
    /// The text of the enum member serves as a format string, so a call must bring a value for each
    /// placeholder in it; too few make string.Format throw. The invariant culture keeps names alike
    /// on all computers.
    /// </summary>
    static string TextOf(MarketingEvent marketingEvent, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, marketingEvent.GetStringRepresentation()!, values);
}

/// <summary>Everybody to whom events go, in order of binding.</summary>
public sealed class AnalyticsReceivers(
    IReadOnlyList<IEconomyAnalyticsProvider> economy, IReadOnlyList<IPrivacyStateChangedAnalyticsProvider> privacyStateChanges,
    IReadOnlyList<ILevelSwitchedAnalyticsProvider> levelSwitches, IReadOnlyList<IProgressionMilestoneAnalyticsProvider> progressionMilestones,
    IReadOnlyList<IGenericAnalyticsProvider> generic, IReadOnlyList<IMarketingAnalyticsProvider> marketing, ITelemetryKitAnalyticsProvider telemetryKit,
    IAttributionKitAnalyticsProvider attribution)
{
    public IReadOnlyList<IEconomyAnalyticsProvider> Economy => economy;
    public IReadOnlyList<IPrivacyStateChangedAnalyticsProvider> PrivacyStateChanges => privacyStateChanges;
    public IReadOnlyList<ILevelSwitchedAnalyticsProvider> LevelSwitches => levelSwitches;
    public IReadOnlyList<IProgressionMilestoneAnalyticsProvider> ProgressionMilestones => progressionMilestones;
    public IReadOnlyList<IGenericAnalyticsProvider> Generic => generic;
    public IReadOnlyList<IMarketingAnalyticsProvider> Marketing => marketing;
    /// <summary>
    /// This one and Attribution stand apart from the lists, so that an event can go to one of them
    /// alone.
    /// </summary>
    public ITelemetryKitAnalyticsProvider TelemetryKit => telemetryKit;
    public IAttributionKitAnalyticsProvider Attribution => attribution;
}
