using System.Numerics;
using Dazidiro.Desktop.Graphics;

namespace Dazidiro.Desktop.World;

/// <summary>Draws everything in every frame, with soft shadows of everything on everything: for a graphics card.</summary>
sealed class FullPainter(StandingWorld standing, MovingWorld moving, FogRenderer fog, SpriteRenderer sprites, SunShadow sun, Quality quality)
    : WorldPainter(standing, moving, fog, sun, quality)
{
    readonly Canvas shadows = new(quality.ShadowMapSize, quality.ShadowMapSize, colours: 0);

    (Vector2 Min, Vector2 Max) moved;

    protected override void PaintWorld(in Matrix4x4 lens, Vector2 window, bool changed)
    {
        // Only where something moved or moves now: the whole map is a lot to copy in every frame.
        var moves = Moving.Bounds?.On(Sun.Matrix) ?? default;
        if (changed) StandingShadows.CopyTo(shadows);
        else StandingShadows.CopyTo(shadows, Vector2.Min(moves.Min, moved.Min), Vector2.Max(moves.Max, moved.Max));
        moved = moves;
        BeginShadows(shadows, clear: false);
        Moving.Draw(Instances);
        EndShadows();

        UseSurface(lens, shadows);
        Moving.Draw(Instances);
        Standing.Draw(Instances, new(lens));
        Fog.Draw(lens, Instances);
        sprites.Draw();
    }

    public override void Dispose()
    {
        base.Dispose();
        shadows.Dispose();
    }
}
