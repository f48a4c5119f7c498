using Dazidiro.Shop;

namespace Dazidiro.Cheats;

/// <summary>Takes what is free in the shop, and saves his marbles for what pays for ever.</summary>
public sealed class SensibleCustomer(
    IRemoteShopPackageCollectionModel packages, IFeatureUnlockCollectionModel features, IRemoteShopPurchaseHistoryModel history)
{
    public void LookRound()
    {
        if (!features[FeatureId.Shop].IsUnlocked.Value) return;
        foreach (var package in packages.Packages.Where(IsWorthIt).ToArray()) package.Purchase(skipPurchasableValidation: false);
    }

    public void WriteSummary(TextWriter output)
    {
        var bought = history.All.CountBy(purchase => purchase.PackageId).Select(entry => $"{entry.Value} × {entry.Key}");
        output.WriteLine($"Shop: {string.Join(", ", bought.DefaultIfEmpty("nothing"))}.\n");
    }

    static bool IsWorthIt(IShopPackageModel package) => package.Availability.IsPurchasable.Value && (package.Purchasing.PurchaseType == ShopPurchaseType.Free
        || package.Purchasing.CanAfford.Value && package.Content.PackageItems.Any(item => item.GameItemType == GameItemType.PermanentBoost));
}
