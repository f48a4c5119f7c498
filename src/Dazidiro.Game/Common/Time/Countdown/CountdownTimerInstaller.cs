/*
 * Binds the four time providers and the factory that chooses among them; a further TimeBaseType
 * needs its provider bound as well.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

public sealed class CountdownTimerInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ScaledEngineTimeProvider>();
        binder.Bind<UnscaledEngineTimeProvider>();
        binder.Bind<RealTimeEngineTimeProvider>();
        binder.Bind<VirtualGameTimeProvider>();
        binder.Bind<CountdownTimerFactory>();
    }
}
