/*
 * Binds the parts of the station panel, from a visual config read as soon as the bindings are
 * installed to the panel's controller and view, and the controller of the signs, which alone is
 * eager.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard.</summary>
public sealed class StationUpgradeInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<StationFrictionComponentVisualConfig>());
        binder.Bind<StationPositionProvider>();
        binder.Bind<StationVisualsResolver>();
        binder.Bind<StationUpgradePanelModel>();
        binder.Bind<UpgradeSectionServices>();
        binder.Bind<TruckStatsTooltipController>();
        binder.BindPanel<StationUpgradePanelController, StationUpgradePanelView>();
        binder.Bind<StationSignsController>().Eager();
    }
}
