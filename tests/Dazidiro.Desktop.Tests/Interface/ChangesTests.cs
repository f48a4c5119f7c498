/*
 * Checks which parts of a window Changes wants drawn anew when one list of quads follows another.
 * Box builds a quad, and Parts joins the quads of both states and asks a new Changes each time, so
 * no case depends on the one before. A part is given as left, top, right and bottom.
 */
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Interface;

namespace Dazidiro.Desktop.Tests;

public class ChangesTests
{
    static readonly Vector2 Window = new(500, 800);

    [Fact]
    public void Only_what_changed_moved_came_or_went_is_drawn_anew()
    {
        var panel = Box(0, 0, 500, 800, 1);
        Assert.Equal([new(0, 0, 500, 800)], Parts([], [panel]));
        Assert.Empty(Parts([panel, Box(10, 10, 20, 20, 2)], [panel, Box(10, 10, 20, 20, 2)]));
        Assert.Equal([new(10, 10, 30, 30)], Parts([panel, Box(10, 10, 20, 20, 2)], [panel, Box(10, 10, 20, 20, 3)]));
        // A move dirties the old and the new place: 10 to 30 and 15 to 35 together give 10 to 35.
        Assert.Equal([new(10, 10, 35, 30)], Parts([panel, Box(10, 10, 20, 20, 2)], [panel, Box(15, 10, 20, 20, 2)]));
        // The new box pushes the last one back in the list, yet that one has not changed and must
        // not be reported.
        Assert.Equal([new(50, 60, 60, 70)], Parts([panel, Box(300, 300, 9, 9, 2)], [panel, Box(50, 60, 10, 10, 5), Box(300, 300, 9, 9, 2)]));
        Assert.Equal([new(50, 60, 60, 70)], Parts([panel, Box(50, 60, 10, 10, 5), Box(300, 300, 9, 9, 2)], [panel, Box(300, 300, 9, 9, 2)]));
    }

    [Fact]
    public void Many_changes_far_apart_become_a_few_parts_that_hold_them_all()
    {
        // Five columns and eight rows of spots, 100 apart and 10 wide.
        QuadVertex[][] Spots(uint colour) => [.. Enumerable.Range(0, 40).Select(i => Box(i % 5 * 100, i / 5 * 100, 10, 10, colour))];
        var parts = Parts(Spots(1), Spots(2));
        Assert.InRange(parts.Length, 1, 8);
        Assert.All(Spots(2), spot => Assert.Contains(parts, part =>
            part.X <= spot[0].Place.X && part.Y <= spot[0].Place.Y && part.Z >= spot[2].Place.X && part.W >= spot[2].Place.Y));
    }

    static Vector4[] Parts(QuadVertex[][] before, QuadVertex[][] now) =>
        [.. new Changes().Find([.. before.SelectMany(quad => quad)], [.. now.SelectMany(quad => quad)], Window, picturesTurned: false)];

    static QuadVertex[] Box(float x, float y, float width, float height, uint colour)
    {
        QuadVertex Corner(float right, float down) =>
            new() { Place = new(x + right * width, y + down * height, 0), Colour = colour, Clip = new(0, 0, Window.X, Window.Y) };
        // The test above relies on this order: corner 0 is top left and corner 2 bottom right.
        return [Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0)];
    }
}
