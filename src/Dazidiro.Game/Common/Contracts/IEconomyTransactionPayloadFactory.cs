/*
 * Declares how a change in the player's currencies or items becomes an EconomyTransactionPayload,
 * the type that IEconomyTransactionEventBus carries; each method hands the payload back to its
 * caller.
 */
namespace Dazidiro.Common;

public interface IEconomyTransactionPayloadFactory
{
    /// <summary>
    /// Takes neither amount nor item: the source and the context, which may be null, are all it is
    /// told.
    /// </summary>
    EconomyTransactionPayload CreateEmptyPayload(EconomyTransactionSource source, IReadOnlyDictionary<string, string>? context);
    EconomyTransactionPayload CreateGameItemReceivedPayload(
        double amount, EconomyTransactionSource source, GameItemType gameItemType, IReadOnlyDictionary<string, string>? context = null);

    /// <param name="skipReason">Why it came without a commercial; see <see cref="AdResponse.SkipReason"/>.</param>
    EconomyTransactionPayload CreateAdBoostedGameItemReceivedPayload(
        double amount, EconomyTransactionSource source, GameItemType gameItemType, string? skipReason);

    /// <returns>Nothing for no rewards.</returns>
    EconomyTransactionPayload? CreateGameItemsReceivedPayload(IEnumerable<IRewardItem> rewards, EconomyTransactionSource source);
    EconomyTransactionPayload CreateGameItemSpentPayload(double currencyAmount, EconomyTransactionSource source, GameItemType gameItemType);
    /// <summary>
    /// Idle claims take no source from the caller, and name a CurrencyType where the other
    /// single-item methods take a GameItemType.
    /// </summary>
    EconomyTransactionPayload CreateIdleCurrencyClaimedPayload(double currencyAmount, CurrencyType currencyType, double claimedTime, double maxIdleTime);
    EconomyTransactionPayload CreateAdBoostedIdleCurrencyClaimedPayload(
        double currencyAmount, CurrencyType currencyType, double claimedTime, double maxIdleTime, string? skipReason);
}
