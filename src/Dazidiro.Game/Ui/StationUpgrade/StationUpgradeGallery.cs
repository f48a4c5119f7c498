/*
 * Builds sample station panels from fixed values, without models or controllers. Entries pairs a
 * name with a function, so a panel is built when its function is called. Each builder starts from
 * Of, which switches the sections off, and then switches on and fills what its state needs. The
 * Fill helpers also write defaults, such as the milestone picture, so a builder that wants
 * something else has to set it after them.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The panel of a station, for each kind and state.</summary>
sealed class StationUpgradeGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("StationUpgrade.Locked", Locked),
        new("StationUpgrade.Crane", () => Crane(withWorkers: false)),
        new("StationUpgrade.Workers", () => Crane(withWorkers: true)),
        new("StationUpgrade.Workshop", Workshop),
        new("StationUpgrade.Garage", Garage),
    ];

    static StationUpgradePanelView Of(StationType kind, int id)
    {
        var view = new StationUpgradePanelView { HeaderText = { Text = LocalizationService.GetStationName(kind, id) } };
        var parts = new UiNode[]
        {
            view.StationUnlockComponent, view.StationManagerComponent, view.FrictionStatsUpgradeComponent, view.RecycleUpgradeComponent,
            view.StatsSummaryComponent, view.GarageUpgradeComponent, view.MainStatsUpgradeComponent, view.Showcase,
        };
        // A state therefore shows only the sections that it names, and a new section must join
        // this list or it appears in states that don't ask for it.
        foreach (var part in parts) part.Active = false;
        return view;
    }

    static StationUpgradePanelView Locked()
    {
        var view = Of(StationType.PickUp, 1);
        view.StationIconImage.Key = PictureKeys.Arrow;
        // The picture of the station is shown in this state alone; the others leave the showcase
        // off.
        view.StationUnlockComponent.Active = view.Showcase.Active = true;
        view.Showcase.Key = PictureKeys.Station(StationType.PickUp, 1, 1);
        view.StationUnlockComponent.TitleText.Text = LocalizationService.Localize("Panel.Upgrade.Unlock.Title");
        view.StationUnlockComponent.UnlockButton.Text = LocalizationService.CurrencyAmount(12_500);
        view.StationUnlockComponent.UnlockButton.Icon = PictureKeys.Currency(CurrencyType.Cash);
        return view;
    }

    static StationUpgradePanelView Crane(bool withWorkers)
    {
        var view = Of(StationType.PickUp, 0);
        view.StationIconImage.Key = PictureKeys.Arrow;
        FillMain(view, StationType.PickUp, "1.25M", (PictureKeys.Load, "+1.2/s"));
        view.StatsSummaryComponent.Active = true;
        // Without workers the second entry is null, and its tile is switched off just like the
        // third, for which no entry is passed.
        Fill(view.StatsSummaryComponent, ("Loading speed", "12.4/s"), withWorkers ? ("Worker speed", "3.1/s") : null);
        if (withWorkers) FillWorkers(view, StationType.PickUp);
        return view;
    }

    static StationUpgradePanelView Workshop()
    {
        var view = Of(StationType.Recycle, 0);
        view.StationIconImage.Key = PictureKeys.Flask;
        FillMain(view, StationType.Recycle, "840K", (PictureKeys.Coins, "+42"), (PictureKeys.Trash, "+3"));
        // Stands in the panel's own recycle section; the line of the workers is a separate view
        // inside their section and is filled below.
        FillLine(view.RecycleUpgradeComponent, "30", "12s", "460");
        FillWorkers(view, StationType.Recycle);
        // FillWorkers has just filled a gain, but a workshop shows the recycle line in its place,
        // as the live controller does.
        view.FrictionStatsUpgradeComponent.DeltasContainer.Active = false;
        // Must follow FillWorkers, which switches this line off.
        FillLine(view.FrictionStatsUpgradeComponent.RecycleUpgradeComponentView, "8", "12s", "120");
        return view;
    }

    static StationUpgradePanelView Garage()
    {
        var view = Of(StationType.Garage, 0);
        FillMain(view, StationType.Garage, "640", (PictureKeys.Load, "+2"));
        // Replaces the currency picture that FillMain has set, and so has to come after it. The
        // amount stays at "+1".
        view.MilestoneRewardComponentView.IconImage.Key = PictureKeys.Truck(TruckArchetype.Speedy, 0);
        view.StatsSummaryComponent.Active = view.GarageUpgradeComponent.Active = true;
        Fill(view.StatsSummaryComponent, ("Truck load", "24"), null);
        var trucks = view.GarageUpgradeComponent;
        trucks.TruckIconImage.Key = PictureKeys.Truck(TruckArchetype.Speedy, 0);
        (trucks.TrucksCountText.Text, trucks.MaxReachedContainer.Active) = ("×3", false);
        trucks.NextUnlockText.Text = LocalizationService.Localize("Panel.Upgrade.Trucks.NextUnlock", 12);
        return view;
    }

    static void FillMain(StationUpgradePanelView view, StationType kind, string cost, params (string Icon, string Gain)[] gains)
    {
        var main = view.MainStatsUpgradeComponent;
        main.Active = true;
        main.TitleText.Text = LocalizationService.StationUpgradeTitle(kind, isFriction: false);
        // The section takes the icon of its first gain, so at least one gain must be passed; an
        // empty list would throw here.
        main.IconImage.Key = gains[0].Icon;
        Fill(main, 18, 0.8f, cost, gains);
        (view.MilestoneRewardComponentView.IconImage.Key, view.MilestoneRewardComponentView.AmountText.Text) =
            (PictureKeys.Currency(CurrencyType.InvestmentCurrency), "+1");
    }

    static void FillWorkers(StationUpgradePanelView view, StationType kind)
    {
        view.HasWorkers = true;
        var workers = view.FrictionStatsUpgradeComponent;
        workers.Active = true;
        workers.TitleText.Text = LocalizationService.StationUpgradeTitle(kind, isFriction: true);
        // Gives the section a single gain, so its second delta is switched off.
        Fill(workers, 7, 0.6f, "96K", (PictureKeys.Load, "+0.4/s"));
        // Hidden for ordinary stations; Workshop switches it on again.
        workers.RecycleUpgradeComponentView.Active = false;
        workers.SetMilestoneReward(1);
        workers.AssignmentComponentView.SetWorkerAssignStateIcons(1, 2, 3, _ => 6);

        var manager = view.StationManagerComponent;
        manager.Active = manager.IsUnlocked = manager.CanUpgrade = true;
        (manager.LevelText.Text, manager.BoostText.Text, manager.StatIcon.Key) = ("4", "×2.5", PictureKeys.Load);
        manager.ManagerImage.Show(PictureKeys.Manager(0));
    }

    static void Fill(StatsUpgradeComponentView section, int level, float progress, string cost, params (string Icon, string Gain)[] gains)
    {
        (section.LevelSlider.Value, section.LevelSlider.Text, section.CostText.Text) = (progress, LocalizationService.Level(level), cost);
        // Goes by the slots of the view, not by the gains: with one gain the second slot hides,
        // and a third gain would be dropped, as there are two slots.
        for (var i = 0; i < section.Deltas.Count; i++)
        {
            section.Deltas[i].Active = i < gains.Length;
            if (i < gains.Length) (section.Deltas[i].IconImage.Key, section.Deltas[i].ValueText.Text) = gains[i];
        }
    }

    static void Fill(StatsSummaryComponentView summary, params (string Label, string Value)?[] stats)
    {
        for (var i = 0; i < summary.Stats.Count; i++)
        {
            // A missing entry and a null one are treated alike, so a caller may leave out the tail
            // or blank a tile in the middle.
            var stat = i < stats.Length ? stats[i] : null;
            summary.Stats[i].Container.Active = stat is not null;
            // The pattern matches only when there is a value; a hidden tile keeps its old texts.
            if (stat is var (label, value)) (summary.Stats[i].Label.Text, summary.Stats[i].Text.Text) = (label, value);
        }
    }

    /// <summary>
    /// Serves both recycle lines, that of the station and that of its workers, and switches the
    /// line on itself.
    /// </summary>
    static void FillLine(RecycleUpgradeComponentView line, string trash, string time, string output)
    {
        line.Active = true;
        (line.TrashText.Text, line.TimeText.Text, line.OutputText.Text) = (trash, time, output);
    }
}
