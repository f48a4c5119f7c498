/*
 * Holds four of the parts of a package, each with its share of the latest dto. Take is reached
 * through UpdateContent of the base class, which resets LifeCycle before it and raises OnUpdated
 * after it. Three parts just keep values; the purchase part also follows the balance of a currency
 * for as long as its version lasts.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public sealed class PackageContentModel(IDisposer disposer) : AbstractShopPackageComponentModel(disposer), IPackageContentModel
{
    /// <summary>
    /// The list of the dto itself, not a copy; each version replaces it whole.
    /// </summary>
    public IReadOnlyList<IShopPackageItem> PackageItems { get; private set; } = [];
    protected override void Take(ShopPackageDto packageDto) => PackageItems = packageDto.ContentDto.PackageItems;
}

public sealed class PackagePlacementModel(IDisposer disposer) : AbstractShopPackageComponentModel(disposer), IPackagePlacementModel
{
    public IReadOnlyList<IPackagePlacementItem> SectionItems { get; private set; } = [];
    protected override void Take(ShopPackageDto packageDto) => SectionItems = packageDto.PlacementDto.Sections;
}

public sealed class PackageAppearanceModel(IDisposer disposer) : AbstractShopPackageComponentModel(disposer), IPackageAppearanceModel
{
    public string PackageId { get; private set; } = "";
    public JToken? Appearance { get; private set; }
    protected override void Take(ShopPackageDto packageDto) => (PackageId, Appearance) = (packageDto.PackageId, packageDto.AppearanceDto.Appearance);
}

public sealed class PackagePurchaseModel(IDisposer disposer, IInGameCurrencyStore currencyStore, IRemoteShopLogger logger)
    : AbstractShopPackageComponentModel(disposer), IPackagePurchaseModel
{
    readonly ReactiveProperty<bool> canAfford = new(true);

    public ShopPurchaseType PurchaseType { get; private set; } = ShopPurchaseType.Invalid;
    public int CurrencyType { get; private set; }
    public double CurrencyCost { get; private set; }
    public IReadOnlyReactiveProperty<bool> CanAfford => canAfford;

    /// <summary>
    /// The three values are set first, because the subscription compares each amount with
    /// CurrencyCost. At a cost of 50, an amount of 49 gives false and 50 gives true.
    /// </summary>
    protected override void Take(ShopPackageDto packageDto)
    {
        (PurchaseType, CurrencyType, CurrencyCost) = packageDto.PurchasingDto;
        // Set back to true, since the version before may have cost a currency that the player
        // lacked.
        if (PurchaseType != ShopPurchaseType.InGameCurrency) canAfford.Value = true;
        else if (currencyStore.TryGet(CurrencyType, out var currency))
            currency.Amount.Subscribe(amount => canAfford.Value = amount >= CurrencyCost).AddTo(LifeCycle);
        else logger.Critical($"Cannot get currency of Type: {CurrencyType}");
    }
}
