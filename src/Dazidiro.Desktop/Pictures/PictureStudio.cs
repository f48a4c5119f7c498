using System.Collections.Concurrent;
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.World;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.Pictures;

/// <summary>Takes pictures of models, on a clear ground or in a little world of their own. Every icon of the interface is one of them.</summary>
sealed unsafe class PictureStudio(UploadedModels models) : IDisposable
{
    /// <summary>Up to this size shadows would only be specks.</summary>
    const int LargestIcon = 192;

    const float Border = 1.04f, Depth = 500;
    static readonly Atmosphere FromAbove = new() { ToSun = new(0.3f, 1, 1.05f) }, FromFront = new() { ToSun = new(-0.15f, 0.55f, 1.2f) };
    static readonly Vector3 SideLamp = new(-0.62f, 1, 0.62f);

    readonly ShaderProgram icon = new("World", "SHADOW_TAPS 1");
    readonly VertexStream<WorldInstance> instances = new();
    readonly ConcurrentQueue<Exposure> icons = new(), large = new();
    Exposure? current;
    StudioShadow? shadow; // icons need none
    RenderTexture2D? strip;

    /// <summary>From any thread. The picture is there when <see cref="Work"/> has drawn it; null if there is no such model.</summary>
    public Task<Bitmap?> Take(ModelPicture sitting)
    {
        models.Prepare(sitting.Model);
        var exposure = new Exposure(sitting);
        (sitting.Size > LargestIcon ? large : icons).Enqueue(exposure);
        return exposure.Develop();
    }

    /// <summary>Draws the next strip of a picture, icons first. False if none is waiting.</summary>
    public bool Work()
    {
        if (current is null && !icons.TryDequeue(out current) && !large.TryDequeue(out current)) return false;
        if (models.Shape(current.Sitting.Model).Triangles == 0) current.GiveUp();
        else if (current.Sitting.Size > LargestIcon && !current.HasShadow) CastShadow(current);
        else DrawStrip(current);
        if (current.IsOver) current = null;
        return true;
    }

    /// <summary>Another side of a model that turns. It stays in the graphics card's memory, so it is quick enough for every frame.</summary>
    /// <param name="sitting">How it began.</param>
    /// <param name="degrees">How far it has turned.</param>
    /// <param name="canvas">As large as the picture.</param>
    public void TakeTurned(ModelPicture sitting, float degrees, Canvas canvas)
    {
        instances.Write([WorldInstance.AsItIs]);
        Rlgl.ClearColor(0, 0, 0, 0);
        canvas.Begin(clear: true);
        // We walk round it, and the lamp comes along.
        var light = FromAbove with { ToSun = Vector3.Transform(FromAbove.ToSun, Matrix4x4.CreateRotationY(-Radians(degrees))) };
        Draw(sitting, AimAtAllSides(sitting with { Yaw = sitting.Yaw - degrees }), light);
        Canvas.End();
    }

    /// <summary>Gives back what only new pictures need, until the next one.</summary>
    public void Rest()
    {
        shadow?.Dispose();
        shadow = null;
        strip.IfPresent(Raylib.UnloadRenderTexture);
        strip = null;
    }

    public void Dispose()
    {
        icon.Dispose();
        Rest();
        instances.Dispose();
    }

    void CastShadow(Exposure exposure)
    {
        instances.Write([WorldInstance.AsItIs]);
        (shadow ??= new()).Cast(models, exposure.Sitting, LightOf(exposure.Sitting).ToSun, instances);
        exposure.HasShadow = true;
    }

    void DrawStrip(Exposure exposure)
    {
        var (sitting, size, height) = (exposure.Sitting, exposure.Size, exposure.Height);
        if (strip is { } last && (last.Texture.Width != size || last.Texture.Height != height))
        {
            Raylib.UnloadRenderTexture(last);
            strip = null;
        }
        var canvas = strip ??= Raylib.LoadRenderTexture(size, height);
        var part = Matrix4x4.CreateScale(1, (float)size / height, 1) * Matrix4x4.CreateTranslation(0, (float)(size - 2 * exposure.Top) / height - 1, 0);
        instances.Write([WorldInstance.AsItIs]);
        Raylib.BeginTextureMode(canvas);
        Raylib.ClearBackground(new Color(0, 0, 0, 0));
        if (sitting.Set is { } set)
        {
            var lens = Lens(set);
            Rlgl.PushMatrix();
            Rlgl.Translatef(0, height + exposure.Top - size, 0);
            Raylib.DrawRectangleGradientV(0, 0, size, size, ColourOf(set.SkyBottom), ColourOf(set.SkyTop));
            Shine(set, lens, size, behind: true);
            Draw(sitting, lens * part, set.Light);
            Shine(set, lens, size, behind: false);
            Rlgl.PopMatrix();
        }
        else Draw(sitting, Aim(sitting) * part, LightOf(sitting));
        Raylib.EndTextureMode();

        var pixels = Rlgl.ReadTexturePixels(canvas.Texture.Id, size, height, PixelFormat.UncompressedR8G8B8A8);
        exposure.Add(new(pixels, size * height * 4));
        Raylib.MemFree(pixels);
    }

