using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Decides where a truck wants to go. As long as there is no pit stop, a broken truck works on, slowly.</summary>
public sealed class NavigationIntentSystem(IStationArchetypeRegistry<MaintenanceStationTag> maintenanceStations) : PerEntitySystem
{
    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(CapacitanceComponent), typeof(DurabilityComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var intent = entity.Get<NavigationIntentComponent>();
        var load = entity.Get<CapacitanceComponent>();
        intent.Direction =
            intent.IsOverriden ? intent.OverrideDirection
            : entity.Get<DurabilityComponent>().IsBroken && maintenanceStations.Entities.Count > 0 ? NavigationDirection.Maintenance
            : load.Amount > 0 ? NavigationDirection.DropOff
            : load.Amount < load.Capacity ? NavigationDirection.PickUp
            : NavigationDirection.Any;
    }
}
