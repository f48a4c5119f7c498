/*
 * Binds what a level needs to move junk: registries of entities, models for queues and
 * reservations, the road graph, the templates of workers and the systems. What does its work in
 * its constructor, such as LevelPoints and StationEntities, is bound as eager, so that it is made
 * without anyone asking for it.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>What drives and works in a level: its roads, its entities and the systems that move junk from crane to cash.</summary>
public sealed class YardInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<InteractionPointArchetypeRegistry>();
        binder.Bind<StationArchetypeRegistry<RecycleStationTag>>();
        binder.Bind<StationArchetypeRegistry<DropOffStationTag>>();
        binder.Bind<StationArchetypeRegistry<PickUpStationTag>>();
        binder.Bind<StationArchetypeRegistry<MaintenanceStationTag>>();
        binder.Bind<RecycleWorkerArchetypeRegistry>();
        binder.Bind<DropOffWorkerArchetypeRegistry>();
        binder.Bind<TruckArchetypeRegistry>();

        binder.Bind<SectionQueueSeparatorCollectionModel>();
        binder.Bind<InteractionPointCollectionModel>();
        binder.Bind<InteractionPointReservationModel>();
        // Made by a function because the graph is derived from the roads and the plan of the
        // level; LevelWorld must be resolvable by then.
        binder.Make(resolver => NavigationGraph.Of(resolver.Resolve<LevelWorld>().Roads, resolver.Resolve<LevelWorld>().Plan));
        binder.Bind<NavigationNodeFactory>();
        binder.Bind<NavigationModel>().Eager();
        binder.Bind<TruckArrival>().Eager();

        binder.Bind<CoreLoopEventBus>();
        binder.Bind<CannonRegistry>();
        binder.Bind<WorldLocationResolver>();
        // Its constructor puts the places into the location resolver, and it offers nothing else
        // to ask for. Without Eager the resolver could stay empty.
        binder.Bind<LevelPoints>().Eager();
        binder.Bind<TruckTemplate>();
        binder.Bind<CannonProjectileTemplate>();
        // One template for each kind of station with an entity; garages have none. All four are
        // offered as IEntityTemplate.
        foreach (var station in (ReadOnlySpan<StationType>)[StationType.PickUp, StationType.DropOff, StationType.Maintenance, StationType.Recycle])
            binder.Instance(new WorkerTemplate(station)).Only<IEntityTemplate>();
        binder.Bind<StationEntities>().Eager();
        binder.Bind<DistributionStationAdapter>().Eager();
        // Systems are bound in the sequence of SystemOrder.All, so a new system belongs in that
        // list and not here.
        foreach (var (_, system) in SystemOrder.All) binder.Bind(system);
    }
}
