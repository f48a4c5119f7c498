/*
 * Makes a node for each group of scenery, with a child for every thing in it. Plant takes the
 * places from the plan, sets them along a line, or strews them at random over an area where IsFree
 * finds room. Strewn places are remembered across groups, so the order in which groups are planted
 * changes what later ones get.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels;

/// <summary>Turns a level's groups of scenery into nodes. The same file gives the same wood, tree by tree.</summary>
sealed class SceneryPlanter(LevelPlan plan, RoadNetwork roads, GameClock clock)
{
    const float RoadVerge = 6, YardVerge = 3;
    const int Tries = 30; // for each thing that is strewn, until it finds room

    /// <summary>
    /// Holds strewn things only; those from At, Along and Ride are not kept clear of.
    /// </summary>
    readonly List<Vector2> taken = [];

    public SceneNode Plant(string group)
    {
        var root = new SceneNode(group) { Active = !group.Contains('!') };
        // Riders share their line evenly: a Count of 4 starts them at 0, 0.25, 0.5 and 0.75.
        foreach (var item in plan.Scenery[group])
            if (item.Ride is not null)
                for (var i = 0; i < item.Count; i++) root.Add(Rider(item, (float)i / item.Count));
            else foreach (var place in item.At ?? (item.Along is { } line ? Along(line, item.Every) : Strewn(item)))
                root.Add(NodeOf(item, place));
        return root;
    }

    SceneNode NodeOf(SceneryItem item, SceneryPlace place)
    {
        var node = new SceneNode(item.Model)
        {
            Model = item.Model.In(plan.Palette),
            IsStatic = item.Turn == default,
            LocalPosition = new(place.At.X, place.Height, place.At.Y),
            LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, place.Facing * MathF.PI / 180),
            LocalScale = new(place.Scale),
        };
        if (!node.IsStatic) node.Add(new Turning(item.Turn, clock));
        return node;
    }

    SceneNode Rider(SceneryItem item, float start)
    {
        var line = item.Ride!.Select(place => new Vector3(place.At.X, place.Height, place.At.Y)).ToArray();
        var node = new SceneNode(item.Model) { Model = item.Model.In(plan.Palette), LocalPosition = line[0] };
        node.Add(new Riding(line, item.Speed, start, clock));
        return node;
    }

    /// <summary>Pieces from point to point, a little stretched or squeezed so that they end where the line does.</summary>
    static IEnumerable<SceneryPlace> Along(Vector2[] line, float every)
    {
        for (var i = 0; i + 1 < line.Length; i++)
        {
            var way = line[i + 1] - line[i];
            // A stretch of 10 with Every 3 gets 3 pieces, 3.33 apart, and a very short one still
            // gets 1. No piece starts at the stretch's end, where the next stretch begins.
            var count = Math.Max(1, (int)MathF.Round(way.Length() / every));
            for (var piece = 0; piece < count; piece++)
                yield return new(line[i] + way * piece / count, MathF.Atan2(way.X, way.Y) * 180 / MathF.PI);
        }
    }

    IEnumerable<SceneryPlace> Strewn(SceneryItem item)
    {
        // A fixed seed makes the series repeat: a Count of 40 and an Apart of 3.5 give 40 * 31 + 3
        // = 1243. An added or moved draw changes the places that follow.
        var (area, random) = (item.Within!, new Random(item.Count * 31 + (int)item.Apart));
        var (low, high) = (area.Aggregate(Vector2.Min), area.Aggregate(Vector2.Max));
        // A thing that finds no room in its Tries is left out, so there may be fewer than Count.
        for (var i = 0; i < item.Count; i++)
            for (var t = 0; t < Tries; t++)
            {
                var place = low + (high - low) * new Vector2(random.NextSingle(), random.NextSingle());
                if (!IsInside(place, area) || !IsFree(place, item.Apart)) continue;
                taken.Add(place);
                yield return new(place, random.Next(360), -0.3f, 0.8f + 0.55f * random.NextSingle());
                break;
            }
    }

    /// <summary>
    /// Grounds need both tests, since the middle of a large one is far from its outline. Stations
    /// count as circles of half their diagonal plus 1.
    /// </summary>
    bool IsFree(Vector2 place, float apart) =>
        taken.TrueForAll(other => Vector2.DistanceSquared(place, other) > apart * apart)
        && !plan.Grounds.Any(ground => DistanceTo(place, ground.Outline) < YardVerge || IsInside(place, ground.Outline))
        && !roads.Edges.Any(edge => DistanceTo(place, [Flat(edge.From), Flat(edge.To)]) < RoadVerge)
        && !plan.Stations.Any(station => Vector2.Distance(place, station.At) < StationLayout.Size(station.Kind).Length() / 2 + 1);

    Vector2 Flat(int point) => new(roads.Points[point].Position.X, roads.Points[point].Position.Z);

    static float DistanceTo(Vector2 place, Vector2[] outline)
    {
        var nearest = float.MaxValue;
        for (var i = 0; i < outline.Length; i++)
        {
            var (from, along) = (outline[i], outline[(i + 1) % outline.Length] - outline[i]);
            nearest = MathF.Min(nearest, Vector2.Distance(place, from + along * Math.Clamp(Vector2.Dot(place - from, along) / along.LengthSquared(), 0, 1)));
        }
        return nearest;
    }

    static bool IsInside(Vector2 place, Vector2[] outline)
    {
        var inside = false;
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            // Counts the sides that a ray towards +X crosses; an odd number means inside. In a
            // square from 0 to 10, the ray from 5, 5 crosses one side, from -5, 5 two. Level sides
            // fail the first test, so the division is never by 0.
            if (a.Y > place.Y != b.Y > place.Y && place.X < a.X + (b.X - a.X) * (place.Y - a.Y) / (b.Y - a.Y)) inside = !inside;
        }
        return inside;
    }
}
