/*
 * Checks the road network built from a real level by driving along it on paper. Follow takes the
 * ways that a truck with a given wish would take, and the tests look at the points it passes. The
 * network is built anew for each test from the same plan.
 */
namespace Dazidiro.Levels.Tests;

public sealed class RoadNetworkTests
{
    readonly LevelPlan plan = LevelFile.Read(LevelId.Dazidiro_0);
    readonly RoadNetwork roads;

    public RoadNetworkTests() => roads = RoadNetwork.Of(plan);

    [Fact]
    public void From_the_end_of_a_queue_each_station_has_a_way_of_its_own()
    {
        var cranes = plan.Stations.Where(station => station.Kind == StationType.PickUp).ToArray();
        // Finds the one queue end with a way to the first crane; a second such end would fail
        // here.
        var end = Assert.Single(roads.QueueEnds, point => roads.Edges.Any(edge => edge.From == point.Id && edge.Target == cranes[0]));
        foreach (var way in roads.Edges.Where(edge => edge.From == end.Id).ToArray())
            Assert.Same(way.Target, Follow(way.To, StationType.PickUp).First(point => point.Kind == RoadPointKind.Station).Station);
        // Equal in number and order to the plan, so no crane is left out or reached by two ways.
        Assert.Equal(cranes, roads.Edges.Where(edge => edge.From == end.Id).Select(edge => edge.Target));
    }

    [Fact]
    public void Whoever_wants_something_else_drives_past_a_queue()
    {
        var garage = roads.PointOf(plan.Stations.Single(station => station.Kind == StationType.Garage))!;
        // Sixty points stand for a long drive, as Follow does not end by itself. A truck that
        // wants maintenance must not be led into a queue on the way.
        var lap = Follow(garage.Id, StationType.Maintenance).Take(60).ToArray();
        Assert.All(lap, point => Assert.True(point.Kind is RoadPointKind.DriveThrough or RoadPointKind.Start));
        Assert.Equal(RoadPointKind.QueueEnd,
            Follow(garage.Id, StationType.DropOff).First(point => point.Kind != RoadPointKind.DriveThrough && point != garage).Kind);
    }

    /// <summary>The points that a truck comes to with this wish, as its navigation chooses its ways.</summary>
    IEnumerable<RoadPoint> Follow(int from, StationType wish)
    {
        // Runs without end, so callers have to stop it with Take or First.
        while (true)
        {
            yield return roads.Points[from];
            var ways = roads.Edges.Where(edge => edge.From == from).ToArray();
            // A way marked for the wish goes before one that is open to everybody. Where neither
            // exists, First throws, so a dead end fails the test.
            from = (ways.FirstOrDefault(edge => edge.For == wish) ?? ways.First(edge => edge.For is null)).To;
        }
    }
}
