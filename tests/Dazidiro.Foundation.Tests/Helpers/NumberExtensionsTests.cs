/*
 * Checks the helpers for numbers and vectors at their edges: tolerance limits, negative input,
 * crossed bounds and points outside a rectangle.
 */
using System.Drawing;
using System.Numerics;

namespace Dazidiro.Foundation.Tests;

public class NumberExtensionsTests
{
    /// <summary>
    /// The tolerance grows with the numbers: 1 and 1.001 differ by 0.001 and may differ by
    /// 0.001001, while 1.0011 is too far off. Next to 0 even 1e-9 is too much.
    /// </summary>
    [Theory]
    [InlineData(100, 100.09, true)]
    [InlineData(1, 1.001, true)]
    [InlineData(1, 1.0011, false)]
    [InlineData(0, 0, true)]
    [InlineData(0, 1e-9, false)]
    [InlineData(-5, 5, false)]
    [InlineData(double.NaN, double.NaN, false)]
    public void Numbers_are_almost_equal_within_a_thousandth_of_the_larger(double x, double y, bool expected) =>
        Assert.Equal(expected, x.AlmostEqual(y));

    [Fact]
    public void Whole_numbers_take_a_whole_factor_as_tolerance()
    {
        Assert.False(10.IsWithinTolerance(12, 0));
        Assert.True(10.IsWithinTolerance(10, 0));
        Assert.False(10.IsWithinTolerance(-10, 1));
        // The difference is 20 and the tolerance 2 times 10, so the limit itself still counts as
        // within.
        Assert.True(10.IsWithinTolerance(-10, 2));
    }

    [Fact]
    public void Factors_read_as_percentages()
    {
        Assert.Equal(20, 0.8.AsNegativePercentage(0));
        Assert.Equal(12.5, 1.125.AsAdditivePercentage(2));
        // Without a digit count nothing is rounded, so the expected value carries the same
        // floating-point error.
        Assert.Equal((1 - 0.8) * 100, 0.8.AsNegativePercentage());
    }

    [Fact]
    public void Negative_numbers_and_crossed_bounds_have_sound_answers()
    {
        Assert.Equal(0.75f, (-0.25f).Frac());
        // The fraction is cut off towards zero here: -1.5 gives -1.
        Assert.Equal(-1, (-1.5).FloorToLong());
        Assert.Equal(-1, (-1.2f).Ceiling());
        Assert.True((-3).IsOdd() && !(-3).IsEven() && (-2).IsEven());
        // With the bounds crossed the first one wins, where Math.Clamp would throw.
        Assert.Equal(7, 5.Clamp(7, 3));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(12)]
    public void A_coprime_step_visits_the_whole_ring(int length)
    {
        var step = length.FindCoprimeStep();
        // Only a step without a common factor reaches each index: in a ring of 12, a step of 4
        // would see just 0, 4 and 8.
        Assert.Equal(length, Enumerable.Range(0, length).Select(i => i * step % length).Distinct().Count());
    }

    [Fact]
    public void Long_vectors_are_shortened_and_points_outside_are_led_back()
    {
        // The length is 5, so each part is scaled by 2/5. A tiny vector becomes zero although it
        // is below the limit.
        var clamped = new Vector3(3, 4, 0).Clamp(2);
        Assert.Equal(1.2f, clamped.X, 5);
        Assert.Equal(1.6f, clamped.Y, 5);
        Assert.Equal(Vector3.Zero, new Vector3(1e-6f, 0, 0).Clamp(2));

        var ground = new RectangleF(0, 0, 10, 5);
        // The rectangle's Y is the world's Z, and height is ignored: 12 is 2 beyond the right
        // edge, so the way back is -2 along X.
        Assert.Equal(new Vector3(-2, 0, 0), ground.GetDistance(new(12, 7, 3)));
        Assert.Equal(new Vector3(1, 0, -3), ground.GetDistance(new(-1, 0, 8)));
        Assert.Equal(Vector3.Zero, ground.GetDistance(new(5, 0, 5)));
    }
}
