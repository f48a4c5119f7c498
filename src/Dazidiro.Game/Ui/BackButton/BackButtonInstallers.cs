/*
 * Splits the Escape key in two: the service that reads it is bound once at the root, the model
 * that answers it and the panel it opens are bound per level.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>For the root context.</summary>
public sealed class BackButtonInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<BackButtonService>();
}

public sealed class BackButtonLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindPanel<CloseGameConfirmPanelController, CloseGameConfirmPanelView>();
        binder.Bind<BackButtonModel>();
    }
}
