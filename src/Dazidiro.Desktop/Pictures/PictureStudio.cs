using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.World;
using Raylib_cs;

namespace Dazidiro.Desktop.Pictures;

/// <summary>Takes pictures of models on a clear ground. Every icon of the interface is one of them.</summary>
sealed unsafe class PictureStudio(UploadedModels models) : IDisposable
{
    /// <summary>Each pixel is the mean of so many by so many, which gives smooth edges on every graphics card.</summary>
    const int Fineness = 4;

    const float Border = 1.04f;
    static readonly Vector3 Lamp = Vector3.Normalize(new(0.3f, 1, 1.05f));

    readonly ShaderProgram shader = new("World", "SHADOW_TAPS 1");
    readonly VertexStream<WorldInstance> instances = new();

    /// <summary>Null if there is no such model.</summary>
    public Bitmap? Take(ModelPicture sitting)
    {
        if (models.Shape(sitting.Model).Triangles == 0) return null;
        var size = sitting.Size * Fineness;
        var canvas = Raylib.LoadRenderTexture(size, size);
        Raylib.BeginTextureMode(canvas);
        Raylib.ClearBackground(new Color(0, 0, 0, 0));
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        shader.Use();
        shader.Set("camera", Aim(sitting));
        shader.Set("toSun", Lamp);
        shader.Set("shadows", 0f);
        instances.Write([WorldInstance.AsItIs]);
        Rlgl.SetCullFace(0); // upside down, the front of a triangle looks like its back
        models.Mesh(sitting.Model).Draw(instances, 0, 1);
        Rlgl.SetCullFace(1);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthTest();
        Raylib.EndTextureMode();

        var pixels = Rlgl.ReadTexturePixels(canvas.Texture.Id, size, size, PixelFormat.UncompressedR8G8B8A8);
        var picture = new Bitmap(new ReadOnlySpan<byte>(pixels, size * size * 4).ToArray(), size);
        Raylib.MemFree(pixels);
        Raylib.UnloadRenderTexture(canvas);
        for (var fine = Fineness; fine > 1; fine /= 2) picture = picture.Halve();
        return picture;
    }

    public void Dispose()
    {
        shader.Dispose();
        instances.Dispose();
    }

    /// <summary>A camera without perspective that sees just the model, upside down, because textures are read from their bottom.</summary>
    Matrix4x4 Aim(ModelPicture sitting)
    {
        const float depth = 500;
        float yaw = sitting.Yaw * MathF.PI / 180, pitch = sitting.Pitch * MathF.PI / 180;
        var back = new Vector3(MathF.Sin(yaw) * MathF.Cos(pitch), MathF.Sin(pitch), MathF.Cos(yaw) * MathF.Cos(pitch));
        var view = Matrix4x4.CreateLookTo(back * depth, -back, Vector3.UnitY);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var position in models.Shape(sitting.Model).Positions)
        {
            var seen = Vector3.Transform(position, view);
            min = Vector2.Min(min, new(seen.X, seen.Y));
            max = Vector2.Max(max, new(seen.X, seen.Y));
        }
        var centre = (min + max) / 2;
        var reach = MathF.Max(max.X - min.X, max.Y - min.Y) / 2 * Border;
        return view * Matrix4x4.CreateOrthographicOffCenter(centre.X - reach, centre.X + reach, centre.Y + reach, centre.Y - reach, 0, 2 * depth);
    }
}
