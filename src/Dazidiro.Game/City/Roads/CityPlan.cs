using System.Numerics;
using Dazidiro.Levels;
using Dazidiro.Simulation;
using Newtonsoft.Json;

namespace Dazidiro.City;

enum CityPointKind
{
    /// <summary>Trucks only pass.</summary>
    Way,

    /// <summary>Where one of the crew comes from, by his place in it.</summary>
    Start,

    /// <summary>Trucks are sent on from here: one way after the other, or to a drop-off point when it is free.</summary>
    Fork,
    PickUp,
    DropOff,

    /// <summary>Where a truck waits for its turn.</summary>
    Bay,
}

/// <param name="Id">Counts from 0 within its kind, where trucks start or stop.</param>
sealed record CityPoint(string Name, Vector2 At, CityPointKind Kind = CityPointKind.Way, int Id = 0);

/// <summary>A one-way stretch of road.</summary>
/// <param name="For">Only trucks that want this take it.</param>
sealed record CityWay(string From, string To, NavigationDirection For = NavigationDirection.Any);

/// <summary>A street of Ten Corners as its level file tells it. Points are (x, z) on the ground.</summary>
/// <param name="Focus">What the camera looks at.</param>
/// <param name="MaxDanger">The temper at which a heap throws; 0 where there is none.</param>
sealed record CityPlan(Vector3 Focus, float MaxDanger, CityPoint[] Points, CityWay[] Ways)
{
    public static CityPlan Read(LevelId level)
    {
        var path = ContentFolder.PathOf("levels", level + ".json");
        var plan = JsonConvert.DeserializeObject<CityPlan>(File.ReadAllText(path), new JsonSerializerSettings
        {
            MissingMemberHandling = MissingMemberHandling.Error, Converters = { new GroundJson() },
        });
        return plan is { Points: not null, Ways: not null } ? plan : throw new InvalidDataException($"{path}: Points or Ways are missing");
    }

    /// <summary>The same to the trucks as the roads of a junkyard.</summary>
    public NavigationGraphData ToGraph()
    {
        NavigationGraphVertex[] vertices = [.. Points.Select((point, i) => new NavigationGraphVertex(i, TypeOf(point.Kind), PointOf(point), PlaceOf(point)))];
        var indices = Points.Select((point, i) => (point.Name, i)).ToDictionary(point => point.Name, point => point.i);
        return new(vertices, [.. Ways.Select(way => new NavigationGraphEdge(NavigationEdgeType.DriveThrough, way.For,
            vertices[indices[way.To]].InteractionPointId, indices[way.From], indices[way.To], Priority: 1))], TotalCycleLength: 0);
    }

    public static Vector3 PlaceOf(CityPoint point) => new(point.At.X, RoadNetwork.Surface, point.At.Y);

    public static InteractionPointId PointOf(CityPoint point) => point.Kind switch
    {
        CityPointKind.Start => new(InteractionPointType.None, point.Id),
        CityPointKind.PickUp => new(InteractionPointType.PickUp, point.Id),
        CityPointKind.DropOff => new(InteractionPointType.DropOff, point.Id),
        CityPointKind.Bay => new(InteractionPointType.Maintenance, point.Id),
        _ => default,
    };

    static NavigationVertexType TypeOf(CityPointKind kind) => kind switch
    {
        CityPointKind.Way => NavigationVertexType.DriveThroughPoint,
        CityPointKind.Start => NavigationVertexType.StartingPoint,
        CityPointKind.Fork => NavigationVertexType.QueueEndPoint,
        _ => NavigationVertexType.InteractionPoint,
    };
}
