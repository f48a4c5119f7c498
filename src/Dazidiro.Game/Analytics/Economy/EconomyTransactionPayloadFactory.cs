/*
 * Builds the payloads that describe gains and losses of game items and currencies. Received
 * amounts go into the first list of a payload, spent ones into the second, and the source enters
 * as its text. The methods keep no state; those for boosts by advertisement add the skip reason to
 * the context, and the idle ones share two private helpers.
 */
using System.Globalization;

namespace Dazidiro.Analytics;

public sealed class EconomyTransactionPayloadFactory : IEconomyTransactionPayloadFactory
{
    const string AdSkipReason = "AdSkipReason";

    /// <summary>
    /// Hands the context on as it is, null included, whereas the next method puts an empty
    /// dictionary in place of null.
    /// </summary>
    public EconomyTransactionPayload CreateEmptyPayload(EconomyTransactionSource source, IReadOnlyDictionary<string, string>? context) =>
        new([], [], source.GetStringRepresentation(), context);

    public EconomyTransactionPayload CreateGameItemReceivedPayload(
        double amount, EconomyTransactionSource source, GameItemType gameItemType, IReadOnlyDictionary<string, string>? context = null) =>
        new([new(amount, TextOf(gameItemType))], [], source.GetStringRepresentation(), context ?? new Dictionary<string, string>());

    /// <summary>
    /// The key is there even without a reason: null becomes empty text. The dictionary is new for
    /// each call because WithAdditionalContext changes the one it gets and throws if the key is
    /// already in it.
    /// </summary>
    public EconomyTransactionPayload CreateAdBoostedGameItemReceivedPayload(
        double amount, EconomyTransactionSource source, GameItemType gameItemType, string? skipReason) =>
        CreateGameItemReceivedPayload(amount, source, gameItemType, new Dictionary<string, string>().WithAdditionalContext(AdSkipReason, skipReason ?? ""));

    /// <summary>
    /// Adds up one payload per reward from left to right: a, b and c give (a + b) + c. The null
    /// seed only marks the start, so no rewards give null and the caller must check for it.
    /// </summary>
    public EconomyTransactionPayload? CreateGameItemsReceivedPayload(IEnumerable<IRewardItem> rewards, EconomyTransactionSource source) => rewards
        .Select(reward => CreateGameItemReceivedPayload(reward.Amount, source, reward.GameItemType))
        .Aggregate((EconomyTransactionPayload?)null, (all, next) => all is null ? next : all + next);

    public EconomyTransactionPayload CreateGameItemSpentPayload(double currencyAmount, EconomyTransactionSource source, GameItemType gameItemType) =>
        new([], [new(currencyAmount, TextOf(gameItemType))], source.GetStringRepresentation(), new Dictionary<string, string>());

    public EconomyTransactionPayload CreateIdleCurrencyClaimedPayload(double currencyAmount, CurrencyType currencyType, double claimedTime,
        double maxIdleTime) =>
        IdleCurrencyClaimed(currencyAmount, currencyType, EconomyTransactionSource.IdleCurrency, IdleTimes(claimedTime, maxIdleTime));

    public EconomyTransactionPayload CreateAdBoostedIdleCurrencyClaimedPayload(
        double currencyAmount, CurrencyType currencyType, double claimedTime, double maxIdleTime, string? skipReason) =>
        IdleCurrencyClaimed(currencyAmount, currencyType, EconomyTransactionSource.IdleCurrencyWithAdBoost,
            IdleTimes(claimedTime, maxIdleTime).WithAdditionalContext(AdSkipReason, skipReason ?? ""));

    static EconomyTransactionPayload IdleCurrencyClaimed(double amount, CurrencyType type, EconomyTransactionSource source,
        Dictionary<string, string> context) =>
        new([new(amount, TextOf(type))], [], source.GetStringRepresentation(), context);

    /// <summary>
    /// New for each call, so that the boosted variant can add its reason. The invariant culture
    /// writes 1.5 with a point whatever the player's language.
    /// </summary>
    static Dictionary<string, string> IdleTimes(double claimedTime, double maxIdleTime) => new()
    {
        ["IdleTime"] = claimedTime.ToString(CultureInfo.InvariantCulture),
        ["MaxIdleTime"] = maxIdleTime.ToString(CultureInfo.InvariantCulture),
    };

    // The names that reports have always had.
    internal static string TextOf(GameItemType type) => type == GameItemType.ManagerCurrency ? nameof(GameItemType.Batteries) : type.ToString();
    /// <summary>
    /// Premium takes the name of the game item, so marbles have one name whichever enum they come
    /// from.
    /// </summary>
    internal static string TextOf(CurrencyType type) => type == CurrencyType.Premium ? nameof(GameItemType.PremiumCurrency) : type.ToString();
}
