using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>One way to bring the gathered world into the window; depth is tested, nothing is blended.</summary>
abstract class WorldPainter(StandingWorld standing, MovingWorld moving, FogRenderer fog, SunShadow sun, Quality quality) : IDisposable
{
    readonly ShaderProgram plain = new("World", $"SHADOW_TAPS {quality.ShadowTaps}", quality.KeepsPicture ? "CLEAR_SKY" : "CLOUDS"), shadow = new("Shadow");

    MoodLight? mood; // only some scenes have one
    Vector3 eye;

    protected Atmosphere Atmosphere { get; private set; } = Atmosphere.Noon;
    protected StandingWorld Standing { get; } = standing;
    protected FogRenderer Fog { get; } = fog;
    protected MovingWorld Moving { get; } = moving;
    protected SunShadow Sun { get; } = sun;

    protected VertexStream<WorldInstance> Instances { get; } = new();

    /// <summary>Shadows of what stands still, kept until something changes.</summary>
    protected Canvas StandingShadows { get; } = new(quality.ShadowMapSize, quality.ShadowMapSize, colours: 0);

    /// <summary>True if it is another light than in the last frame.</summary>
    public bool Light(Atmosphere light, Vector3 eye)
    {
        this.eye = eye;
        if (light == Atmosphere) return false;
        Atmosphere = light;
        return true;
    }

    /// <param name="lens">From the world to the window.</param>
    /// <param name="window">Its size in pixels.</param>
    /// <param name="changed">What stands still is not as it was in the last frame, or has other shadows.</param>
    public void Paint(in Matrix4x4 lens, Vector2 window, bool changed)
    {
        Moving.Upload(Instances);
        if (changed)
        {
            BeginShadows(StandingShadows, clear: true);
            Standing.Draw(Instances, new(Sun.Matrix));
            EndShadows();
        }
        PaintWorld(lens, window, changed);
    }

    public virtual void Dispose()
    {
        plain.Dispose();
        mood?.Dispose();
        shadow.Dispose();
        StandingShadows.Dispose();
        Instances.Dispose();
    }

    protected abstract void PaintWorld(in Matrix4x4 lens, Vector2 window, bool changed);

    /// <summary>Until <see cref="EndShadows"/> everything is drawn as the sun sees it.</summary>
    protected void BeginShadows(Canvas map, bool clear)
    {
        map.Begin(clear);
        shadow.Use();
        shadow.Set("sun", Sun.Matrix);
        Rlgl.DisableBackfaceCulling();
    }

    protected static void EndShadows()
    {
        Rlgl.EnableBackfaceCulling();
        Canvas.End();
    }

    /// <summary>From here on meshes are drawn with their colours in sun and shade.</summary>
    /// <param name="lens">From the world to the window.</param>
    /// <param name="shadows">The map to ask.</param>
    /// <param name="beside">Asks it a little beside the right place, in pixels of the map.</param>
    protected void UseSurface(in Matrix4x4 lens, Canvas shadows, Vector2 beside = default)
    {
        var surface = Atmosphere.IsPlain ? plain : (mood ??= new(quality)).Shader;
        surface.Use();
        surface.Set(Atmosphere);
        surface.Set("camera", lens);
        surface.Set("sun", Sun.Matrix * Matrix4x4.CreateTranslation(new(beside * 2 / quality.ShadowMapSize, 0)));
        surface.Set("tolerance", SunShadow.Tolerance);
        surface.Set("shadows", 1f);
        surface.Set("shadowMap", shadows.Depth, slot: 1);
        if (surface == plain && !quality.KeepsPicture) CloudShadows.Set(surface, Atmosphere);
        if (!Atmosphere.IsPlain) mood!.Set(Atmosphere, eye);
    }
}
