using Dazidiro.Economy;

namespace Dazidiro.Simulation;

/// <summary>Pays what the workshops earn. The stage is that of the level, also while the next one is being chosen.</summary>
public sealed class CoreLoopCashModel
{
    readonly ICurrencyModel currencyModel;

    public CoreLoopCashModel(ICoreLoopEventBus coreLoopEventBus, IStageCurrencyProvider stageCurrencyProvider, IDisposer disposer)
    {
        currencyModel = stageCurrencyProvider[CurrencyType.Cash];
        coreLoopEventBus.OnAwardCash.Subscribe(AwardCash).AddTo(disposer);
    }

    void AwardCash(double cash) => currencyModel.Add(cash, EconomyTransactionSource.Untracked);
}
