/*
 * Registers the expand controller as transient, because each one holds a single view, and the
 * tooltip controller's factory.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

public sealed class UIComponentInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ExpandComponentController>().Transient();
        binder.Bind<TooltipComponentController.Factory>();
    }
}
