/*
 * Gives an inventory item the behaviour of money: checked adding and deducting, with a report to
 * the transaction bus. Add and TryDeduct check the amount, change the balance through the base
 * class and hand Track a function that builds a report, which runs only if the caller brought no
 * payload.
 */
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>For debug tools.</summary>
public interface IDebugCurrencyModel
{
    void SetAmount(double amount);
}

/// <summary>An item that is paid with. What comes and goes with a source is reported.</summary>
public sealed class CurrencyModel(
    ILogger logger, IGameItemPersistence persistence, IGameItemAmountConstraintResolver amountConstraintResolver,
    IEconomyTransactionEventBus economyTransactionEventBus, IEconomyTransactionPayloadFactory payloadFactory, IDisposer disposer)
    : GameItemModel(logger, persistence, amountConstraintResolver, disposer), ICurrencyModel, IDebugCurrencyModel
{
    public CurrencyType CurrencyType => GameItemType.ToCurrency();

    public void Add(double amount, EconomyTransactionSource source, EconomyTransactionPayload? payload)
    {
        if (!amount.IsAmount())
        {
            Logger.Error("{0} of {1} cannot be given", amount, CurrencyType);
            return;
        }
        AddAmount(amount);
        Track(source, payload, () => payloadFactory.CreateGameItemReceivedPayload(amount, source, GameItemType));
    }

    public bool CanAfford(double amount) => amount <= Amount.Value;

    public bool TryDeduct(double amount, EconomyTransactionSource source, EconomyTransactionPayload? payload)
    {
        // A negative price becomes 0, so it cannot raise the balance.
        amount = Math.Max(0, amount);
        if (!CanAfford(amount)) return false;
        // Published before the deduction, so a handler that runs at once still sees the old
        // balance; Add publishes after its change.
        Track(source, payload, () => payloadFactory.CreateGameItemSpentPayload(amount, source, GameItemType));
        DeductAmount(amount);
        return true;
    }

    void Track(EconomyTransactionSource source, EconomyTransactionPayload? payload, Func<EconomyTransactionPayload> createPayload)
    {
        // An Untracked source passes silently only for items that are not tracked. For the others
        // an error is logged, but the change goes ahead.
        if (source != EconomyTransactionSource.Untracked) economyTransactionEventBus.Publish(payload ?? createPayload());
        else if (GameItemType.IsTracked()) Logger.Error("Untracked [{0}] Currency Transaction occurred!", CurrencyType);
    }
}
