/*
 * Binds the general event bus and the one for scene switches.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

public sealed class EventsProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EventBus>();
        binder.Bind<ScenesEventBus>();
    }
}
