/*
 * Simplifies a mesh of a large box, a hidden box and a thin mast, and checks which corners remain.
 */
using Dazidiro.Desktop.World;
using Dazidiro.Engine.Meshes;
using Dazidiro.Foundation;

namespace Dazidiro.Desktop.Tests.World;

public class SimpleShapeTests
{
    [Fact]
    public void Of_a_small_thing_only_what_shows_is_drawn_and_what_is_thin_stays()
    {
        var mesh = new MeshBuilder();
        mesh.Box(0, 0, 0, 4, 4, 4, Rgba.White, bevel: 0.1f);
        mesh.Box(0, 1, 0, 1, 1, 1, Rgba.Black); // inside the first
        mesh.Box(0, 4, 0, 0.2f, 5, 0.2f, Rgba.White);
        var whole = mesh.Build();

        var small = SimpleShape.Of(whole, Detail.Small);

        Assert.InRange(small.Triangles, 20, whole.Triangles / 2);
        // The black box reaches neither above 3 nor beyond 1 sideways, so its corners would fail
        // here.
        Assert.All(small.Positions, corner => Assert.True(corner.Y > 3 || MathF.Abs(corner.X) > 1 || MathF.Abs(corner.Z) > 1, $"{corner} is hidden"));
        // The mast starts at 4 and is 5 high.
        Assert.Equal(9, small.Positions.Max(corner => corner.Y));
        Assert.InRange(small.Positions.Max(corner => corner.X), 1.85f, 2);
    }
}
