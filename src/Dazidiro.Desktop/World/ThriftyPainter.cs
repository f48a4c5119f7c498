using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>
/// For a computer without a graphics card: keeps a picture of what stands still, and while the camera rests a frame
/// starts from a copy of it. There are two such pictures, one as if the sun was hidden: it shows through where a moving
/// thing throws its shadow on the ground.
/// </summary>
sealed class ThriftyPainter(StandingWorld standing, MovingWorld moving, SpriteRenderer sprites, SunShadow sun, Quality quality) : WorldPainter(standing, moving, sun, quality)
{
    readonly ShaderProgram shadowOnGround = new("ShadowOnGround");
    Canvas? kept, frame;
    Matrix4x4 keptLens;
    Vector2 size;

    protected override void PaintWorld(in Matrix4x4 lens, Vector2 window, bool changed)
    {
        if (size != window) Resize(window);
        if (changed || keptLens != lens)
        {
            keptLens = lens;
            kept!.Begin(clear: true);
            UseSurface(lens, StandingShadows);
            Standing.Draw(Instances, new(lens));
        }
        kept!.CopyTo(frame!);
        frame!.Begin(clear: false);

        shadowOnGround.Use();
        shadowOnGround.Set("camera", lens);
        shadowOnGround.Set("toSun", SunShadow.ToSun);
        shadowOnGround.Set("withoutSun", kept.Colours[1], slot: 1);
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Moving.Draw(Instances);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();

        UseSurface(lens, StandingShadows);
        Moving.Draw(Instances);
        sprites.Draw();
        frame.CopyToWindow();
        Rlgl.Viewport(0, 0, (int)window.X, (int)window.Y);
    }

    public override void Dispose()
    {
        base.Dispose();
        shadowOnGround.Dispose();
        kept?.Dispose();
        frame?.Dispose();
    }

    void Resize(Vector2 window)
    {
        kept?.Dispose();
        frame?.Dispose();
        size = window;
        keptLens = default;
        kept = new((int)size.X, (int)size.Y, colours: 2);
        frame = new((int)size.X, (int)size.Y, colours: 1);
    }
}
