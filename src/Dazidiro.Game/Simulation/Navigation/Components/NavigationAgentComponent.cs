using System.Numerics;
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>The point that drives along the road; the truck that is seen follows it.</summary>
public sealed class NavigationAgentComponent : IEntityComponent
{
    /// <summary>What the truck's stat says, in units a second.</summary>
    public float BaseSpeed { get; set; }

    /// <summary>With boosts and wear.</summary>
    public float DesiredSpeed { get; set; }

    /// <summary>What other trucks leave of it while <see cref="IsOverriden"/>.</summary>
    public float OverridenSpeed { get; set; }
    public bool IsOverriden { get; set; }

    [Persistable] public Vector3 Position { get; set; }

    /// <summary>To the end of its path, as long as that is far.</summary>
    [Persistable] public Vector3 MovementDirection { get; set; }

    /// <summary>It has reached the end of its path.</summary>
    public bool IsStopped { get; set; }
}
