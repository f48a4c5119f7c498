/*
 * Binds the loading screen, the metrics of the start and the launch tracking; the view is offered
 * by its interface alone.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public sealed class GameLoadingInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<LoadingScreenView>().Only<ILoadingScreenView>();
        binder.Bind<LoadingScreenModel>();
        binder.Bind<AppStartMetricsProvider>();
        binder.Bind<GameLaunchProgressEventBus>();
        binder.Bind<GameLaunchProcessTracker>();
    }
}
