/*
 * Turns the roads of a plan into a graph of nodes and one-way ways, then into a RoadNetwork with
 * numbered points. One instance serves one Build, whose steps fill the shared nodes, ways and
 * lanes in a fixed order. Points are placed on the lanes, road ends are joined, and docks and
 * queues mark their places, before Connect chains what lies on each lane. Approaches and exits of
 * the lay-bys come after that, then needless points are removed, and Number comes last because the
 * order of the nodes gives the ids.
 */
using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>Derives from the roads, queues and stations of a level every way that a truck can take.</summary>
sealed class RoadNetworkBuilder
{
    // A lay-by: from the road over LeaveRoad, straight up to the truck's stop over DockLength, and back again.
    const float DockLength = 10, LeaveRoad = 8, DriveOn = 4;
    const float QueueFork = 5; // whoever does not want to queue leaves the waiting line this far before its end

    readonly LevelPlan plan;
    readonly List<Node> nodes = [];
    readonly List<Way> ways = [];
    readonly Dictionary<string, Lane> lanes = [];

    RoadNetworkBuilder(LevelPlan plan) => this.plan = plan;

    public static RoadNetwork Build(LevelPlan plan) => new RoadNetworkBuilder(plan).Build();

    RoadNetwork Build()
    {
        foreach (var road in plan.Roads) lanes[road.Name] = new(road, new(road.Line, road.Corner, road.Closed));
        foreach (var lane in lanes.Values) PlacePoints(lane);
        foreach (var lane in lanes.Values) Join(lane);

        // ToArray makes the docks, and below the queues, mark their places now. Connect links only
        // the points that a lane has by then, so a later mark would lie on no way.
        var docks = plan.Stations.Where(station => StationLayout.Stop(station.Kind) is not null).Select(FindDock).ToArray();
        var queues = plan.Queues.Select(FindQueue).ToArray();
        foreach (var lane in lanes.Values) Connect(lane);

        // Ways are looked for on the bare roads, before lay-bys and queues add theirs.
        var approaches = queues.SelectMany(queue =>
            docks.Where(dock => dock.Station.Kind == queue.For).Select(dock => (queue, dock, way: Shortest(queue.Middle, dock.Entry, queue.For)))).ToArray();
        foreach (var dock in docks) AddExit(dock);
        foreach (var queue in queues) ways.Add(new(queue.Fork, queue.End, queue.For));
        foreach (var (queue, dock, way) in approaches)
            if (way is not null)
                AddApproach(queue.End, dock, way);

        Straighten();
        return Number();
    }

    void PlacePoints(Lane lane)
    {
        // The last point of a closed line is its start again, so it gets no node; Connect leads
        // the last node back to the first.
        var count = lane.Line.Points.Count - (lane.Road.Closed ? 1 : 0);
        for (var i = 0; i < count; i++)
        {
            var garage = i == 0 && lane.Road.Garage is { } id
                ? plan.Stations.FirstOrDefault(station => station.Kind == StationType.Garage && station.Id == id) : null;
            lane.Nodes[lane.Line.Distances[i]] = Add(lane.Line.Points[i], garage is null ? RoadPointKind.DriveThrough : RoadPointKind.Start, garage);
        }
    }

    /// <summary>Puts the ends of a road onto those that it leaves and joins.</summary>
    void Join(Lane lane)
    {
        // Replaces the node that PlacePoints put at this end by one that the other road shares,
        // which is what links the two. The old node keeps its place in the list without a way
        // until Straighten drops it. The end's key below matches exactly, since Length is the last
        // of the line's Distances.
        if (lane.Road.From is { } from) lane.Nodes[0] = Mark(lanes[from], lanes[from].Line.Nearest(lane.Road.Line[0]));
        if (lane.Road.Into is { } into) lane.Nodes[lane.Line.Length] = Mark(lanes[into], lanes[into].Line.Nearest(lane.Road.Line[^1]));
    }

    void Connect(Lane lane)
    {
        var along = lane.Nodes.Values.ToList();
        for (var i = 0; i + 1 < along.Count; i++)
        {
            // Only the last stretch into another road gives way, and only the first is reserved by
            // For, as the choice is made at the fork. Nodes at 0, 12 and 30 on a road with Into
            // give 0 to 12 with For and priority 1, then 12 to 30 for everybody with priority 0.
            var joins = lane.Road.Into is not null && i + 2 == along.Count;
            ways.Add(new(along[i], along[i + 1], i == 0 ? lane.Road.For : null, Priority: joins ? 0 : 1));
        }
        if (lane.Road.Closed) ways.Add(new(along[^1], along[0]));
    }

