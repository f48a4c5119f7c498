using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What moves on a truck by itself.</summary>
public sealed class TruckAnimatorComponent : IEntityComponent
{
    /// <summary>Its bed is tipped towards <see cref="UnloadsTo"/>.</summary>
    public bool IsUnloading { get; set; }
    public Vector3 UnloadsTo { get; set; }

    /// <summary>Where it looked a frame ago.</summary>
    public Vector3 LastDirection { get; set; }

    /// <summary>How far it has turned in each of the last frames, in degrees for a sixtieth of a second; to the left is more.</summary>
    public float[] AngleWindow { get; } = new float[60];
    public int WindowIndex { get; set; }
}
