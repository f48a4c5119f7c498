using System.Reactive;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>A part of a package that takes each new version of it.</summary>
public interface IUpdateableShopComponent : IDisposable
{
    IObservable<Unit> OnUpdated { get; }
    void UpdateContent(ShopPackageDto packageDto);
}

/// <summary>One offer, as everybody in the shop sees it. A withdrawn one looks as it did last, but can no longer be had.</summary>
public interface IShopPackageModel : IUpdateableShopComponent
{
    string PackageId { get; }
    string PackageName { get; }
    int PackageVersion { get; }
    IPackageAvailabilityModel Availability { get; }
    IPackageContentModel Content { get; }
    IPackagePurchaseModel Purchasing { get; }
    IPackagePlacementModel Placement { get; }
    IPackageAppearanceModel Appearance { get; }

    /// <summary>Buys it once.</summary>
    /// <param name="skipPurchasableValidation">Also if it could not be bought any more: a last chance.</param>
    /// <returns>Whether it was bought; never rejected.</returns>
    IPromise<bool> Purchase(bool skipPurchasableValidation);
}

public interface IPackageContentModel : IUpdateableShopComponent
{
    IReadOnlyList<IShopPackageItem> PackageItems { get; }
}

public interface IPackagePurchaseModel : IUpdateableShopComponent
{
    ShopPurchaseType PurchaseType { get; }
    int CurrencyType { get; }
    double CurrencyCost { get; }

    /// <summary>Always, unless it costs a currency.</summary>
    IReadOnlyReactiveProperty<bool> CanAfford { get; }
}

public interface IPackagePlacementModel : IUpdateableShopComponent
{
    IReadOnlyList<IPackagePlacementItem> SectionItems { get; }
}

public interface IPackageAppearanceModel : IUpdateableShopComponent
{
    string PackageId { get; }

    /// <summary>As it was sent; <see cref="IShopOfferDataService"/> has it read.</summary>
    JToken? Appearance { get; }
}
