namespace Dazidiro.Shop;

// The numbers are part of what is sent.

/// <summary>Which card shows an offer.</summary>
public enum OfferDisplayType
{
    /// <summary>It is sold elsewhere.</summary>
    None = -1,
    BigHorizontalLayout = 0,
    BigVerticalLayout = 1,
    SmallSingleItemGems = 10,
    SmallSingleItemChest = 11,
    SmallSingleItemJuice = 12,
    SmallSingleItemGeneric = 13,
    BigNoAdsPermanentOffer = 21,
    BigNoAdsSubscriptionOffer = 22,
}

public enum OfferBannerContentType
{
    None = 0,
    CustomText = 10,
    ValueText = 20,
}

public enum OfferBadgeColorType
{
    None = 0,
    Green = 10,
    Red = 20,
    Blue = 30,
    Yellow = 40,
    Purple = 50,
}

public enum OfferTitleColorType
{
    None = 0,
    Green = 10,
    Red = 20,
    Blue = 30,
    Yellow = 40,
    Purple = 50,
}

/// <summary>The ground of a large card.</summary>
public enum BackgroundColorGradientType
{
    /// <summary>The usual blue.</summary>
    None = 0,
    Orange = 1,
    Purple = 2,
}

public enum OfferBubblePosition
{
    Top = 0,
    Bottom = 1,
}

/// <summary>Which screen an offer comes up in.</summary>
public enum ShopPackageCustomPopupType
{
    Generic = 0,
    NoAds = 1,
    Combo = 2,
    NoAdsSubscription = 3,
    Chain = 4,
}
