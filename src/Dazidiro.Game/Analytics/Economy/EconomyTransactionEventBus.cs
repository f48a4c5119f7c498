namespace Dazidiro.Analytics;

/// <summary>Every change of a currency that has a source passes here.</summary>
public interface IEconomyTransactionEventBus : IDedicatedEventBus<EconomyTransactionPayload>;

public sealed class EconomyTransactionEventBus(IDisposer disposer)
    : AbstractDataPlatformPayloadEventBus<EconomyTransactionPayload>(disposer), IEconomyTransactionEventBus;
