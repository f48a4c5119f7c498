/*
 * Pairs each reason for a change of currency with its text. Untracked and UpgradeComponent share
 * the number -1, so code that compares values cannot tell them apart, and one check covers both.
 */
namespace Dazidiro.Common;

/// <summary>Why a currency changed, with the text that is sent.</summary>
public enum EconomyTransactionSource
{
    /// <summary>Not reported.</summary>
    [StringRepresentation("Untracked")] Untracked = -1,

    /// <summary>Not reported either: there would be one every second.</summary>
    [StringRepresentation("UpgradeComponent")] [IgnoreEnumAnalyzer] UpgradeComponent = -1,

    [StringRepresentation("BuyIap")] BuyIap = 0,
    [StringRepresentation("BuyIgp")] BuyIgp = 1,
    /// <summary>
    /// The text is shorter than the member's name, so a search for BuyIgpBase would not find it in
    /// what is sent.
    /// </summary>
    [StringRepresentation("Buy")] BuyIgpBase = 3,
    [StringRepresentation("UnlockComponent")] UnlockComponent = 4,
    [StringRepresentation("IdleCurrency")] IdleCurrency = 5,
    [StringRepresentation("IdleCurrencyWithAdBoost")] IdleCurrencyWithAdBoost = 6,
    [StringRepresentation("BuyCityCleanupBattleFullRestore")] BuyCityCleanupBattleFullRestore = 7,
    [StringRepresentation("StartCityCleanup")] StartCityCleanup = 8,
    [StringRepresentation("CityCleanupFuel")] CityCleanupFuel = 10,
    [StringRepresentation("NewsReward")] NewsReward = 11,
    [StringRepresentation("SpinLuckyWheel")] SpinLuckyWheel = 12,
    [StringRepresentation("LevelUpRng")] LevelUpRng = 13,
    [StringRepresentation("InstantGems")] InstantGems = 14,
    [StringRepresentation("TaskCompleted")] TaskCompleted = 20,
}
