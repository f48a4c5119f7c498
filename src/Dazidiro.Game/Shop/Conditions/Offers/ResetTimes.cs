/*
 * Supplies the two things a limit per reset needs: the time of the last reset and the purchases to
 * hold against it. Two collections look both up by the same reset id, and each falls back to a
 * default when it has no provider for that id. Both defaults together make a limit that is never
 * lifted, since all purchases are compared with the earliest possible date.
 */
namespace Dazidiro.Shop;

/// <summary>Says when purchases began to count anew.</summary>
public interface IMaxAmountSinceResetConstraintResetTimeProvider
{
    /// <summary>
    /// The key in its collection. A kind of reset with its own clock needs a history provider with
    /// the same id, or its times are compared with those of the default history.
    /// </summary>
    string ResetId { get; }
    IReadOnlyReactiveProperty<DateTime> LastResetTimeUtc { get; }
}

/// <summary>There never was a reset.</summary>
public sealed class DefaultMaxAmountSinceResetConstraintResetTimeProvider : IMaxAmountSinceResetConstraintResetTimeProvider
{
    public string ResetId => "";
    public IReadOnlyReactiveProperty<DateTime> LastResetTimeUtc { get; } = new ReactiveProperty<DateTime>(DateTime.MinValue);
}

public interface IResetTimeProviderCollection
{
    IMaxAmountSinceResetConstraintResetTimeProvider GetByResetId(string resetId);
}

public sealed class ResetTimeProviderCollection(IReadOnlyList<IMaxAmountSinceResetConstraintResetTimeProvider> providers, ILogger logger)
    : IResetTimeProviderCollection
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so two providers with the same id fail when the
    /// collection is created.
    /// </summary>
    readonly Dictionary<string, IMaxAmountSinceResetConstraintResetTimeProvider> providers = providers.ToDictionary(provider => provider.ResetId);
    readonly DefaultMaxAmountSinceResetConstraintResetTimeProvider never = new();

    public IMaxAmountSinceResetConstraintResetTimeProvider GetByResetId(string resetId)
    {
        // An empty id is a valid way to ask for no reset, so it passes without an error; an
        // unknown id gets the same provider but is logged.
        if (resetId == "") return never;
        if (providers.TryGetValue(resetId, out var provider)) return provider;
        logger.Error("Couldn't find ResetTimeProvider for ResetId:{0}. Using default one", resetId);
        return never;
    }
}

/// <summary>Purchases that count for one kind of reset.</summary>
public interface ISinceResetPurchaseHistoryProvider
{
    string ResetId { get; }
    IEnumerable<SinceResetTransactionDto> GetAllPurchasesById(string packageId);
    /// <summary>
    /// Called on a successful purchase before the purchases are counted again, so that a provider
    /// can put its own time on it.
    /// </summary>
    void TrackTransaction(RemoteShopPurchaseSuccessEvent purchase);
}

public sealed record SinceResetTransactionDto(string PackageId, DateTime PurchasedAtUtc);

public interface IDefaultSinceResetPurchaseHistoryProvider : ISinceResetPurchaseHistoryProvider;

/// <summary>All that were ever made.</summary>
public sealed class DefaultSinceResetPurchaseHistoryProvider(IRemoteShopPurchaseHistoryModel history) : IDefaultSinceResetPurchaseHistoryProvider
{
    public string ResetId => "";

    /// <summary>
    /// Uses PurchasedAtUtc, whereas the daily deals provider uses PurchasedAtServerUtc.
    /// </summary>
    public IEnumerable<SinceResetTransactionDto> GetAllPurchasesById(string packageId) =>
        history.GetAllByPackageId(packageId).Select(purchase => new SinceResetTransactionDto(packageId, purchase.PurchasedAtUtc));

    public void TrackTransaction(RemoteShopPurchaseSuccessEvent purchase) { } // the history has it already
}

public interface ISinceResetPurchaseHistoryProviderCollection
{
    ISinceResetPurchaseHistoryProvider GetByResetId(string resetId);
}

public sealed class SinceResetPurchaseHistoryProviderCollection(
    IReadOnlyList<ISinceResetPurchaseHistoryProvider> providers, IDefaultSinceResetPurchaseHistoryProvider all) : ISinceResetPurchaseHistoryProviderCollection
{
    readonly Dictionary<string, ISinceResetPurchaseHistoryProvider> providers = providers.ToDictionary(provider => provider.ResetId);

    /// <summary>
    /// An unknown id falls back to the full history without a log entry here.
    /// </summary>
    public ISinceResetPurchaseHistoryProvider GetByResetId(string resetId) => providers.GetValueOrDefault(resetId, all);
}
