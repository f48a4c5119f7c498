/*
 * Connects the assignment panel with the selected garage and the player's classics. OnOpen
 * subscribes to the selection and builds a card for each unlocked classic, which
 * TruckAssignmentCardController then keeps up to date. Each newly selected garage goes through
 * OnStationSelected, which binds the upgrade section, the title, the stats and the forecourt to
 * it. Two lifecycles part what lasts until the panel closes from what lasts until the garage
 * changes, and OnClose empties both.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Levels;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Shows one garage after the other, and every classic that the player has.</summary>
public sealed class TruckAssignmentPanelController : PanelController<TruckAssignmentPanelView>
{
    readonly ITruckAssignmentPanelModel model;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly TruckAssignmentCardController cards;
    readonly IStatListenerRegistry listeners;
    readonly ITogglableFeature panelSwiping;
    readonly LevelWorld level;
    readonly CustomFactory factory;
    readonly ICustomLifecycle panelLifecycle, stationLifecycle;
    GarageUpgradeComponentController garageSection = null!;

    public TruckAssignmentPanelController(
        IViewFactory<TruckAssignmentPanelView> views, IPanelControllerDependenciesProvider dependencies, ITruckAssignmentPanelModel model,
        ISuperTruckCollectionModel superTrucks, TruckAssignmentCardController cards, IStatListenerRegistry listeners, ITogglableFeatureCollectionModel features,
        LevelWorld level, CustomFactory factory) : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        (this.model, this.superTrucks, this.cards, this.listeners, this.level, this.factory) = (model, superTrucks, cards, listeners, level, factory);
        panelSwiping = features.GetTogglableFeature(TogglableFeatureId.PanelSwiping);
        // Both hang on the controller's Disposer but are reset and filled again many times before
        // that: this one at each closing, the other also at each change of garage.
        panelLifecycle = CustomLifecycle.Create(Disposer);
        stationLifecycle = CustomLifecycle.Create(Disposer);
    }

    protected override void InitializeView()
    {
        View.Colours = level.Plan.Palette;
        garageSection = factory.Create<GarageUpgradeComponentController>(View.GarageUpgradeComponentView);
        View.SwitchGarageLeftButton.OnClickAsObservable().Subscribe(model.SwitchToPreviousStation).AddTo(Disposer);
        View.SwitchGarageRightButton.OnClickAsObservable().Subscribe(model.SwitchToNextStation).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        panelSwiping.SetIsEnabled(false);
        model.SelectedStation.IfNotNull().Subscribe(OnStationSelected).AddTo(panelLifecycle);
        // Taken once per opening: a classic that is unlocked, or whose weight changes, while the
        // panel is open shows up or moves only at the next opening.
        foreach (var truck in superTrucks.Trucks.Value.Where(truck => truck.IsUnlocked.Value).OrderByDescending(truck => truck.OrderWeight.Value))
        {
            var view = View.ItemsContainer.Add(new TruckAssignmentCardView(truck.ToFace()) { Name = $"Classic.{truck.Id}" }).AddTo(panelLifecycle);
            cards.InitializeView(truck, view, panelLifecycle);
        }
    }

    protected override void OnClose()
    {
        panelLifecycle.Reset();
        stationLifecycle.Reset();
        panelSwiping.SetIsEnabled(true);
        // Trucks that were paused before their garage for the panel would otherwise go on standing
        // there after it has closed.
        model.UnpauseAllSuperTrucks();
    }

    void OnStationSelected(GarageStationModel garage)
    {
        // The same views serve one garage after the other. Without this, the former garage would
        // go on writing its stats and its classic into them.
        stationLifecycle.Reset();
        garageSection.UpdateComponent(garage, stationLifecycle);
        View.CurrentGarageText.Text = ((IStationModel)garage).Name;
        foreach (var view in View.StatViews)
            listeners.RegisterListener(new(StatOwner.GarageStation, garage.Id, view.Archetype.ToStatName(), StatCategories.Shared.Current)).ValueOrZero()
                .Subscribe(value => view.StatText = LocalizationService.StatAmount(value, view.Archetype.ToUpgradeableStatType(), isAdded: false))
                .AddTo(stationLifecycle);
        // Only the stat of the classic's own archetype gets a boost. Without a classic the
        // comparison is null against an archetype, so it fails for each view and clears them all.
        garage.AssignedSuperTruckModel.Subscribe(truck =>
        {
            View.ShowForecourt(garage.Id, truck?.Id ?? -1);
            foreach (var view in View.StatViews) view.Boost = truck?.TruckArchetype == view.Archetype ? cards.BoostOf(truck) : null;
        }).AddTo(stationLifecycle);
    }
}
