/*
 * Binds the cleaning button, its price, the step tabs and the heap button to the stage and fuel
 * models. A press on the cleaning button runs through Clean, which starts a round, opens the fuel
 * panel or explains the refusal. While the button is not interactable, its presses go straight to
 * SayWhyNot. The subscriptions only pass values from the models to the view; no state is kept
 * here.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The large green button, how often it counts, and the way to the heap.</summary>
sealed class CityCleanupPatrolActionComponentController
{
    readonly CityCleanupPatrolActionComponentView view;
    readonly ICityCleanupStageModel stage;
    readonly ICityCleanupPatrolFuelPanelModel fuel;
    readonly IFeedbackBannerModel feedbackBanner;
    readonly IOpenPanelService panels;

    public CityCleanupPatrolActionComponentController(
        CityCleanupPatrolActionComponentView view, ICityCleanupStageModel stage, ICityCleanupPatrolFuelPanelModel fuel, IFeedbackBannerModel feedbackBanner,
        IOpenPanelService panels, IStageCurrencyProvider currencies, ITutorialResolver tutorials, IPlayerPrefs playerPrefs, IDisposer disposer)
    {
        (this.view, this.stage, this.fuel, this.feedbackBanner, this.panels) = (view, stage, fuel, feedbackBanner, panels);
        stage.CanStartCleanup.Subscribe(can => view.CleanupButton.Face.ButtonStyle = can ? ButtonStyle.Green : ButtonStyle.Blue) // it only leads to more fuel
            .AddTo(disposer);
        // A cost of 0 is shown and checked as 1. Without fuel the price then reads 1 in red, where
        // 0 would count as paid.
        stage.CleanupCost.Select(cost => Math.Max(1, cost))
            .CombineLatest(currencies[CurrencyType.CityCleanupCurrency].Amount, (cost, has) => (cost, has >= cost)).Subscribe((cost, isThere) =>
            {
                view.Fuel.Text = $"{cost:0}";
                view.Fuel.Style = view.Fuel.Style with { Color = isThere ? UIColors.White : UIColors.RedText };
            }).AddTo(disposer);
        // Stays usable without enough fuel as long as more can be afforded, since the press then
        // leads to the fuel panel.
        stage.CanStartCleanup.CombineUsingOr(fuel.CanAfford).Subscribe(can => view.CleanupButton.Interactable = can).AddTo(disposer);
        // The changed step only says when to look; the index itself is read from the player prefs.
        stage.SelectedCleanupStep.SubscribeBlind(() => view.CleanupStepIndex = playerPrefs.CityCleanupStepIndex).AddTo(disposer);
        view.CleanupButton.OnClickNonInteractableAsObservable().Subscribe(SayWhyNot).AddTo(disposer);
        view.CleanupButton.OnClickAsObservable().Subscribe(Clean).AddTo(disposer);
        // While the hand leads to the first round, the heap's card would only lie over it.
        view.BattleButton.OnClickAsObservable().Where(_ => !tutorials.IsAnyRunning.Value)
            .Subscribe(panels.OpenPanel<CityCleanupPatrolBossInfoPanelView>).AddTo(disposer);
        // Stages count from 0 and labels from 1: stage 0 shows 1-1 and the first heap.
        stage.CurrentStageId.Subscribe(corner => (view.BattleIdText.Text, view.Heap.Key) = ($"1-{corner + 1}", ModelKeys.Heap(corner + 1))).AddTo(disposer);
        // Glow and danger sign exclude each other, so exactly one of them is on.
        stage.CanDefeatBossBattle.Subscribe(can =>
        {
            (view.CanDefeatBossGlow.Active, view.DangerNotification.Active) = (can, !can);
            view.BattleButton.Face.ButtonStyle = can ? ButtonStyle.Green : ButtonStyle.Blue;
        }).AddTo(disposer);
        for (var i = 0; i < view.StepButtons.Count; i++)
        {
            // Copied for the handler, which would otherwise pass the value that i has after the
            // loop.
            var index = i;
            view.StepButtons[i].OnClickAsObservable().Subscribe(() => stage.SetCleanupStepIndex(index)).AddTo(disposer);
        }
    }

    /// <summary>
    /// The order matters: the fuel panel opens only when no round can start, even if fuel could be
    /// bought at any time.
    /// </summary>
    void Clean()
    {
        if (stage.CanStartCleanup.Value) stage.StartCleanup();
        else if (fuel.CanAfford.Value) panels.OpenPanel<CityCleanupPatrolFuelPanelView>();
        else SayWhyNot();
    }

    /// <summary>Whoever has fuel, but not for so many rounds, is shown their price.</summary>
    void SayWhyNot()
    {
        // The stage model gives a reason where it has one. Where it has none, the price shakes
        // instead of a banner.
        if (stage.TryGetFeedbackForCanNotStartCleanupReason(out var reason)) feedbackBanner.ShowBanner(reason);
        else view.ShakePrice();
    }
}
