using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>
/// A place as its level file tells it. Points of the ground are (x, z) in a <see cref="Vector2"/>, directions are degrees
/// about the vertical: 0 looks along +Z, 90 along +X.
/// </summary>
/// <param name="Palette">Name of the colours of the place, see <see cref="Common.Palette"/>.</param>
/// <param name="Lap">Units of road from the first crane to the first sorter and back, as the economy counts on it.</param>
/// <param name="Traffic">How much longer a round takes than that lap at full speed: bends, queues, repairs. Measured with --autoplay.</param>
/// <param name="Places">Points that the camera or a tutorial may show, by name; a name may have several.</param>
/// <param name="Grounds">Areas of another colour than the land, lower ones first.</param>
/// <param name="Scenery">What stands around, in groups. A group whose name holds a "!" is off until a project enables it.</param>
public sealed record LevelPlan(
    string Palette,
    float Lap,
    float Traffic,
    LevelCamera Camera,
    IReadOnlyDictionary<string, Vector2[]> Places,
    IReadOnlyList<LevelStation> Stations,
    IReadOnlyList<LevelRoad> Roads,
    IReadOnlyList<LevelQueue> Queues,
    IReadOnlyList<LevelGround> Grounds,
    IReadOnlyDictionary<string, SceneryItem[]> Scenery)
{
    /// <summary>The lap on which the estimate of income counts.</summary>
    public float LapInTraffic => Lap * Traffic;
}

/// <summary>Where the camera may look. Far is the smallest z, which lies at the top of the screen.</summary>
public sealed record LevelCamera(float Left, float Right, float Far, float Near, Vector2 Focus, Vector2[] FlyOver);

/// <param name="Id">Counts from 0 within its kind.</param>
/// <param name="At">Its middle; its front looks to the road.</param>
/// <param name="Material">What a workshop recycles.</param>
public sealed record LevelStation(StationType Kind, int Id, Vector2 At, float Facing, RecycleType Material = RecycleType.Any)
{
    public string Name => $"{Kind}.{Id}";
}

/// <summary>A one-way road, driven in the order of its line.</summary>
public sealed record LevelRoad(string Name, Vector2[] Line)
{
    /// <summary>Radius of its corners.</summary>
    public float Corner { get; init; } = 9;

    /// <summary>The end leads back to the start, which should lie on a straight.</summary>
    public bool Closed { get; init; }

    /// <summary>The road that it leaves where its line starts, and the one that it joins where its line ends.</summary>
    public string? From { get; init; }
    public string? Into { get; init; }

    /// <summary>Only trucks on their way to such a station take it; without it everybody does.</summary>
    public StationType? For { get; init; }

    /// <summary>The garage whose trucks start on it.</summary>
    public int? Garage { get; init; }
}

/// <summary>Where trucks wait until one of the stations of a kind is free.</summary>
public sealed record LevelQueue(StationType For, string Road, Vector2 At);

/// <param name="Colour">A colour of the palette by name.</param>
/// <param name="Outline">Convex, with the clock as seen from above.</param>
public sealed record LevelGround(string Colour, Vector2[] Outline)
{
    /// <summary>Radius of its corners.</summary>
    public float Round { get; init; } = 4;

    /// <summary>Of its surface; the land lies at -0.3.</summary>
    public float Height { get; init; } = 0.1f;
}

/// <summary>A model and where it stands: at places of its own, along a line, strewn over an area, or riding round.</summary>
public sealed record SceneryItem(string Model)
{
    public SceneryPlace[]? At { get; init; }

    /// <summary>A line on which it stands again and again, each time looking along it.</summary>
    public Vector2[]? Along { get; init; }
    public float Every { get; init; } = 4;

    /// <summary>An outline in which <see cref="Count"/> of it are strewn, but not on roads, stations and grounds.</summary>
    public Vector2[]? Within { get; init; }
    public int Count { get; init; }
    public float Apart { get; init; } = 7;

    /// <summary>A line, closed, on which <see cref="Count"/> of it ride one behind the other, so many units a second.</summary>
    public SceneryPlace[]? Ride { get; init; }
    public float Speed { get; init; } = 5;

    /// <summary>Degrees a second about its own axes.</summary>
    public Vector3 Turn { get; init; }
}

/// <summary>In the file an array: x, z, and if need be facing, height and scale.</summary>
public readonly record struct SceneryPlace(Vector2 At, float Facing = 0, float Height = 0, float Scale = 1);
