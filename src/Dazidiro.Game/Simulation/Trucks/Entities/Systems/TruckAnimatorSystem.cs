using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Shows on a truck what it carries and how it fares: the load lies there, the bed tips, it leans in bends, a broken engine steams.</summary>
public sealed class TruckAnimatorSystem : PerEntitySystem
{
    const float TippingTime = 0.8f; // seconds
    const float Softness = 2.4f, MostLean = 3.5f; // degrees: for each degree that it turns in a sixtieth of a second, and at most

    public override Type[] Filter { get; } =
        [typeof(NavigationDrivingComponent), typeof(CapacitanceComponent), typeof(TruckAnimatorComponent), typeof(TruckLookComponent),
            typeof(DurabilityComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var look = entity.Get<TruckLookComponent>();
        var load = entity.Get<CapacitanceComponent>();
        look.ShowLoad(load.Capacity > 0 ? (float)(load.Amount / load.Capacity) : 0);
        var driving = entity.Get<NavigationDrivingComponent>();
        look.ShowEngine(driving.DrivingSpeed > 0, entity.Get<DurabilityComponent>().IsBroken);

        var animator = entity.Get<TruckAnimatorComponent>();
        var lean = Math.Clamp(CurrentAngle(animator, driving.CurrentDirection, elapsedSeconds) * Softness, -MostLean, MostLean);
        if (lean != look.Lean) look.LeanOver(lean);

        var step = elapsedSeconds / TippingTime;
        var tip = Math.Clamp(look.Tip + (animator.IsUnloading ? step : -step), 0, 1);
        if (tip != look.Tip) look.TipBed(tip, animator.UnloadsTo);
    }

    /// <summary>How fast it turns, on average of the last second: nobody throws his weight about.</summary>
    static float CurrentAngle(TruckAnimatorComponent animator, Vector3 direction, float elapsedSeconds)
    {
        var (last, window) = (animator.LastDirection, animator.AngleWindow);
        if (elapsedSeconds > 0)
        {
            var turned = MathF.Atan2(Vector3.Cross(last, direction).Y, Vector3.Dot(last, direction)) * 180 / MathF.PI;
            window[animator.WindowIndex] = turned / elapsedSeconds / 60;
            animator.WindowIndex = (animator.WindowIndex + 1) % window.Length;
        }
        animator.LastDirection = direction;
        return window.Average();
    }
}
