/*
 * Binds box data and model, the latter eagerly, since its constructor starts listening for new
 * boxes.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

/// <summary>Game context.</summary>
public sealed class GachaInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<GachaDataProvider>();
        binder.Bind<GachaModel>().Eager();
    }
}
