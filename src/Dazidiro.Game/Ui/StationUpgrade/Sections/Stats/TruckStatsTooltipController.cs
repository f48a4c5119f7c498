/*
 * Fills the tooltip of a garage: a title, and for each truck archetype in the view a row with
 * icon, label and value. Title, icons and labels are set once, while values and the mark follow
 * the garage until the disposer ends.
 */
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

public sealed class TruckStatsTooltipController(IStatListenerRegistry listeners)
{
    /// <summary>Fills it for a garage, until the scope ends. The stat that its classic makes better is marked.</summary>
    public void Show(TruckStatsTooltipView view, GarageStationModel stationModel, IDisposer disposer)
    {
        view.Title.Text = stationModel.GarageArchetype.Localize();
        foreach (var (archetype, row) in view.StatViews)
        {
            var (stat, type) = (archetype.ToStatName(), archetype.ToUpgradeableStatType());
            row.Icon.Key = TruckArchetypeIconConfig.GetIcon(archetype);
            row.Label.Text = LocalizationService.GetStatName(stat);
            // With no super truck assigned, classic is null and equals no archetype, so the rows
            // keep the plain gradient.
            stationModel.AssignedSuperTruckModel.Subscribe(classic => row.Gradient = classic?.TruckArchetype == archetype ? UiStyle.Amber : UiStyle.Row)
                .AddTo(disposer);
            listeners.RegisterListener(new(StatOwner.GarageStation, stationModel.Id, stat, StatCategories.Shared.Current)).ValueOrZero()
                .Subscribe(value => row.Value = LocalizationService.StatAmount(value, type, isAdded: false)).AddTo(disposer);
        }
    }
}
