/*
 * Follows how much of one currency is spent. Investments are measured by the total that their
 * collection model keeps, other currencies by the falls of their amount, summed up in the
 * persistence of the mission.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

public sealed class MissionSpendProgressStrategy : MissionProgressStrategy
{
    public MissionSpendProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, IInvestmentCollectionModel investments,
        CustomFactory factory, IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var currencyType = ParseComponent<CurrencyType>();
        if (currencyType == CurrencyType.InvestmentCurrency)
        {
            var spent = factory.Create<InvestmentMissionCurrencyCounter>(missionLifecycle).SpentAmount;
            // Completion can come before the amount: at 80 of 100 with the highest tier reached,
            // IsCompleted turns true while Progress stays at 80.
            Follow(spent, spent.Select(amount => amount >= Data.RequiredAmount).CombineUsingOr(investments.HasReachedMaxTier)); // nothing is left to build
        }
        else Follow(factory.Create<TransientMissionCurrencyCounter>(progressPersistence, currencyType, missionLifecycle).SpentAmount);
        Describe(() => [Numbers.Minified(Data.RequiredAmount), LocalizationService.GetCurrencyName(currencyType)]);
    }
}
