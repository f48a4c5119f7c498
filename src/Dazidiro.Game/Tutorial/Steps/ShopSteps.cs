using System.Reactive.Linq;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Points at the offer that belongs to this tutorial until it is bought.</summary>
public sealed class PurchaseOfferTutorialStep(
    NoStepData data, ITutorialArrowModel arrow, IRemoteShopEventBus eventBus, IShopOfferDataService offerData) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        CompleteOn(eventBus.OnPurchaseSuccess.Where(purchase =>
            offerData.TryGetDto(purchase.PackageId, out var appearance) && appearance.ReferencedByTutorial == data.TutorialId));
        arrow.PointAt(ArrowLocation.ShopSmallSingleItemOffer, id: null, StepDisposer.CreateCancellationTokenSource().Token).Forget();
    }
}

public sealed class ScrollToShopSectionTutorialStepData : BaseTutorialStepData
{
    public ShopSectionId ShopSectionId { get; set; }
}

public sealed class ScrollToShopSectionTutorialStep(ScrollToShopSectionTutorialStepData data, IShopSectionScrollModel scrollModel) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        scrollModel.ScrollTo(data.ShopSectionId.ToString());
        Complete();
    }
}
