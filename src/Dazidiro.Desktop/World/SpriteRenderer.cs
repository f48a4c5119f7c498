/*
 * Gathers smoke, pictures, discs of light and beams for one frame and hands them to a batch of
 * quads laid out in window pixels. Begin empties the lists and stores the camera's values, Add
 * then takes one node at a time, and Draw sorts and emits what was gathered. Flats are projected
 * as they are added, so Draw only offsets their corners by pixels. Glows keep their world
 * position, because a beam has to project its far end as well.
 */
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Interface;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>What is flat and may be seen through, smoke and pictures in the world: drawn after the models and hidden by them.</summary>
sealed class SpriteRenderer(QuadBatch quads, GlyphAtlas letters, PictureAtlas pictures)
{
    const int BeamParts = 24;

    readonly List<Flat> flats = [];
    readonly List<(float Depth, Vector3 Place, Glow Glow)> glows = [];
    Matrix4x4 lens;
    Vector2 window;
    float pixels; // a unit's size at distance 1

    public void Begin(WorldCamera camera, in Matrix4x4 lens)
    {
        flats.Clear();
        glows.Clear();
        this.lens = lens;
        window = camera.Window;
        pixels = camera.UnitAt(depth: 1);
    }

    public void Add(SceneNode node)
    {
        if (node.Get<Sprite>() is { Enabled: true } sprite) Add(node.Position, sprite.Size, sprite.Tint, 0, sprite.Picture);
        if (node.Get<Glow>() is { Enabled: true } glow) glows.Add((Seen(node.Position).Place.Z, node.Position, glow));
        if (node.Get<Emitter>() is not { Enabled: true } emitter) return;
        var style = emitter.Style;
        foreach (ref readonly var puff in emitter.Puffs)
        {
            // The root makes a puff swell fast at first: at Age 0.25 it is halfway from StartSize
            // to EndSize. The last factor lets it grow from nothing until Age 0.1.
            var size = float.Lerp(style.StartSize, style.EndSize, MathF.Sqrt(puff.Age)) * MathF.Min(1, puff.Age * 10);
            // Squaring holds the colour back: at Age 0.5 it is only a quarter of the way to End.
            Add(puff.Position, size, Rgba.Lerp(style.Start, style.End, puff.Age * puff.Age), style.Softness, null);
        }
    }

    public void Draw()
    {
        if (flats.Count == 0 && glows.Count == 0) return;
        flats.Sort(static (a, b) => b.Place.Z.CompareTo(a.Place.Z));
        quads.Begin(window);
        glows.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
        // Each list is sorted by itself, largest depth first, but glows go in before flats
        // whatever their depths.
        foreach (var (_, place, glow) in glows) Draw(place, glow);
        foreach (var flat in flats) Draw(flat);
        Rlgl.EnableDepthTest();
        // Depth is tested, so models hide the quads, but not written, so that a soft quad can't
        // cut away another behind it.
        Rlgl.DisableDepthMask();
        quads.Draw(letters.Texture, pictures.Small, pictures.Large);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
    }

    /// <summary>Window pixels and depth, and how many pixels a unit has there.</summary>
    (Vector3 Place, float Unit) Seen(Vector3 position)
    {
        var seen = Vector4.Transform(position.WithW(1), lens);
        // Y is turned over because window pixels count downwards. W grows with the distance: with
        // pixels at 800, a unit at W 10 takes 80 pixels.
        return (new((1 + seen.X / seen.W) * window.X / 2, (1 - seen.Y / seen.W) * window.Y / 2, seen.Z / seen.W), pixels / seen.W);
    }

    void Draw(Vector3 position, Glow glow)
    {
        var (from, unit) = Seen(position);
        var half = glow.Size * unit / 2;
        var kind = glow.IsLight ? QuadKind.Light : QuadKind.Shape;
        var clip = new Vector4(0, 0, window.X, window.Y);
        if (glow.Beam is not { } beam)
        {
            var soft = half * glow.Softness / 2;
            // With half 40 and Softness 0.5, soft is 10 and Form is 30, 30, 30, 10, so that 30 and
            // 10 add up to half.
            var look = new QuadVertex { Kind = kind, Clip = clip, Colour = glow.Light.Packed, Form = new(half - soft, half - soft, half - soft, soft) };
            Span<QuadVertex> disc = [look, look, look, look];
            ReadOnlySpan<Vector2> ends = [new(-half, -half), new(-half, half), new(half, half), new(half, -half)];
            for (var i = 0; i < 4; i++) (disc[i].Place, disc[i].At) = (from + new Vector3(ends[i], 0), ends[i]);
            quads.Add(disc);
            return;
        }

        // A beam is cut across into parts, as a single quad that widens would show its two triangles.
        var (to, unitThere) = Seen(position + beam);
        // Taken on the screen and not in the world, so that the strip shows its full width
        // whichever way the beam points.
        var along = Vector2.Normalize(new Vector2(to.X, to.Y) - new Vector2(from.X, from.Y));
        var side = new Vector3(-along.Y, along.X, 0);
        var wide = glow.Size * unitThere / 2;
        for (var part = 0; part < BeamParts; part++)
        {
            float near = part / (float)BeamParts, far = (part + 1) / (float)BeamParts;
            // At runs from -100 to 100 across the beam however wide it is, so Form can stay the
            // same along the whole length.
            var look = new QuadVertex { Kind = kind, Clip = clip, Form = new(50, 9999, 0, 50) };
            Span<QuadVertex> strip = [look, look, look, look];
            for (var i = 0; i < 4; i++)
            {
                var at = i is 0 or 3 ? near : far;
                var across = i < 2 ? -1 : 1;
                strip[i].Place = Vector3.Lerp(from, to, at) + side * (across * wide * (0.06f + 0.94f * at));
                strip[i].At = new(across * 100, 0);
                // Light rises over the first twelfth while it fades evenly to nothing at the end:
                // at 1/24 it is 0.5 * 23/24, about 0.48.
                strip[i].Colour = glow.Light.Fade((1 - at) * MathF.Min(1, at * 12)).Packed;
            }
            quads.Add(strip);
        }
    }

    void Add(Vector3 position, float size, Rgba tint, float softness, string? picture)
    {
        var (place, unit) = Seen(position);
        // Behind the camera W is negative and so is unit; such a flat would appear mirrored in
        // front, so it is dropped.
        if (unit > 0) flats.Add(new(place, size * unit / 2, tint.Packed, softness, picture));
    }

    void Draw(in Flat flat)
    {
        var (at, kind) = (new Vector4(-flat.Half, -flat.Half, flat.Half, flat.Half), QuadKind.Shape);
        if (flat.Picture is not null)
        {
            if (pictures.Find(flat.Picture, flat.Half * 2) is not { } found) return;
            (at, kind) = (found.Place, found.Kind);
        }
        var look = new QuadVertex
        {
            Kind = kind,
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
