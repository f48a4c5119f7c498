using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>Draws the tree of scene nodes as the camera sees it. It reads the tree and never changes it.</summary>
sealed class WorldRenderer : IDisposable
{
    readonly ShaderProgram surface, shadow = new("Shadow");
    readonly SunShadow sun;
    readonly StandingWorld standing;
    readonly MovingWorld moving;
    readonly SpriteRenderer sprites;
    readonly VertexStream<WorldInstance> instances = new();

    public WorldRenderer(UploadedModels models, SpriteRenderer sprites, Quality quality)
    {
        this.sprites = sprites;
        surface = new("World", $"SHADOW_TAPS {quality.ShadowTaps}");
        sun = new(quality.ShadowMapSize);
        standing = new(models);
        moving = new(models);
    }

    public void Draw(SceneNode root, WorldCamera camera)
    {
        var lens = camera.View * camera.Projection;
        var view = new ViewVolume(lens);
        standing.Begin();
        moving.Begin(view);
        sprites.Begin(camera, lens);
        Gather(root);
        moving.Upload(instances);

        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        DrawShadows(camera);

        Rlgl.Viewport(0, 0, (int)camera.Window.X, (int)camera.Window.Y);
        surface.Use();
        surface.Set("camera", lens);
        surface.Set("sun", sun.Matrix);
        surface.Set("toSun", SunShadow.ToSun);
        surface.Set("tolerance", SunShadow.Tolerance);
        surface.Set("shadows", 1f);
        surface.Set("shadowMap", sun.Map, slot: 1);
        moving.Draw(instances);
        standing.Draw(instances, view);

        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        sprites.Draw();
    }

    public void Dispose()
    {
        surface.Dispose();
        shadow.Dispose();
        sun.Dispose();
        standing.Dispose();
        instances.Dispose();
    }

    void DrawShadows(WorldCamera camera)
    {
        var changed = standing.Update();
        var moved = sun.Follow(camera);
        shadow.Use();
        shadow.Set("sun", sun.Matrix);
        Rlgl.DisableBackfaceCulling();
        if (changed || moved)
        {
            sun.BeginStanding();
            standing.Draw(instances, new(sun.Matrix));
        }
        sun.BeginMoving();
        moving.Draw(instances);
        SunShadow.End();
        Rlgl.EnableBackfaceCulling();
    }

    void Gather(SceneNode node)
    {
        if (!node.Active) return;
        if (node.Model is not null)
        {
            if (node.IsStatic) standing.Add(node);
            else moving.Add(node);
        }
        if (!node.IsStatic) sprites.Add(node);
        for (var i = 0; i < node.Children.Count; i++) Gather(node.Children[i]);
    }
}
