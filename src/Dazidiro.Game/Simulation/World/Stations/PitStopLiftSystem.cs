using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The lift of a pit stop, one for each step of its growth that has one, and the truck on it.</summary>
public sealed class PitStopLiftComponent(SceneNode open) : IEntityComponent
{
    readonly SceneNode[] lifts = [.. Enumerable.Range(0, StationLayout.Steps)
        .Select(step => open.Find($"{StationNodes.Step}{step}/{StationNodes.Lift}", inactive: true)).OfType<SceneNode>()];

    public IEntity? Truck { get; set; }

    /// <summary>Units above the ground.</summary>
    public float Height { get; private set; }

    public bool IsBuilt => Array.Exists(lifts, static lift => lift.ActiveInHierarchy);

    public void Raise(float height)
    {
        foreach (var lift in lifts) lift.LocalPosition = lift.LocalPosition.WithY(lift.LocalPosition.Y + height - Height);
        Height = height;
        if (Truck.IsThere()) Truck!.Get<TruckLookComponent>().Raise(height);
    }
}

/// <summary>Lifts a truck while it is repaired.</summary>
public sealed class PitStopLiftSystem : PerEntitySystem
{
    const float Highest = 1.1f, Speed = 3; // units, and units per second

    public override Type[] Filter { get; } = [typeof(PitStopLiftComponent), typeof(InteractionPointComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var lift = entity.Get<PitStopLiftComponent>();
        var point = entity.Get<InteractionPointComponent>();
        var isServing = point.Model?.CurrentInteractionState == InteractionState.Resolving
            && point.CurrentTruck.IsThere() && point.CurrentTruck!.HasStopped() && lift.IsBuilt;
        if (isServing && point.CurrentTruck != lift.Truck)
        {
            lift.Raise(0); // the one before has left
            lift.Truck = point.CurrentTruck;
        }
        var height = Math.Clamp(lift.Height + (isServing ? Speed : -Speed) * elapsedSeconds, 0, Highest);
        if (height != lift.Height) lift.Raise(height);
    }
}
