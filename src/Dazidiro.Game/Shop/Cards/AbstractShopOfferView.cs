using Dazidiro.Engine.Interface;

namespace Dazidiro.Shop;

/// <summary>A card with an offer, and what every card can have on its edge.</summary>
public abstract class AbstractShopOfferView : UiNode
{
    public abstract ShopTimerView TimerView { get; }
    public abstract ShopDiscountBadgeView DiscountBadge { get; }
    public abstract ShopBadgeView Badge { get; }
    public abstract ShopBadgeView Banner { get; }
}
