using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

public sealed class GuiFrameworkInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<PanelManagementService>();
    }
}
