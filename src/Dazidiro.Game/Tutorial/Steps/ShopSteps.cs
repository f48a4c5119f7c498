/*
 * Leads the player through the shop, by scrolling to a section or by waiting for a purchase.
 * Scrolling completes at once, while the purchase step lasts until a matching offer is bought.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class PurchaseOfferTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; } = ArrowLocation.ShopSmallSingleItemOffer;
}

/// <summary>Points at an offer until one is bought that belongs to this tutorial.</summary>
public sealed class PurchaseOfferTutorialStep(
    PurchaseOfferTutorialStepData data, ITutorialArrowModel arrow, IRemoteShopEventBus eventBus, IShopOfferDataService offers) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // A purchase without offer data, or one that belongs to another tutorial, is ignored and
        // the arrow stays.
        CompleteOn(eventBus.OnPurchaseSuccess.Where(purchase =>
            offers.TryGetDto(purchase.PackageId, out var appearance) && appearance.ReferencedByTutorial == data.TutorialId));
        Run(async token =>
        {
            await arrow.PointAt(data.ArrowLocation, id: null, token);
            // Run completes the step when its work ends, so without this wait the step would be
            // over as soon as the arrow is placed.
            await Promise.Never<Unit>().ToTask(token); // the purchase completes the step
        });
    }
}

public sealed class ScrollToShopSectionTutorialStepData : BaseTutorialStepData
{
    public ShopSectionId ShopSectionId { get; set; }
}

public sealed class ScrollToShopSectionTutorialStep(ScrollToShopSectionTutorialStepData data, IShopSectionScrollModel shelves) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        shelves.ScrollTo(data.ShopSectionId.ToString());
        Complete();
    }
}
