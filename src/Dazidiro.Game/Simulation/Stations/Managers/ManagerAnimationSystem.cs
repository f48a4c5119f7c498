using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A manager who stands at his station.</summary>
public sealed class ManagerAnimatorComponent(IEntity station) : IEntityComponent
{
    /// <summary>What he looks after.</summary>
    public IEntity Station => station;

    /// <summary>He looks round, for a change.</summary>
    public bool LooksRound { get; private set; }

    /// <summary>Since his last hop, in seconds.</summary>
    public float Time { get; set; }

    public void SetRandomIdleState() => LooksRound = RandomSource.Current.Next(2) == 0;
}

/// <summary>Managers cheer their station on while it works, and wait in their own way while it does not.</summary>
public sealed class ManagerAnimationSystem : PerEntitySystem
{
    const float IdleRefreshInterval = 5; // seconds
    const float HopHeight = 0.35f, HopsPerSecond = 2.2f; // units
    const float LookRound = 0.7f, Sway = 0.06f; // radians to either side

    public override Type[] Filter { get; } = [typeof(ManagerAnimatorComponent), typeof(TransformComponent), typeof(TimerComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var manager = entity.Get<ManagerAnimatorComponent>();
        var (figure, idle) = (entity.Get<TransformComponent>().Transform, entity.Get<TimerComponent>());
        manager.Time = (manager.Time + elapsedSeconds) % (1 / HopsPerSecond);
        if (IsAtWork(manager.Station))
        {
            idle.ResetTimer();
            figure.LocalPosition = new(0, HopHeight * MathF.Abs(MathF.Sin(manager.Time * HopsPerSecond * MathF.PI)), 0);
            figure.LocalRotation = Quaternion.Identity;
            return;
        }
        if (!idle.Started || idle.Finished) manager.SetRandomIdleState();
        idle.TryRun(IdleRefreshInterval);
        figure.LocalPosition = default;
        figure.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY,
            (manager.LooksRound ? LookRound : Sway) * MathF.Sin(idle.Progress * MathF.Tau));
    }

    static bool IsAtWork(IEntity station) =>
        station.TryGet<RecycleComponent>(out var recycle) ? recycle.IsBurning
        : station.TryGet<InteractionPointComponent>(out var point) && point.Model?.CurrentInteractionState == InteractionState.Resolving;
}
