using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>A crane's moving parts in the station's own space.</summary>
public static class CraneLayout
{
    /// <summary>From the mast to the rope.</summary>
    public const float Reach = 10.2f;

    /// <summary>Where the arm looks, in degrees: over the heap, and over the truck that is served.</summary>
    public const float OverHeap = -122, OverTruck = -52;

    /// <summary>How long the rope is while the arm swings, and how long when the tool has reached the truck or the heap.</summary>
    public const float ShortRope = 3, LongRope = 8;

    public static readonly Vector2 Mast = new(7.4f, 4.4f);

    public static float MastHeight(int step) => step == 0 ? 10.5f : 14;
}
