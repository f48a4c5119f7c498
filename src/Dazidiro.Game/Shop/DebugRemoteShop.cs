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

    public void Purchase(string packageId) => PurchaseFirst(package => package.PackageId == packageId);
    public void PurchaseFirstPackage() => PurchaseFirst(Return.True);
    public void PurchaseFirstOfType(ShopPurchaseType purchaseType) => PurchaseFirst(package => package.Purchasing.PurchaseType == purchaseType);

    public string GetFullStatusLog() => string.Join(Environment.NewLine, "Remote Shop Status", Line, GetPackageInventoryLog(), Line);

    public string GetPackageInventoryLog()
    {
        string[][] rows = [.. packages.Packages.Select(Columns)];
        var table = rows.Select(row => string.Join(ColumnSeparator, row.Select((cell, column) => cell.PadRight(rows.Max(other => other[column].Length)))));
        return string.Join(Environment.NewLine, [$"Shop Package Inventory ({rows.Length} Packages)", .. table]);
    }

    public string PackageToString(IShopPackageModel package) => string.Join(ColumnSeparator, Columns(package));

    void PurchaseFirst(Func<IShopPackageModel, bool> isMeant) => packages.Packages.FirstOrEmpty(isMeant)
        .IfPresent(package => package.Purchase(skipPurchasableValidation: false)
            .ThenIfTrue(() => logger.Log(LogLevel.Information, $"{package.PackageId} has been bought"))
            .ThenIfFalse(() => logger.Log(LogLevel.Information, $"{package.PackageId} has not been bought")))
        .IfNotPresent(() => logger.Error("The shop has no such package now"));

    static string[] Columns(IShopPackageModel package) =>
    [
        package.IdsToString(), $"PurchaseType {package.Purchasing.PurchaseType}", $"CurrencyType {package.Purchasing.CurrencyType}",
        $"CurrencyCost {package.Purchasing.CurrencyCost}",
    ];
}
