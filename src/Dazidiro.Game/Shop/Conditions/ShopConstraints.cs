namespace Dazidiro.Shop;

/// <summary>What the game adds to the shop's own conditions. Offers call them by these names.</summary>
public enum ShopConstraints
{
    AvailableInPool = 0,
    MaxAmountPurchasedSinceReset = 1,
    AvailableInStage = 2,
    Duration = 3,
    EnoughCurrency = 4,
    FeatureUnlock = 5,
    GameItemOwned = 6,
    GlobalTime = 7,
    LinkedPackage = 8,
    LinkedPackageOwned = 9,
    TimeAfterPurchase = 10,
    ToggleableFeatureEnable = 11,
    NoAdsIsActive = 12,
    MissionCompleted = 13,
    MaxAmountOfLinkedOffers = 14,
    HasPurchasedOffer = 15,
    ChainShopPackage = 16,
    InsideEventDazidiro = 17,
}
