/*
 * Fills the patrol's screen from the city's models and sends presses back to them.
 * PatrolPanelController opens the panel, and once the view exists the factory creates a controller
 * for each area of it: progress bar, action buttons, crew and refill. These controllers do not
 * call one another; they meet in the stage, crew and fuel models, whose values they subscribe to
 * in their constructors. After that, control runs only through those subscriptions, until the
 * disposer ends them. The bar is the exception to plain mirroring: it keeps a displayed value of
 * its own, which trails the stage's progress until the sparks land.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Opens the patrol's screen with its level and fills it part by part.</summary>
sealed class PatrolPanelController : PanelController<PatrolPanelView>, IInitializable
{
    readonly CustomFactory factory;
    readonly ICityCleanupPatrolPanelModel model;
    readonly ICityCleanupPatrolAnimationModel animation;
    /// <summary>
    /// Handed to the bolts and reset at each closing, so it spans one opening of the panel, while
    /// Disposer spans the controller's whole life.
    /// </summary>
    readonly ICustomLifecycle openLifecycle;
    /// <summary>
    /// Null until InitializeView has run; OnOpen relies on that order.
    /// </summary>
    IdleBoltComponentController? bolts;

    public PatrolPanelController(
        IViewFactory<PatrolPanelView> views, IPanelControllerDependenciesProvider dependencies, CustomFactory factory, ICityCleanupPatrolPanelModel model,
        ICityCleanupPatrolAnimationModel animation) : base(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false)
    {
        this.factory = factory;
        this.model = model;
        this.animation = animation;
        openLifecycle = CustomLifecycle.Create(Disposer);
    }

    public void Initialize() => Open();

    protected override void InitializeView()
    {
        // The order of this array is the order of the counters in the row.
        View.Counters.Children.Add([.. ((ReadOnlySpan<CurrencyType>)[CurrencyType.CityCleanupCurrency, CurrencyType.SuperTruckCurrency, CurrencyType.Premium])
            .ToArray().Select(type => factory.Create<CurrencyHudView>(type))]);
        factory.Create<PatrolProgressController>(View.Treasure);
        factory.Create<PatrolActionController>(View);
        factory.Create<PatrolCrewController>(View);
        factory.Create<CityCleanupPatrolFuelButtonController>(View.Refill);
        bolts = factory.Create<IdleBoltComponentController>(View.Bolts, openLifecycle);
        // The blocker covers the whole screen, so one flag from the animation model holds back
        // presses on all that lies beneath it.
        animation.BlockInput.Subscribe(isBusy => View.Blocker.Active = isBusy).AddTo(Disposer);
        View.Map.OnClickAsObservable().Subscribe(model.ReturnToDazidiro).AddTo(Disposer);
    }

    protected override void OnOpen() => bolts!.OnOpen();
    protected override void OnClose() => openLifecycle.Reset();
}

/// <summary>The bar grows with each spark that arrives; before that, its paler part says where the press will lead.</summary>
sealed class PatrolProgressController
{
    /// <summary>
    /// The bar waits half a second before the sparks fly; each arrival swells the track by 4
    /// percent and lets it sink back in 0.15 seconds.
    /// </summary>
    const float SparkDelay = 0.5f, HopSeconds = 0.15f, Hop = 0.04f;
    const int PowerPerSpark = 50;
    /// <summary>
    /// Factor per frame while the bar empties: from 1000 it takes 66 frames to fall to 1 or below.
    /// </summary>
    const double Decay = 0.9;

    readonly TreasureBar view;
    readonly ICityCleanupStageModel stage;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly IParticlesEffectModel particles;
    /// <summary>
    /// Progress as the bar shows it. It starts equal to the stage's progress and is then moved only
    /// by Arrive and RunDown, so a press does not make the bar jump.
    /// </summary>
    readonly ReactiveProperty<double> displayed;
    readonly CancellationToken end;
    Tween? hop;
    /// <summary>
    /// Counters of the flight under way; PlaySparks sets both anew, and Arrive compares them to
    /// know the last spark.
    /// </summary>
    int sparks, arrived;
    double perSpark;

    public PatrolProgressController(
        TreasureBar view, ICityCleanupStageModel stage, ICityCleanupTruckCollectionModel crew, ICityCleanupDataProvider city, AnimationStartEventBus start,
        IParticlesEffectModel particles, IFloatersParticleLocationRegistrar locations, IFeedbackBannerModel feedbackBanner, IDisposer disposer)
    {
        (this.view, this.stage, this.crew, this.particles) = (view, stage, crew, particles);
        end = disposer.CreateCancellationTokenSource().Token;
        displayed = new ReactiveProperty<double>(stage.CleanupProgress.Value).AddTo(disposer);
        view.Track.Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.CityCleanupPower));
        start.ListenTo(PatrolAnimationEvent.CleanupPowerParticle).SubscribeBlind(() => PlaySparks().Forget()).AddTo(disposer);
        // A change of the displayed value, the real progress, the goal, the crew's power or the
        // step count redraws the bar. Power is multiplied by the steps because one press can count
        // several times: 100 power at 3 steps promises 300.
        displayed.CombineLatest(stage.CleanupProgress, stage.RequiredCleanup, crew.AssignedTruckPowerSum.CombineLatest(stage.ActualCleanupStep,
            (power, steps) => power * steps), (now, actual, required, power) => (now, actual, required, power)).Subscribe(SetProgress).AddTo(disposer);
        // Only a fall from something to exactly zero empties the bar step by step; Drop ignores a
        // further fall while one is still running.
        stage.CleanupProgress.Pairwise().Where(change => change is { Previous: not 0, Current: 0 })
            .SubscribeAwait((_, token) => RunDown(token), AwaitOperation.Drop).AddTo(disposer);
        stage.CanClaimCurrentTreasure.Subscribe(isWithinReach => view.Lock.Active = !isWithinReach).AddTo(disposer);
        view.TreasureButton.OnClickAsObservable().Subscribe(() =>
        {
            // The lock's visibility, set by the subscription above, serves as the state here; with
            // the lock gone a tap does nothing.
            if (view.Lock.Active) feedbackBanner.ShowBannerForLocaKey("CityCleanup.Panel.Patrol.TreasureLocked");
        }).AddTo(disposer);
        // Stage ids count from zero, the player's corners from one.
        stage.CurrentStageId.Subscribe(corner => view.Corner.SetText(() => LocalizationService.Localize("CityCleanup.Panel.Patrol.SubTitle", corner + 1)))
            .AddTo(disposer);
        stage.BonusArchetypes.Subscribe(kinds => view.AtHome = kinds.Select(Factions.GetArchetypeSprite)).AddTo(disposer);
        city.Data.Subscribe(data => view.Treasure.Key = BoxOf(data)).AddTo(disposer);
        // ThrottleFrame gathers several changes of the crew into one update, so a reshuffle does
        // not flash each step; an empty crew has no leader.
        crew.Models.ObserveContentChangeAsUnit(emitOnSubscribe: true).ThrottleFrame(1)
            .SubscribeBlind(() => view.Leader = crew.Models.Count > 0 ? crew.Models[0].Id.SuperTruckId : null).AddTo(disposer);
    }

    /// <summary>
    /// Takes the box from the first gacha reward and falls back to box 1 if there are no rewards,
    /// no gacha among them, or no subtype.
    /// </summary>
    static string BoxOf(CityCleanupData data) =>
        PictureKeys.Box(data.TreasureRewards?.FirstOrDefault(item => item.GameItemType == GameItemType.Gacha)?.SubType ?? 1);

    void SetProgress((double Displayed, double Actual, double Required, double Power) now)
    {
        var (displayed, actual, required, power) = now;
        view.Goal.Text = Numbers.Minified(required);
        // The pale part ends where the next press would lead, but not short of progress already
        // earned. With 200 displayed, 500 earned, 250 power and a goal of 1000 it is max(500, 450)
        // / 1000 = 0.5. Without power there is no pale part.
        var pending = power <= 0 ? 0 : Math.Max(actual, displayed + power) / required;
        view.SetProgress((float)(displayed / required), (float)Math.Min(1, pending));
    }

    /// <summary>
    /// Started by the animation's event. The spark count is the whole power divided by 50, at least
    /// 1 and at most MaximumParticles: 320 power gives 6 sparks, 30 power gives 1. MaximumParticles
    /// must not be below 1, or Math.Clamp throws.
    /// </summary>
    async Task PlaySparks()
    {
        await Wait.Seconds(SparkDelay, end);
        (sparks, arrived) = (Math.Clamp((int)crew.AssignedTruckPowerSum.Value / PowerPerSpark, 1, particles.MaximumParticles), 0);
        // Shares the gap evenly: 300 behind with 6 sparks is 50 for each.
        perSpark = (stage.CleanupProgress.Value - displayed.Value) / sparks;
        particles.PlayDefaultParticles(ParticleType.CityCleanupPower, sparks, Arrive);
    }

    void Arrive()
    {
        // A spark may land after the screen is gone.
        if (view.IsDestroyed) return;
        arrived++;
        // The last spark takes the real value instead of adding its share, which clears rounding
        // errors and picks up progress made during the flight.
        displayed.Value = arrived >= sparks ? stage.CleanupProgress.Value : displayed.Value + perSpark;
        // The old hop must be completed before the scale is set; completing it afterwards would
        // put the track back to 1 and swallow the new hop.
        hop?.Kill(complete: true);
        view.Track.Scale = new(1 + Hop);
        hop = view.Track.ScaleTo(1, HopSeconds).TieTo(view);
    }

    /// <summary>The treasure is the player's; the way to the next one begins.</summary>
    async Task RunDown(CancellationToken token)
    {
        // Stops early as soon as new progress comes in; the line after the loop then lands on the
        // real value, whichever condition ended it.
        while (displayed.Value > 1 && stage.CleanupProgress.Value == 0)
        {
            displayed.Value *= Decay;
            await Wait.Frames(1, token);
        }
        displayed.Value = stage.CleanupProgress.Value;
    }
}

/// <summary>The large green button, how often it counts, and the way to the heap.</summary>
sealed class PatrolActionController
{
    readonly ICityCleanupStageModel stage;
    readonly ICityCleanupPatrolFuelPanelModel fuel;
    readonly IFeedbackBannerModel feedbackBanner;
    readonly IOpenPanelService panels;

    public PatrolActionController(
        PatrolPanelView view, ICityCleanupStageModel stage, ICityCleanupPatrolFuelPanelModel fuel, IFeedbackBannerModel feedbackBanner,
        IOpenPanelService panels,
        IPlayerPrefs playerPrefs, IDisposer disposer)
    {
        (this.stage, this.fuel, this.feedbackBanner, this.panels) = (stage, fuel, feedbackBanner, panels);
        stage.CanStartCleanup.Subscribe(can => view.Fuel.Style = view.Fuel.Style with { Color = can ? Rgba.White : UIColors.RedText }).AddTo(disposer);
        // Shows at least 1, even if the cost is zero; only the text is raised, not the cost
        // itself.
        stage.CleanupCost.Subscribe(cost => view.Fuel.Text = $"{Math.Max(1, cost):0}").AddTo(disposer);
        // The button stays pressable without enough fuel as long as the missing fuel can be
        // bought; Clean then decides which of the two a press means.
        stage.CanStartCleanup.CombineUsingOr(fuel.CanAfford).Subscribe(can => view.Clean.Interactable = can).AddTo(disposer);
        // The model's change is only the signal; the index itself is read from the player's
        // preferences.
        stage.SelectedCleanupStep.SubscribeBlind(() => view.Steps.Index = playerPrefs.CityCleanupStepIndex).AddTo(disposer);
        view.Clean.OnClickNonInteractableAsObservable().Subscribe(SayWhyNot).AddTo(disposer);
        view.Clean.OnClickAsObservable().Subscribe(Clean).AddTo(disposer);
        view.Battle.OnClickAsObservable().Subscribe(panels.OpenPanel<CityCleanupPatrolBossInfoPanelView>).AddTo(disposer);
        stage.CurrentStageId.Subscribe(corner => (view.Corner.Text, view.Heap.Key) = ($"1-{corner + 1}", ModelKeys.Heap(corner + 1))).AddTo(disposer);
        stage.CanDefeatBossBattle.Subscribe(can =>
        {
            (view.Glow.Active, view.BattleBadge.Active) = (can, !can);
            view.Battle.Face.ButtonStyle = can ? ButtonStyle.Green : ButtonStyle.Blue;
        }).AddTo(disposer);
        for (var i = 0; i < view.Steps.Buttons.Count; i++)
        {
            // A copy for each button: the handlers would otherwise share the loop variable and all
            // send its final value.
            var index = i;
            view.Steps.Buttons[i].OnClickAsObservable().Subscribe(() => stage.SetCleanupStepIndex(index)).AddTo(disposer);
        }
    }

    /// <summary>
    /// Asks in order: start if possible, else offer the fuel, else explain. Checking again here
    /// covers a state that changed between the button's update and the press.
    /// </summary>
    void Clean()
    {
        if (stage.CanStartCleanup.Value) stage.StartCleanup();
        else if (fuel.CanAfford.Value) panels.OpenPanel<CityCleanupPatrolFuelPanelView>();
        else SayWhyNot();
    }

    void SayWhyNot()
    {
        if (stage.TryGetFeedbackForCanNotStartCleanupReason(out var reason)) feedbackBanner.ShowBanner(reason);
    }
}

/// <summary>Who goes. A tap on a classic makes it stronger.</summary>
sealed class PatrolCrewController
{
    /// <summary>
    /// Together with Drop, further presses within this second are ignored; the wait uses unscaled
    /// time, so game speed does not stretch it.
    /// </summary>
    const double BestCrewPause = 1; // seconds

    readonly PatrolPanelView view;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly ICityCleanupStageModel stage;
    readonly IGameBalanceProvider gameBalanceProvider;
    /// <summary>
    /// Holds the power subscriptions of the trucks now on the cards; ShowCrew empties it before
    /// each refill.
    /// </summary>
    readonly ICustomLifecycle slotLifecycle;

    public PatrolCrewController(
        PatrolPanelView view, ICityCleanupTruckCollectionModel crew, ICityCleanupStageModel stage, IGameBalanceProvider gameBalanceProvider,
        ISuperTruckCollectionModel superTrucks, ISuperTruckUpgradePanelModel upgrades, INotificationBadgesHubModel badges, IDisposer disposer)
    {
        (this.view, this.crew, this.stage, this.gameBalanceProvider) = (view, crew, stage, gameBalanceProvider);
        slotLifecycle = CustomLifecycle.Create(disposer);
        crew.Models.ObserveContentChangeAsUnit(emitOnSubscribe: true).ThrottleFrame(1).SubscribeBlind(ShowCrew).AddTo(disposer);
        // Rounded down, so 99.9 reads as 99 and no power is shown that the crew has not reached.
        crew.AssignedTruckPowerSum.Subscribe(power => view.CrewPower.Text = NumberFormatter.MinifyValue(Math.Floor(power))).AddTo(disposer);
        view.BestCrew.Add(new NotificationBadgeView(badges, NotificationBadgeType.AssignCityCleanupTrucks));
        view.BestCrew.OnClickAsObservable().SubscribeAwait((_, token) =>
        {
            crew.AutoAssignTrucks();
            return Wait.UnscaledSeconds(BestCrewPause, token);
        }, AwaitOperation.Drop).AddTo(disposer);
        for (var i = 0; i < view.Crew.Count; i++)
        {
            var slot = i;
            view.Crew[i].OnClickAsObservable().Subscribe(() =>
            {
                // A tap on an empty slot fills the crew; on a taken one it opens the upgrade,
                // provided the collection knows the truck.
                if (slot >= crew.Models.Count) crew.AutoAssignTrucks();
                else if (superTrucks[crew.Models[slot].Id.SuperTruckId] is { } classic) upgrades.OpenFor(classic);
            }).AddTo(disposer);
        }
    }

    void ShowCrew()
    {
        // Must come first: a truck that has left its slot would otherwise go on writing its power
        // to the card of its successor.
        slotLifecycle.Reset();
        var hasBonus = false;
        for (var i = 0; i < view.Crew.Count; i++)
        {
            var card = view.Crew[i];
            if (i >= crew.Models.Count)
            {
                card.ShowNobody();
                continue;
            }
            var truck = crew.Models[i];
            var (archetype, rarity) = gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetSuperTruckType(truck.Id.SuperTruckId);
            var isAtHome = stage.BonusArchetypes.Value.Contains(archetype);
            // One truck with the bonus is enough to colour the crew's total.
            hasBonus |= isAtHome;
            card.Show(truck.Id.SuperTruckId, rarity, Factions.GetArchetypeSprite(archetype), isAtHome);
            truck.Power.Subscribe(power => card.Power.Text = Numbers.Minified(power)).AddTo(slotLifecycle);
        }
        view.CrewPower.Style = view.CrewPower.Style with { Color = hasBonus ? UiStyle.Mint : Rgba.White };
    }
}

/// <summary>The refill: what can be had, and when.</summary>
sealed class CityCleanupPatrolFuelButtonController
{
    public CityCleanupPatrolFuelButtonController(
        FuelRefill view, ICityCleanupPatrolFuelButtonModel fuel, IRewardedVideoButtonControllerFactory watchButtons, IParticlesEffectModel particles,
        IDisposer disposer)
    {
        // Read once, when the controller is built, for both the free and the watched refill.
        var amount = $"+{Numbers.Minified(fuel.RechargeAmount)}";
        view.Free.Text = amount;
        view.Watch.OverwriteAvailableButtonText = amount;
        fuel.IsFreeFuelAvailable.CombineLatest(fuel.IsAdFuelAvailable).Subscribe(view.Show).AddTo(disposer);
        // Negative times are passed over, so once the wait has run out the header keeps its last
        // text instead of counting below zero.
        fuel.RemainingRechargeTime.Where(time => time >= TimeSpan.Zero).Subscribe(time => view.Header.Text =
            LocalizationService.Localize("CityCleanup.Panel.Patrol.Fuel.Timer", LocalizationService.DurationAdaptiveShortWithIcon(time, 2))).AddTo(disposer);
        view.Free.OnClickAsObservable().Subscribe(() =>
        {
            Fly();
            fuel.CollectFreeFuel();
        }).AddTo(disposer);
        watchButtons.Create(view.Watch, disposer).OnShowAd.SubscribeAwait(async (_, _) =>
        {
            // Currency flies only after the model reports success; a commercial broken off shows
            // nothing.
            if (await fuel.TryCollectAdFuel()) Fly();
        }, AwaitOperation.Drop).AddTo(disposer);

        void Fly()
        {
            // The origin has to be set before the particles play, so that they start from this
            // button.
            particles.PushParticlesOriginOverride(ParticleType.CityCleanupCurrency, ScreenAnchor.Of(view));
            particles.PlayDefaultParticles(ParticleType.CityCleanupCurrency, fuel.RechargeAmount);
        }
    }
}
