/*
 * Checks the camera's way from world to window and back, for the whole window and for a part of
 * it. Window points are in pixels with y growing downwards, so the top edge is 0. All tests start
 * from one standard view of the world's origin and compare rounded points or points within a
 * tolerance.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Engine.Tests;

public class WorldCameraTests
{
    static WorldCamera Standard()
    {
        var rotation = Quaternion.CreateFromYawPitchRoll(35 * MathF.PI / 180, 30 * MathF.PI / 180, 0);
        // Stepping back 550 along its own line of sight puts the origin in the middle of the view.
        // Looking down by 30 degrees places the camera at a height of 550 * 0.5 = 275.
        return new() { Rotation = rotation, Position = Vector3.Transform(Vector3.UnitZ, rotation) * -550, Window = new(1080, 1920) };
    }

    [Fact]
    public void The_standard_view_looks_down_on_the_middle_and_sees_145_units_of_height()
    {
        var camera = Standard();

        Assert.True(camera.Position.Y > 0);
        Assert.Equal(new Vector2(540, 960), Round(camera.WorldToScreen(Vector3.Zero)));
        // Half of the 145 units above the middle has to reach the top edge, within 5 pixels.
        Assert.Equal(new Vector2(540, 0), Round(camera.WorldToScreen(camera.Up * 145 / 2)), new Near(5));
        Assert.Equal(550, camera.DepthOf(Vector3.Zero), 0.01f);
    }

    [Theory]
    [InlineData(540, 960, 1)]
    [InlineData(0, 0, 1)]
    [InlineData(1000, 1700, 1)]
    [InlineData(1000, 900, 0.5f)]
    public void A_ray_through_a_pixel_meets_the_ground_where_that_pixel_shows_it(float x, float y, float heightOfPicture)
    {
        var camera = Standard();
        camera.Viewport = new(0, 0, 1, heightOfPicture);

        var ground = camera.ScreenRay(new(x, y)).OnGround()!.Value;

        Assert.Equal(0, ground.Y, 0.01f);
        Assert.Equal(new Vector2(x, y), camera.WorldToScreen(ground), new Near(0.1f));
        // This ray starts above the ground and goes up, so it has no meeting point and gives null.
        Assert.Null(new Ray(new(0, 1, 0), Vector3.UnitY).OnGround());
    }

    [Fact]
    public void A_part_of_the_window_has_the_same_height_of_the_world()
    {
        var camera = Standard();
        camera.Viewport = new(0.25f, 0.5f, 0.5f, 0.5f);

        // The part covers x from 270 to 810 and y from 960 to 1920, so its middle is (540, 1440)
        // and its top edge 960.
        Assert.Equal(new Vector2(540, 1440), Round(camera.WorldToScreen(Vector3.Zero)));
        Assert.Equal(new Vector2(540, 960), Round(camera.WorldToScreen(camera.Up * 145 / 2)), new Near(5));
        // The part's 960 pixels show the same 145 units, about 6.6 pixels a unit at this distance.
        Assert.Equal(960, camera.UnitAt(550) * 145, 10f);
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    sealed class Near(float distance) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= distance;
        /// <summary>
        /// Two points within the distance count as equal whatever their bits, and equal points need
        /// equal hashes, so all share one.
        /// </summary>
        public int GetHashCode(Vector2 point) => 0;
    }
}
