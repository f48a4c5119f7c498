namespace Dazidiro.Common;

/// <summary>Every change of a currency that has a source passes here.</summary>
public interface IEconomyTransactionEventBus : IDedicatedEventBus<EconomyTransactionPayload>;
