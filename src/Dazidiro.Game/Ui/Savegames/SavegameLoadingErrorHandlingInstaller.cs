using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>For the root context, since there may be no savegame to go further with.</summary>
public sealed class SavegameLoadingErrorHandlingInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.BindPanel<SavegameLoadingErrorPanelController, SavegameLoadingErrorPanelView>();
}
