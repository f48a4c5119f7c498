using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>What the junkyard earns, under the cash.</summary>
public sealed class CashPerSecondHudView : Label
{
    public CashPerSecondHudView(IStatListenerRegistry statListenerRegistry, ICurrentStage currentStage) : this() =>
        statListenerRegistry.RegisterListener(StageActiveCashCalculationModel.StatOf(currentStage.CurrentId.Value)).ValueOrZero().Subscribe(Show).AddTo(Lifetime);

    /// <summary>Without a game behind it.</summary>
    public CashPerSecondHudView() : base("", UiStyle.Bright(34) with { Color = UiStyle.Mint }) => Name = "CashPerSecond";

    public void Show(double cashPerSecond)
    {
        Text = $"{Numbers.Minified(cashPerSecond)}/{LocalizationService.SuffixSeconds()}";
        Active = cashPerSecond > 0;
    }
}
