/*
 * Checks a level's plan and yields a sentence for each rule that it breaks. Check runs the rules
 * about single parts first, such as ids, names, outlines and scenery. Only when these find nothing
 * does it build the RoadNetwork, because building looks roads up by name and throws on an unknown
 * one. The second pass then follows the edges to judge stops, forks, bends, the ways to the queues
 * and the length of a lap.
 */
using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>The rules that a level must keep so that trucks never get stuck and every feature finds its places.</summary>
public static class LevelValidator
{
    // The camera is pinned in a smaller area, see its field of view.
    const float LeastWidth = 82, LeastDepth = 126;
    /// <summary>
    /// A share of the planned lap, not units: for a plan of 500, about 490 to 510 pass.
    /// </summary>
    const float LapTolerance = 0.02f;
    const float SharpestTurn = 75; // degrees at a point; trucks would leave the road at more

    /// <summary>One sentence for each rule that is broken.</summary>
    public static IEnumerable<string> Check(LevelPlan plan)
    {
        // ToList runs all the part rules at once. RoadNetwork.Of below also runs right away, as an
        // argument, while the rules in CheckNetwork wait until the caller enumerates them.
        var faults = CheckParts(plan).ToList();
        // Roads can only be followed when names and stations are sound.
        return faults.Count > 0 ? faults : CheckNetwork(plan, RoadNetwork.Of(plan));
    }

    static IEnumerable<string> CheckParts(LevelPlan plan)
    {
        if (Palette.Find(plan.Palette) is null) yield return $"there is no palette '{plan.Palette}'";

        foreach (var kind in Enum.GetValues<StationType>())
        {
            var ids = plan.Stations.Where(station => station.Kind == kind).Select(station => station.Id).ToSorted();
            // Finds gaps and duplicates alike: 0, 2 is compared with 0, 1 and fails, as does 0, 0
            // against 0, 1. An empty list passes, so a missing kind has its own rule below.
            if (!ids.SequenceEqual(Enumerable.Range(0, ids.Count())))
                yield return $"the ids of {kind} stations should count from 0 without gaps: {string.Join(", ", ids)}";
            if (ids.IsEmpty() && kind != StationType.Maintenance) yield return $"it has no {kind} station";
        }

        // The two tests must differ: a Recycle station with Any is a fault, and so is another kind
        // with a material other than Any.
        foreach (var station in plan.Stations)
            if (station.Kind == StationType.Recycle == (station.Material == RecycleType.Any))
                yield return $"{station.Name} {(station.Kind == StationType.Recycle ? "needs" : "has no use for")} a material";

        var names = plan.Roads.Select(road => road.Name).ToArray();
        // RoadNetworkBuilder keeps roads by name, so a second road of that name would take the
        // place of the first.
        foreach (var name in names.GroupBy(name => name).Where(group => group.Count() > 1)) yield return $"two roads are called '{name.Key}'";
        foreach (var road in plan.Roads)
        {
            if (road.Line.Length < (road.Closed ? 3 : 2)) yield return $"road '{road.Name}' has too few points";
            foreach (var other in new[] { road.From, road.Into })
                if (other is not null && !names.Contains(other)) yield return $"road '{road.Name}' names a road '{other}' that is not there";
            if (road.Garage is { } garage && !plan.Stations.Any(station => station.Kind == StationType.Garage && station.Id == garage))
                yield return $"road '{road.Name}' starts at garage {garage}, which is not there";
            if (!road.Closed && road.Into is null) yield return $"road '{road.Name}' leads nowhere: it needs 'Into' or 'Closed'";
            if (road.From is null && road.Garage is null && !road.Closed) yield return $"no truck can get onto road '{road.Name}': it needs 'From' or 'Garage'";
        }
        foreach (var queue in plan.Queues)
            if (!names.Contains(queue.Road)) yield return $"the queue for {queue.For} names a road '{queue.Road}' that is not there";

        foreach (var ground in plan.Grounds)
            if (!IsConvex(ground.Outline))
                yield return $"the outline of a ground in '{ground.Colour}' at {ground.Outline[0].X:0}, {ground.Outline[0].Y:0} "
                    + "should be convex and go with the clock, as seen from above";
        foreach (var ground in plan.Grounds)
            if (Palette.Meadow.Colour(ground.Colour) is null) yield return $"'{ground.Colour}' is no colour of a palette";
        if (plan.Camera.Right - plan.Camera.Left < LeastWidth || plan.Camera.Near - plan.Camera.Far < LeastDepth)
            yield return $"the camera needs at least {LeastWidth} by {LeastDepth} units to move in";
        if (plan.Camera.FlyOver.Length == 0) yield return "the camera has no way over the junkyard: 'FlyOver' needs a point";
        foreach (var project in plan.Scenery.Keys.Where(group => group.StartsWith(LevelBuilder.Project, StringComparison.Ordinal)))
            if (!plan.Scenery.ContainsKey(LevelBuilder.BeforeProject + project[LevelBuilder.Project.Length..]))
                yield return $"'{project}' should have a group '{LevelBuilder.BeforeProject}…' for what it replaces, empty or not";
        foreach (var fault in CheckScenery(plan.Scenery)) yield return fault;
    }

