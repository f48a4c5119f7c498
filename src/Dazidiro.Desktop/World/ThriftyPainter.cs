using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>
/// For a computer without a graphics card: keeps a picture of what stands still, and while the camera rests a frame
/// starts from a copy of it. There are two such pictures, one as if the sun was hidden: it shows through where a moving
/// thing throws its shadow on the ground. A camera that rests also gives time to make both smooth.
/// </summary>
sealed class ThriftyPainter(StandingWorld standing, MovingWorld moving, FogRenderer fog, SpriteRenderer sprites, SunShadow sun, Quality quality)
    : WorldPainter(standing, moving, fog, sun, quality)
{
    const int FramesOfRest = 6, Samples = 8;

    /// <summary>How soft shadows become, in pixels of their map.</summary>
    const float Penumbra = 1.6f;

    readonly ShaderProgram shadowOnGround = new("ShadowOnGround"), average = new("Average");
    readonly uint triangle = Rlgl.LoadVertexArray();
    readonly CloudNet clouds = new();
    Canvas kept = new(1, 1, colours: 2), cloudy = new(1, 1, colours: 1), frame = new(1, 1, colours: 2);
    Matrix4x4 keptLens;
    Vector2 size;
    int rested;

    protected override void PaintWorld(in Matrix4x4 lens, Vector2 window, bool changed)
    {
        if (size != window) Resize(window);
        if (changed || keptLens != lens)
        {
            keptLens = lens;
            rested = 0;
            PaintStanding(kept, lens);
        }
        else if (++rested is > FramesOfRest and <= FramesOfRest + Samples) Refine(rested - FramesOfRest);

        var hasClouds = !Standing.IsEmpty && CloudNet.IsUnder(Atmosphere);
        if (hasClouds && rested > 0) clouds.Refresh(kept, cloudy, lens, size, Atmosphere, isNew: rested == 1);
        (hasClouds && rested > 0 ? cloudy : kept).CopyTo(frame);
        frame.Begin(clear: false, onlyFirstColour: true);
        if (hasClouds && rested == 0) clouds.Draw(lens, size, Atmosphere);
        PaintMovingShadows(lens);
        UseSurface(lens, StandingShadows);
        Moving.Draw(Instances, Detail.Small);
        sprites.Draw();
        frame.CopyToWindow();
    }

    public override void Dispose()
    {
        base.Dispose();
        shadowOnGround.Dispose();
        average.Dispose();
        clouds.Dispose();
        Rlgl.UnloadVertexArray(triangle);
        kept.Dispose();
        cloudy.Dispose();
        frame.Dispose();
    }

    void PaintStanding(Canvas canvas, in Matrix4x4 lens, Vector2 besideShadows = default)
    {
        canvas.Begin(clear: true);
        UseSurface(lens, StandingShadows, besideShadows);
        Standing.Draw(Instances, new(lens));
        Fog.Draw(lens, Instances);
    }

    /// <summary>Mixes in the same picture, seen from a fraction of a pixel beside: the mean of them has smooth edges and soft shadows.</summary>
    void Refine(int sample)
    {
        var beside = new Vector2(sample * 0.7549f % 1, sample * 0.5698f % 1) - new Vector2(0.5f); // spreads evenly, however many there are
        PaintStanding(frame, keptLens * Matrix4x4.CreateTranslation(new(beside * 2 / size, 0)), beside * 2 * Penumbra);

        kept.Begin(clear: false);
        average.Use();
        average.Set("lit", frame.Colours[0], slot: 1);
        average.Set("shaded", frame.Colours[1], slot: 2);
        average.Set("share", 1f / (sample + 1));
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.EnableVertexArray(triangle);
        Rlgl.DrawVertexArray(0, 3);
        DrawCalls.Count++;
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
    }

    void PaintMovingShadows(in Matrix4x4 lens)
    {
        shadowOnGround.Use();
        shadowOnGround.Set("camera", lens);
        shadowOnGround.Set("toSun", Sun.ToSun);
        shadowOnGround.Set("withoutSun", kept.Colours[1], slot: 1);
        Rlgl.DisableDepthMask();
        Moving.Draw(Instances, Detail.Shadow);
        Rlgl.EnableDepthMask();
    }

    void Resize(Vector2 window)
    {
        kept.Dispose();
        cloudy.Dispose();
        frame.Dispose();
        size = window;
        keptLens = default;
        kept = new((int)size.X, (int)size.Y, colours: 2);
        cloudy = new((int)size.X, (int)size.Y, colours: 1);
        frame = new((int)size.X, (int)size.Y, colours: 2);
    }
}
