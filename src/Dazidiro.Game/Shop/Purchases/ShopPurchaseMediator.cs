namespace Dazidiro.Shop;

/// <summary>Takes the price of one kind, then notes the purchase and gives what was bought.</summary>
public interface IShopPurchaseStrategy
{
    ShopPurchaseType PurchaseType { get; }

    /// <returns>Resolved when the player has bought it, rejected with the reason why not.</returns>
    IPromise Process(IShopPackageModel package);
}

public interface IShopPurchaseMediator
{
    /// <inheritdoc cref="IShopPurchaseStrategy.Process"/>
    IPromise Purchase(IShopPackageModel package);
}

public sealed class ShopPurchaseMediator(IReadOnlyList<IShopPurchaseStrategy> strategies, IRemoteShopLogger logger) : IShopPurchaseMediator
{
    readonly Dictionary<ShopPurchaseType, IShopPurchaseStrategy> strategies = strategies.ToDictionary(strategy => strategy.PurchaseType);

    public IPromise Purchase(IShopPackageModel package)
    {
        logger.Info($"Purchasing Package: {package.IdsToString()}");
        return strategies.GetValueOrDefault(package.Purchasing.PurchaseType, strategies[ShopPurchaseType.Invalid]).Process(package);
    }
}
