using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>The gate of a garage through which its trucks come, in the station's own space.</summary>
public static class GarageLayout
{
    public const float GateWidth = 6.6f, GateHeight = 5.2f;

    /// <summary>How much of the gate's height is left when it is open.</summary>
    public const float OpenGate = 0.17f;

    /// <summary>The upper edge, from which it rolls down.</summary>
    public static readonly Vector3 Gate = new(-9, GateHeight, 6.3f);
}
