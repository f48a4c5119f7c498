/*
 * Runs the section in which a station's workers are upgraded. UpdateComponent hides it, leaves it
 * hidden for a station without a WorkersModel, and otherwise shows it while both the workers
 * feature and the station are unlocked. The first time both hold, OnVisible ties bar, cost, reward
 * and button to the UpgradeModel and hands the station on to the assignment and recycle
 * controllers. Those bindings live in ComponentLifecycle, and presses of the button come back from
 * the base class to TryUpgrade.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>The workers of a station. The code calls their levels friction.</summary>
public sealed class FrictionStatsUpgradeComponentController : AbstractStatsUpgradeComponentController
{
    readonly FrictionStatsUpgradeComponentView view;
    readonly StationManagerComponentView managerView;
    readonly StationFrictionComponentVisualConfig look;
    readonly IUpgradeFloaterModel floaters;
    readonly IFeedbackBannerModel banner;
    readonly IFeatureUnlockModel workersFeature;
    readonly IInterstitialAdService commercials;
    readonly WorkerAssignmentComponentController assignment;
    readonly RecycleUpgradeComponentController recycleLine;

    /// <summary>
    /// The base constructor runs before this body and already ties the button to TryUpgrade. That
    /// method reads Station, which stays null until the first UpdateComponent.
    /// </summary>
    public FrictionStatsUpgradeComponentController(
        FrictionStatsUpgradeComponentView view, StationManagerComponentView managerView, UpgradeSectionServices services,
        StationFrictionComponentVisualConfig look, IUpgradeFloaterModel floaters, IFeatureUnlockCollectionModel features,
        IInterstitialAdService commercials, CustomFactory factory)
        : base(view, services, FloatersParticleLocation.StationFrictionButton)
    {
        this.view = view;
        this.managerView = managerView;
        this.look = look;
        this.floaters = floaters;
        this.commercials = commercials;
        banner = services.Banner;
        workersFeature = features[FeatureId.Workers];
        assignment = factory.Create<WorkerAssignmentComponentController>(view.AssignmentComponentView);
        recycleLine = factory.Create<RecycleUpgradeComponentController>(view.RecycleUpgradeComponentView);
    }

    public override void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        // Has to come first: it sets Station and ComponentLifecycle, which OnVisible uses, and
        // OnVisible can run before this method returns.
        base.UpdateComponent(station, stationLifecycle);
        view.Active = false;
        if (station.WorkersModel is null) return; // a garage
        var isVisible = workersFeature.IsUnlocked.CombineUsingAnd(station.UnlockModel.IsUnlocked).DistinctUntilChanged();
        isVisible.Subscribe(value => view.Active = value).AddTo(stationLifecycle);
        // Once per station shown: if the section hides and shows again, the bindings made the
        // first time still hold and must not be doubled.
        isVisible.IfTrue().SubscribeBlindOnce(OnVisible).AddTo(stationLifecycle);
    }

    protected override void TryUpgrade()
    {
        // A held button repeats, so this is asked anew each time. Without it the spark would fly
        // for an upgrade that can't be had.
        if (!Station.UpgradeModel.CanUpgradeFriction.Value) return;
        PlayUpgradeParticles();
        Station.UpgradeModel.TryUpgradeFriction();
    }

    protected override void ShowCantUpgradeFeedback() => banner.ShowBannerForCurrencyType(CurrencyType.Cash);

    void OnVisible()
    {
        var model = Station.UpgradeModel;
        model.CanUpgradeFriction.Subscribe(value => View.UpgradeButton.Interactable = value).AddTo(ComponentLifecycle);
        model.FrictionLevel.CombineLatest(model.FrictionMilestoneProgress, model.HasReachedMaxFrictionLevel)
            .Subscribe(SetProgressBar).AddTo(ComponentLifecycle);
        // Picks the last setting whose level has been reached. With settings from 10 and from 25,
        // level 12 takes the first of them; below 10 the bar is brown.
        model.FrictionLevel.Subscribe(level => View.LevelSlider.Fill = ProgressBarStyleConfig.GetStyleSetting(look.GetProgressBarStyle(level)).Fill)
            .AddTo(ComponentLifecycle);
        model.FrictionMilestoneReward.Subscribe(view.SetMilestoneReward).AddTo(ComponentLifecycle);
        model.FrictionUpgradeCost.Subscribe(SetCostText).AddTo(ComponentLifecycle);
        model.HasReachedMaxFrictionLevel.Subscribe(value => View.HasReachedMaxLevel = value).AddTo(ComponentLifecycle);
        // Some stations have no manager. For the others both values are watched together, since
        // the debut depends on the pair.
        if (Station.ManagerModel is { } manager) manager.IsUnlocked.CombineLatest(manager.DebutPerformed)
            .Subscribe((isUnlocked, performed) => SetUnlockState(manager, isUnlocked, performed)).AddTo(ComponentLifecycle);
        assignment.Show(Station.WorkersModel!, ComponentLifecycle);
        View.TitleText.Text = LocalizationService.StationUpgradeTitle(Station.StationType, isFriction: true);

        // A workshop says what its workers make of a batch.
        var isWorkshop = Station.StationType == StationType.Recycle;
        // Set both ways, since the same view serves one station after another and a workshop would
        // otherwise leave the gains hidden.
        View.DeltasContainer.Active = !isWorkshop;
        recycleLine.UpdateComponent(Station, ComponentLifecycle);
        if (!isWorkshop) SetStatDeltas(isFriction: true);

        // The first worker stat alone gets a floater; a station without one gets none.
        if (Station.UpgradeableStats.TryFindFirst(stat => stat.IsFriction, out var stat)) ListenForUpgradeFloater(stat);
    }

    void ListenForUpgradeFloater(UpgradeableStatDTO stat) => floaters.ListenForUpgradeFloater(
        stat, ComponentLifecycle, new(LocalizationService.GetStationStatLabel(stat.StatType, isWorkerStat: true), stat.StatType),
        value => LocalizationService.StatAmount(value, stat.StatType, isAdded: false));

    void SetUnlockState(IManagerModel manager, bool isUnlocked, bool debutPerformed)
    {
        // Goes on only for a manager who is unlocked and has not made his debut. The debut is
        // marked before the animation is even requested, so a later change of the pair stops here
        // and does not start it twice.
        if (!isUnlocked || debutPerformed) return;
        manager.MarkManagerDebutPerformed();
        commercials.OnYardSeen().Subscribe(() => PlayManagerDebut().Forget()).AddTo(ComponentLifecycle);
    }

    /// <summary>The first time that his station is seen with him, he makes his entrance.</summary>
    async Task PlayManagerDebut()
    {
        await managerView.DebutAnimation.PlayAsync(ComponentLifecycle);
        managerView.DebutAnimation.ResetAnimation(); // the player may have gone on to another station before the end
    }
}
