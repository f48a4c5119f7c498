/*
 * Writes the current stats of the panel's selection into a fixed set of tiles. UpdateComponent
 * runs when the panel updates or the language changes: it drops the subscriptions of the last run,
 * then switches each tile on or off and binds text, colour and jump to the stat listeners. The
 * subscriptions share one lifecycle, which is reset and used again.
 */
using System.Reactive.Linq;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Shows what the stats of the selected thing are now, and lets them jump when they grow.</summary>
public sealed class StatsSummaryComponentController
{
    readonly StatsSummaryComponentView view;
    readonly IUpgradePanelModel panelModel;
    readonly IStatListenerRegistry listeners;
    readonly IFeatureUnlockModel workers;
    readonly ICustomLifecycle lifecycle;

    public StatsSummaryComponentController(
        StatsSummaryComponentView view, IUpgradePanelModel panelModel, IStatListenerRegistry listeners, IFeatureUnlockCollectionModel features,
        IDisposer disposer)
    {
        this.view = view;
        this.panelModel = panelModel;
        this.listeners = listeners;
        workers = features[FeatureId.Workers];
        lifecycle = CustomLifecycle.Create(disposer);
        // Comes after the fields are set, as UpdateComponent reads them.
        LocalizationService.FollowLanguage(UpdateComponent).AddTo(disposer);
        panelModel.OnUpdatePanel.Subscribe(UpdateComponent).AddTo(disposer);
    }

    public bool IsActive { set => view.Active = value; }

    void UpdateComponent()
    {
        // Without this, tiles would go on following the stats of the former selection as well.
        lifecycle.Reset();
        var stats = panelModel.UpgradeableStats;
        for (var i = 0; i < view.Stats.Count; i++)
        {
            var row = view.Stats[i];
            // Tiles beyond the number of stats go dark, and so do worker stats until the feature
            // is unlocked. That is read once here, not followed.
            row.Container.Active = i < stats.Count && (!stats[i].IsFriction || workers.IsUnlocked.Value);
            if (!row.Container.Active) continue;
            var (type, id) = (stats[i].StatType, stats[i].CurrentStatId);
            row.Label.Text = LocalizationService.GetStationStatLabel(type, stats[i].IsFriction);

            var current = listeners.RegisterListener(id).ValueOrZero();
            var boost = listeners.RegisterListener(new(id.OwnerType, id.OwnerId, id.StatName, StatCategories.Shared.Boost)).ValueOrZero();
            current.Subscribe(value => row.Text.Text = LocalizationService.StatAmount(value, type, isAdded: false)).AddTo(lifecycle);
            // Zero is tested first, so a stat of 0 is marked bad even with a boost. A value of 12
            // with a boost above 0 is marked good, and without one it keeps the normal ink.
            current.CombineLatest(boost, (now, boosted) => now == 0 ? UiStyle.Bad : boosted > 0 ? UiStyle.Good : UiStyle.Ink)
                .DistinctUntilChanged().Subscribe(color => row.Text.Style = row.Text.Style with { Color = color }).AddTo(lifecycle);
            current.RegisterIncrease().SubscribeBlind(row.AnimateChange).AddTo(lifecycle);
        }
    }
}
