using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Whether a package stands on its shelf: it is offered, and can be bought or waits there until it can.</summary>
public interface IShopPackageVisibilityProvider
{
    bool IsShopPackageVisible(IShopPackageModel model, string sectionId);

    /// <summary>Now and at every change.</summary>
    IObservable<bool> GetShopPackageVisibility(IShopPackageModel model, string sectionId);
}

public sealed class ShopPackageVisibilityProvider : IShopPackageVisibilityProvider
{
    public bool IsShopPackageVisible(IShopPackageModel model, string sectionId) => model.Availability.IsAvailable.Value
        && (model.Availability.IsPurchasable.Value || PlaceOf(model, sectionId)?.StayInShopWhenPurchased == true);

    public IObservable<bool> GetShopPackageVisibility(IShopPackageModel model, string sectionId) => model.Availability.IsAvailable
        .CombineLatest(model.Availability.IsPurchasable, model.Placement.OnUpdated.StartWith(Unit.Default),
            (_, _, _) => IsShopPackageVisible(model, sectionId))
        .DistinctUntilChanged();

    public static IPackagePlacementItem? PlaceOf(IShopPackageModel model, string sectionId) =>
        model.Placement.SectionItems.FirstOrDefault(place => place.SectionId == sectionId);
}
