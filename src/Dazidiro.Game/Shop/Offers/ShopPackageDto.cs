using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>One version of one package, whole.</summary>
/// <param name="PackageVersion">A higher one is newer.</param>
/// <param name="IsBroken">It must not be sold.</param>
public sealed record ShopPackageDto(
    string PackageId, string PackageName, int PackageVersion, PackageAvailabilityDto AvailabilityDto, PackageContentDto ContentDto,
    PackagePurchaseDto PurchasingDto, PackagePlacementDto PlacementDto, PackageAppearanceDto AppearanceDto, bool IsBroken);

/// <param name="Components">Its conditions: what each reads stands beside its name.</param>
public sealed record PackageAvailabilityDto(IReadOnlyDictionary<string, JToken?> Components);

public sealed record PackageContentDto(IReadOnlyList<IShopPackageItem> PackageItems);

/// <param name="CurrencyType">A <see cref="Dazidiro.Common.CurrencyType"/>, if there is one of this number.</param>
public sealed record PackagePurchaseDto(ShopPurchaseType PurchaseType, int CurrencyType, double CurrencyCost);

public sealed record PackagePlacementDto(IReadOnlyList<IPackagePlacementItem> Sections);

/// <param name="Appearance">As it was sent. Only the game reads it.</param>
public sealed record PackageAppearanceDto(JToken? Appearance);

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
