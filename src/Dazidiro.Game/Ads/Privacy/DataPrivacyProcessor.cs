using Dazidiro.Analytics;

namespace Dazidiro.Ads;

public sealed class DataPrivacyProcessor(
    IDataPrivacyService privacy, IDataPrivacyMilestones milestones, IDataPrivacyConfig config, IDataPrivacyAppState appState, AgeGate ageGate,
    IMetadataModel metadata, ILogger logger, IDisposer disposer, IConsentKit? kit = null) : IDataPrivacyProcessor
{
    /// <summary>The law's number for content that is chosen for the player.</summary>
    const int TCFPurposeId_PBPersonalizedDataConsent = 4;

    const DataPrivacyRegulation DEFAULT_PRIVACY_REGULATION = DataPrivacyRegulation.GDPR;

    readonly ReactiveProperty<bool> isCMPStatusAvailable = new ReactiveProperty<bool>(kit is { IsInitialized: true }).AddTo(disposer);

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
        var complete = Once(onComplete);
        try
        {
            metadata.SetAllowIncompleteMetadata(true);
            await TryAskAge(isFirstTimeInstall);
            if (CanEnterConsentFlow(logError: true)) await CollectConsent(complete);
            else await OnConsentFlowCompleted(null, complete);
        }
        catch (Exception e)
        {
            Error("The game starts without an answer", e);
            complete();
        }
    }

    public void ShowConsentPanel(Action? onComplete)
    {
        if (kit is not null) Show().Forget();

        async Task Show() => await OnConsentFlowCompleted(await AskForConsent().ToTask(), onComplete);
    }

    public void SetDataEventsReady() => milestones.FlushEventsCache();

    public bool CanEnterConsentFlow(bool logError)
    {
        var error = FindObstacle();
        if (!logError) return error == CMPError.None;
        if (error == CMPError.CMPInvalidConfig) Error("Cannot access CMP: SettingsID and RulesetID are both set. You can only set one.");
        else if (error == CMPError.CMPNotAvailable) Error("Cannot access CMP: ConsentKit Instance is NULL");
        return error == CMPError.None;
    }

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
    public bool GetCanModifySettings() => GetRegulation() is DataPrivacyRegulation.CCPA or DataPrivacyRegulation.TCF;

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

    async Task CollectConsent(Action complete)
    {
        kit!.RulesetId = appState.IsAndroid ? config.AndroidRulesetID : config.IOSRulesetID;
        var response = await Promise.Create<bool, string>(kit.Initialize, e => e.Message)
            .Then(_ => isCMPStatusAvailable.Value = true, message => Error("Initialization Error: " + message))
            .Catch(Return.False)
            .ThenConditionally(AskForConsent, () => Promise.Resolve<ConsentResponse?>(null)).ToTask();
        await OnConsentFlowCompleted(response, complete);
    }

    IPromise<ConsentResponse?> AskForConsent()
    {
        milestones.PublishDataPrivacyPromptOpenedEvent();
        kit!.FullScreen = false;
        return Promise.Create<ConsentResponse>(resolver => kit.ShowPanel(resolver.Resolve)).Then(_ => IsCMPPanelShown = true);
    }

    async Task OnConsentFlowCompleted(ConsentResponse? response, Action? onComplete)
    {
        try
        {
            await ProcessConsentResponse(response);
            if (response is not null) milestones.PublishDataPrivacyPromptClosedEvent();
            metadata.AllowGeoClientCall();
            metadata.SetAllowIncompleteMetadata(false);
        }
        finally
        {
            onComplete?.Invoke();
        }
    }

    async Task ProcessConsentResponse(ConsentResponse? response)
    {
        if (response is not null)
        {
            var processed = await Read(response);
            privacy.SetConsentStatus(processed.Regulation, processed.Consents, processed.HasConsentPBPersonalizedContent);
        }
        else if (!privacy.HasConsentStatusStored)
            privacy.SetConsentStatus(DEFAULT_PRIVACY_REGULATION, CreateDefaultConsents(privacy.DefaultConsentStatus, []), privacy.DefaultConsentStatus);
    }

    async Task<ProcessedResponse> Read(ConsentResponse response)
    {
        var regulation = GetRegulation();
        return response.Interaction switch
        {
            ConsentInteraction.AcceptAll => new(regulation, CreateDefaultConsents(true, response.Services), true),
            ConsentInteraction.DenyAll => new(regulation, CreateDefaultConsents(false, response.Services), false),
            ConsentInteraction.Granular => new(
                regulation, [.. response.Services.Select(service => new ServiceConsentStatusDto(service.TemplateId, service.HasConsent))],
                await GetPersonalContentConsent()),
            ConsentInteraction.None => new(
                regulation, CreateDefaultConsents(privacy.DefaultConsentStatus, response.Services), privacy.DefaultConsentStatus),
            _ => throw new IncompleteEnumHandlerException<ConsentInteraction>(response.Interaction),
        };
    }

    Task<bool> GetPersonalContentConsent() => Promise.Create<IReadOnlyList<(int Id, bool? Consent)>>(resolver => kit!.GetPurposes(resolver.Resolve))
        .ThenSelect(purposes => purposes.FirstOrDefault(purpose => purpose.Id == TCFPurposeId_PBPersonalizedDataConsent).Consent
            ?? privacy.DefaultConsentStatus).ToTask();

    ServiceConsentStatusDto[] CreateDefaultConsents(bool defaultConsentStatus, IReadOnlyList<ServiceConsent> services)
    {
        string[] configured = [config.AdMediationKit, config.AttributionKit, config.Facebook, config.TelemetryKit, config.CampaignLift];
        var consents = new Dictionary<string, bool>();
        foreach (var id in configured.Where(id => !string.IsNullOrEmpty(id))) consents[id] = defaultConsentStatus;
        foreach (var service in services.Where(service => service.IsEssential)) consents[service.TemplateId] = true;
        return [.. consents.Select(consent => new ServiceConsentStatusDto(consent.Key, consent.Value))];
    }

    static Action Once(Action? action) => () =>
    {
        var pending = action;
        action = null;
        pending?.Invoke();
    };

    void Error(string message, Exception? e = null) => logger.Log(LogLevel.Error, "[DATA PRIVACY] " + message, e, null);

    readonly record struct ProcessedResponse(
        DataPrivacyRegulation Regulation, IReadOnlyList<ServiceConsentStatusDto> Consents, bool HasConsentPBPersonalizedContent);
}
