using System.Reactive.Concurrency;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>
/// What every feature stands on, first in the project context: the log, the context's scope, the frame as streams, the
/// clocks and timers, chance, the preferences. The preferences need an <see cref="IBuildInfoProvider"/>.
/// </summary>
public sealed class CommonProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<LoggingInstaller>();
        binder.BindDisposers(DisposerType.Project);
        binder.Bind<RivuletDispatcher>();
        binder.Instance(MainThread.Scheduler).Only<IScheduler>();
        binder.Install<EventsProjectInstaller>();
        binder.Bind<GameLifecycleEventBus>();
        binder.Bind<PlayerPrefsStorage>();
        binder.Bind<PlayerPrefsService>();
        binder.Bind<NetworkConnectionProvider>();
        binder.Bind<DebugRandomRangeProvider>();
        binder.Bind<RandomGeneratorFactory>();
        binder.Install<CountdownTimerInstaller>();
        binder.Install<TimeManagementProjectInstaller>();
        binder.Bind<ClientInfoService>();
        binder.Bind<RuntimePlatformService>();
        binder.Bind<ApplicationPlatformService>();
        binder.Bind<NativeDeviceId>();
        binder.Bind<AppStoreHelper>();
    }
}
