/*
 * Sends separate events for gains and losses of premium currency. Gains come from increases of the
 * shared-stage amount in the inventory, losses from the spent entries of economy transactions.
 * Both end at the generic analytics service.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Analytics;

/// <summary>Reports marbles once more by themselves: much of what brings them is no transaction.</summary>
public sealed class PremiumCurrencyAnalyticsService(
    IGameItemCollectionModel gameItems, IEconomyTransactionEventBus economy, IGenericAnalyticsService analytics, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        gameItems[GameItemType.PremiumCurrency, StageConstants.SharedStageSubtype].Amount.RegisterIncreaseDelta()
            .Subscribe(amount => analytics.InvokeGenericAnalyticProviders(new PremiumCurrencyGainedPayload(amount))).AddTo(disposer);
        economy.OnEvent.Subscribe(payload =>
        {
            // Splits at the first underscore only: "A_b_c" gives "A" and "b_c", so the package
            // keeps its own underscores. No underscore means no context, and a null source gives
            // no parts.
            var source = payload.Source?.Split('_', 2) ?? []; // behind the text of a purchase stands what was bought
            var context = source is [_, var package] ? new ShopSpendContext(package) : null;
            foreach (var marbles in payload.Spent.Where(one => one.Type == nameof(GameItemType.PremiumCurrency)))
                analytics.InvokeGenericAnalyticProviders(new PremiumCurrencySpentPayload(marbles.Amount, SinkOf(source.FirstOrDefault()), context));
        }).AddTo(disposer);
    }

    /// <summary>
    /// Finds the enum member by its text; text that no member has counts as Untracked.
    /// </summary>
    static int SinkOf(string? source) => (int)EnumHelper<EconomyTransactionSource>.Iterator.FirstOrDefault(
        one => one.GetStringRepresentation() == source, EconomyTransactionSource.Untracked);
}
