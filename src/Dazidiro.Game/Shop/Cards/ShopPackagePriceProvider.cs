namespace Dazidiro.Shop;

/// <summary>What stands on a price tag, with the icon of the currency.</summary>
public interface IShopPackagePriceProvider
{
    string GetPurchasePrice(IPackagePurchaseModel purchaseModel);

    /// <summary>The price before the discount; empty if there is none.</summary>
    string GetStrikeThroughPrice(IShopPackageModel package);
    string GetInGameCurrencyPrice(double cost, CurrencyType currency);

    /// <inheritdoc cref="GetStrikeThroughPrice"/>
    /// <returns>The bare number; 0 for none.</returns>
    double GetCostBeforeDiscount(IShopPackageModel package);
}

public sealed class ShopPackagePriceProvider(IShopOfferDataService offerData, IRemoteShopLogger logger) : IShopPackagePriceProvider
{
    public string GetPurchasePrice(IPackagePurchaseModel purchaseModel)
    {
        switch (purchaseModel.PurchaseType)
        {
            case ShopPurchaseType.InGameCurrency: return GetInGameCurrencyPrice(purchaseModel.CurrencyCost, (CurrencyType)purchaseModel.CurrencyType);
            case ShopPurchaseType.AdWatch: return LocalizationService.Localize("Label.Claim");
            case ShopPurchaseType.Free: return LocalizationService.Localize("Label.Free");
            default:
                logger.Error($"Shop purchase type {purchaseModel.PurchaseType} is not handled!");
                return "";
        }
    }

    public string GetInGameCurrencyPrice(double cost, CurrencyType currency) => LocalizationService.CurrencyAmountWithIcon(cost, currency);

    public string GetStrikeThroughPrice(IShopPackageModel package) =>
        GetCostBeforeDiscount(package) is > 0 and var cost ? GetInGameCurrencyPrice(cost, (CurrencyType)package.Purchasing.CurrencyType) : "";

    public double GetCostBeforeDiscount(IShopPackageModel package) =>
        package.Purchasing.PurchaseType == ShopPurchaseType.InGameCurrency
            && offerData.TryGetDto(package.PackageId, out var appearance) && appearance.DiscountPercentage is > 0 and < 100
            ? Math.Round(package.Purchasing.CurrencyCost * 100 / (100 - appearance.DiscountPercentage)) : 0;
}
