/*
 * Numbers the kinds of game item; CityCleanupDataProvider, for one, checks for Cash to tie it to a
 * junkyard.
 */
namespace Dazidiro.Common;

/// <summary>Everything that can be a reward. There is no member 5.</summary>
public enum GameItemType
{
    Cash = 0,
    PremiumCurrency = 1,
    NoAds = 2,
    TruckCard = 3,
    ManagerCard = 4,
    Gacha = 6,
    SkillPoint = 7,
    MissionSlot = 8,
    ManagerCurrency = 9,
    /// <summary>
    /// This and AppleJuice are further names for 9, so both compare equal to ManagerCurrency.
    /// </summary>
    [IgnoreEnumAnalyzer] Batteries = ManagerCurrency,
    [IgnoreEnumAnalyzer] AppleJuice = ManagerCurrency,
    InstantCash = 10,
    CityCleanupCurrency = 11,
    DialogTrigger = 12,
    SuperTruckCurrency = 13,
    InvestmentCurrency = 14,
    NoAdsPermanent = 15,
    RandomTruckCard = 16,
    RandomManagerCard = 17,
    Worker = 18,
    InstantSuperTruckCurrency = 19,
    RngCurrency = 20,
    PermanentBoost = 21,
    EventStatue = 22,
    SeasonPassTicket = 23,
}
