namespace Dazidiro.Common;

/// <summary>What a badge on a button tells the player. The badges that are on are saved.</summary>
public enum NotificationBadgeType
{
    NewTruck = 0,
    Bottleneck = 1,
    FreeOfferInShop = 2,
    CanPurchaseInvestment = 3,
    CanCleanupCity = 4,
    CollectIdleBolts = 5,
    AssignCityCleanupTrucks = 6,
    AssignWorkers = 7,
    UnreadNews = 8,
    CanUpgradeManager = 9,
    CanUpgradeManager10Times = 10,
    CanPromoteManager = 11,
    CanUpgradeTruck = 12,
    CanUpgradeTruck10Times = 13,
    CanPromoteTruck = 14,
    SeasonPassRewardClaimable = 15,
    SeasonPassTaskClaimable = 16,
}
