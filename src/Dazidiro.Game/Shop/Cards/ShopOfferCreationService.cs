/*
 * Turns a package into a card by the display type in its offer data, then gives the card what all
 * cards share: timer, discount, badge and banner. CreateOfferController gets the card from CardOf
 * and stops if there is none. Every controller made here receives the same disposer, so the caller
 * ends them together with the card.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A card that shows an offer, and follows it until its scope ends.</summary>
public interface IOfferController
{
    AbstractShopOfferView View { get; }
}

public interface IShopOfferCreationService
{
    /// <returns>Null for an offer that is sold elsewhere.</returns>
    IOfferController? CreateOfferController(IShopPackageModel model, IDisposer disposer);
}

/// <summary>Chooses the card that an offer asks for.</summary>
public sealed class ShopOfferCreationService(IShopOfferDataService offerData, CustomFactory factory, ILogger logger) : IShopOfferCreationService
{
    public IOfferController? CreateOfferController(IShopPackageModel model, IDisposer disposer)
    {
        if (!offerData.TryGetDto(model.PackageId, out var appearance)) return null;
        var card = CardOf(appearance.OfferDisplayType, model, disposer);
        if (card is null) return null;
        // The results are not kept: these controllers work on the card's own views and are bound
        // to the disposer.
        factory.Create<ShopTimerController>(card.View.TimerView, model.Availability, disposer);
        factory.Create<ShopDiscountBadgeController>(card.View.DiscountBadge, model, disposer);
        factory.Create<ShopBadgeController>(card.View.Badge, model, disposer);
        factory.Create<ShopBannerController>(card.View.Banner, model, disposer);
        // Hidden buttons are searched too, since a button may be inactive when the card is made. A
        // card with several gives its first one to the tutorial arrow, and one without any would
        // throw here.
        if (appearance.ReferencedByTutorial == TutorialId.Shop)
            card.View.GetAll<ShopPurchaseButtonView>(inactive: true).First().PurchaseButton.KnownAs(ArrowLocation.ShopSmallSingleItemOffer);
        return card;
    }

    IOfferController? CardOf(OfferDisplayType displayType, IShopPackageModel model, IDisposer disposer)
    {
        switch (displayType)
        {
            // These types share one controller, which itself looks for the vertical type to choose
            // its layout.
            case OfferDisplayType.BigHorizontalLayout or OfferDisplayType.BigVerticalLayout or OfferDisplayType.BigNoAdsPermanentOffer
                or OfferDisplayType.BigNoAdsSubscriptionOffer:
                return factory.Create<BigSingleItemShopOfferController>(model, disposer);
            case OfferDisplayType.SmallSingleItemGems or OfferDisplayType.SmallSingleItemChest or OfferDisplayType.SmallSingleItemJuice
                or OfferDisplayType.SmallSingleItemGeneric:
                return factory.Create<SingleItemShopOfferController>(model, disposer);
            // None passes by silently and gives null; a type that no case above knows gives null
            // as well, but is logged by its number.
            case not OfferDisplayType.None:
                logger.Critical("Invalid offer display type {0} was detected.", (int)displayType);
                break;
        }
        return null;
    }
}
