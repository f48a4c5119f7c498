using Dazidiro.Balance;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

public sealed class MissionSpendProgressStrategy : MissionProgressStrategy
{
    public MissionSpendProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, CustomFactory factory, IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var currencyType = ParseComponent<CurrencyType>();
        IMissionCurrencyCounter counter = currencyType == CurrencyType.InvestmentCurrency
            ? factory.Create<InvestmentMissionCurrencyCounter>(missionLifecycle)
            : factory.Create<TransientMissionCurrencyCounter>(progressPersistence, currencyType, missionLifecycle);
        Follow(counter.SpentAmount);
        Describe(() => [Numbers.Minified(Data.RequiredAmount), LocalizationService.GetCurrencyName(currencyType)]);
    }
}
