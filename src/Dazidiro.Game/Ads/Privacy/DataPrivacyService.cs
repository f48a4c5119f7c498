/*
 * Keeps the player's consents and age, answers whether a service may be used, and reports the
 * steps of the questions. Values live in IDataPrivacyStorage; only the consents are also held
 * here, in a dictionary by service id that SetConsentStatus replaces together with the stored
 * list. Each change through SetConsentStatus is announced to observers and reported to analytics.
 * Milestones take one of two ways: Publish may wait in the event bus until its cache is released,
 * PublishAtOnce does not wait.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

/// <summary>Reports of the steps in which the player answers.</summary>
public interface IDataPrivacyMilestones
{
    void PublishDataPrivacyPromptOpenedEvent();
    void PublishDataPrivacyPromptClosedEvent();
    void PublishAgeGateOpenedEvent();
    void PublishAgeGateClosedEvent();
    void PublishAgeInfoModifiedAfterDisabledConfirmTriedEvent();
    void PublishAgeGateSliderInteractedEvent();
    void PublishAgeGateDisabledConfirmTriedEvent(int ageAttempt, int attemptCounter);
    void PublishAccountDeletionClickedEvent();
    void PublishAccountDeletionLegalConfirmClickedEvent();
    void PublishAccountDeletionConsequencesConfirmClickedEvent();
    void FlushEventsCache();
}

public sealed class DataPrivacyService : IDataPrivacyService, IDataPrivacyMilestones
{
    /// <summary>
    /// The last age that is too low: 15 is not above the threshold, 16 is.
    /// </summary>
    const int HighestAgeBelowThreshold = 15;

    readonly IDataPrivacyStorage storage;
    readonly IDataPrivacyAnalyticsEventBus analytics;
    readonly ILogger logger;
    readonly bool excludeMetadata;
    readonly Subject<Unit> onPrivacyStateChanged;
    readonly ReactiveProperty<bool> isStatusAvailable;
    /// <summary>
    /// Lets GetConsentStatus look up a service without parsing the stored text again. It must
    /// change whenever storage.Consents does.
    /// </summary>
    Dictionary<string, ServiceConsentStatusDto> consents;

    public DataPrivacyService(IDataPrivacyStorage storage, IDataPrivacyAnalyticsEventBus analytics, IDataPrivacyConfig config, ILogger logger,
        IDisposer disposer)
    {
        this.storage = storage;
        this.analytics = analytics;
        this.logger = logger;
        onPrivacyStateChanged = new Subject<Unit>().AddTo(disposer);
        // HasConsentStatusStored reads the storage field, so that must be assigned before this
        // line.
        isStatusAvailable = new ReactiveProperty<bool>(HasConsentStatusStored).AddTo(disposer);
        excludeMetadata = config.ExcludeMetadataForImmediateAnalyticsEvents;
        // The configured default wins over the stored one at each start, and is written only if
        // the two differ.
        if (storage.DefaultConsentStatus != config.DefaultConsentStatus) storage.DefaultConsentStatus = config.DefaultConsentStatus;
        consents = ById(storage.Consents);
    }

    public bool HasConsentStatusStored => storage.HasConsentStatusStored;
    public bool HasPlayerAgeStored => storage.HasPlayerAgeStored;
    public bool DefaultConsentStatus { get => storage.DefaultConsentStatus; set => storage.DefaultConsentStatus = value; }
    public DataPrivacyRegulation Regulation => storage.Regulation;
    public bool DataSharingDisabledByRemote => storage.DataSharingDisabledByRemote;
    public bool HasConsentPBPersonalizedContent => storage.HasConsentPBPersonalizedContent;
    public int PlayerAge => storage.PlayerAge;
    public IObservable<Unit> OnPrivacyStateChanged => onPrivacyStateChanged;
    public IReadOnlyReactiveProperty<bool> IsStatusAvailable => isStatusAvailable;

    /// <summary>
    /// Storage and dictionary are both updated before anyone is told, so that observers who ask
    /// back in OnNext already get the new answers.
    /// </summary>
    public void SetConsentStatus(
        DataPrivacyRegulation regulation, IReadOnlyList<ServiceConsentStatusDto> consents, bool hasConsentPBPersonalizedContent)
    {
        storage.Regulation = regulation;
        storage.Consents = consents;
        storage.HasConsentPBPersonalizedContent = hasConsentPBPersonalizedContent;
        this.consents = ById(consents);
        onPrivacyStateChanged.OnNext(Unit.Default);
        // Read back from storage rather than set to true, so it tells whether the consents can
        // really be read again.
        isStatusAvailable.Value = HasConsentStatusStored;
        // Goes through the cache, so it waits in the queue as long as the event bus only caches.
        analytics.Publish(new PrivacyStateChangedPayload(
            Regulation.ToString(), DataSharingDisabledByRemote, GetFullConsentStatus(), this.IsPlayerAgeAboveThreshold(), PlayerAge));
        LogStatus();
    }

    /// <summary>
    /// Stores the age and tells nobody; OnPrivacyStateChanged is not raised.
    /// </summary>
    public void SetPlayerAge(int playerAge) => storage.PlayerAge = playerAge;
    public bool IsAgeAboveThreshold(int playerAge) => playerAge > HighestAgeBelowThreshold;

    /// <summary>
    /// The remote switch beats everything. After that the service's own record counts, and without
    /// a record the default: an unknown id gives true if DefaultConsentStatus is true.
    /// </summary>
    public bool GetConsentStatus(string serviceId) =>
        !DataSharingDisabledByRemote && (consents.GetIfExists(serviceId)?.HasConsent ?? DefaultConsentStatus);

    public bool GetHasConsentOrRegulation(string serviceId, DataPrivacyRegulation regulation) => GetConsentStatus(serviceId) || RegulationIs(regulation);
    /// <summary>
    /// Compares with the stored regulation, whereas DataPrivacyProcessor.RegulationIs asks the kit
    /// first.
    /// </summary>
    public bool RegulationIs(DataPrivacyRegulation regulation) => Regulation == regulation;
    public IReadOnlyList<ServiceConsentStatusDto> GetFullConsentStatus() => [.. consents.Values];
    /// <summary>
    /// Works from the next GetConsentStatus on, but raises no event. Whoever has acted on an
    /// earlier answer must be updated by the caller, as DataPrivacyRemoteDisableModel does with
    /// notes.Update().
    /// </summary>
    public void SetDataSharingDisabledByRemote(bool dataSharingDisabledByRemote) => storage.DataSharingDisabledByRemote = dataSharingDisabledByRemote;

    public void FlushEventsCache() => analytics.SetCacheEventsOnly(false);
    public void PublishDataPrivacyPromptOpenedEvent() => PublishAtOnce(new("DataPrivacyPromptOpened"));
    public void PublishDataPrivacyPromptClosedEvent() => Publish("DataPrivacyPromptClosed");
    public void PublishAgeGateOpenedEvent() => PublishAtOnce(new("AgeGateOpened"));
    public void PublishAgeGateClosedEvent() => PublishAtOnce(new("AgeGateClosed"));
    public void PublishAgeInfoModifiedAfterDisabledConfirmTriedEvent() => PublishAtOnce(new("AgeInfoModifiedAfterDisabledConfirmTried"));
    public void PublishAgeGateSliderInteractedEvent() => PublishAtOnce(new("SliderTouched"));
    public void PublishAgeGateDisabledConfirmTriedEvent(int ageAttempt, int attemptCounter) =>
        PublishAtOnce(new DataPrivacyAgeGateAttemptMilestonePayload("ConfirmAttempFailed", ageAttempt, attemptCounter));
    public void PublishAccountDeletionClickedEvent() => Publish("GameSettings:AccountDeletionClicked");
    public void PublishAccountDeletionLegalConfirmClickedEvent() => Publish("AccountDeletionFlow:LegalInformation:ConfirmClicked");
    public void PublishAccountDeletionConsequencesConfirmClickedEvent() => Publish("AccountDeletionFlow:Consequences:ConfirmClicked");

    void Publish(string milestone) => analytics.Publish(new DataPrivacyMilestonePayload(milestone));
    /// <summary>
    /// Used for the steps of the age gate and the opening of the prompt; whether metadata is left
    /// out comes from the config, read once in the constructor.
    /// </summary>
    void PublishAtOnce(DataPrivacyMilestonePayload payload) => analytics.PublishWithoutCache(payload, excludeMetadata);

    void LogStatus() => logger.Trace(
        "[DATA PRIVACY] Service Info\nHasConsentStatusStored: {0}\nDefaultConsentStatus: {1}\nDataSharingDisabledByRemote: {2}\nRegulation: {3}\n"
        + "Consent Status:{4}\nHasPlayerAgeStored: {5}\nPlayerAge: {6}",
        HasConsentStatusStored, DefaultConsentStatus, DataSharingDisabledByRemote, Regulation,
        string.Concat(consents.Values.Select(record => $"\n\t{record.ServiceId}: {record.HasConsent}")), HasPlayerAgeStored, PlayerAge);

    /// <summary>
    /// If an id occurs twice, the last record wins instead of throwing, as Add would.
    /// </summary>
    static Dictionary<string, ServiceConsentStatusDto> ById(IEnumerable<ServiceConsentStatusDto> records)
    {
        var byId = new Dictionary<string, ServiceConsentStatusDto>();
        foreach (var record in records) byId[record.ServiceId] = record;
        return byId;
    }
}

/// <summary>
/// Worked through: no stored age gives false, 0 gives true, 15 gives false and 16 gives true.
/// </summary>
static class PlayerAgeExtensions
{
    /// <summary>Whoever only said that he is old enough counts as old enough.</summary>
    public static bool IsPlayerAgeAboveThreshold(this IDataPrivacyService privacy) =>
        privacy.HasPlayerAgeStored && (privacy.PlayerAge == 0 || privacy.IsAgeAboveThreshold(privacy.PlayerAge));
}
