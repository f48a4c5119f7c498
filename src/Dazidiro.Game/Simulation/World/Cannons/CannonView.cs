using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>
/// The horn of a sorter: it turns to one workshop after another and puffs a bundle over, as long as there is something to
/// share. The belt runs with it.
/// </summary>
public sealed class CannonView : Component, ICannonView
{
    const float TurnRate = 100; // degrees a second
    const float AimTolerance = 0.1f; // degrees
    const float Cooldown = 0.8f; // seconds between two shots
    const float ProjectileSpeed = 20; // units a second over the ground

    /// <summary>Where a horn's mouth is, in its own space.</summary>
    static readonly Vector3 Mouth = new(0, 4.4f, 2.2f);

    readonly List<ICannonTargetView> targets = [];
    readonly SceneNode[] horns;
    readonly Emitter[] mouths;
    readonly Conveying[] belts;
    readonly CannonProjectiles projectiles;
    readonly IStationArchetypeRegistry<RecycleStationTag> recyclers;
    readonly GameClock clock;
    int target;
    double lastShotTime = -Cooldown;

    /// <param name="open">The node "Open" of its station.</param>
    public CannonView(int dropOffStationId, SceneNode open, CannonProjectiles projectiles, IStationArchetypeRegistry<RecycleStationTag> recyclers,
        GameClock clock)
    {
        DropOffStationId = dropOffStationId;
        this.projectiles = projectiles;
        this.recyclers = recyclers;
        this.clock = clock;
        belts = [.. open.GetAll<Conveying>(inactive: true)];
        foreach (var belt in belts) belt.Enabled = false;
        horns = [.. Enumerable.Range(0, StationLayout.Steps).Select(step => open.Find($"{StationNodes.Step}{step}/{StationNodes.Horn}", inactive: true)!)];
        mouths = [.. horns.Select(horn => horn.Add(new SceneNode("Mouth") { LocalPosition = Mouth }).Add(new Emitter(clock, Puff) { IsEmitting = false }))];
    }

    static EmitterStyle Puff { get; } = EmitterStyle.Smoke with { Lifetime = 0.6f, Velocity = new(0, 4, 4), Spread = 1.5f, StartSize = 0.7f, EndSize = 2.2f };

    public int DropOffStationId { get; }

    public int ProgressionIndex
    {
        get;
        set => field = Math.Clamp(value, 0, horns.Length - 1);
    }

    public bool IsAiming
    {
        get;
        set
        {
            value &= targets.Count > 0;
            if (field == value) return;
            field = value;
            foreach (var belt in belts) belt.Enabled = value;
        }
    }

    public void AddTarget(ICannonTargetView added) => targets.Add(added);

    public void Shoot()
    {
        var aim = targets[target];
        if (IsBurning(aim.RecycleStationId)) return; // it takes nothing in while it works
        lastShotTime = clock.Time;
        var from = mouths[ProgressionIndex].Node.Position;
        projectiles.Shoot(aim.Material, from, aim.Target, Ballistics.Launch(from, aim.Target, ProjectileSpeed));
        mouths[ProgressionIndex].Burst(4);
        horns[ProgressionIndex].PunchScale(0.12f, 0.3f, vibrato: 2);
    }

    protected override void OnUpdate()
    {
        if (!IsAiming) return;
        if (!Aim(targets[target].Target) || clock.Time < lastShotTime + Cooldown) return;
        Shoot();
        target = (target + 1) % targets.Count;
    }

    /// <summary>Turns the horn a little; true when it points there.</summary>
    bool Aim(Vector3 place)
    {
        var horn = horns[ProgressionIndex];
        var way = place - horn.Position;
        var goal = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(way.X, way.Z));
        var left = 2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(horn.Rotation, goal)))) * 180 / MathF.PI;
        var step = TurnRate * clock.DeltaTime;
        horn.Rotation = left <= step ? goal : Quaternion.Slerp(horn.Rotation, goal, step / left);
        return left <= step + AimTolerance;
    }

    bool IsBurning(int recycleId)
    {
        for (var i = 0; i < recyclers.Entities.Count; i++)
            if (recyclers.Entities[i].Get<RecycleComponent>() is var recycle && recycle.StationId == recycleId)
                return recycle.IsBurning;
        return false;
    }
}
