/*
 * Binds the service that changes levels and the provider that follows its level id.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public sealed class LevelManagementInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<LevelManagementService>();
        binder.Bind<LevelIdProvider>();
    }
}
