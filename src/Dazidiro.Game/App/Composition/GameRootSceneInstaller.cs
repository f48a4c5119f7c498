/*
 * Composes the services of the root scene, which stay while savegames come and go. The base class
 * calls InstallBindingsInternal after binding the disposers and the load profiler, and records the
 * installer as completed once it returns. Line order is construction order, so a service belongs
 * below those it builds on.
 */
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Cheats;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Help;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>Services that outlive a savegame: files, backend, panels, sound.</summary>
public sealed class GameRootSceneInstaller(GlobalInstallationState installationState)
    : AbstractSceneMonoInstaller<GameRootSceneInstaller>(SceneId.GameRootScene, installationState)
{
    protected override void InstallBindingsInternal(Binder binder)
    {
        binder.Install<GuiFrameworkInstaller>();
        binder.Install<AudioServiceInstaller>();
        binder.Install<BackButtonInstaller>();
        binder.Install<AnalyticsMetadataInstaller>();
        binder.Install<ApplicationSessionInstaller>();
        binder.Bind<LevelSwitchAnalyticsEventBus>();
        binder.Install<SavegameServicesInstaller>();
        binder.Install<SavegameLoadingErrorHandlingInstaller>();
        binder.Install<HelpServiceInstaller>();
        binder.Install<PombrookIntegrationInstaller>();
        binder.Bind<RemoteConfigService>();
        binder.Install<RemoteContentInstaller>();
        // Stands below RemoteConfigService because the balance services need the remote
        // configuration, and RemoteBalanceService among them is bound as eager.
        binder.Install<BalanceServiceInstaller>();
        binder.Install<TelemetryKitServiceInstaller>();
        binder.Install<AdsServiceInstaller>();
        binder.Install<AnalyticsInstaller>();
        binder.Install<RemoteShopServiceInstaller>();
        binder.Install<DebugConsoleInstaller>();
        // Its order stays one below the 1001 that the base class gives SceneLoadProfiler.
        binder.Bind<GameRootSceneInitializer>().Order(1000);
    }
}