    static Atmosphere LightOf(ModelPicture sitting) => sitting.Set?.Light ?? sitting.Lamp switch
    {
        PictureLamp.Front => FromFront,
        PictureLamp.Side => FromAbove with { ToSun = Vector3.Transform(SideLamp, Matrix4x4.CreateRotationY(Radians(sitting.Yaw))) },
        _ => FromAbove,
    };

    void Draw(ModelPicture sitting, in Matrix4x4 lens, Atmosphere light)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        var isSoft = shadow is not null && sitting.Size > LargestIcon && !sitting.Turns;
        var shader = isSoft ? shadow!.Surface : icon;
        shader.Use();
        shader.Set(light);
        shader.Set("camera", lens);
        shader.Set("shadows", 0f);
        if (isSoft) shadow!.Show(sitting.Set is null ? 0.75f : 1);
        Rlgl.SetCullFace(0); // upside down, the front of a triangle looks like its back
        models.Mesh(sitting.Model).Draw(instances, 0, 1);
        Rlgl.SetCullFace(1);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthTest();
    }

    static void Shine(PictureSet set, in Matrix4x4 lens, int size, bool behind)
    {
        Raylib.BeginBlendMode(BlendMode.Additive);
        foreach (var halo in set.Halos)
        {
            if (halo.IsBehind != behind) continue;
            var seen = Vector4.Transform(halo.Place.WithW(1), lens);
            Rlgl.PushMatrix();
            Rlgl.Translatef((1 + seen.X / seen.W) / 2 * size, (1 - seen.Y / seen.W) / 2 * size, 0);
            Rlgl.Scalef(1 / set.Aspect, 1, 1); // the picture is kept narrower than it is shown
            Raylib.DrawCircleGradient(0, 0, halo.Radius / seen.W / MathF.Tan(Radians(set.Field) / 2) * size / 2, ColourOf(halo.Light), new Color(0, 0, 0, 0));
            Rlgl.PopMatrix();
        }
        Raylib.EndBlendMode();
    }

    // All cameras see things upside down, because textures are read from their bottom.

    static Matrix4x4 Lens(PictureSet set) =>
        Matrix4x4.CreateLookAt(set.Eye, set.Target, Vector3.UnitY) * Matrix4x4.CreatePerspectiveFieldOfView(Radians(set.Field), set.Aspect, 1,
            800) * Matrix4x4.CreateScale(1, -1, 1);

    /// <summary>A camera without perspective that sees just the model, or what its frame says.</summary>
    Matrix4x4 Aim(ModelPicture sitting)
    {
        var view = View(sitting, default);
        if (sitting.Frame is { } frame)
        {
            var middle = Vector3.Transform(frame.Centre, view);
            return view * Flat(new(middle.X, middle.Y), frame.Reach);
        }
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var position in models.Shape(sitting.Model).Positions)
        {
            var seen = Vector3.Transform(position, view);
            min = Vector2.Min(min, new(seen.X, seen.Y));
            max = Vector2.Max(max, new(seen.X, seen.Y));
        }
        return view * Flat((min + max) / 2, MathF.Max(max.X - min.X, max.Y - min.Y) / 2 * Border);
    }

    /// <summary>The same with room for every side, so that the model neither grows nor jumps as it turns.</summary>
    Matrix4x4 AimAtAllSides(ModelPicture sitting)
    {
        var (radius, low, high) = (0f, float.MaxValue, float.MinValue);
        foreach (var at in models.Shape(sitting.Model).Positions)
            (radius, low, high) = (MathF.Max(radius, new Vector2(at.X, at.Z).Length()), MathF.Min(low, at.Y), MathF.Max(high, at.Y));
        var pitch = Radians(sitting.Pitch);
        return View(sitting, new(0, (low + high) / 2, 0)) * Flat(default, MathF.Max(radius,
            (high - low) / 2 * MathF.Cos(pitch) + radius * MathF.Sin(pitch)) * Border);
    }

    static Matrix4x4 View(ModelPicture sitting, Vector3 target)
    {
        float yaw = Radians(sitting.Yaw), pitch = Radians(sitting.Pitch);
        var back = new Vector3(MathF.Sin(yaw) * MathF.Cos(pitch), MathF.Sin(pitch), MathF.Cos(yaw) * MathF.Cos(pitch));
        return Matrix4x4.CreateLookTo(target + back * Depth, -back, Vector3.UnitY);
    }

    static Matrix4x4 Flat(Vector2 centre, float reach) =>
        Matrix4x4.CreateOrthographicOffCenter(centre.X - reach, centre.X + reach, centre.Y + reach, centre.Y - reach, 0, 2 * Depth);

    static float Radians(float degrees) => degrees * MathF.PI / 180;

    static Color ColourOf(Rgba colour) => new((byte)(colour.R * 255), (byte)(colour.G * 255), (byte)(colour.B * 255), (byte)(colour.A * 255));
}