    Dock FindDock(LevelStation station)
    {
        var stop = station.ToWorld(StationLayout.Stop(station.Kind)!.Value);
        var lane = lanes.Values.MinObj(lane => Vector2.Distance(stop, lane.Line.At(lane.Line.Nearest(stop))));
        var place = lane.Line.Nearest(stop);
        // With the stop at 100 along the road, trucks leave it at 100 - 10 - 8 = 82 and are back
        // on it at 100 + 4 + 8 = 112.
        return new(station, stop, lane, place, Mark(lane, place - DockLength - LeaveRoad), Mark(lane, place + DriveOn + LeaveRoad));
    }

    Queue FindQueue(LevelQueue queue)
    {
        var lane = lanes[queue.Road];
        var place = lane.Line.Nearest(queue.At);
        // The queue's end is a node of its own beside the one on the road. It is not in the lane's
        // Nodes, so Connect passes it by and only the way from the fork leads to it.
        return new(queue.For, Mark(lane, place - QueueFork), Mark(lane, place), Add(lane.Line.At(place), RoadPointKind.QueueEnd));
    }

    void AddApproach(Node queueEnd, Dock dock, List<Node> way)
    {
        var last = queueEnd;
        // The points are copied, so that each pair of queue and dock has its own way that shares
        // no node with the road. The first is skipped because the queue's end stands in for it.
        foreach (var node in way.Skip(1)) Continue(node.Place);
        Continue(dock.Beside(-DockLength - LeaveRoad / 2, 0.5f));
        Continue(dock.Beside(-DockLength, 1));
        ways.Add(new(last, dock.Stop));

        void Continue(Vector2 place)
        {
            var next = Add(place);
            // Only the way straight out of the queue's end names the station, so this must be
            // asked before last moves on.
            ways.Add(new(last, next, Target: last == queueEnd ? dock.Station : null));
            last = next;
        }
    }

    void AddExit(Dock dock)
    {
        // The dock made this node itself, without Add, so it has to be listed here; Number would
        // otherwise find no id for it.
        nodes.Add(dock.Stop);
        var (on, off) = (Add(dock.Beside(DriveOn, 1)), Add(dock.Beside(DriveOn + LeaveRoad / 2, 0.5f)));
        ways.AddRange([new(dock.Stop, on), new(on, off), new(off, dock.Exit, Priority: 0)]);
    }

    /// <summary>A point of the road at this distance, a new one if none is near.</summary>
    Node Mark(Lane lane, float distance)
    {
        // The remainder keeps the sign of a negative distance, hence the second step: -5 on a loop
        // of 200 becomes 195. On an open road -8 becomes 0.
        if (lane.Road.Closed) distance = (distance % lane.Line.Length + lane.Line.Length) % lane.Line.Length;
        else distance = Math.Clamp(distance, 0, lane.Line.Length);
        foreach (var (at, node) in lane.Nodes)
            if (MathF.Abs(at - distance) < 0.5f)
                return node;
        return lane.Nodes[distance] = Add(lane.Line.At(distance));
    }

    Node Add(Vector2 place, RoadPointKind kind = RoadPointKind.DriveThrough, LevelStation? station = null)
    {
        var node = new Node(place, kind, station);
        nodes.Add(node);
        return node;
    }

    List<Node>? Shortest(Node from, Node to, StationType? wanted) => Shortest(from, to, way => way.For is null || way.For == wanted, out _);

    List<Node>? Shortest(Node from, Node to, Func<Way, bool> open, out float length)
    {
        var exits = ways.Where(open).ToLookup(way => way.From);
        var (reached, back) = (new Dictionary<Node, float> { [from] = 0 }, new Dictionary<Node, Node>());
        var next = new PriorityQueue<Node, float>([(from, 0)]);
        // Takes the nearest node first and writes its distance to length, so on arrival length is
        // that of the whole path. A node may be queued twice; the later, longer entry improves
        // nothing and is passed over.
        while (next.TryDequeue(out var node, out length))
        {
            if (node == to)
            {
                var path = new List<Node> { to };
                while (path[^1] != from) path.Add(back[path[^1]]);
                path.Reverse();
                return path;
            }
            foreach (var way in exits[node])
            {
                var distance = length + Vector2.Distance(node.Place, way.To.Place);
                if (reached.TryGetValue(way.To, out var known) && known <= distance) continue;
                (reached[way.To], back[way.To]) = (distance, node);
                next.Enqueue(way.To, distance);
            }
        }
        // The failed TryDequeue has left 0 here, which would read as a way without length.
        length = -1;
        return null;
    }

