using System.Numerics;

namespace Dazidiro.App;

/// <summary>
/// Where things are at a station of each kind, in its own space: x to its left, z to its front, where the road runs past.
/// Levels, moving parts and workers all lean on these numbers.
/// </summary>
public static class StationLayout
{
    /// <summary>Every station grows in as many steps.</summary>
    public const int Steps = 4;

    /// <summary>Between the middle of the road and that of the lay-by in which trucks are served.</summary>
    public const float LayByOffset = 6;

    /// <summary>Width and depth of the ground that it needs.</summary>
    public static Vector2 Size(StationType kind) => kind switch
    {
        StationType.PickUp => new(18, 14),
        StationType.DropOff => new(17, 9),
        StationType.Maintenance => new(12, 9),
        StationType.Recycle => new(13, 10),
        _ => new(30, 12),
    };

    /// <summary>Where the middle of the truck stands that is served; null for stations that no truck visits.</summary>
    public static Vector2? Stop(StationType kind) => kind switch
    {
        StationType.PickUp => new(0, 11),
        StationType.DropOff => new(0, 8),
        StationType.Maintenance => new(0, 2),
        _ => null,
    };

    /// <summary>From the station's space to the world's.</summary>
    public static Vector2 ToWorld(this LevelStation station, Vector2 own)
    {
        var (sin, cos) = MathF.SinCos(station.Facing * MathF.PI / 180);
        return station.At + new Vector2(own.X * cos + own.Y * sin, own.Y * cos - own.X * sin);
    }
}
