using Dazidiro.Engine.Composition;

namespace Dazidiro.Balance;

/// <summary>For the game context: managers and super trucks live longer than a level.</summary>
public sealed class AllocatorGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ManagerDataStatsAllocator>();
        binder.Bind<TruckDataStatsAllocator>();
    }
}

/// <summary>For a level that is a junkyard: its stations get their stats as soon as it starts.</summary>
public sealed class AllocatorLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<DazidiroDataStatsAllocator>().Eager();
        binder.Bind<StationAllocation>();
        binder.Bind<PickUpStationDataStatsAllocator>().Eager();
        binder.Bind<DropOffStationDataStatsAllocator>().Eager();
        binder.Bind<MaintenanceStationDataStatsAllocator>().Eager();
        binder.Bind<GarageStationDataStatsAllocator>().Eager();
        binder.Bind<RecycleStationDataStatsAllocator>().Eager();
        binder.Bind<WorkerDataStatsAllocator>();
    }
}
