/*
 * Binds the chain's figures, the station cards, the picture preparation and the panel with its
 * view, which take each other through their constructors.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Context of a junkyard.</summary>
public sealed class StatisticsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ChainFlow>();
        binder.Bind<StatisticsStationComponentController>();
        binder.Bind<StatisticsPictures>();
        binder.BindPanel<StatisticsPanelController, StatisticsPanelView>();
    }
}
