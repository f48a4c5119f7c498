/*
 * Shows the station that the model has selected and reports back when the panel closes.
 * InitializeView builds the sections once and subscribes to the model. From then on each update
 * signal runs UpdatePanel, which drops the bindings to the previous station and binds the
 * sections, heading and picture to the new one. Closing passes through OnClosing and then OnClose,
 * and the model counts on that order.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>The core of the game: tap a station, spend cash on it, see it get better.</summary>
public sealed class StationUpgradePanelController : PanelController<StationUpgradePanelView>, IInitializable
{
    readonly IStationUpgradePanelModel model;
    readonly IInputModel input;
    readonly CustomFactory factory;
    readonly IStationVisualsResolver visuals;
    readonly IReadOnlyReactiveProperty<bool> hasWorkers;
    /// <summary>
    /// Holds the subscriptions to the station on show. It is emptied at each update and on closing,
    /// while Disposer keeps those that last as long as the controller.
    /// </summary>
    readonly ICustomLifecycle stationLifecycle;
    Action<IStationModel, IDisposer>[] sections = [];
    StatsSummaryComponentController summary = null!;
    StationManagerComponentController manager = null!;
    StationHUDComponentController hud = null!;

    public StationUpgradePanelController(
        IViewFactory<StationUpgradePanelView> views, IPanelControllerDependenciesProvider dependencies, IStationUpgradePanelModel model, IInputModel input,
        CustomFactory factory, IStationVisualsResolver visuals, IFeatureUnlockCollectionModel features)
        : base(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false)
    {
        this.model = model;
        this.input = input;
        this.factory = factory;
        this.visuals = visuals;
        hasWorkers = features[FeatureId.Workers].IsUnlocked;
        stationLifecycle = CustomLifecycle.Create(Disposer);
        model.OnOpenPanel.Subscribe(Open).AddTo(Disposer);
    }

    /// <summary>Made with the level, so that the first tap is answered at once.</summary>
    public void Initialize() => View.Active = false;

    protected override void InitializeView()
    {
        factory.Create<SwipeUpgradePanelController>(model, View);
        manager = factory.Create<StationManagerComponentController>(View.StationManagerComponent);
        hud = factory.Create<StationHUDComponentController>(View.StationHUDComponentView);
        sections =
        [
            factory.Create<StationUnlockComponentController>(View.StationUnlockComponent).UpdateComponent,
            manager.UpdateComponent,
            factory.Create<StationStatsUpgradeComponentController>(View.MainStatsUpgradeComponent).UpdateComponent,
            factory.Create<FrictionStatsUpgradeComponentController>(View.FrictionStatsUpgradeComponent, View.StationManagerComponent).UpdateComponent,
            factory.Create<RecycleUpgradeComponentController>(View.RecycleUpgradeComponent).UpdateComponent,
            factory.Create<GarageUpgradeComponentController>(View.GarageUpgradeComponent).UpdateComponent,
            factory.Create<StationMilestoneRewardComponentController>(View.MilestoneRewardComponentView).UpdateComponent,
            hud.UpdateComponent,
        ];
        summary = factory.Create<StatsSummaryComponentController>(View.StatsSummaryComponent, model);
        // The model sends its update before its open signal, and a Subject repeats nothing for
        // latecomers, so this must be subscribed before the first station is selected.
        model.OnUpdatePanel.Subscribe(UpdatePanel).AddTo(Disposer);
        LocalizationService.FollowLanguage(UpdatePanel).AddTo(Disposer);
        hasWorkers.Subscribe(value => View.HasWorkers = value).AddTo(Disposer);
        // This subscription outlives each closing, so it has to check for itself that the panel is
        // showing.
        input.OnClick.Where(_ => View.IsActive && input.IsPointerOverNothing).Subscribe(() => Close()).AddTo(Disposer);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // From here on the model only remembers a station that is asked for, until OnClose.
        model.OnClosing();
    }

    protected override void OnClose()
    {
        // Cuts the ties to the station first, so that its later changes no longer write to a
        // closed panel.
        stationLifecycle.Reset();
        manager.OnPanelClose();
        hud.OnPanelClose();
        model.OnClose(); // last: another station may wait for it, and opens at once
    }

    void UpdatePanel()
    {
        // Without this the previous station would go on writing to the same views after a swipe.
        stationLifecycle.Reset();
        // Nothing is selected while the panel is closed, and a change of language can still lead
        // here. The views then keep what they had.
        if (model.SelectedStation is not { } station) return;
        foreach (var update in sections) update(station, stationLifecycle);
        View.HeaderText.Text = station.Name;
        View.CanSwipe = model.CanSwipe;
        var colors = ManagerCardVisualsResolver.GetColors(station.StationType);
        View.HeadingColors.SetColors(colors.TopLeft, colors.BottomLeft);
        View.StationIconImage.Key = station is GarageStationModel garage
            ? TruckArchetypeIconConfig.GetIcon(garage.GarageArchetype) : ManagerCardVisualsResolver.GetFactionSprite(station.StationType);

        // A workshop has its own line.
        var isUnlocked = station.UnlockModel.IsUnlocked;
        isUnlocked.Subscribe(value => summary.IsActive = value && station.StationType != StationType.Recycle).AddTo(stationLifecycle);
        // A locked station shows its picture. An unlocked one shows it only if workers are
        // unlocked as a feature and this station has no workers of its own; before that feature is
        // unlocked, the picture stays hidden.
        isUnlocked.CombineLatest(hasWorkers).Subscribe((isUnlocked, hasWorkers) =>
            View.Showcase.Active = !isUnlocked || hasWorkers && station.WorkersModel is null).AddTo(stationLifecycle);
        // The level is only a trigger here: GetIconSprite reads the current one itself, so the
        // picture follows each upgrade. An unlocked garage shows its truck instead.
        isUnlocked.CombineLatest(station.Level).Subscribe((isUnlocked, _) =>
            View.Showcase.Key = isUnlocked && station is GarageStationModel garage ? PictureKeys.Truck(garage.GarageArchetype, garage.Id)
                : visuals.GetIconSprite(station)).AddTo(stationLifecycle);
    }
}
