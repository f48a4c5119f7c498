/*
 * Binds the models, the manager cards and the panel with its controller that together make up the
 * income overview, so that they can be injected.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard.</summary>
public sealed class IncomeOverviewLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<IncomeOverviewPanelModel>();
        binder.Bind<IncomeManagerCards>();
        binder.BindPanel<IncomeOverviewPanelController, IncomeOverviewPanelView>();
        binder.Bind<IncomeBoostFloaterModel>();
    }
}
