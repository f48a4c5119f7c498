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

/// <summary>What a tile tells of its item.</summary>
public enum DisplayType
{
    /// <summary>How much it is.</summary>
    Sprite = 0,

    /// <summary>Its name, too.</summary>
    SpriteWithOutsideDescription = 1,

    /// <summary>How likely a box holds it.</summary>
    GachaItem = 2,
}
