/*
 * Binds the helper that sets the insets and the overlay that shows them.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>For a level's context.</summary>
public sealed class SafeAreaInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SafeAreaHelper>();
        binder.Bind<SafeAreaOverlayController>();
    }
}
