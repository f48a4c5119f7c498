using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.GlobalProfitBonus;

namespace Dazidiro.Ui;

/// <summary>How much the yard's pay is multiplied, and by whom. The values are those that the workshops are paid with.</summary>
public interface IIncomeOverviewPanelModel
{
    /// <summary>What comes on top, 0.34 for 34 %, and where that is on the gauge: from 0 to 1, and beyond.</summary>
    IReadOnlyReactiveProperty<(double Bonus, float Fraction)> ProfitBoost { get; }

    /// <summary>Below it pay is poor: a third of the gauge.</summary>
    double MinimumProfitBoost { get; }

    /// <summary>From it on pay is great: two thirds.</summary>
    double RecommendedProfitBoost { get; }

    /// <summary>Belongs to the newest <see cref="ProfitBoost"/>.</summary>
    Rgba ProfitBoostFractionColor { get; }
    IReadOnlyReactiveProperty<IncomeFactors> Factors { get; }
}

public sealed class IncomeOverviewPanelModel : IIncomeOverviewPanelModel
{
    public IncomeOverviewPanelModel(
        IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IStatListenerRegistry statListenerRegistry, IDisposer disposer)
    {
        var stage = gameBalanceProvider.CurrentBalance.Value.Data.DazidirosSheet.Rows.First(row => row.Dazidiro == (int)currentStage.CurrentId.Value);
        (MinimumProfitBoost, RecommendedProfitBoost) = (stage.MinimumProfitBoost, stage.RecommendedProfitBoost);
        ProfitBoost = Bonus(AsPercentage).Select(bonus => (bonus, GetProfitBoostFraction(bonus))).ToReactiveProperty().AddTo(disposer);
        Factors = Observable.CombineLatest(
                Bonus(TimedBoosts),
                Listen(new(StatOwner.Manager, StatId.AnyOwner, StatNames.Manager.ProfitBoost, StatCategories.Shared.Total)),
                Listen(new(StatOwner.Investments, 0, StatNames.Investments.Value, StatCategories.Investments.Current)),
                Bonus(PermanentBoosts), Bonus(EventStatue),
                (band, managers, projects, radios, statue) =>
                new IncomeFactors(Math.Max(1, band), managers, projects, Math.Max(1, radios), Math.Max(1, statue)))
            .ToReactiveProperty().AddTo(disposer);

        IObservable<double> Bonus(StatCategory category) =>
            Listen(new(StatOwner.GlobalProfitBonus, StatId.AnyOwner, StatNames.GlobalProfitBonus.Value, category));
        IObservable<double> Listen(StatId stat) => statListenerRegistry.RegisterListener(stat).ValueOrZero();
    }

    public IReadOnlyReactiveProperty<(double Bonus, float Fraction)> ProfitBoost { get; }
    public double MinimumProfitBoost { get; }
    public double RecommendedProfitBoost { get; }
    public Rgba ProfitBoostFractionColor { get; private set; }
    public IReadOnlyReactiveProperty<IncomeFactors> Factors { get; }

    float GetProfitBoostFraction(double bonus)
    {
        var (min, great) = (MinimumProfitBoost, RecommendedProfitBoost);
        var fraction = (float)(Math.Log(bonus / (min * min / great)) / Math.Log(Math.Pow(great / min, 3)));
        ProfitBoostFractionColor = fraction < 0.33 ? UIColors.RedText : fraction < 0.66 ? UIColors.Yellow : UIColors.Green;
        return fraction;
    }
}
