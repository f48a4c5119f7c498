/*
 * Feeds the rises of one currency's amount into the count of the base class; which currency it is
 * comes from the mission's component.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.Progression;

/// <summary>Earn so much of a currency. What is spent meanwhile does not matter.</summary>
public sealed class MissionCollectProgressStrategy : MissionProgressStrategy
{
    public MissionCollectProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, IStageCurrencyProvider stageCurrencyProvider,
        IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var currencyType = ParseComponent<CurrencyType>();
        // Falls are left out: an amount going from 100 to 150, 120 and 130 adds 50 and 10, so 60
        // are counted.
        Accumulate(stageCurrencyProvider[currencyType].Amount.RegisterIncreaseDelta());
        Describe(() => [Numbers.Minified(Data.RequiredAmount), LocalizationService.GetCurrencyName(currencyType)]);
    }
}
