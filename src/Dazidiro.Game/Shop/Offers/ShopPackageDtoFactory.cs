/*
 * Builds one package from one offer, so that a fault in one part does not keep the others from
 * being read. Each part is read inside Try, which notes an exception and puts an empty part in its
 * place. The validator then adds what it finds in the appearance. Any problem leads to a single
 * log entry and a package marked as broken, which callers have to check before they use it.
 */
using Dazidiro.Balance;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public interface IShopPackageDtoFactory
{
    /// <returns>Always a package; what is wrong with a broken one has been logged.</returns>
    ShopPackageDto Create(ShopPackageBackendDto packageBackendDto);
}

/// <summary>Makes a package of an offer, with everything looked up that it names.</summary>
public sealed class ShopPackageDtoFactory(
    IAvailabilityDtoFactory availabilityDtoFactory, IAppearanceBackendDtoValidator appearanceValidator, IShopPackageItemData gameItemData, ILogger logger)
    : IShopPackageDtoFactory
{
    public ShopPackageDto Create(ShopPackageBackendDto offer)
    {
        List<Exception> problems = [];
        // The lists are built inside the lambdas, so that Select runs there: a lazy sequence would
        // throw later, outside Try.
        var package = new ShopPackageDto(
            offer.Id, offer.OfferName ?? "", offer.Version,
            Try(() => availabilityDtoFactory.Create(offer), new(new Dictionary<string, JToken?>())),
            Try(() => new PackageContentDto([.. Needed(offer.Items, "Items").Select(Item)]), new([])),
            Try(() => Purchasing(offer.Purchasing), new(ShopPurchaseType.Invalid, 0, 0)),
            Try(() => new PackagePlacementDto([.. Needed(offer.Placement?.Sections, "Placement.Sections").Select(Section)]), new([])),
            new(offer.Appearance), IsBroken: false);
        problems.AddRange(appearanceValidator.GetParsingExceptions(offer.Appearance));
        if (problems.Count == 0) return package;
        logger.Critical("Shop: Package ({0} v{1}) creation failed with following reasons:\n{2}",
            offer.Id, offer.Version, problems.ToMultiLineString(problem => problem.Message));
        // Without Items and with an unknown purchase type, for example, there are two problems in
        // one log entry, and the package has no items and the type Invalid.
        return package with { IsBroken = true };

        // Each part adds one problem at most: the first bad item hides the later ones.
        T Try<T>(Func<T> read, T otherwise)
        {
            try
            {
                return read();
            }
            catch (Exception e)
            {
                problems.Add(e);
                return otherwise;
            }
        }
    }

    /// <summary>
    /// Zero passes, -1 throws, and so does NaN, as no comparison with it holds.
    /// </summary>
    IShopPackageItem Item(PackageItemBackendDto item) => item.Amount >= 0
        ? new ShopPackageItemDto(item.Id, item.Amount, gameItemData.GetGameItemType(item.Id).ToGameItemType(), gameItemData.GetSubType(item.Id))
        : throw new RemoteShopDtoParsingException($"{item.Amount} of item {item.Id} would take something away");

    /// <summary>
    /// A missing purchasing block yields null, which is not true, and so throws just as an unknown
    /// type does.
    /// </summary>
    static PackagePurchaseDto Purchasing(PackagePurchasingBackendDto? purchasing) => purchasing?.PurchaseType.TryAsShopPurchaseType(out var type) == true
        ? new(type, purchasing.CurrencyType, purchasing.CurrencyAmount)
        : throw new RemoteShopDtoParsingException($"Failed to parse \"{purchasing?.PurchaseType}\" into ShopPurchaseType enum value");

    static IPackagePlacementItem Section(PackagePlacementItemBackendDto section) =>
        new PackagePlacementItemDto(section.SectionType ?? "", section.Priority, section.StayInShopWhenPurchased);

    /// <summary>
    /// Only null counts as missing; an empty list passes and gives an empty part.
    /// </summary>
    static T[] Needed<T>(T[]? list, string name) => list ?? throw new RemoteShopDtoParsingException($"{name} is missing");
}