    /// <summary>Takes out points that only lie on a straight: each costs a truck a moment.</summary>
    void Straighten()
    {
        // Goes through a copy, as nodes are removed on the way. The ways are looked up afresh for
        // each node, so several points on one straight merge one after the other.
        foreach (var node in nodes.ToArray())
        {
            var (into, out_) = (ways.Where(way => way.To == node).ToArray(), ways.Where(way => way.From == node).ToArray());
            if (into.Length == 0 && out_.Length == 0) nodes.Remove(node);
            // The merged way keeps For and Target of the way in and takes the end and priority of
            // the way out. A way out with a For stays, or its restriction would be lost.
            if (node.Kind != RoadPointKind.DriveThrough || into.Length != 1 || out_.Length != 1 || out_[0].For is not null) continue;
            var (a, b) = (node.Place - into[0].From.Place, out_[0].To.Place - node.Place);
            // The cross product over both lengths is the sine of the bend, so 0.02 allows about 1
            // degree. The dot product rules out turning back.
            if (MathF.Abs(a.X * b.Y - a.Y * b.X) > 0.02f * a.Length() * b.Length() || Vector2.Dot(a, b) < 0) continue;
            ways[ways.IndexOf(into[0])] = into[0] with { To = out_[0].To, Priority = out_[0].Priority };
            ways.Remove(out_[0]);
            nodes.Remove(node);
        }
    }

    RoadNetwork Number()
    {
        var numbers = nodes.WithIndex().ToDictionary(node => node.element, node => node.index);
        var (crane, sorter) = (FirstStop(StationType.PickUp), FirstStop(StationType.DropOff));
        var lap = -1f;
        if (crane is not null && sorter is not null
            && Shortest(crane, sorter, _ => true, out var there) is not null && Shortest(sorter, crane, _ => true, out var back) is not null)
            lap = there + back;
        return new(
            [.. nodes.Select((node, id) => new RoadPoint(id, node.Kind, new(node.Place.X, RoadNetwork.Surface, node.Place.Y), node.Station))],
            [.. ways.Select(way => new RoadEdge(numbers[way.From], numbers[way.To], way.For, way.Target, way.Priority))],
            lap);

        Node? FirstStop(StationType kind) =>
            nodes.Find(node => node.Kind == RoadPointKind.Station && node.Station is { Id: 0 } station && station.Kind == kind);
    }

    /// <summary>
    /// A class and not a record, so that two nodes at the same place stay different keys.
    /// </summary>
    sealed class Node(Vector2 place, RoadPointKind kind, LevelStation? station)
    {
        public Vector2 Place => place;
        public RoadPointKind Kind => kind;
        public LevelStation? Station => station;
    }

    sealed record Way(Node From, Node To, StationType? For = null, LevelStation? Target = null, int Priority = 1);

    sealed record Lane(LevelRoad Road, RoadLine Line)
    {
        /// <summary>By their distance from the start.</summary>
        public SortedList<float, Node> Nodes { get; } = [];
    }

    sealed record Queue(StationType For, Node Fork, Node Middle, Node End);

    sealed record Dock(LevelStation Station, Vector2 Place, Lane Lane, float Distance, Node Entry, Node Exit)
    {
        public Node Stop { get; } = new(Place, RoadPointKind.Station, Station);

        /// <summary>A place along the road from the stop, so far aside that the truck leaves or joins it smoothly.</summary>
        public Vector2 Beside(float ahead, float aside)
        {
            var length = Lane.Line.Length;
            var at = Distance + ahead;
            at = Lane.Road.Closed ? (at % length + length) % length : Math.Clamp(at, 0, length);
            // The sign tells on which side of the road the stop lies, and aside is the share of
            // its distance. For a road along +X and a stop at 0, -6 from it, left is 0, -1 and the
            // sign is positive, so an aside of 0.5 gives 0, -3.
            var (direction, away) = (Lane.Line.Direction(at), Place - Lane.Line.At(Distance));
            var left = new Vector2(direction.Y, -direction.X);
            return Lane.Line.At(at) + left * (
                MathF.Sign(Vector2.Dot(away, new(Lane.Line.Direction(Distance).Y, -Lane.Line.Direction(Distance).X))) * away.Length() * aside);
        }
    }
}
