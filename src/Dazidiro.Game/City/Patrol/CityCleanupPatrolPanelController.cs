/*
 * Starts the patrol screen and hands each part of its view to a controller of its own. Initialize
 * opens the panel, InitializeView builds the parts, and OnOpen and OnClose then start and end what
 * lasts for one opening. Most subscriptions live as long as the controller's Disposer, while the
 * bolts work on a shorter lifecycle that is reset at each closing.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Opens the patrol's screen with its level and fills it part by part.</summary>
sealed class CityCleanupPatrolPanelController : PanelController<PatrolPanelView>, IInitializable
{
    readonly CustomFactory factory;
    readonly ICityCleanupPatrolPanelModel model;
    readonly ICityCleanupPatrolAnimationModel animation;
    readonly InstantCurrencyBubbleController bubbles;
    readonly ICustomLifecycle openLifecycle;
    /// <summary>
    /// Null until InitializeView has run; OnOpen relies on that having happened first.
    /// </summary>
    IdleBoltComponentController? bolts;

    public CityCleanupPatrolPanelController(
        IViewFactory<PatrolPanelView> views, IPanelControllerDependenciesProvider dependencies, CustomFactory factory, ICityCleanupPatrolPanelModel model,
        ICityCleanupPatrolAnimationModel animation, InstantCurrencyBubbleController bubbles)
        : base(views, dependencies, OpenPanelType.Ground, isViewFullScreen: false)
    {
        this.factory = factory;
        this.model = model;
        this.animation = animation;
        this.bubbles = bubbles;
        // Made from Disposer, so it ends with the controller even if the panel is never closed.
        openLifecycle = CustomLifecycle.Create(Disposer);
    }

    public void Initialize() => Open();

    protected override void InitializeView()
    {
        // The order of this list is the order of the counters on the screen.
        View.Counters.Children.Add([.. ((ReadOnlySpan<CurrencyType>)[CurrencyType.CityCleanupCurrency, CurrencyType.SuperTruckCurrency, CurrencyType.Premium])
            .ToArray().Select(type => factory.Create<CurrencyHudView>(type))]);
        factory.Create<CityCleanupProgressComponentController>(View.ProgressComponentView);
        factory.Create<CityCleanupPatrolActionComponentController>(View.ActionComponentView);
        factory.Create<CityCleanupAssignComponentController>(View.TruckAssignComponentView);
        factory.Create<CityCleanupPatrolFuelButtonController>(View.Refill);
        bolts = factory.Create<IdleBoltComponentController>(View.IdleBoltComponentView, openLifecycle);
        bubbles.AddTo(View.Offers);
        // Two separate switches: the blocker may be present and yet let clicks through, as the
        // animation model decides.
        animation.BlockInput.Subscribe(isBusy => View.Blocker.Active = isBusy).AddTo(Disposer);
        animation.BlockInputClickable.Subscribe(isClickable => View.Blocker.TakesInput = isClickable).AddTo(Disposer);
        View.Map.OnClickAsObservable().Subscribe(model.ReturnToDazidiro).AddTo(Disposer);
    }

    protected override void OnOpen() => bolts!.OnOpen();
    protected override void OnClose() => openLifecycle.Reset();
}
