using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

/// <summary>Ideas are not paid out but counted: one for every ten levels of every station but the garages, less what is spent.</summary>
public sealed class InvestmentCoinsSynchronisationModel
{
    public InvestmentCoinsSynchronisationModel(
        IAllStationsCollectionModel stations, IInvestmentCollectionModel investments, IStageCurrencyProvider stageCurrencyProvider,
        ICurrentStage currentStage, IDisposer disposer)
    {
        if (currentStage.CurrentId.Value.IsEventDazidiro()) return;
        var ideas = stageCurrencyProvider[CurrencyType.InvestmentCurrency];
        stations.All.Where(station => station.StationType != StationType.Garage)
            .Select(station => station.Level.Select(level => level / InvestmentCoins.LevelsPerCoin)).CombineToSum()
            .CombineLatest(investments.SpentInvestmentCoins, (earned, spent) => earned - spent)
            .Subscribe(left => ideas.SetAmount(left)).AddTo(disposer);
    }
}
