namespace Dazidiro.Shop;

/// <summary>How an offer looks, with everything looked up.</summary>
/// <param name="OfferName">On small cards a pattern, in which {0} is the name of the item.</param>
/// <param name="ValueFactor">What a banner for the value says.</param>
/// <param name="ReferencedByTutorial">The tutorial that shows this offer.</param>
public readonly record struct ParsedShopAppearanceDto(
    OfferDisplayType OfferDisplayType,
    IMultiLanguageString? OfferName,
    IRemoteAsset? OfferImage,
    IMultiLanguageString? OfferDescription,
    IMultiLanguageString? PurchaseButtonTextOverride,
    int ValueFactor,
    int DiscountPercentage,
    OfferBannerContentType BannerContentType,
    IMultiLanguageString? BannerText,
    OfferBadgeColorType BadgeColorType,
    IMultiLanguageString? BadgeText,
    RewardFeedbackType FeedbackType,
    ParsedOfferBubbleDto BubbleDto,
    ParsedPopupDto PopupDto,
    LinkedRemoteOffersDto? LinkedRemoteOffers,
    bool ShowOwnedFeedback,
    OfferTitleColorType TitleColorType,
    BackgroundColorGradientType BackgroundColorType,
    TutorialId? ReferencedByTutorial);

public readonly record struct ParsedOfferBubbleDto(bool ShowBubble, IRemoteAsset? Image, int Priority, OfferBubblePosition? Position);

/// <param name="PopupConditions">All must hold for it to come up by itself.</param>
public readonly record struct ParsedPopupDto(
    bool HasPopup, ShopPackageCustomPopupType? PopupType, int Priority, IReadOnlyList<IPopupCondition>? PopupConditions, IMultiLanguageString? SubHeader)
{
    public static readonly ParsedPopupDto None = new(false, ShopPackageCustomPopupType.Generic, 0, [], null);

    public bool CanOpenByItself => HasPopup && PopupConditions!.All(condition => condition.IsAvailable.Value);
}
