namespace Dazidiro.Common;

/// <summary>What a daily task of the season is about.</summary>
public enum TaskComponent
{
    Any = -1,
    None = 0,
    Cash = 1,
    PremiumCurrency = 2,
    InvestmentCurrency = 3,
    SuperTruckCurrency = 4,
    ManagerCurrency = 5,
    CityCleanupCurrency = 6,
    CityCleanup = 7,
    ToxicCityCleanup = 8,
    Stations = 9,
    Managers = 10,
    SuperTrucks = 11,
    Gacha = 12,
    Investments = 14,
    Missions = 15,
}
