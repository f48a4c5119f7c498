/*
 * Checks how the resolver deals out registered points: in full rounds, without inactive ones, and
 * only for the location asked for.
 */
using System.Numerics;

namespace Dazidiro.Simulation.Tests;

public sealed class WorldLocationTests
{
    [Fact]
    public void Each_point_comes_once_before_any_comes_again()
    {
        var resolver = new WorldLocationResolver();
        Point[] points = [new(1), new(2), new(3)];
        foreach (var point in points) resolver.Register(point);
        // Equivalent ignores the order, so a round may be shuffled as long as all three points are
        // in it.
        for (var round = 0; round < 3; round++) Assert.Equivalent(points, new[] { Next(), Next(), Next() });

        points[0].Active = false;
        // Four draws from the two remaining points go round more than once, so the inactive one
        // would have had its turn.
        Assert.DoesNotContain(points[0], new[] { Next(), Next(), Next(), Next() });
        Assert.False(resolver.TryGet(WorldLocation.GarageSection, out _));

        IWorldLocationModel? Next() => resolver.TryGetUnused(WorldLocation.PickUpSection, out var point) ? point : null;
    }

    sealed class Point(float x) : IWorldLocationModel
    {
        public WorldLocation Location => WorldLocation.PickUpSection;
        public Vector3 Position => new(x, 0, 0);
        public bool Active { get; set; } = true;
    }
}
