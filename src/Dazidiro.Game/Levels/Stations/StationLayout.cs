using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>
/// Where things are at a station of each kind, in its own space: x to its left, z to its front, where the road runs past.
/// Levels, models, moving parts and workers all lean on these numbers.
/// </summary>
public static class StationLayout
{
    /// <summary>Every station grows in as many steps.</summary>
    public const int Steps = 4;

    /// <summary>Between the middle of the road and that of the lay-by in which trucks are served.</summary>
    public const float LayByOffset = 6;

    const float Pad = 0.4f, Tray = 0.65f, Road = RoadNetwork.Surface;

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

    /// <summary>Where its manager stands and looks to the front.</summary>
    public static Vector3 Manager(StationType kind) => kind switch
    {
        StationType.PickUp => new(4.2f, Pad, 6),
        StationType.DropOff => new(-9.6f, 0.1f, 2.6f),
        StationType.Maintenance => new(4, Pad, -2),
        StationType.Recycle => new(5.4f, 0.3f, 6.3f),
        _ => new(4.5f, 0.3f, 7.4f),
    };

    /// <summary>Above it, where a sign can be read.</summary>
    public static Vector3 Sign(StationType kind) => kind switch
    {
        StationType.PickUp => new(-1, 10, 0),
        StationType.DropOff => new(0, 7, 0),
        StationType.Maintenance => new(0, 12.5f, 0),
        StationType.Recycle => new(0, 13, 0),
        _ => new(0, 13, 0),
    };

    /// <summary>The ways that its workers walk, a way each: from the station to the truck and back.</summary>
    public static IReadOnlyList<Vector3[]> Walks(StationType kind) => kind switch
    {
        StationType.PickUp => [[new(-7.4f, Pad, 5.2f), new(-3.4f, Pad, 5.7f), new(-3.4f, Road, 8.3f)], [new(-2.1f, Pad, 5), new(-2.1f, Road, 8.3f)],
            [new(3.6f, Pad, 5.2f), new(-0.8f, Pad, 5.7f), new(-0.8f, Road, 8.3f)]],
        StationType.DropOff => [[new(-5, Tray, 1.4f), new(-3, Road, 5.3f)], [new(0, Tray, 1.8f), new(0, Road, 5.3f)], [new(5, Tray, 1.4f), new(3, Road, 5.3f)]],
        StationType.Maintenance => [[new(-5, Pad, -1.4f), new(-3, Pad, -0.7f)], [new(0, Pad, -2.4f), new(0, Pad, -0.7f)],
        [new(3.8f, Pad, -2), new(3, Pad, -0.7f)]],
        StationType.Recycle => [[new(-3.9f, 0.3f, 5.6f), new(-6, 0.1f, 8.4f)], [new(-3.2f, 0.3f, 5.6f), new(-2.6f, 0.1f, 9)],
        [new(-2.4f, 0.3f, 5.6f), new(1, 0.1f, 8.2f)]],
        _ => [],
    };

    /// <summary>From the station's space to the world's.</summary>
    public static Vector3 ToWorld(this LevelStation station, Vector3 own) =>
        Vector3.Transform(own, Quaternion.CreateFromAxisAngle(Vector3.UnitY, station.Facing * MathF.PI / 180)) + station.At.FromPlaneXZ();

    public static Vector2 ToWorld(this LevelStation station, Vector2 own) => station.ToWorld(own.FromPlaneXZ()).ToPlaneXZ();
}
