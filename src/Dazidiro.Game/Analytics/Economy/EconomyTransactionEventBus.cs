/*
 * Carries economy transactions to their subscribers; the generic base does the work.
 */
namespace Dazidiro.Analytics;

public sealed class EconomyTransactionEventBus(IDisposer disposer)
    : AbstractDataPlatformPayloadEventBus<EconomyTransactionPayload>(disposer), IEconomyTransactionEventBus;
