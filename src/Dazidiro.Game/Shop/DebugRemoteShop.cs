/*
 * Lets a developer buy packages and read the shop's state as text. The purchase methods differ
 * only in the test they hand to PurchaseFirst, which tries to buy the first match and logs how it
 * went. The texts are put together anew at each call: Columns gives the cells of a package, and
 * GetPackageLog adds a line for each condition, worded by StateOf, and one for each past purchase.
 */
namespace Dazidiro.Shop;

/// <summary>For developers: buys without a screen and tells what there is.</summary>
public interface IDebugRemoteShop
{
    void Purchase(string packageId);
    void PurchaseFirstPackage();
    void PurchaseFirstOfType(ShopPurchaseType purchaseType);
    string GetFullStatusLog();
    string GetPackageInventoryLog();

    /// <summary>What it costs, whether its conditions hold, and how it has been paid so far.</summary>
    string GetPackageLog(string packageId);
    string PackageToString(IShopPackageModel package);
}

public sealed class DebugRemoteShop(
    IRemoteShopPackageCollectionModel packages, IRemoteShopPurchaseHistoryModel history, ILogger logger) : IDebugRemoteShop
{
    const string ColumnSeparator = " \t| ", Line = "-----------------------------";

    public void Purchase(string packageId) => PurchaseFirst(package => package.PackageId == packageId);
    public void PurchaseFirstPackage() => PurchaseFirst(Return.True);
    public void PurchaseFirstOfType(ShopPurchaseType purchaseType) => PurchaseFirst(package => package.Purchasing.PurchaseType == purchaseType);

    public string GetFullStatusLog() => string.Join(Environment.NewLine, "Remote Shop Status", Line, GetPackageInventoryLog(), Line);

    public string GetPackageInventoryLog()
    {
        // Made into an array first, because the width of a column is taken over all rows and a
        // lazy query would run again for each cell.
        string[][] rows = [.. packages.Packages.Select(Columns)];
        // Each cell is padded to the longest in its column: beside one of 12 characters, one of 9
        // gets 3 spaces. Without packages Max is not reached, and only the heading with 0 remains.
        var table = rows.Select(row => string.Join(ColumnSeparator, row.Select((cell, column) => cell.PadRight(rows.Max(other => other[column].Length)))));
        return string.Join(Environment.NewLine, [$"Shop Package Inventory ({rows.Length} Packages)", .. table]);
    }

    public string GetPackageLog(string packageId)
    {
        // An id that is not in the collection gives a sentence instead of an exception, even if
        // the history knows purchases of it.
        if (!packages.TryGet(packageId, out var package)) return $"The shop has no package {packageId} now";
        // OrderBy is stable, so conditions of one type keep the order they have in the package.
        var conditions = package.Availability.Components.OrderBy(condition => condition.ComponentType)
            .Select(condition => $"{condition.ComponentType} {condition.GetType().Name}: {StateOf(condition)}");
        // A currency number without a name in the enum is printed as the number.
        var purchases = history.GetAllByPackageId(packageId).Select(purchase =>
            $"Bought at {purchase.PurchasedAtUtc:u}: {purchase.PurchaseType}, {purchase.CurrencyCost} {(CurrencyType)purchase.CurrencyType}");
        return string.Join(Environment.NewLine, [PackageToString(package), .. conditions, .. purchases]);
    }

    public string PackageToString(IShopPackageModel package) => string.Join(ColumnSeparator, Columns(package));

    /// <summary>
    /// The validation is not skipped here, so a package that is found may still be refused, which
    /// is logged as not bought. If nothing matches, an error is logged and nothing is bought.
    /// </summary>
    void PurchaseFirst(Func<IShopPackageModel, bool> isMeant) => packages.Packages.FirstOrEmpty(isMeant)
        .IfPresent(package => package.Purchase(skipPurchasableValidation: false)
            .ThenIfTrue(() => logger.Log(LogLevel.Information, $"{package.PackageId} has been bought"))
            .ThenIfFalse(() => logger.Log(LogLevel.Information, $"{package.PackageId} has not been bought")))
        .IfNotPresent(() => logger.Error("The shop has no such package now"));

    /// <summary>
    /// Each row needs the same number of cells in the same order, as the inventory table looks up
    /// the other rows by column index and would throw on a shorter one.
    /// </summary>
    static string[] Columns(IShopPackageModel package) =>
    [
        package.IdsToString(), $"PurchaseType {package.Purchasing.PurchaseType}", $"CurrencyType {package.Purchasing.CurrencyType}",
        $"CurrencyCost {package.Purchasing.CurrencyCost}",
    ];

    /// <summary>
    /// The first arm that fits wins, so the narrow ones stand above IConstraintComponent, which
    /// would take them too. A dated condition whose Countdown is null falls through to a later arm,
    /// and so does a limit with 0 seconds left, which then only says whether it holds. With 89.6
    /// seconds left it says 90 s more.
    /// </summary>
    static string StateOf(IAvailabilityComponent condition) => condition switch
    {
        GlobalTimeConstraintComponent { Countdown: var (readAt, changesAt) } dated => $"{Holds(dated)} until {changesAt:u}, as it was read at {readAt:u}",
        ITimeLimitedAvailability { SecondsLeft.Value: > 0 and var seconds } limit => $"{Holds(limit)} for {seconds:0} s more",
        IConstraintComponent constraint => Holds(constraint),
        IMaxAmountPackageOwnershipComponent limit => $"bought {limit.AmountOwned.Value} times, {(limit.IsOwned.Value ? "no more" : "and not enough yet")}",
        IMaxAmountSinceResetConstraint limit => $"bought {limit.AmountOwned.Value} of {limit.MaxAmount} times since the last reset",
        ITimedPurchaseConstraint charges =>
            $"{charges.CurrentCharges.Value} of {charges.MaxCharges} left{(charges.IsTimerRunning.Value ? ", the next one is on its way" : "")}",
        IContentOwnershipComponent content => content.IsOwned.Value ? "the player has all that is in it" : "something in it is new to the player",
        _ => "nobody knows",
    };

    static string Holds(IConstraintComponent constraint) => constraint.IsAvailable.Value ? "holds" : "does not hold";
}
