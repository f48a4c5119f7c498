using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Interface;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>What is flat and may be seen through, smoke and pictures in the world: drawn after the models and hidden by them.</summary>
sealed class SpriteRenderer(QuadBatch quads, GlyphAtlas letters, PictureAtlas pictures)
{
    readonly List<Flat> flats = [];
    Matrix4x4 lens;
    Vector2 window;
    float pixels; // a unit's size at distance 1

    public void Begin(WorldCamera camera, in Matrix4x4 lens)
    {
        flats.Clear();
        this.lens = lens;
        window = camera.Window;
        pixels = window.Y / 2 / MathF.Tan(camera.FieldOfView * MathF.PI / 360);
    }

    public void Add(SceneNode node)
    {
        if (node.Get<Sprite>() is { Enabled: true } sprite) Add(node.Position, sprite.Size, sprite.Tint, 0, sprite.Picture);
        if (node.Get<Emitter>() is not { Enabled: true } emitter) return;
        var style = emitter.Style;
        foreach (ref readonly var puff in emitter.Puffs)
        {
            var size = float.Lerp(style.StartSize, style.EndSize, MathF.Sqrt(puff.Age)) * MathF.Min(1, puff.Age * 10);
            Add(puff.Position, size, Rgba.Lerp(style.Start, style.End, puff.Age * puff.Age), style.Softness, null);
        }
    }

    public void Draw()
    {
        if (flats.Count == 0) return;
        flats.Sort(static (a, b) => b.Place.Z.CompareTo(a.Place.Z));
        quads.Begin(window);
        foreach (var flat in flats) Draw(flat);
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        quads.Draw(letters.Texture, pictures.Texture);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
    }

    void Add(Vector3 position, float size, Rgba tint, float softness, string? picture)
    {
        var seen = Vector4.Transform(new Vector4(position, 1), lens);
        if (seen.W <= 0) return;
        var place = new Vector3((1 + seen.X / seen.W) * window.X / 2, (1 - seen.Y / seen.W) * window.Y / 2, seen.Z / seen.W);
        flats.Add(new(place, size * pixels / seen.W / 2, tint.Packed, softness, picture));
    }

    void Draw(in Flat flat)
    {
        var at = new Vector4(-flat.Half, -flat.Half, flat.Half, flat.Half);
        if (flat.Picture is not null)
        {
            if (pictures.Find(flat.Picture, flat.Half * 2) is not { } found) return;
            at = found.Place;
        }
        var look = new QuadVertex
        {
            Kind = flat.Picture is null ? QuadKind.Shape : QuadKind.Picture,
            Clip = new(0, 0, window.X, window.Y),
            Colour = flat.Tint,
            Form = new(flat.Half * (1 - flat.Softness), flat.Half * (1 - flat.Softness), flat.Half * (1 - flat.Softness), flat.Half * flat.Softness),
        };
        Span<QuadVertex> corners = [look, look, look, look];
        (corners[0].Place, corners[0].At) = (flat.Place + new Vector3(-flat.Half, -flat.Half, 0), new(at.X, at.Y));
        (corners[1].Place, corners[1].At) = (flat.Place + new Vector3(-flat.Half, flat.Half, 0), new(at.X, at.W));
        (corners[2].Place, corners[2].At) = (flat.Place + new Vector3(flat.Half, flat.Half, 0), new(at.Z, at.W));
        (corners[3].Place, corners[3].At) = (flat.Place + new Vector3(flat.Half, -flat.Half, 0), new(at.Z, at.Y));
        quads.Add(corners);
    }

    /// <param name="Place">In window pixels, with the depth.</param>
    /// <param name="Half">Half its size in pixels.</param>
    readonly record struct Flat(Vector3 Place, float Half, uint Tint, float Softness, string? Picture);
}
