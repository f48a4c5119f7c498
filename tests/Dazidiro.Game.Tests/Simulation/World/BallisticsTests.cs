/*
 * Checks that launch velocity and flight time fit together, by following the thrown bundle to its
 * target under gravity.
 */
using System.Numerics;

namespace Dazidiro.Simulation.Tests;

public sealed class BallisticsTests
{
    [Theory]
    [InlineData(40, 0, 0, 20)]
    [InlineData(-12, 9, 16, 19)]
    public void A_bundle_lands_where_it_was_aimed(float x, float y, float z, float up)
    {
        var (from, to) = (new Vector3(5, 4, -3), new Vector3(5 + x, 4 + y, -3 + z));
        var velocity = Ballistics.Launch(from, to, 20);
        var time = Ballistics.FlightTime(from, to, 20);
        Assert.Equal(up, velocity.Y, tolerance: 0.01f);
        Assert.Equal(to, from + velocity * time - Vector3.UnitY * Ballistics.Gravity * time * time / 2, (a, b) => Vector3.Distance(a, b) < 0.01f);
    }
}
