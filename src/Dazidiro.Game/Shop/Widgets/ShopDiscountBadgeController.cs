using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Tells by how much an offer is cheaper than usual, if it is.</summary>
public sealed class ShopDiscountBadgeController
{
    public ShopDiscountBadgeController(ShopDiscountBadgeView view, IShopPackageModel package, IDisposer disposer, IShopOfferDataService offerData) =>
        offerData.OnUpdated.StartWith(Unit.Default).Subscribe(() =>
        {
            offerData.TryGetDto(package.PackageId, out var appearance);
            view.Text = appearance.DiscountPercentage > 0 ? $"-{appearance.DiscountPercentage}%" : "";
        }).AddTo(disposer);
}
