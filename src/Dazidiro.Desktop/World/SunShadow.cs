using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>
/// The shadow map of the one sun. What stands still is drawn into a map that is kept until something changes or the
/// camera has left its ground; each frame starts from a copy of it and adds what moves.
/// </summary>
sealed partial class SunShadow : IDisposable
{
    /// <summary>Higher than anything in the world.</summary>
    const float Ceiling = 40;

    /// <summary>Room around the view, so that the kept map outlives a little dragging.</summary>
    const float Margin = 1.2f;

    /// <summary>How deep the sun looks, in units; the shaders' tolerance follows from it.</summary>
    const float Depth = 1200;

    static readonly Vector3 TowardsSun = Vector3.Normalize(new(-0.55f, 1, 0.35f));
    static readonly Matrix4x4 View = Matrix4x4.CreateLookTo(TowardsSun * Depth / 2, -TowardsSun, Vector3.UnitY);

    readonly int size;
    readonly uint standing, standingMap, all, allMap;
    Vector2 centre, reach;

    public SunShadow(int size)
    {
        this.size = size;
        (standing, standingMap) = MakeMap(size);
        (all, allMap) = MakeMap(size);
    }

    public static Vector3 ToSun => TowardsSun;
    public static float Tolerance => 0.23f / Depth;

    public uint Map => allMap;

    /// <summary>From the world to the map, -1 to 1.</summary>
    public Matrix4x4 Matrix { get; private set; }

    /// <summary>Moves the map over what the camera sees. True if it had to move, so that the standing world must be drawn again.</summary>
    public bool Follow(WorldCamera camera)
    {
        var (min, max) = Seen(camera);
        var needed = (max - min) / 2;
        var fits = Vector2.Max(Vector2.Abs(max - centre), Vector2.Abs(min - centre));
        if (fits.X <= reach.X && fits.Y <= reach.Y && needed.X * Margin * Margin > reach.X * 0.9f) return false;

        reach = needed * Margin;
        var texel = reach * 2 / size;
        centre = (min + max) / 2;
        centre = new(MathF.Round(centre.X / texel.X) * texel.X, MathF.Round(centre.Y / texel.Y) * texel.Y); // whole texels, or edges would swim
        Matrix = View * Matrix4x4.CreateOrthographicOffCenter(centre.X - reach.X, centre.X + reach.X, centre.Y - reach.Y, centre.Y + reach.Y, 0, Depth);
        return true;
    }

    /// <summary>What is drawn now stays in the map.</summary>
    public void BeginStanding() => Begin(standing, clear: true);

    /// <summary>What is drawn now is there for this frame, above what stands.</summary>
    public void BeginMoving()
    {
        const int depth = 0x100;
        Rlgl.BindFramebuffer(0x8CA8, standing); // read from
        Rlgl.BindFramebuffer(0x8CA9, all); // write to
        BlitFramebuffer(0, 0, size, size, 0, 0, size, size, depth);
        Begin(all, clear: false);
    }

    public static void End() => Rlgl.DisableFramebuffer();

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(standing);
        Rlgl.UnloadFramebuffer(all);
    }

    void Begin(uint target, bool clear)
    {
        Rlgl.EnableFramebuffer(target);
        Rlgl.Viewport(0, 0, size, size);
        if (clear) Rlgl.ClearScreenBuffers();
    }

    static (Vector2 Min, Vector2 Max) Seen(WorldCamera camera)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var corner = 0; corner < 4; corner++)
        {
            var ray = camera.ScreenRay(new Vector2(corner & 1, corner >> 1) * camera.Window);
            for (var height = 0f; height <= Ceiling; height += Ceiling)
            {
                var point = Vector3.Transform(ray.OnGround(height) ?? ray.At(Depth), View);
                min = Vector2.Min(min, new(point.X, point.Y));
                max = Vector2.Max(max, new(point.X, point.Y));
            }
        }
        return (min, max);
    }

    static (uint Target, uint Map) MakeMap(int size)
    {
        var target = Rlgl.LoadFramebuffer();
        var map = Rlgl.LoadTextureDepth(size, size, false);
        Rlgl.EnableFramebuffer(target);
        Rlgl.FramebufferAttach(target, map, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
        return (target, map);
    }

    // The binding of this one lost its parameters.
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int buffers);
}
