using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Desktop.Interface;

/// <summary>Draws what the interface tree has written down, in a handful of calls.</summary>
sealed class UiRenderer(QuadBatch batch, GlyphAtlas letters, PictureAtlas pictures)
{
    public void Draw(UiDrawList list, Vector2 window)
    {
        var quads = list.Quads;
        batch.Begin(window);
        for (var i = 0; i < quads.Length; i++)
        {
            ref readonly var quad = ref quads[i];
            var clip = list.Clips[quad.Clip];
            switch (quad.Kind)
            {
                case UiQuadKind.Shape:
                    AddShape(quad, clip);
                    break;
                case UiQuadKind.Picture:
                    AddPicture(quad, clip, list.Pictures[quad.Picture]);
                    break;
                case UiQuadKind.Glyph:
                    // All outlines of a word first: a letter's outline must not cover its neighbour.
                    var end = i;
                    while (end < quads.Length && quads[end].Kind == UiQuadKind.Glyph) end++;
                    for (var glyph = i; glyph < end; glyph++)
                        if (quads[glyph].OutlineWidth > 0)
                            AddGlyph(quads[glyph], list.Clips[quads[glyph].Clip], outline: true);
                    for (; i < end; i++) AddGlyph(quads[i], list.Clips[quads[i].Clip], outline: false);
                    i--;
                    break;
            }
        }
        batch.Draw(letters.Texture, pictures.Texture);
    }

    void AddShape(in UiQuad quad, Vector4 clip)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        var scale = MathF.Min(scaleX, scaleY);
        var half = quad.HalfSize * new Vector2(scaleX, scaleY);
        var soft = quad.Softness * scale;
        var whole = half + new Vector2(soft + 1); // with room for the soft edge
        var look = new QuadVertex
        {
            Kind = QuadKind.Shape,
            Clip = clip,
            Form = new(half, MathF.Min(quad.Radius * scale, MathF.Min(half.X, half.Y)), soft),
            Outline = quad.Outline,
            OutlineWidth = quad.OutlineWidth * scale,
        };
        var reach = whole / Vector2.Max(half, new(0.01f)) * quad.HalfSize;
        Add(quad, look, -reach, reach, new(-whole, whole.X, whole.Y));
    }

    void AddPicture(in UiQuad quad, Vector4 clip, string key)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        if (pictures.Find(key, 2 * MathF.Max(quad.HalfSize.X * scaleX, quad.HalfSize.Y * scaleY)) is not { } place) return;
        var part = quad.Source == default ? new(0, 0, 1, 1) : quad.Source;
        var size = new Vector4(place.Z - place.X, place.W - place.Y, place.Z - place.X, place.W - place.Y);
        Add(quad, new() { Kind = QuadKind.Picture, Clip = clip }, -quad.HalfSize, quad.HalfSize, new Vector4(place.X, place.Y, place.X, place.Y) + size * part);
    }

    void AddGlyph(in UiQuad quad, Vector4 clip, bool outline)
    {
        var glyph = letters.Find(quad.Font, quad.Letter);
        if (glyph.IsBlank) return;
        var size = quad.HalfSize.Y * 2;
        var field = size * ScaleOf(quad.At).Y * GlyphAtlas.Reach * 2;
        var look = new QuadVertex { Kind = QuadKind.Letter, Clip = clip, Form = new(field), Outline = quad.Outline, OutlineWidth = outline ? quad.OutlineWidth * field : 0 };
        Add(outline ? quad with { TopLeft = quad.Outline, TopRight = quad.Outline, BottomRight = quad.Outline, BottomLeft = quad.Outline } : quad,
            look, glyph.Min * size, glyph.Max * size, glyph.Source);
    }

    /// <param name="quad">Gives place and colours.</param>
    /// <param name="look">What all corners have in common.</param>
    /// <param name="min">Left top in the quad's own space.</param>
    /// <param name="max">Right bottom in it.</param>
    /// <param name="at">What <see cref="QuadVertex.At"/> is there: left, top, right, bottom.</param>
    void Add(in UiQuad quad, in QuadVertex look, Vector2 min, Vector2 max, Vector4 at)
    {
        Span<QuadVertex> corners = [look, look, look, look];
        (corners[0].Place, corners[0].At, corners[0].Colour) = (new(Vector2.Transform(min, quad.At), 0), new(at.X, at.Y), quad.TopLeft);
        (corners[1].Place, corners[1].At, corners[1].Colour) = (new(Vector2.Transform(new(min.X, max.Y), quad.At), 0), new(at.X, at.W), quad.BottomLeft);
        (corners[2].Place, corners[2].At, corners[2].Colour) = (new(Vector2.Transform(max, quad.At), 0), new(at.Z, at.W), quad.BottomRight);
        (corners[3].Place, corners[3].At, corners[3].Colour) = (new(Vector2.Transform(new(max.X, min.Y), quad.At), 0), new(at.Z, at.Y), quad.TopRight);
        batch.Add(corners);
    }

    static (float X, float Y) ScaleOf(in Matrix3x2 at) => (MathF.Sqrt(at.M11 * at.M11 + at.M12 * at.M12), MathF.Sqrt(at.M21 * at.M21 + at.M22 * at.M22));
}
