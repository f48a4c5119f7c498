namespace Dazidiro.Shop;

/// <summary>The golden horse, for whoever wants to earn twice as much at the event.</summary>
public sealed class EventDazidiroBoostOfferPanelView : GenericShopPackagePopupPanelView
{
    public EventDazidiroBoostOfferPanelView() => (Picture.Size, Picture.Margin) = (new(580), new(0, 0, 0, -16)); // nothing hangs below it
}
