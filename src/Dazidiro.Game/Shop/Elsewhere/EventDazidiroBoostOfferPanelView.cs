namespace Dazidiro.Shop;

/// <summary>The golden horse, for who wants to earn twice as much at the event.</summary>
public sealed class EventDazidiroBoostOfferPanelView : GenericShopPackagePopupPanelView;
