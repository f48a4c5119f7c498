/*
 * Registers what a level needs for its stations, trucks and workers. The station collections are
 * bound from one list, whose order is the order of binding, and the models and controllers that
 * build on them follow.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The stations, trucks and workers of a junkyard as the player owns them.</summary>
public sealed class StationsInstaller : Installer
{
    /// <summary>In this order they are made, listed and shown.</summary>
    static readonly Type[] Collections =
    [
        typeof(RecycleStationCollectionModel),
        typeof(PickUpStationCollectionModel),
        typeof(DropOffStationCollectionModel),
        typeof(MaintenanceStationCollectionModel),
        typeof(GarageStationCollectionModel),
    ];

    public override void InstallBindings(Binder binder)
    {
        // The plan is taken from LevelWorld when this factory runs, so LevelWorld must be
        // resolvable by then; it is not bound here.
        binder.Make(resolver => DazidiroStationData.Of(resolver.Resolve<LevelWorld>().Plan));
        binder.Bind<LevelPersistenceInitializer>().Eager();
        binder.Bind<DazidiroLayoutDataProvider>();
        binder.Bind<DazidiroWorkersModel>();
        binder.Bind<TruckCollectionModel>();
        binder.Bind<TruckDurabilityResetFeature>().Eager();
        binder.Bind<StationServices>();
        // A new kind of station needs its collection in the list above, or it is not bound here.
        foreach (var collection in Collections) binder.Bind(collection);
        binder.Bind<AllStationsCollectionModel>();
        binder.Bind<UpgradeableCollectionModel>();
        binder.Bind<JunkyardCashUse>();
        binder.Bind<StationPanelBlockerModel>();
        binder.Bind<StationCollectionController>().Eager();
        binder.Bind<SuperTruckAssignmentModel>().Eager();
        binder.Bind<SimulationStart>();
    }
}
