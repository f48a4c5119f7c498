using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The point that drives along the road; the truck that is seen follows it.</summary>
public sealed class NavigationAgentComponent : IEntityComponent
{
    /// <summary>What the truck's stat says, in units a second.</summary>
    public float BaseSpeed { get; set; }

    /// <summary>With boosts and wear.</summary>
    public float DesiredSpeed { get; set; }

    /// <summary>What the road and other trucks leave of it while <see cref="IsOverriden"/>.</summary>
    public float OverridenSpeed { get; set; }
    public bool IsOverriden { get; set; }

    /// <summary>How fast it is now: a truck takes a moment to speed up and to brake.</summary>
    public float ActualSpeed { get; set; }
    public bool IsMoving => ActualSpeed > 0.05f;

    [Persistable] public Vector3 Position { get; set; }

    /// <summary>To the end of its path, as long as that is far.</summary>
    [Persistable] public Vector3 MovementDirection { get; set; }

    /// <summary>It has reached the end of its path.</summary>
    public bool IsStopped { get; set; }

    /// <summary>The truck that it waits for or follows.</summary>
    public NavigationAgentComponent? DetectedTruck { get; set; }

    /// <summary>Seconds that it has stood in traffic.</summary>
    public float WaitingTime { get; set; }

    /// <summary>Where it will join a road, as after a station, and how far that is; infinite if it is not in sight.</summary>
    public Vector2 JoinPoint { get; set; }
    public float JoinDistance { get; set; } = float.PositiveInfinity;

    /// <summary>Its nose is in the other road already, or will be in any case.</summary>
    public bool IsJoining { get; set; }

    /// <summary>It has given way for long enough.</summary>
    public bool PushesIn { get; set; }

    /// <summary>Seconds for which it may drive through others, to end a jam.</summary>
    public float WayOutTime { get; set; }

    /// <summary>Distance that it keeps to the truck ahead; 0 lets it drive through all others.</summary>
    public float CollisionDetectionThreshold { get; set; } = 1.5f;
    public float Width { get; set; } = 4.2f;
    public float Length { get; set; } = 10;
}
