/*
 * Registers the instant rewards and offers in two contexts, so that settings, schedules and
 * estimates outlast the levels whose offers use them.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Game context.</summary>
public sealed class InstantCurrencyGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<InstantCurrencyDataProvider>();
        binder.Bind<InstantGemsDataProvider>();
        // Cash and premium each get a memory of their own, so neither moves the other's schedule
        // or counts. The ids must match those on the constructor parameters of the offers.
        binder.Bind<InstantCurrencyCrossContextData>().Only<IInstantCurrencyCrossContextData>().Id(CurrencyType.Cash);
        binder.Bind<InstantCurrencyCrossContextData>().Only<IInstantCurrencyCrossContextData>().Id(CurrencyType.Premium);
        binder.Bind<InstantCurrencyEstimationProviderCollection>();
        // It converts through subscriptions made in its constructor, so it has to exist before
        // anybody asks for it.
        binder.Bind<InstantBoltModel>().Eager();
    }
}

/// <summary>Context of a junkyard, and of the patrol, where the offers know what the junkyard earned last.</summary>
public sealed class InstantCurrencyLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<InstantCurrencyCalculationModel>();
        binder.Bind<InstantCashItemModel>();
        binder.Bind<InstantOfferServices>();
        binder.Bind<InstantCashModel>();
        binder.Bind<InstantGemsModel>();
    }
}
