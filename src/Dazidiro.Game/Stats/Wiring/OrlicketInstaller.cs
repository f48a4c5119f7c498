/*
 * Binds the parts of the stat engine and then, one by one, the calculators listed at the end.
 * OrlicketRunner, OrlicketConvergeTracker and OrlicketResetModel work on the same StatSystem and
 * registries, while calculators are handed out anew. Nothing is computed by installing: the engine
 * turns only after OrlicketRunner.Start.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Stats;

/// <summary>
/// The stat engine of the game context. It needs <see cref="ICurrentStage"/>, <see cref="IOrlicketConfig"/> and
/// <see cref="Economy.IIdleCashBalancingConfig"/>.
/// </summary>
public sealed class OrlicketInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<StatRegistryCache>();
        binder.Bind<StatRegistry>();
        // Must be one object for all: the runner turns it, the converge tracker asks whether it is
        // settled, and the reset model clears it.
        binder.Bind<StatSystem>();
        binder.Bind<StatCalculatorRegistry>().Eager(); // every calculator is indexed before the first stat comes
        // OrlicketResetModel disposes it between stages and keeps the object, so it has to take
        // new listeners after Dispose.
        binder.Bind<StatListenerRegistry>();
        // Asked for by its class, as StatsCheatContainer does.
        binder.Bind<StatsDeepPredictor>().Only<StatsDeepPredictor>();
        binder.Bind<StatPredictorRegistry>();
        binder.Bind<StatBoosterRegistry>();
        // Its constructor subscribes to the stage number. Created later, it could miss a move to
        // the next stage, and the calculators would keep their old rows.
        binder.Bind<StatsCalculatorsResetter>().Eager();
        binder.Bind<OrlicketRunner>();
        binder.Bind<OrlicketConvergeTracker>();
        // Whoever waits for OnReset must hold the same object on which Reset is called, since the
        // signal comes from a subject inside it.
        binder.Bind<OrlicketResetModel>();
        // Its constructor sets the static Instance, which would stay null if nobody asked for the
        // model.
        binder.Bind<OrlicketDebugModel>().Eager();
        // Everybody who asks for the calculators gets a set of his own, in this order.
        foreach (var calculator in Calculators) binder.Bind(calculator).Transient();
    }

    /// <summary>
    /// A new calculator has to be added here to be bound. Calculators keep rows between runs, so
    /// sets must not be shared; StatsCalculatorsResetter clears those in
    /// IStatCalculatorRegistry.RegisteredCalculators.
    /// </summary>
    static readonly Type[] Calculators =
    [
        typeof(IncrementBracketCalculator),
        typeof(TruckTotalCapacityStatCalculator),
        typeof(DropOffStationCostCalculator),
        typeof(DropOffStationFrictionCostCalculator),
        typeof(DropOffStationCurrentStatsCalculator),
        typeof(DropOffAverageStatsCalculator),
        typeof(DropOffTotalStatsCalculator),
        typeof(DropOffStationWorkerStatsCalculator),
        typeof(PickUpStationCostCalculator),
        typeof(PickUpStationFrictionCostCalculator),
        typeof(PickUpStationCurrentStatsCalculator),
        typeof(PickUpStationTotalStatsCalculator),
        typeof(PickUpStationWorkerStatsCalculator),
        typeof(RecycleStationRawStatsCalculator),
        typeof(RecycleStationCurrentStatsCalculator),
        typeof(RecycleStationValueCalculator),
        typeof(RecycleStationFrictionCostCalculator),
        typeof(RecycleStationCostCalculator),
        typeof(RecycleStationOutputStatsCalculator),
        typeof(RecycleStationAverageStatCalculator),
        typeof(RecycleStationWorkerStatsCalculator),
        typeof(RecycleStationWorkerOutputStatsCalculator),
        typeof(MaintenanceStationCostCalculator),
        typeof(MaintenanceStationCurrentStatsCalculator),
        typeof(MaintenanceStationFrictionCostCalculator),
        typeof(MaintenanceStationWorkerStatsCalculator),
        typeof(GarageStationCurrentStatsCalculator),
        typeof(GarageTruckCurrentStatsCalculator),
        typeof(GarageStationCostCalculator),
        typeof(GarageStationTotalFrictionValueCalculator),
        typeof(SuperTruckCurrentStatsCalculator),
        typeof(SuperTruckBoostCurrentStatsCalculator),
        typeof(SuperTruckCityCleanupCurrentStatsCalculator),
        typeof(SuperTruckCityCleanupPowerStatCalculator),
        typeof(SuperTruckCityCleanupTotalPowerStatCalculator),
        typeof(ManagerTotalProfitBoostCalculator),
        typeof(ManagerCurrentStatsCalculator),
        typeof(GlobalProfitBonusCalculator),
        typeof(RecycleTotalCashCalculator),
        typeof(StationAverageStatCalculator),
        typeof(TotalCashPerSecondCalculator),
        typeof(TruckAverageStatsCalculator),
        typeof(TruckCycleDurationCalculator),
    ];
}
