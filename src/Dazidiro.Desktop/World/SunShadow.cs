using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.World;

/// <summary>The one sun, and the part of the world over which its shadow map lies.</summary>
sealed class SunShadow(int mapSize)
{
    /// <summary>Higher than anything in the world.</summary>
    const float Ceiling = 40;

    /// <summary>Room around the view, so that a map outlives a little dragging.</summary>
    const float Margin = 1.2f;

    /// <summary>How deep the sun looks, in units; the shaders' tolerance follows from it.</summary>
    const float Depth = 1200;

    Matrix4x4 view;
    Vector2 centre, reach;

    public Vector3 ToSun { get; private set; }
    public static float Tolerance => 0.23f / Depth;

    /// <summary>From the world to the map, -1 to 1.</summary>
    public Matrix4x4 Matrix { get; private set; }

    /// <summary>Moves the map over what the camera sees. True if it had to move, so that all shadows must be drawn again.</summary>
    public bool Follow(WorldCamera camera, Atmosphere atmosphere)
    {
        if (ToSun != atmosphere.ToSun)
        {
            ToSun = atmosphere.ToSun;
            view = Matrix4x4.CreateLookTo(ToSun * Depth / 2, -ToSun, Vector3.UnitY);
            reach = default;
        }
        var (min, max) = atmosphere.Stage is { } stage ? On(stage) : Seen(camera);
        var needed = (max - min) / 2;
        var fits = Vector2.Max(Vector2.Abs(max - centre), Vector2.Abs(min - centre));
        var isWasteful = reach.X > needed.X * Margin * Margin;
        if (fits.X <= reach.X && fits.Y <= reach.Y && !isWasteful) return false;

        reach = needed * Margin;
        var texel = reach * 2 / mapSize;
        centre = (min + max) / 2;
        centre = new(MathF.Round(centre.X / texel.X) * texel.X, MathF.Round(centre.Y / texel.Y) * texel.Y); // whole texels, or edges would swim
        Matrix = view * Matrix4x4.CreateOrthographicOffCenter(centre.X - reach.X, centre.X + reach.X, centre.Y - reach.Y, centre.Y + reach.Y, 0, Depth);
        return true;
    }

    (Vector2 Min, Vector2 Max) On((Vector3 Place, float Reach) stage)
    {
        var place = Vector3.Transform(stage.Place, view);
        return (new Vector2(place.X, place.Y) - new Vector2(stage.Reach), new Vector2(place.X, place.Y) + new Vector2(stage.Reach));
    }

    (Vector2 Min, Vector2 Max) Seen(WorldCamera camera)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var corner = 0; corner < 4; corner++)
        {
            var ray = camera.ScreenRay(new Vector2(corner & 1, corner >> 1) * camera.Window);
            for (var height = 0f; height <= Ceiling; height += Ceiling)
            {
                var point = Vector3.Transform(ray.OnGround(height) ?? ray.At(Depth), view);
                min = Vector2.Min(min, new(point.X, point.Y));
                max = Vector2.Max(max, new(point.X, point.Y));
            }
        }
        return (min, max);
    }
}
