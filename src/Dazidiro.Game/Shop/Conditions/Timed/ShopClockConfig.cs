namespace Dazidiro.Shop;

/// <summary>Which clock offers with dates go by.</summary>
public enum ShopClock
{
    /// <summary>No player can set it, but whoever has not heard the service for some minutes does not see them.</summary>
    Service = 0,

    /// <summary>They stand there without a network, too, and earlier for whoever sets his clock forward.</summary>
    Computer = 1,
}

public sealed record ShopClockConfig(ShopClock Clock);
