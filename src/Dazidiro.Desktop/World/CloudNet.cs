using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>
/// The shadows of clouds for a computer without a graphics card. They darken a finished picture, and are only worked out at
/// the knots of a wide net. As they drift slowly, a strip of the picture in each frame is enough.
/// </summary>
sealed class CloudNet : IDisposable
{
    const int MeshSize = 32, StripRows = 4; // pixels, meshes

    readonly ShaderProgram shader = new("CloudNet");
    readonly uint net = Rlgl.LoadVertexArray();
    int next;

    /// <param name="clear">The picture without them.</param>
    /// <param name="cloudy">Gets the same picture with them.</param>
    /// <param name="lens">From the world to the pictures.</param>
    /// <param name="size">Of both.</param>
    /// <param name="light">Which they take.</param>
    /// <param name="isNew">The whole picture is another one.</param>
    public void Draw(Canvas clear, Canvas cloudy, in Matrix4x4 lens, Vector2 size, Atmosphere light, bool isNew)
    {
        var (columns, rows) = ((int)MathF.Ceiling(size.X / MeshSize), (int)MathF.Ceiling(size.Y / MeshSize));
        var (first, count) = isNew ? (0, rows) : (next, StripRows);
        next = first + count < rows ? first + count : 0;
        var mesh = new Vector2(2 * MeshSize) / size;
        clear.CopyTo(cloudy, new(-1, first * mesh.Y - 1), new(1, (first + count) * mesh.Y - 1));
        if (!light.IsPlain || CloudShadows.ShadeUnder(light) <= 0 || !Matrix4x4.Invert(lens, out var toWorld)) return;

        cloudy.Begin(clear: false);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Multiplied);
        Rlgl.DisableDepthTest();
        shader.Use();
        shader.Set("toWorld", toWorld);
        shader.Set("meshSize", mesh);
        shader.Set("meshesInRow", columns);
        shader.Set("firstRow", first);
        var (sun, sky) = (new Vector3(light.Sunlight.R, light.Sunlight.G, light.Sunlight.B) * light.ToSun.Y,
            new Vector3(light.SkyAbove.R, light.SkyAbove.G, light.SkyAbove.B));
        shader.Set("sunShare", sun / (sun + sky)); // of the light on the ground
        CloudShadows.Set(shader, light);
        Rlgl.EnableVertexArray(net);
        Rlgl.DrawVertexArray(0, columns * count * 6);
        DrawCalls.Count++;
        Rlgl.EnableDepthTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableColorBlend();
    }

    public void Dispose()
    {
        shader.Dispose();
        Rlgl.UnloadVertexArray(net);
    }
}
