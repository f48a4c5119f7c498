using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>
/// The whole game, for the program and for tests: what lives as long as the process. The first scene then starts by
/// itself. In this and the other scenes' installers a feature joins with one line; the order of the lines is that of
/// construction, of callbacks and of the end.
/// </summary>
public sealed class ProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<BackendProjectInstaller>();
        binder.Install<CommonProjectInstaller>();
        binder.Install<CrashReportingInstaller>();
        binder.Install<LocalizationProjectInstaller>();
        binder.Bind<CrossContextMessageScheduler>();
        binder.Install<BuildInfoInstaller>();
        binder.Install<GameLoadingInstaller>();
        binder.Install<DataPlatformClientInstaller>();
        binder.Install<AdsProjectInstaller>();
        binder.Bind<CameraViewPool>();
        binder.Bind<CloseGameService>();
        binder.Bind<HideUIModel>();
        binder.Bind<HideUIView>();
        binder.Install<BalanceProjectInstaller>();
        binder.Install<SceneManagementProjectInstaller>();
    }
}
