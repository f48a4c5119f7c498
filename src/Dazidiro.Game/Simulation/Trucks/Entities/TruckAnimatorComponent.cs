using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What moves on a truck by itself.</summary>
public sealed class TruckAnimatorComponent : IEntityComponent
{
    /// <summary>Its bed is tipped towards <see cref="UnloadsTo"/>.</summary>
    public bool IsUnloading { get; set; }
    public Vector3 UnloadsTo { get; set; }
}
