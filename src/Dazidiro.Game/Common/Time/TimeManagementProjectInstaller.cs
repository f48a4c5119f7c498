/*
 * Binds DebugTimeService into the container of whoever runs this installer.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

public sealed class TimeManagementProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<DebugTimeService>();
}
