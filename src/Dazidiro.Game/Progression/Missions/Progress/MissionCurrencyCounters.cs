using System.Reactive.Linq;
using Dazidiro.Economy;

namespace Dazidiro.Progression;

public interface IMissionCurrencyCounter
{
    IReadOnlyReactiveProperty<double> SpentAmount { get; }
}

/// <summary>All ideas that were ever spent in this junkyard, also before the mission came: there are no more than its projects need.</summary>
public sealed class InvestmentMissionCurrencyCounter(IInvestmentCollectionModel investmentCollectionModel, IDisposer disposer) : IMissionCurrencyCounter
{
    public IReadOnlyReactiveProperty<double> SpentAmount { get; } =
        investmentCollectionModel.SpentInvestmentCoins.Select(coins => (double)coins).ToReactiveProperty().AddTo(disposer);
}

/// <summary>Every fall of the amount since the mission came.</summary>
public sealed class TransientMissionCurrencyCounter : IMissionCurrencyCounter
{
    readonly IReactiveProperty<double> spentAmount;

    public TransientMissionCurrencyCounter(
        IMissionProgressPersistence progressPersistence, IStageCurrencyProvider stageCurrencyProvider, CurrencyType currencyType, IDisposer disposer)
    {
        spentAmount = progressPersistence.AccumulatedValue;
        stageCurrencyProvider[currencyType].Amount.RegisterDecreaseDelta().Subscribe(spent => spentAmount.Value += spent).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<double> SpentAmount => spentAmount;
}
