using System.Numerics;
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>How the truck that is seen follows its agent.</summary>
public sealed class NavigationDrivingComponent : IEntityComponent
{
    /// <summary>Degrees that it turns in a second at <see cref="ExpectedSpeed"/>; faster trucks turn faster.</summary>
    public float MaxAnglePerSecond { get; set; } = 180;
    public float ExpectedSpeed { get; set; } = 17;
    public float MinApproachSpeed { get; set; } = 1;
    public float FollowingStiffness { get; set; } = 2;

    /// <summary>Where its front looks; zero until it is put on the road.</summary>
    public Vector3 CurrentDirection { get; set; }
    public float DrivingSpeed { get; set; }
}
