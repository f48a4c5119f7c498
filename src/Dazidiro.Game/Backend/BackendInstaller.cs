/*
 * Registers the backend's services with the container, in two steps. BackendProjectInstaller binds
 * what does not need a connection, among it the integration options read from a config file.
 * PombrookIntegrationInstaller needs a BackendConnection, builds the client's PBOptions from it
 * and from what is known about build, device and profile, and then binds the client, accounts,
 * server time, cloud save and local notifications. The options also decide which class starts the
 * client.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Backend;

/// <summary>For the whole run, as everybody asks whether there is a network.</summary>
public sealed class BackendProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ServiceReachability>().Replace();
        binder.Bind<PBStorage>();
        binder.Bind<AbTestSaveGameStateStorage>();
        binder.Bind<PombrookTargetProvider>().Eager();
        // The config file is read while the bindings are installed, so a missing or broken file
        // shows here and not at first use.
        binder.Instance(ConfigFile.Read<PBClientIntegrationOptions>());
    }
}

/// <summary>The client of the live-operations service, and what starts it. It needs a <see cref="BackendConnection"/>.</summary>
public sealed class PombrookIntegrationInstaller(
    BackendConnection connection, IPBClientIntegrationOptions options, IBuildInfoProvider buildInfo, IApplicationPlatformService phone, ProfileFolder profile)
    : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Built once from the connection as it is at this moment: address, key, salt and
        // iterations are read now, so another connection needs another install.
        binder.Instance(new PBOptions
        {
            Environment = PBOptions.AutoEnv(buildInfo),
            Routes = new(connection.Address, connection.ApiKey),
            AuthSalt = connection.AuthSalt,
            HashIterations = connection.HashIterations,
            GameId = buildInfo.BundleIdentifier,
            Version = buildInfo.Version,
            Platform = phone.IsIos ? PBPlatform.ios : PBPlatform.android, // the service knows phones only, so a computer passes for one
            TimeoutSeconds = 20,
            DataCacheDir = profile.File("PBCache"),
            DataCacheInMemoryOnly = options.DataCacheInMemoryOnly,
        });
        binder.Bind<PBLog>();
        binder.Bind<PBLoggerProxy>();
        binder.Bind<DataPlatformRelay>();
        binder.Bind<PombrookLogForwarder>().Eager();
        binder.Bind<PBDebug>();
        binder.Bind<PBEnv>();
        binder.Bind<RequestFactory>();
        binder.Bind<PombrookAPI>();

        binder.Bind<AccountLinker>();
        binder.Bind<DataPrivacySynchronizer>();
        binder.Bind<LoginReports>();
        binder.Bind<AccountService>();
        binder.Bind<DevicePlatformAuthAvailability>();
        binder.Bind<DummyPlatformAuthConnection>();
        binder.Bind<DevicePlatformAuthService>();
        binder.Bind<DurnhalIdReconciliationService>();
        binder.Bind<SilentSignIn>();
        binder.Bind<ServerTimeService>();
        binder.Bind<ServerTimeBroadcastService>();
        binder.Bind<CertainPast>();
        binder.Instance(ConfigFile.Read<ServerTimeValidationConfig>());
        binder.Bind<ServerConnectionAvailabilityModel>();
        binder.Bind<ServerDeltaTimeProvider>();
        binder.Bind<ServerCountdownTimer.Factory>();
        binder.Bind<RemoteDataOrchestrator>();
        binder.Bind<PlayerConfiguration>();
        // Installed together with the client, so the cloud save's root services live as long as
        // the bindings around them.
        binder.Install<CloudSaveRootInstaller>();
        binder.Bind<ConstantConditionInterpreter.Factory>();
        binder.Bind<ConditionsFactory>();
        binder.Bind<LocalNotificationsLocalizer>();
        binder.Bind<LocalNotificationDtoFactory>();
        binder.Bind<LocalNotificationsCache>();
        binder.Bind<LocalNotificationsScheduler>();
        binder.Bind<LocalNotificationsService>();
        // Just one of the two starters is bound: InitType.Auto takes PBAutoInitStrategy, any other
        // value takes PombrookInitializer. Code that asks for one of them by its class has to
        // match this setting.
        if (options.InitType == InitType.Auto) binder.Bind<PBAutoInitStrategy>();
        else binder.Bind<PombrookInitializer>();
        binder.Bind<PombrookInitializationPanel>();
    }
}
