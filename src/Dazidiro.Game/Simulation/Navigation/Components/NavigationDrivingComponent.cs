using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>How the truck that is seen lies on the road.</summary>
public sealed class NavigationDrivingComponent : IEntityComponent
{
    /// <summary>From its middle, which keeps to the road, to the axle that it drags along: the longer, the wider it swings in bends.</summary>
    public float Wheelbase { get; set; } = 3.5f;

    /// <summary>Where its front looks.</summary>
    public Vector3 CurrentDirection { get; set; }
    public float DrivingSpeed { get; set; }
}
