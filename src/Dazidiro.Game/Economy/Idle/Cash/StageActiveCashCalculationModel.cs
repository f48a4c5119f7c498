using System.Reactive.Linq;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>What the junkyard earns in a second, as the stat engine estimates it.</summary>
public interface IStageActiveCashCalculationModel
{
    /// <summary>0 while it is not known.</summary>
    IReadOnlyReactiveProperty<double> ActiveCashPerSecond { get; }
}

public sealed class StageActiveCashCalculationModel : IStageActiveCashCalculationModel
{
    public StageActiveCashCalculationModel(
        IStatListenerRegistry statListenerRegistry, ICurrentStage currentStage, IStageStateCollectionPersistence stages, IDisposer disposer)
    {
        var stage = currentStage.CurrentId.Value;
        ActiveCashPerSecond = statListenerRegistry.RegisterListener(CashPerSecondStatId(stage)).ValueOrZero().ToReactiveProperty().AddTo(disposer);
        // Remembered for those who pay this stage minutes of income while another one is played.
        ActiveCashPerSecond.Where(rate => rate > 0).ChannelTo(stages[stage].IdleCash.ActiveCashPerSecond).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<double> ActiveCashPerSecond { get; }

    public static StatId CashPerSecondStatId(StageId stage) =>
        new(StatOwner.IdleCash, (int)stage, StatNames.IdleCash.CashPerSecond, StatCategories.IdleCash.Total);
}
