/*
 * Lists the kinds of currency, numbered from 0 without gaps.
 */
namespace Dazidiro.Common;

public enum CurrencyType
{
    Cash = 0,
    Premium = 1,
    SkillPoint = 2,
    ManagerCurrency = 3,
    SuperTruckCurrency = 4,
    InvestmentCurrency = 5,
    CityCleanupCurrency = 6,
    RngCurrency = 7,
}
