using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>
/// The shadows of clouds for a computer without a graphics card. They darken a finished picture, and are only worked out at
/// the knots of a wide net.
/// </summary>
sealed class CloudNet : IDisposable
{
    const int MeshSize = 32, StripRows = 4; // pixels, meshes
    const double LongestPause = 0.5; // seconds: after more, a new strip would not fit the others

    readonly ShaderProgram shader = new("CloudNet");
    readonly uint net = Rlgl.LoadVertexArray();
    int next;
    double refreshedAt;

    public static bool IsUnder(Atmosphere light) => light.IsPlain && CloudShadows.ShadeUnder(light) > 0;

    /// <summary>Lets them drift on over a camera that rests. They are slow: a strip of the picture in each frame is enough.</summary>
    /// <param name="clear">The picture without them.</param>
    /// <param name="cloudy">The same with them.</param>
    /// <param name="lens">From the world to the pictures.</param>
    /// <param name="size">Of both.</param>
    /// <param name="light">Which they take.</param>
    /// <param name="isNew">There was another picture before.</param>
    public void Refresh(Canvas clear, Canvas cloudy, in Matrix4x4 lens, Vector2 size, Atmosphere light, bool isNew)
    {
        var rows = RowsOf(size);
        var now = Raylib.GetTime();
        var (first, count) = isNew || now - refreshedAt > LongestPause ? (0, rows) : (next, StripRows);
        refreshedAt = now;
        next = first + count < rows ? first + count : 0;
        var height = 2f * MeshSize / size.Y;
        clear.CopyTo(cloudy, new(-1, first * height - 1), new(1, (first + count) * height - 1));
        cloudy.Begin(clear: false);
        Draw(lens, size, light, first, count);
    }

    /// <summary>All of them at once, over what is drawn on.</summary>
    public void Draw(in Matrix4x4 lens, Vector2 size, Atmosphere light) => Draw(lens, size, light, 0, RowsOf(size));

    public void Dispose()
    {
        shader.Dispose();
        Rlgl.UnloadVertexArray(net);
    }

    static int RowsOf(Vector2 size) => (size.Y / MeshSize).Ceiling();

    void Draw(in Matrix4x4 lens, Vector2 size, Atmosphere light, int firstRow, int count)
    {
        if (!Matrix4x4.Invert(lens, out var toWorld)) return;
        var columns = (size.X / MeshSize).Ceiling();
        var (sun, sky) = (new Vector3(light.Sunlight.R, light.Sunlight.G, light.Sunlight.B) * light.ToSun.Y,
            new Vector3(light.SkyAbove.R, light.SkyAbove.G, light.SkyAbove.B));
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Multiplied);
        Rlgl.DisableDepthTest();
        shader.Use();
        shader.Set("toWorld", toWorld);
        shader.Set("meshSize", new Vector2(2 * MeshSize) / size);
        shader.Set("meshesInRow", columns);
        shader.Set("firstRow", firstRow);
        shader.Set("sunShare", sun / (sun + sky)); // of the light on the ground
        CloudShadows.Set(shader, light);
        Rlgl.EnableVertexArray(net);
        Rlgl.DrawVertexArray(0, columns * count * 6);
        DrawCalls.Count++;
        Rlgl.EnableDepthTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableColorBlend();
    }
}
