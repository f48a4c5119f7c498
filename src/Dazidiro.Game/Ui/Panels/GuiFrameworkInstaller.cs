/*
 * Binds the panel service with what panel controllers take from their context, and offers
 * BindPanel to other installers.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class GuiFrameworkInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<PanelManagementService>();
        binder.Bind<PanelControllerDependenciesProvider>().PerContext();
        binder.Bind<GenericFeedbackPanelService>();
    }
}

public static class PanelBinderExtensions
{
    /// <summary>A screen: its controller registers it when the context starts.</summary>
    public static void BindPanel<TController, TView>(this Binder binder) where TController : PanelController<TView> where TView : PanelView
    {
        binder.BindViewFactory<TView>();
        // The constructor of the controller does the registering; made only on demand, its panel
        // would be unknown to OpenPanel.
        binder.Bind<TController>().Eager();
    }
}
