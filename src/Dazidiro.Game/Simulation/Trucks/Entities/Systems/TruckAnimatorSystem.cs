using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Shows on a truck what it carries and how it fares: the load lies there, the bed tips, a broken engine steams.</summary>
public sealed class TruckAnimatorSystem : PerEntitySystem
{
    const float TippingTime = 0.8f; // seconds

    public override Type[] Filter { get; } =
        [typeof(NavigationDrivingComponent), typeof(CapacitanceComponent), typeof(TruckAnimatorComponent), typeof(TruckLookComponent),
            typeof(DurabilityComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var look = entity.Get<TruckLookComponent>();
        var load = entity.Get<CapacitanceComponent>();
        look.ShowLoad(load.Capacity > 0 ? (float)(load.Amount / load.Capacity) : 0);
        look.ShowEngine(entity.Get<NavigationDrivingComponent>().DrivingSpeed > 0, entity.Get<DurabilityComponent>().IsBroken);

        var animator = entity.Get<TruckAnimatorComponent>();
        var step = elapsedSeconds / TippingTime;
        var tip = Math.Clamp(look.Tip + (animator.IsUnloading ? step : -step), 0, 1);
        if (tip != look.Tip) look.TipBed(tip, animator.UnloadsTo);
    }
}
