using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>One version of one package, whole.</summary>
/// <param name="PackageVersion">A higher one is newer.</param>
/// <param name="Components">Its conditions: what each reads stands beside its name.</param>
/// <param name="Appearance">Only the game reads it.</param>
/// <param name="IsBroken">It must not be sold.</param>
public sealed record ShopPackageDto(
    string PackageId, string PackageName, int PackageVersion, IReadOnlyDictionary<string, JToken?> Components, IReadOnlyList<IShopPackageItem> PackageItems,
    PackagePurchaseDto PurchasingDto, IReadOnlyList<IPackagePlacementItem> Sections, JToken? Appearance, bool IsBroken);

/// <param name="CurrencyType">A <see cref="Dazidiro.Common.CurrencyType"/>, if there is one of this number.</param>
public sealed record PackagePurchaseDto(ShopPurchaseType PurchaseType, int CurrencyType, double CurrencyCost);

/// <summary>Something that a package gives.</summary>
public interface IShopPackageItem
{
    /// <summary>In the game's catalogue.</summary>
    int Id { get; }
    double Amount { get; }
    GameItemType GameItemType { get; }
    int Subtype { get; }
}

public sealed record ShopPackageItemDto(int Id, double Amount, GameItemType GameItemType, int Subtype) : IShopPackageItem;

/// <summary>A place on a shelf.</summary>
public interface IPackagePlacementItem
{
    string SectionId { get; }

    /// <summary>Higher ones stand first.</summary>
    int Priority { get; }

    /// <summary>It stays where it is while it cannot be bought.</summary>
    bool StayInShopWhenPurchased { get; }
}

public sealed record PackagePlacementItemDto(string SectionId, int Priority, bool StayInShopWhenPurchased) : IPackagePlacementItem;
