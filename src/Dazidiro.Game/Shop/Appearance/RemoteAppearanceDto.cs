namespace Dazidiro.Shop;

// How an offer looks, as it is sent. Texts come in two forms, of which the newer one counts.

[CreateSchema(allowAutoGeneration: false)]
public readonly record struct RemoteAppearanceDto(
    OfferDisplayType OfferDisplayType,
    LocalizedString? OfferName, LocalizedStringDto? OfferLocalizedName,
    LocalizedString? OfferDescription, LocalizedStringDto? OfferLocalizedDescription,
    RewardFeedbackType? FeedbackType,
    OfferTitleColorType? TitleColorType,
    BackgroundColorGradientType? BackgroundColorType,
    [property: IsAsset] string? ForegroundImageUrl, [property: IsAsset] string? ForegroundImageUrlNew, [property: IsAsset] string? BackgroundImageUrl,
    int ValueFactor,
    int DiscountPercentage,
    bool ShowOwnedFeedback,
    LocalizedStringDto? PurchaseButtonOverrideText,
    LocalizedString? BannerText, LocalizedStringDto? BannerLocalizedText, OfferBannerContentType? BannerContentType,
    LocalizedString? BadgeText, LocalizedStringDto? BadgeLocalizedText, OfferBadgeColorType? BadgeColorType,
    RemoteOfferBubbleDto? Bubble,
    RemotePopupDto? Popup,
    LinkedRemoteOffersDto? LinkedRemoteOffersDto,
    TutorialId? ReferencedByTutorial);

public readonly record struct RemoteOfferBubbleDto(string? ImageUrl, int Priority, OfferBubblePosition? Position);

public readonly record struct RemotePopupDto(
    int Priority, RemotePopupConditionDto[]? Conditions, ShopPackageCustomPopupType? PopupType, LocalizedString? SubHeader,
    LocalizedStringDto? LocalizedSubHeader);

/// <param name="Payload">A text that holds JSON.</param>
public readonly record struct RemotePopupConditionDto(PopupConditionTypes Key, string? Payload);

/// <param name="LinkedOffers">Ids of offers that go together with this one, in the order in which they are shown.</param>
public sealed record LinkedRemoteOffersDto([property: PombrookEntities(PombrookEntity.offer)] string[]? LinkedOffers);
