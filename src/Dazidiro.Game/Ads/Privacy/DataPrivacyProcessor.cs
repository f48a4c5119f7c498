/*
 * Leads the player through the questions at the start and tells others what follows from his
 * answers. InitializePrivacyFlowAsync asks for the age, then CollectConsent starts the consent kit
 * and shows its panel, ProcessConsentResponse stores the answer in IDataPrivacyService, and
 * OnConsentFlowCompleted ends the state of incomplete metadata. Where the panel cannot be used, a
 * null response takes the same path, so that stored or default consents apply. ShowConsentPanel
 * joins this path later, at the panel.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

public sealed class DataPrivacyProcessor(
    IDataPrivacyService privacy, IDataPrivacyMilestones milestones, IDataPrivacyConfig config, IDataPrivacyAppState appState, AgeGate ageGate,
    IMetadataModel metadata, ILogger logger, IDisposer disposer, IConsentKit? kit = null) : IDataPrivacyProcessor
{
    /// <summary>The law's number for content that is chosen for the player.</summary>
    const int TCFPurposeId_PBPersonalizedDataConsent = 4;

    /// <summary>
    /// Holds when nothing is stored, and also when the kit names a variant other than TCF or CCPA.
    /// </summary>
    const DataPrivacyRegulation DEFAULT_PRIVACY_REGULATION = DataPrivacyRegulation.GDPR;

    readonly ReactiveProperty<bool> isCMPStatusAvailable = new ReactiveProperty<bool>(kit is { IsInitialized: true }).AddTo(disposer);

    /// <summary>
    /// What stands in the way of the panel. FindObstacle returns the first that applies, in the
    /// order of its own checks and not of these numbers.
    /// </summary>
    enum CMPError
    {
        None = 0,
        NoInternet = 1,
        CMPNotAvailabelInEditor = 2,
        CMPNotAvailable = 3,
        CMPInvalidConfig = 4,
    }

    public bool IsEditor => appState.IsEditor;
    public bool IsDebug => appState.IsDebug;
    public bool IsInitialized => kit is { IsInitialized: true };
    public bool IsCMPPanelShown { get; private set; }
    public IReadOnlyReactiveProperty<bool> IsCMPStatusAvailable => isCMPStatusAvailable;

    public async Task InitializePrivacyFlowAsync(bool isFirstTimeInstall, Action? onComplete)
    {
        try
        {
            // Stays on while the questions run; OnConsentFlowCompleted turns it off once the
            // answer is stored.
            metadata.SetAllowIncompleteMetadata(true);
            await TryAskAge(isFirstTimeInstall);
            var asked = CanEnterConsentFlow(logError: true) ? CollectConsent() : NoResponse();
            await asked.WaitFor(ProcessConsentResponse).Then(OnConsentFlowCompleted).ToTask();
        }
        catch (Exception e)
        {
            Error("The game starts without an answer", e);
        }
        // Stands behind the try, so that it also runs after a failure, and so that an exception
        // from onComplete itself is not logged as a failed question.
        onComplete?.Invoke();
    }

    /// <summary>
    /// Neither initializes the kit nor looks for obstacles, so callers check first, as
    /// DataPrivacySettingsModel.Open does.
    /// </summary>
    public void ShowConsentPanel(Action? onComplete)
    {
        if (kit is not null) AskForConsent().WaitFor(ProcessConsentResponse).Then(OnConsentFlowCompleted, Do.Throw).Finally(onComplete ?? Do.Nothing);
    }

    public void SetDataEventsReady() => milestones.FlushEventsCache();

    /// <summary>
    /// Even with logError only a wrong setup is logged, that is a missing kit or two ids at once.
    /// Being offline or in the editor just returns false.
    /// </summary>
    public bool CanEnterConsentFlow(bool logError)
    {
        var error = FindObstacle();
        if (!logError) return error == CMPError.None;
        if (error == CMPError.CMPInvalidConfig) Error("Cannot access CMP: SettingsID and RulesetID are both set. You can only set one.");
        else if (error == CMPError.CMPNotAvailable) Error("Cannot access CMP: ConsentKit Instance is NULL");
        return error == CMPError.None;
    }

    /// <summary>
    /// The kit decides only while it is initialized and nothing stands in its way; otherwise the
    /// stored regulation counts. Offline with CCPA stored gives CCPA, offline with nothing stored
    /// gives GDPR.
    /// </summary>
    public DataPrivacyRegulation GetRegulation()
    {
        if (!IsInitialized || !CanEnterConsentFlow(logError: false)) return privacy.HasConsentStatusStored ? privacy.Regulation : DEFAULT_PRIVACY_REGULATION;
        return kit!.Variant switch
        {
            ConsentVariant.TCF => DataPrivacyRegulation.TCF,
            ConsentVariant.CCPA => DataPrivacyRegulation.CCPA,
            _ => DEFAULT_PRIVACY_REGULATION,
        };
    }

    public bool RegulationIs(DataPrivacyRegulation regulation) => GetRegulation() == regulation;
    public bool GetHasConsent(string serviceId) => privacy.GetConsentStatus(serviceId);
    public bool GetHasConsentOrRegulation(string serviceId, DataPrivacyRegulation regulation) => GetHasConsent(serviceId) || RegulationIs(regulation);
    /// <summary>
    /// Under GDPR, which is also the fallback of GetRegulation, this is false.
    /// </summary>
    public bool GetCanModifySettings() => GetRegulation() is DataPrivacyRegulation.CCPA or DataPrivacyRegulation.TCF;

    /// <summary>
    /// The order matters: the kit must be known to exist before its ids are read. One id or none
    /// passes, only both together are an obstacle.
    /// </summary>
    CMPError FindObstacle() =>
        IsEditor ? CMPError.CMPNotAvailabelInEditor
        : !appState.HasInternetConnection ? CMPError.NoInternet
        : kit is null ? CMPError.CMPNotAvailable
        : string.IsNullOrWhiteSpace(kit.SettingsId) || string.IsNullOrWhiteSpace(kit.RulesetId) ? CMPError.None
        : CMPError.CMPInvalidConfig;

    /// <summary>What fails here must not keep the player from his game: he is then asked at the next start.</summary>
    async Task TryAskAge(bool isFirstTimeInstall)
    {
        try
        {
            if (!IsEditor && ageGate.IsWanted(isFirstTimeInstall)) await ageGate.Ask();
        }
        catch (Exception e)
        {
            Error("The question for the age failed", e);
        }
    }

    /// <summary>
    /// Called only after CanEnterConsentFlow, which returns false without a kit; hence the kit!
    /// below. If Initialize fails, its message is logged and the flow goes on with NoResponse.
    /// </summary>
    IPromise<ConsentResponse?> CollectConsent()
    {
        kit!.RulesetId = appState.IsAndroid ? config.AndroidRulesetID : config.IOSRulesetID;
        return Promise.Create<bool, string>(kit.Initialize, e => e.Message)
            .Then(_ => isCMPStatusAvailable.Value = true, message => Error("Initialization Error: " + message))
            .Catch(Return.False)
            .ThenConditionally(AskForConsent, NoResponse);
    }

    IPromise<ConsentResponse?> AskForConsent()
    {
        milestones.PublishDataPrivacyPromptOpenedEvent();
        kit!.FullScreen = false;
        // Set when the answer arrives, not when the panel opens.
        return Promise.Create<ConsentResponse>(resolver => kit.ShowPanel(resolver.Resolve)).Then(_ => IsCMPPanelShown = true);
    }

    static IPromise<ConsentResponse?> NoResponse() => Promise.Resolve<ConsentResponse?>(null);

    /// <returns>Resolved when the answer is stored. Without one the last stays.</returns>
    IPromise ProcessConsentResponse(ConsentResponse? response)
    {
        if (response is not null)
            return Read(response).Then(processed => privacy.SetConsentStatus(
                processed.Regulation, processed.Consents, processed.HasConsentPBPersonalizedContent));
        // Without an answer the defaults are written only if nothing readable is stored, so a
        // failed start never overwrites an earlier choice.
        if (!privacy.HasConsentStatusStored)
            privacy.SetConsentStatus(DEFAULT_PRIVACY_REGULATION, CreateDefaultConsents(privacy.DefaultConsentStatus, []), privacy.DefaultConsentStatus);
        return Promise.Resolve();
    }

    /// <summary>
    /// Runs after the answer is stored. The closing is reported only if there was a response, so it
    /// pairs with the opening reported in AskForConsent.
    /// </summary>
    void OnConsentFlowCompleted(ConsentResponse? response)
    {
        if (response is not null) milestones.PublishDataPrivacyPromptClosedEvent();
        metadata.AllowGeoClientCall();
        metadata.SetAllowIncompleteMetadata(false);
    }

    /// <summary>
    /// Granular keeps the answer given for each service; the other interactions give one value to
    /// all configured services. If a Granular answer lacks the purpose sought, FirstOrDefault
    /// yields a tuple whose Consent is null, and DefaultConsentStatus takes its place.
    /// </summary>
    IPromise<ProcessedResponse> Read(ConsentResponse response) => AllowsPersonalContent(response.Interaction).ThenSelect(allows => new ProcessedResponse(
        GetRegulation(), response.Interaction == ConsentInteraction.Granular
            ? [.. response.Services.Select(service => new ServiceConsentStatusDto(service.TemplateId, service.HasConsent))]
            : CreateDefaultConsents(allows, response.Services), allows));

    /// <summary>Only whoever answers one by one may think of it otherwise than of the rest.</summary>
    IPromise<bool> AllowsPersonalContent(ConsentInteraction interaction) => interaction switch
    {
        ConsentInteraction.AcceptAll => Promise.Resolve(true),
        ConsentInteraction.DenyAll => Promise.Resolve(false),
        ConsentInteraction.None => Promise.Resolve(privacy.DefaultConsentStatus),
        ConsentInteraction.Granular => Promise.Create<IReadOnlyList<(int Id, bool? Consent)>>(resolver => kit!.GetPurposes(resolver.Resolve))
            .ThenSelect(purposes => purposes.FirstOrDefault(purpose => purpose.Id == TCFPurposeId_PBPersonalizedDataConsent).Consent
                ?? privacy.DefaultConsentStatus),
        _ => throw new IncompleteEnumHandlerException<ConsentInteraction>(interaction),
    };

    ServiceConsentStatusDto[] CreateDefaultConsents(bool defaultConsentStatus, IReadOnlyList<ServiceConsent> services)
    {
        string[] configured = [config.AdMediationKit, config.AttributionKit, config.Facebook, config.TelemetryKit, config.CampaignLift];
        // Keyed by id, so that an id that is configured twice, or is both configured and
        // essential, yields one record.
        var consents = new Dictionary<string, bool>();
        foreach (var id in configured.Where(id => !string.IsNullOrEmpty(id))) consents[id] = defaultConsentStatus;
        // Comes second to overwrite the value from above: with "a" and "b" configured, a default
        // of false and "b" essential, the result is "a" false and "b" true.
        foreach (var service in services.Where(service => service.IsEssential)) consents[service.TemplateId] = true;
        return [.. consents.Select(consent => new ServiceConsentStatusDto(consent.Key, consent.Value))];
    }

    void Error(string message, Exception? e = null) => logger.Log(LogLevel.Error, "[DATA PRIVACY] " + message, e, null);

    readonly record struct ProcessedResponse(
        DataPrivacyRegulation Regulation, IReadOnlyList<ServiceConsentStatusDto> Consents, bool HasConsentPBPersonalizedContent);
}
