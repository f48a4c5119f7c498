using Dazidiro.Engine.Time;

namespace Dazidiro.Shop;

/// <summary>The computer's clock as it is, whatever the debug console has made of the game's.</summary>
public sealed class ShopTimeService(GameClock clock) : IShopTimeService
{
    public DateTime Now => clock.LocalNow.LocalDateTime;
    public DateTime UtcNow => clock.UtcNow.UtcDateTime;
}
