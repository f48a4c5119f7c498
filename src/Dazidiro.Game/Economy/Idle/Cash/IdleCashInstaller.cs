/*
 * Binds what estimates, measures, holds and pays a junkyard's cash for time away; the income
 * estimate is bound eagerly, and its constructor starts listening to the stat and remembering the
 * rate.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Context of a junkyard.</summary>
public sealed class IdleCashInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<IdleCurrencyDataProvider>();
        binder.Bind<StageActiveCashCalculationModel>().Eager();
        binder.Bind<IdleTimeProvider>();
        binder.Bind<IdleCashCalculationModel>();
        binder.Bind<IdleCashModel>();
        binder.Bind<IdleCurrencyCollectionModel>();
        binder.Bind<IdleCashTimeModel>();
        binder.Bind<InstantCurrencySyncModel>();
    }
}
