/*
 * Registers the investment panel with its controller, the HUD button that opens it and the show
 * that follows a purchase.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard.</summary>
public sealed class InvestmentsUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindPanel<InvestmentPanelController, InvestmentPanelView>();
        binder.BindHudButton<OpenInvestmentPanelButtonView>();
        binder.Bind<VisualProgressionShow>();
    }
}
