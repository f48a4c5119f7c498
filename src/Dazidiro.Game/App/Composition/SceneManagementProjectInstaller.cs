/*
 * Binds scene management for the whole process, including GlobalInstallationState, whose record of
 * completed installers must outlast the scenes it describes.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.App;

public sealed class SceneManagementProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<GlobalInstallationState>();
        binder.Bind<SceneManager>().Order(1000);
        binder.Bind<SceneManagementService>();
        binder.Bind<SceneSwitchTrackingService>();
    }
}
