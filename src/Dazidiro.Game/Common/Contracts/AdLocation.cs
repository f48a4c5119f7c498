/*
 * Names the places in the game at which a commercial can be offered.
 */
namespace Dazidiro.Common;

public enum AdLocation
{
    VIP = 0,
    IdleCash = 1,
    RemoteShopPurchase = 2,
    HudProductionX2Boost = 3,
    IdleBolts = 4,
    CityCleanupFuel = 5,
    CityCleanupExtraLives = 6,
    CityCleanupCombatReward = 7,
    InstantPremiumCurrency = 8,
}