    /// <summary>
    /// Nulls are dropped, so the pattern matches only when exactly one of the four is set and has
    /// an entry: At together with Ride fails, as does a lone empty At. Every must be above 0 even
    /// for items that are not set along a line.
    /// </summary>
    public static IEnumerable<string> CheckScenery(IReadOnlyDictionary<string, SceneryItem[]> scenery) =>
        from @group in scenery
        from item in @group.Value
        where new Array?[] { item.At, item.Along, item.Within, item.Ride }.OfType<Array>().ToList() is not [{ Length: > 0 }] || item.Every <= 0
        select $"'{item.Model}' in '{@group.Key}' should have places in one of At, Along, Within and Ride, and Every above 0";

    static IEnumerable<string> CheckNetwork(LevelPlan plan, RoadNetwork roads)
    {
        foreach (var station in plan.Stations)
        {
            if (station.Kind == StationType.Recycle) continue;
            if (roads.PointOf(station) is not { } point)
            {
                yield return $"no road starts at {station.Name}";
                continue;
            }
            if (station.Kind == StationType.Garage) continue;
            // Target is set only on the first edge out of a queue's end, and only if the builder
            // found a way, so this also reports a queue from which the station can't be reached.
            if (!roads.Edges.Any(edge => edge.Target == station)) yield return $"no queue leads to {station.Name}";
            // Measured to the roads of the plan, with world X and Z as the line's X and Y. The
            // network's edges would not do, since they include the lay-by itself.
            var way = plan.Roads.Select(road => new RoadLine(road.Line, road.Corner, road.Closed))
                .Min(line => Vector2.Distance(line.At(line.Nearest(new(point.Position.X, point.Position.Z))), new(point.Position.X, point.Position.Z)));
            if (MathF.Abs(way - StationLayout.LayByOffset) > 1)
                yield return $"trucks stop at {station.Name} {way:0.0} units from the road, not {StationLayout.LayByOffset}";
        }

        var exits = roads.Edges.ToLookup(edge => edge.From);
        foreach (var point in roads.Points)
        {
            // All is true when there are no edges, so a dead end is reported as well as a point
            // whose ways are all reserved.
            if (point.Kind != RoadPointKind.QueueEnd && exits[point.Id].All(edge => edge.For is not null))
                yield return $"not every truck can go on from {point.Position.X:0}, {point.Position.Z:0}";
            // Finds takes the first way that matches, so a second one would never be used. Ways
            // out of a queue's end share a null For and are told apart by Target.
            if (point.Kind != RoadPointKind.QueueEnd && exits[point.Id].GroupBy(edge => edge.For).Any(same => same.Count() > 1))
                yield return $"two ways lead on from {point.Position.X:0}, {point.Position.Z:0} for the same trucks";
        }

        foreach (var edge in roads.Edges)
            foreach (var next in exits[edge.To])
                if (Turn(roads, edge, next) is > SharpestTurn and var turn)
                    yield return $"the road turns by {turn:0} degrees at {roads.Points[edge.To].Position.X:0}, {roads.Points[edge.To].Position.Z:0}";
        foreach (var kind in plan.Queues.Select(queue => queue.For).Distinct())
            if (roads.Points.FirstOrDefault(point => !Finds(roads, exits, point, kind)) is { } lost)
                yield return $"a truck at {lost.Position.X:0}, {lost.Position.Z:0} never comes to a queue for {kind}";

        if (roads.Lap <= 0) yield return "no road leads from the first crane to the first sorter and back";
        else if (MathF.Abs(roads.Lap / plan.Lap - 1) > LapTolerance) yield return $"a lap is {roads.Lap:0.0} units long, the economy counts on {plan.Lap}";
    }

    /// <summary>Whether a truck that takes its ways as the simulation does ever comes to the queue that it wants.</summary>
    static bool Finds(RoadNetwork roads, ILookup<int, RoadEdge> exits, RoadPoint at, StationType wish)
    {
        // The choice at a point depends only on the point and the wish, so a walk with more steps
        // than there are points has come back to one and would go round for ever.
        for (var steps = 0; steps < roads.Points.Count; steps++)
        {
            // The first queue's end on the walk decides, even if it serves another kind. A walk
            // that starts at one passes at once.
            if (at.Kind == RoadPointKind.QueueEnd) return exits[at.Id].Any(edge => edge.Target?.Kind == wish) || steps == 0;
            var way = exits[at.Id].FirstOrDefault(edge => edge.For == wish) ?? exits[at.Id].FirstOrDefault(edge => edge.For is null);
            if (way is null) return false;
            at = roads.Points[way.To];
        }
        return false;
    }

    /// <summary>
    /// The angle between two directions: 0 is straight on, while a way along X and then along Z has
    /// a dot product of 0, so 90 degrees, over SharpestTurn. The clamp stops rounding from pushing
    /// the product past 1, where Acos gives NaN.
    /// </summary>
    static float Turn(RoadNetwork roads, RoadEdge edge, RoadEdge next)
    {
        var (from, at, to) = (roads.Points[edge.From].Position, roads.Points[edge.To].Position, roads.Points[next.To].Position);
        return MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(at - from), Vector3.Normalize(to - at)), -1, 1)) * 180 / MathF.PI;
    }

    static bool IsConvex(Vector2[] outline)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b, c) = (outline[i], outline[(i + 1) % outline.Length], outline[(i + 2) % outline.Length]);
            // This cross product is negative where the outline turns against the clock: (0, 0),
            // (1, 0), (1, 1) gives 1 and passes, the reverse order gives -1. Points on a straight
            // give 0 and are allowed.
            if ((b.X - a.X) * (c.Y - b.Y) - (b.Y - a.Y) * (c.X - b.X) < 0) return false;
        }
        return outline.Length > 2;
    }
}
