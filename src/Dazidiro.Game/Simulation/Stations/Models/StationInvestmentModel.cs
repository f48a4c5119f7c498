/*
 * Emits 1 whenever the level changes to a multiple of LevelsPerCoin; the first value after
 * subscribing is skipped, so a level that was merely loaded pays nothing again.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.Simulation;

public sealed class StationInvestmentModel(IStationPersistence persistence, ICurrentStage currentStage) : IStationInvestmentModel
{
    public int AmountPerMilestone => 1;

    /// <summary>Events know no projects.</summary>
    public IObservable<int> OnInvestmentCurrencyGiven { get; } = currentStage.CurrentId.Value.IsEventDazidiro()
        ? Observable.Never<int>()
        : persistence.Level.Skip(1).Where(level => level % InvestmentCoins.LevelsPerCoin == 0).Select(_ => 1);
}
