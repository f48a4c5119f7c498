using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>For the whole run: the client that notes events down and sends them, what each of them says, and the buses on which they come.</summary>
public sealed class DataPlatformClientInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ClientMetadata>();
        binder.Bind<DeviceMetadata>();
        binder.Bind<ProgressMetadataService>();
        binder.Bind<DataPlatformEventBus>();
        binder.Bind<ProgressionMilestoneEventBus>();
        binder.Bind<EconomyTransactionEventBus>();
        binder.Bind<MarketingEventBus>();
        binder.Bind<PlaytimeEventBus>();
        binder.Bind<TutorialEventBus>();
        binder.Install<DataPlatformInstaller>();
        binder.Bind<ClientAbTestingService>();
    }
}

sealed class DataPlatformInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<DataPlatformConfig>());
        binder.Instance(ConfigFile.Read<DataPlatformEndpointConfig>());
        binder.Bind<NotesPermission>();
        binder.Bind<DataPlatformConnectivityProvider>();
        binder.Bind<EndpointFetcher>();
        binder.Bind<ConnectivityMetaData>();
        binder.Bind<InstallationDataStore>();
        binder.Bind<StorageStats>();
        binder.Bind<FPSProvider>();
        binder.Bind<IpLookupGeoClient>();
        binder.Bind<GeoLocationProvider>();
        binder.Bind<MetadataModel>();
        binder.Bind<RetryExponential>();
        binder.Bind<EventHubClient>();
        binder.Bind<EventCache>();
        binder.Bind<SequenceNumberFile>(); // ends after the cache, which writes its last events then
        binder.Bind<DataPlatformEventQueue>();
        binder.Bind<DataPlatformSdk>().Only<DataPlatformSdk>();
        binder.Bind<PermittedDataPlatform>();
    }
}

/// <summary>Project context, right after the log: errors are heard from the first one on.</summary>
public sealed class CrashReportingInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CrashRecords>();
        binder.Bind<OwnTelemetryKit>();
        binder.Bind<CrashReportingAdapter>();
        binder.Bind<CrashReportingLogger>();
    }
}

/// <summary>Root context: from here on events reach all who want them. Of those who pay for advertisements the first in order is the kit.</summary>
public sealed class AnalyticsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<AnalyticsReceivers>();
        binder.Bind<AnalyticsService>();
        binder.Bind<DataPlatformAnalyticsProvider>();
        binder.Bind<AppStartAnalyticsService>();
    }
}

/// <summary>Root context, before whoever reports a session: the report says when it began.</summary>
public sealed class AnalyticsMetadataInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SessionMetadata>();
        binder.Bind<MetadataRegistrationModel>().Eager();
    }
}

/// <summary>Root context.</summary>
public sealed class TelemetryKitServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TelemetryKitService>();
        binder.Bind<TelemetryKitAnalyticsProvider>();
        binder.Bind<CrashReportingInitializationService>();
    }
}

/// <summary>Game context.</summary>
public sealed class AnalyticEventGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EconomyTransactionPayloadFactory>();
        binder.Bind<UiInteractionPayloadRegistry>();
        binder.Bind<UiInteractionPayloadFactory>();
        binder.Bind<RewardedVideoContextFactory>();
        binder.Bind<PremiumCurrencyAnalyticsService>();
        binder.Bind<CrashNotice>();
    }
}

/// <summary>Game context: what is counted for the whole life of a savegame.</summary>
public sealed class PlayerStatisticsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<MarketingPlaytimeThresholdsConfig>());
        binder.Bind<SavegameSessions>();
        binder.Bind<PlayerStatisticsModel>();
        binder.Bind<TotalTimePlayedAnalyticService>();
    }
}

/// <summary>Any junkyard.</summary>
public sealed class AnalyticEventLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<ProgressionEventFactory>();
}

/// <summary>A junkyard of the main progression.</summary>
public sealed class AnalyticEventMainProgressionLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MarketingProgressionEventModel>();
        binder.Bind<ProgressionEventModel>();
        binder.Bind<PredictionReport>();
    }
}

/// <summary>A street of the city.</summary>
public sealed class AnalyticEventCityCleanupInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CityCleanupProgressionEventFactory>();
        binder.Bind<CityCleanupProgressionEventModel>();
    }
}
