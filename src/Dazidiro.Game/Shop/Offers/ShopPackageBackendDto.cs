using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>An offer as it is sent. Whatever is missing in it is nothing or 0.</summary>
/// <param name="Conditions">What each reads stands beside its name.</param>
[CreateSchema]
public sealed record ShopPackageBackendDto(
    string? OfferName, PackageItemBackendDto[]? Items, PackagePlacementBackendDto? Placement, PackagePurchasingBackendDto? Purchasing,
    [property: Description(nameof(RemoteAppearanceDto))] JToken? Appearance,
    [property: Description(nameof(RemoteConstraintsSchemaDto))] Dictionary<string, JToken?>? Conditions)
{
    [JsonIgnore] public string Id { get; init; } = "";

    /// <summary>A higher one is newer.</summary>
    [JsonIgnore] public int Version { get; init; }
}

/// <param name="Id">Of the item in the game's catalogue.</param>
public sealed record PackageItemBackendDto([property: IsItemId] int Id, int Amount);

public sealed record PackagePlacementBackendDto(PackagePlacementItemBackendDto[]? Sections);

public sealed record PackagePlacementItemBackendDto(string? SectionType, int Priority, bool StayInShopWhenPurchased);

public sealed record PackagePurchasingBackendDto(string? PurchaseType, int CurrencyType, int CurrencyAmount);

/// <summary>An offer, or a part of it, that cannot be read.</summary>
public sealed class RemoteShopDtoParsingException(string message) : Exception(message);
