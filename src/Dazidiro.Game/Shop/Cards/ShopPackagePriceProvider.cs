/*
 * Works out what a price tag shows from the purchase type: the price or a word in its place, the
 * picture beside it, and the price before the discount. Only a price in game currency has an
 * amount; films and free offers get a localized word. Nothing is remembered between calls, so a
 * caller has to ask again when the offer changes.
 */
using Dazidiro.Economy;

namespace Dazidiro.Shop;

/// <summary>What stands on a price tag.</summary>
public interface IShopPackagePriceProvider
{
    string GetPurchasePrice(IPackagePurchaseModel purchaseModel);

    /// <summary>Beside it: the currency, or the sign of a film. Nothing for what costs neither.</summary>
    string? GetPicture(IPackagePurchaseModel purchaseModel);

    /// <summary>The price before the discount; empty if there is none.</summary>
    string GetStrikeThroughPrice(IShopPackageModel package);
}

public sealed class ShopPackagePriceProvider(
    IShopOfferDataService offerData, IRewardedVideoCollectionModel<AdLocation> commercials, IRemoteShopLogger logger) : IShopPackagePriceProvider
{
    public string GetPurchasePrice(IPackagePurchaseModel purchaseModel)
    {
        switch (purchaseModel.PurchaseType)
        {
            case ShopPurchaseType.InGameCurrency: return LocalizationService.CurrencyAmount(purchaseModel.CurrencyCost);
            case ShopPurchaseType.AdWatch: return LocalizationService.Localize("Label.Claim");
            case ShopPurchaseType.Free: return LocalizationService.Localize("Label.Free");
            default:
                logger.Error($"Shop purchase type {purchaseModel.PurchaseType} is not handled!");
                return "";
        }
    }

    /// <summary>
    /// A film has its sign only while it cannot be skipped. That is read at the moment of the call
    /// and not followed afterwards.
    /// </summary>
    public string? GetPicture(IPackagePurchaseModel purchaseModel) => purchaseModel.PurchaseType switch
    {
        ShopPurchaseType.InGameCurrency => PictureKeys.Currency(purchaseModel.CurrencyType.ToCurrencyType()),
        ShopPurchaseType.AdWatch when !commercials[AdLocation.RemoteShopPurchase].CanSkip.Value => PictureKeys.Play,
        _ => null,
    };

    /// <summary>
    /// Reckons back from the reduced price: 50 at 30% off gives 50 * 100 / 70 = 71.43, shown as 71.
    /// The range keeps out 100, which would divide by zero, and anything above, which would give a
    /// negative price; at 0 there is nothing to strike through.
    /// </summary>
    public string GetStrikeThroughPrice(IShopPackageModel package) =>
        package.Purchasing.PurchaseType == ShopPurchaseType.InGameCurrency
            && offerData.TryGetDto(package.PackageId, out var appearance) && appearance.DiscountPercentage is > 0 and < 100
            ? LocalizationService.CurrencyAmount(Math.Round(package.Purchasing.CurrencyCost * 100 / (100 - appearance.DiscountPercentage))) : "";
}
