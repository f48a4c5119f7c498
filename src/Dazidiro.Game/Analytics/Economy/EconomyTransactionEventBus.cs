using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>Every change of a currency that has a source passes here.</summary>
public interface IEconomyTransactionEventBus : IDedicatedEventBus<EconomyTransactionPayload>;

public sealed class EconomyTransactionEventBus(IDisposer disposer)
    : AbstractDataPlatformPayloadEventBus<EconomyTransactionPayload>(disposer), IEconomyTransactionEventBus;

/// <summary>Game context.</summary>
public sealed class EconomyTransactionInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EconomyTransactionEventBus>();
        binder.Bind<EconomyTransactionPayloadFactory>();
    }
}
