/*
 * Joins the raffle view to the models of spin, reward and tickets. InitializeView makes the part
 * controllers once there is a view; OnOpen starts them and subscribes the buttons and labels, and
 * OnClose ends all that through panelOpenLifecycle. A tap on the spin button asks the spin model
 * first, then plays the show, and at its end tells the model through a task that the wheel stands.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The screen of the raffle wheel.</summary>
public sealed class LuckyWheelPanelController : PanelController<LuckyWheelPanelView>
{
    readonly CustomFactory factory;
    readonly ILuckyWheelRewardModel rewardModel;
    readonly ILuckyWheelSpinModel spinModel;
    readonly CurrencyHudController counters;
    readonly IFeedbackBannerModel feedbackBanner;
    readonly IShopPanelModel shop;
    readonly HorseshoeReminder reminder;
    /// <summary>
    /// Holds what lasts for one opening. The part controllers get it too, so one Reset ends their
    /// subscriptions along with those made here.
    /// </summary>
    readonly ICustomLifecycle panelOpenLifecycle;
    /// <summary>
    /// Belongs to the controller and not to one opening, so a Reset leaves it alone; the finally
    /// block of the spin sets it back.
    /// </summary>
    readonly ReactiveProperty<bool> spinInProgress;
    /// <summary>
    /// The amount that the counter shows, which feeds the cost label; whether a spin can be paid is
    /// asked of spinModel.CanAfford.
    /// </summary>
    readonly ReactiveProperty<int> tickets = new(0);
    readonly ReactiveReferencedProperty<int, bool> drawsThree;
    LuckyWheelBulbFlashController bulbFlashController = null!;
    LuckyWheelBoardController boardController = null!;
    IdleBoltComponentController idleBoltComponentController = null!;
    RngLevelUpComponentController rngLevelUpComponentController = null!;
    LuckyWheelSpinShow show = null!;

    public LuckyWheelPanelController(
        IViewFactory<LuckyWheelPanelView> views, IPanelControllerDependenciesProvider dependencies, CustomFactory factory, ILuckyWheelRewardModel rewardModel,
        ILuckyWheelSpinModel spinModel, CurrencyHudController counters, IFeedbackBannerModel feedbackBanner, IShopPanelModel shop, HorseshoeReminder reminder)
        : base(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: true)
    {
        (this.factory, this.rewardModel, this.spinModel, this.counters) = (factory, rewardModel, spinModel, counters);
        (this.feedbackBanner, this.shop, this.reminder) = (feedbackBanner, shop, reminder);
        panelOpenLifecycle = CustomLifecycle.Create(Disposer);
        spinInProgress = new ReactiveProperty<bool>(false).AddTo(Disposer);
        // A switch laid over the reward factor: a factor of 1 reads as off and 3 as on. Writing it
        // calls SetMultiRewardDraw, so the model keeps the truth and the toggle follows.
        drawsThree = new(rewardModel.RewardFactor, factor => factor > 1, (_, isOn) => rewardModel.SetMultiRewardDraw(isOn), defaultValue: false);
    }

    RafflePanelView Raffle => (RafflePanelView)View;
    RaffleDesk Desk => Raffle.Desk;

    protected override void InitializeView()
    {
        bulbFlashController = factory.Create<LuckyWheelBulbFlashController>(Raffle.BoardView.BulbFlashView, panelOpenLifecycle);
        boardController = factory.Create<LuckyWheelBoardController>(Raffle.BoardView, panelOpenLifecycle);
        idleBoltComponentController = factory.Create<IdleBoltComponentController>(Desk.Horseshoes, panelOpenLifecycle);
        rngLevelUpComponentController = factory.Create<RngLevelUpComponentController>(Desk.RngLevel, panelOpenLifecycle);
        show = factory.Create<LuckyWheelSpinShow>(Raffle);
    }

    protected override void OnOpen()
    {
        bulbFlashController.OnOpen();
        boardController.OnOpen();
        idleBoltComponentController.OnOpen();
        rngLevelUpComponentController.OnOpen();
        counters.SubscribeToShownAmount(CurrencyType.RngCurrency, amount => tickets.Value = (int)amount).AddTo(panelOpenLifecycle);
        tickets.CombineLatest(spinModel.SpinCost).Subscribe(Desk.ShowCost).AddTo(panelOpenLifecycle);
        // Two conditions must hold at once: the tickets suffice and no spin is running.
        spinModel.CanAfford.CombineUsingAnd(spinInProgress.Negate()).Subscribe(can => Desk.SpinButton.Interactable = can).AddTo(panelOpenLifecycle);
        drawsThree.Subscribe(isOn => Desk.MultipleDrawToggle.IsOn = isOn).AddTo(panelOpenLifecycle);
        Desk.MultipleDrawToggle.OnClickAsObservable().Subscribe(() => drawsThree.Value = !drawsThree.Value).AddTo(panelOpenLifecycle);
        Desk.SpinButton.OnClickAsObservable().Subscribe(() => OnSpinButtonClick().Forget()).AddTo(panelOpenLifecycle);
        // With no spin running, a dead button can mean just that CanAfford is false, so the banner
        // about tickets is the right answer. During a spin the tap is passed over.
        Desk.SpinButton.OnClickNonInteractableAsObservable().Where(_ => !spinInProgress.Value)
            .SubscribeBlind(() => feedbackBanner.ShowBannerForCurrencyType(CurrencyType.RngCurrency)).AddTo(panelOpenLifecycle);
        Desk.GetMoreButton.OnClickAsObservable().Subscribe(GetMoreTickets).AddTo(panelOpenLifecycle);
        reminder.Remind();
    }

    /// <summary>
    /// Without this the next OnOpen would subscribe a second time and one tap would count twice. It
    /// also cancels the token of a running show.
    /// </summary>
    protected override void OnClose() => panelOpenLifecycle.Reset();

    async Task OnSpinButtonClick()
    {
        if (spinInProgress.Value) return;
        // The model gets this task at the start of the spin and can wait on it until the show is
        // over.
        var wheelStands = new TaskCompletionSource();
        // A refusal leaves spinInProgress untouched, and a banner appears if the wheel has no
        // prizes left.
        if (!spinModel.TrySpin(wheelStands.Task))
        {
            if (rewardModel.RewardSlots.Count == 0) feedbackBanner.ShowBannerForLocaKey("Panel.LuckyWheel.Empty");
            return;
        }
        spinInProgress.Value = true;
        try
        {
            await show.PlaySpinAnimation(panelOpenLifecycle.CreateCancellationTokenSource().Token);
        }
        catch (OperationCanceledException)
        {
            // The panel has gone, and with it the wheel.
        }
        finally
        {
            // Set before SetResult, because that may run the waiting code at once, which then
            // finds the spin finished. Both happen after a cancelled or failed show too, so the
            // button does not stay dead and the model is not left waiting.
            spinInProgress.Value = false;
            wheelStands.SetResult();
        }
    }

    void GetMoreTickets()
    {
        // This button does not depend on spinInProgress, so the panel may close in the middle of a
        // spin.
        Close();
        shop.OpenForSectionId(ShopSectionId.EventDazidiroTickets);
    }
}
