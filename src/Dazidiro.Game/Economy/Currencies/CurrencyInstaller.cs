/*
 * Registers the currency lookup over all stages, the one for the current stage, and the repository
 * of earnings trackers.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Game context.</summary>
public sealed class CurrencyInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CurrencyCollectionModel>();
        binder.Bind<StageCurrencyProvider>();
        binder.Bind<StageCurrencyTrackerRepository>();
    }
}
