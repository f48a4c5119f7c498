/*
 * Numbers the features of the game, with Unknown as the default value 0.
 */
using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>
/// Json.NET finds the converter through this attribute, so callers need not pass it.
/// </summary>
[JsonConverter(typeof(TolerantStringEnumConverter<FeatureId>))]
public enum FeatureId
{
    Unknown = 0,
    Shop = 1,
    Managers = 2,
    TruckCollection = 3,
    Maintenance = 4,
    CurrencyPerSecond = 5,
    InstantCash = 6,
    Investment = 7,
    CityCleanup = 8,
    HudProductionTimedBoost = 9,
    Workers = 10,
    News = 11,
    CloudSave = 12,
    EventDazidiro = 13,
    InstantPremiumCurrency = 14,
    InterstitialAds = 15,
    SeasonPass = 16,
}
