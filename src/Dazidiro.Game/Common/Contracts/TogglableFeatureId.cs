namespace Dazidiro.Common;

/// <summary>What can be switched off for a while as the game runs. The numbers are part of stored data.</summary>
public enum TogglableFeatureId
{
    SavegameSaving = 0,
    SendPlayerStatisticsEvents = 1,
    SessionOfflineTimeTracking = 2,
    IdleCash = 3,
    InstantCash = 4,
    OpenCloudSavePanel = 5,
    ServerTimedResetableChargesOffers = 20,
    PopupPanelFeature = 21,
    ShopPurchasePayoutProcessor = 22,
    PanelScrolling = 30,
    PanelSwiping = 31,
    TruckDurabilityReset = 40,
    ManagersCollection = 41,
    MissionCollection = 42,
    TruckCollection = 43,
    ShopPanel = 44,
    InvestmentPanel = 45,
    Recycling = 46,
    CityCleanup = 47,
    NewsPanel = 48,
    Navigation = 50,
}
