using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Savegames;

namespace Dazidiro.Analytics;

public interface ITelemetryKitService
{
    IReadOnlyReactiveProperty<bool> IsInitialized { get; }
}

/// <summary>Starts the kit for crashes and marketing events, and tells it what the player allows.</summary>
public sealed class TelemetryKitService(
    ITelemetryKit kit, ICrashReportingLogProvider crashReportingLogger, IDataPrivacyService privacy, IDataPrivacyConfig privacyConfig, ILogger logger,
    IDisposer disposer) : ITelemetryKitService, IInitializable
{
    readonly ReactiveProperty<bool> isInitialized = new ReactiveProperty<bool>(false).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsInitialized => isInitialized;

    public void Initialize() => Start().Forget();

    async Task Start()
    {
        if (await kit.CheckDependencies() is { } missing)
        {
            logger.Error("Could not resolve all TelemetryKit dependencies: {0}", missing);
            return;
        }
        privacy.OnPrivacyStateChanged.StartWith(Unit.Default).SubscribeBlind(UpdateConsent).AddTo(disposer);
        crashReportingLogger.SetIsInitialized(true);
        isInitialized.Value = true;
    }

    void UpdateConsent()
    {
        var isAllowed = privacy.GetConsentStatus(privacyConfig.TelemetryKit);
        kit.SetConsent(isAllowed, isAllowed, isAllowed, isAllowed);
    }
}

/// <summary>Reports say which game it was and where the player was in it. They name him by the id of his account, as support knows him.</summary>
public sealed class CrashReportingInitializationService(
    IAccountService account, CrashReportingAdapter adapter, ITelemetryKitService kit, IBuildInfoProvider buildInfo, ISceneManagementService scenes,
    ISavegameLoaderService savegames, IDisposer disposer) : IInitializable
{
    int loadedSavegames;

    public void Initialize() => kit.IsInitialized.IfTrue().SubscribeBlindOnce(() =>
    {
        adapter.SetCustomKey("Version", $"{buildInfo.Version} ({buildInfo.BuildNumber})");
        savegames.OnLoaded.Subscribe(() => adapter.SetCustomKey("Savegames", $"{++loadedSavegames}")).AddTo(disposer); // the second one came while it ran
        scenes.ActiveLevel.Subscribe(level => adapter.SetCustomKey("Level", level.ToString())).AddTo(disposer);
        account.OnIdChanged.StartWith(Unit.Default).SubscribeBlind(() => adapter.SetUserId(account.Id)).AddTo(disposer);
    }).AddTo(disposer);
}

public interface ITelemetryKitAnalyticsProvider : IMarketingAnalyticsProvider;

/// <summary>Marketing events, as soon as the kit has started; earlier ones are lost.</summary>
public sealed class TelemetryKitAnalyticsProvider(ITelemetryKitService service, ITelemetryKit kit) : ITelemetryKitAnalyticsProvider
{
    public void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload = null) =>
        TrackEvent(name, payload?.ToDictionary(entry => entry.Key, entry => (object)entry.Value) ?? []);

    /// <summary>The kit knows numbers with a point and long ones; everything else is text.</summary>
    public void TrackEvent(string name, IReadOnlyDictionary<string, object> payload)
    {
        if (service.IsInitialized.Value)
            kit.LogEvent(name, payload.ToDictionary(entry => entry.Key, entry => entry.Value is double or long ? entry.Value : $"{entry.Value}"));
    }
}
