/*
 * Maps currencies to the inventory items that hold them, and turns a stored number back into a
 * currency. The switch throws for a currency it does not list, so a new CurrencyType needs an arm
 * here. The cast from int checks nothing: an undefined number fails only when it reaches that
 * switch.
 */
namespace Dazidiro.Economy;

public static class CurrencyTypeExtensions
{
    public static GameItemType ToGameItemType(this CurrencyType currencyType) => currencyType switch
    {
        CurrencyType.Cash => GameItemType.Cash,
        CurrencyType.Premium => GameItemType.PremiumCurrency,
        CurrencyType.SkillPoint => GameItemType.SkillPoint,
        CurrencyType.ManagerCurrency => GameItemType.ManagerCurrency,
        CurrencyType.SuperTruckCurrency => GameItemType.SuperTruckCurrency,
        CurrencyType.InvestmentCurrency => GameItemType.InvestmentCurrency,
        CurrencyType.CityCleanupCurrency => GameItemType.CityCleanupCurrency,
        CurrencyType.RngCurrency => GameItemType.RngCurrency,
        _ => throw new IncompleteEnumHandlerException<CurrencyType>(currencyType),
    };

    /// <summary>The shop keeps a currency as its number.</summary>
    public static CurrencyType ToCurrencyType(this int currencyType) => (CurrencyType)currencyType;
}
