/*
 * Listens to the cash per second of the stage that is current when the view is made, and passes
 * each value to Show, which writes it and hides the tag while nothing is earned.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>What the junkyard earns, on a tag below the cash.</summary>
public sealed class CashPerSecondHudView : Row
{
    readonly Label text;

    /// <summary>
    /// this() has to run first: it makes the label into which Show writes.
    /// </summary>
    public CashPerSecondHudView(IStatListenerRegistry statListenerRegistry, ICurrentStage currentStage) : this() =>
        statListenerRegistry.RegisterListener(StageActiveCashCalculationModel.CashPerSecondStatId(currentStage.CurrentId.Value))
            .ValueOrZero().Subscribe(Show).AddTo(Lifetime);

    /// <summary>Without a game behind it.</summary>
    public CashPerSecondHudView()
    {
        Name = "CashPerSecond";
        (Gradient, Radius, Padding, TakesTouches) = (UiStyle.Night, 20, new(16, 2), false);
        Margin = new(72, 0, 0, 0);
        text = Add(new Label("", UiStyle.Caption with { Size = 29, Color = UiStyle.Mint }));
    }

    public void Show(double cashPerSecond)
    {
        text.Text = $"{Numbers.MinifiedStat(cashPerSecond)}/{LocalizationService.SuffixSeconds()}";
        // A zero, also the one that ValueOrZero gives for a missing value, takes the tag away.
        Active = cashPerSecond > 0;
    }
}
