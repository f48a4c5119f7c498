using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

public sealed class TimeManagementProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
#if DEBUG
        binder.Bind<DebugTimeService>();
#else
        binder.Bind<TimeService>();
#endif
    }
}
