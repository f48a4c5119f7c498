namespace Dazidiro.Shop;

/// <summary>For developers: buys without a screen and tells what there is.</summary>
public interface IDebugRemoteShop
{
    void Purchase(string packageId);
    void PurchaseFirstPackage();
    void PurchaseFirstOfType(ShopPurchaseType purchaseType);
    string GetFullStatusLog();
    string GetPackageInventoryLog();
    string PackageToString(IShopPackageModel package);
}

public sealed class DebugRemoteShop(IRemoteShopPackageCollectionModel packages, ILogger logger) : IDebugRemoteShop
{
    const string ColumnSeparator = " \t| ", Line = "-----------------------------";

    public void Purchase(string packageId) => Purchase(packages.TryGet(packageId, out var package) ? package : null);
    public void PurchaseFirstPackage() => Purchase(packages.Packages.FirstOrDefault());

    public void PurchaseFirstOfType(ShopPurchaseType purchaseType) =>
        Purchase(packages.Packages.FirstOrDefault(package => package.Purchasing.PurchaseType == purchaseType));

    public string GetFullStatusLog() => string.Join(Environment.NewLine, "Remote Shop Status", Line, GetPackageInventoryLog(), Line);

    public string GetPackageInventoryLog()
    {
        string[][] rows = [.. packages.Packages.Select(Columns)];
        var table = rows.Select(row => string.Join(ColumnSeparator, row.Select((cell, column) => cell.PadRight(rows.Max(other => other[column].Length)))));
        return string.Join(Environment.NewLine, [$"Shop Package Inventory ({rows.Length} Packages)", .. table]);
    }

    public string PackageToString(IShopPackageModel package) => string.Join(ColumnSeparator, Columns(package));

    void Purchase(IShopPackageModel? package)
    {
        if (package is null) logger.Error("The shop has no such package now");
        else package.Purchase(skipPurchasableValidation: false);
    }

    static string[] Columns(IShopPackageModel package) =>
    [
        package.IdsToString(), $"PurchaseType {package.Purchasing.PurchaseType}", $"CurrencyType {package.Purchasing.CurrencyType}",
        $"CurrencyCost {package.Purchasing.CurrencyCost}",
    ];
}
