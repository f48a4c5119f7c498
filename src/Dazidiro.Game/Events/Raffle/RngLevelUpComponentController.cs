/*
 * Connects the level-up row of the raffle panel to the level and cash rules. OnOpen subscribes the
 * button's price, its state and the level text to the model, and the button's presses to the
 * handlers. All these subscriptions are tied to panelOpenLifecycle, so OnOpen belongs to each
 * opening of the panel.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Sells better prizes.</summary>
public sealed class RngLevelUpComponentController(
    RngLevelUpComponentView view, ICustomLifecycle panelOpenLifecycle, RngModel rngModel, IFeedbackBannerModel feedbackBanner,
    IComponentUpgradeEffectModel upgradeEffect)
{
    public void OnOpen()
    {
        var button = view.LevelUpButton;
        rngModel.LevelUpCost.CombineLatest(rngModel.HasReachedMaxLevel).Subscribe((cost, isMax) =>
        {
            button.Icon = isMax ? null : PictureKeys.Currency(CurrencyType.Cash, atEvent: true);
            button.Face.SetText(() => isMax ? LocalizationService.Max() : Numbers.Minified(cost));
        }).AddTo(panelOpenLifecycle);
        rngModel.CanLevelUpRng.Subscribe(can => button.Interactable = can).AddTo(panelOpenLifecycle);
        // The model counts from 0 and the player from 1: level 0 reads as 1.
        rngModel.Level.Subscribe(level => view.Level.SetText(() => LocalizationService.Level(level + 1))).AddTo(panelOpenLifecycle);
        // Holding the button buys again and again, through the same handler as a click.
        button.OnClickAsObservable().Merge(button.OnDownRampedAsObservable()).Subscribe(OnLevelUpButtonClicked).AddTo(panelOpenLifecycle);
        button.OnClickNonInteractableAsObservable().Subscribe(SayWhyNot).AddTo(panelOpenLifecycle);
    }

    void OnLevelUpButtonClicked()
    {
        // Asked again at each press, as the effect below plays without knowing whether LevelUpRng
        // bought anything.
        if (!rngModel.CanLevelUpRng.Value) return;
        rngModel.LevelUpRng();
        upgradeEffect.PlayUpgradeButtonToItemParticleEffect(ScreenAnchor.Of(view.LevelUpButton), ScreenAnchor.Of(view.Level), view.PlayHit);
    }

    void SayWhyNot()
    {
        // The top level is asked first: there the button is dead even with plenty of cash, and the
        // cash banner would mislead.
        if (rngModel.HasReachedMaxLevel.Value) feedbackBanner.ShowBannerForLocaKey("Feedback.MaxLevel");
        else feedbackBanner.ShowBannerForCurrencyType(CurrencyType.Cash);
    }
}
