using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>A sorter's moving parts in the station's own space.</summary>
public static class SorterLayout
{
    /// <summary>Things on the belt lie this far apart: moved on by as much, it looks the same again.</summary>
    public const float BeltSpacing = 2.4f;

    /// <summary>The horn's foot, about which it turns to aim.</summary>
    public static readonly Vector3 Horn = new(6.4f, 4, -5);

    /// <summary>Where the middle of the belt lies.</summary>
    public static readonly Vector3 Belt = new(-1.4f, 2.85f, -5.3f);
}
