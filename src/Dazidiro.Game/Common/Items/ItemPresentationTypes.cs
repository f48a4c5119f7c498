namespace Dazidiro.Common;

/// <summary>The currency that flies across the screen.</summary>
public enum ParticleType
{
    Cash = 0,
    ManagerCurrency = 1,
    PremiumCurrency = 2,
    SuperTruckCurrency = 3,
    InvestmentCurrency = 4,
    CityCleanupCurrency = 5,
    CityCleanupPower = 6,
    RngCurrency = 7,
    SeasonPassPoints = 8,
}

public enum CollectableCardType
{
    Manager = 0,
    SuperTruck = 1,
}

public enum DisplayType
{
    Sprite = 0,
    SpriteWithOutsideDescription = 1,
    GachaItem = 2,
}
