/*
 * Runs one frame of the world: Draw empties the collectors, walks the tree once to fill them,
 * finds out what has changed and lets the painter draw. The painter is chosen once, by Quality,
 * and holds the same collectors, so Gather has to come before Paint. Afterwards depth testing is
 * off and blending is on again.
 */
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>Draws the tree of scene nodes as the camera sees it. It reads the tree and never changes it.</summary>
sealed class WorldRenderer : IDisposable
{
    readonly StandingWorld standing;
    readonly MovingWorld moving;
    readonly SpriteRenderer sprites;
    readonly FogRenderer fog = new();
    readonly SunShadow sun;
    readonly WorldPainter painter;
    FogRing? ring;

    public WorldRenderer(UploadedModels models, SpriteRenderer sprites, Quality quality)
    {
        this.sprites = sprites;
        standing = new(models);
        moving = new(models);
        sun = new(quality.ShadowMapSize);
        painter = quality.KeepsPicture ? new ThriftyPainter(standing, moving, fog, sprites, sun, quality)
            : new FullPainter(standing, moving, fog, sprites, sun, quality);
    }

    public void Draw(Scene scene, WorldCamera camera)
    {
        var lens = camera.View * camera.Projection;
        standing.Begin();
        moving.Begin(camera, new(lens));
        sprites.Begin(camera, lens);
        ring = null;
        Gather(scene.Shown);
        // The |= always runs its right side, unlike ||: each of these calls also brings its own
        // state up to date, even when a change is already known.
        var changed = standing.Update();
        changed |= fog.Show(ring);
        changed |= sun.Follow(camera, scene.Atmosphere);
        changed |= painter.Light(scene.Atmosphere, camera.Position);

        // What raylib has batched so far must go out before the state below is switched.
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        painter.Paint(lens, camera.Window, changed);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        painter.Dispose();
        fog.Dispose();
        standing.Dispose();
    }

    void Gather(SceneNode node)
    {
        // This hides the children too, as the walk goes no deeper.
        if (!node.Active) return;
        if (node.Model is not null)
        {
            if (!standing.TryAdd(node)) moving.Add(node);
        }
        if (!node.IsStatic)
        {
            sprites.Add(node);
            // The first active ring in tree order wins.
            ring ??= node.Get<FogRing>();
        }
        for (var i = 0; i < node.Children.Count; i++) Gather(node.Children[i]);
    }
}
