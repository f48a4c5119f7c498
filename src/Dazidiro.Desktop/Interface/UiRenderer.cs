using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Desktop.Interface;

/// <summary>Draws what the interface tree has written down, all in one call.</summary>
sealed class UiRenderer(QuadBatch batch, GlyphAtlas letters, PictureAtlas pictures)
{
    public void Draw(UiDrawList list, Vector2 window)
    {
        var quads = list.Quads;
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
        batch.Draw(window, letters.Texture, pictures.Texture);
    }

    void AddShape(in UiQuad quad, Vector4 clip)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        var scale = MathF.Min(scaleX, scaleY);
        var half = quad.HalfSize * new Vector2(scaleX, scaleY);
        var soft = quad.Softness * scale;
        var beyond = soft + 1; // room for the soft edge
        var grown = new Vector2(1 + beyond / MathF.Max(half.X, 0.01f), 1 + beyond / MathF.Max(half.Y, 0.01f)) * quad.HalfSize;
        Add(quad, clip, -grown, grown, default, new(half, MathF.Min(quad.Radius * scale, MathF.Min(half.X, half.Y)), soft), new(0, quad.OutlineWidth * scale));
    }

    void AddPicture(in UiQuad quad, Vector4 clip, string key)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        if (pictures.Find(key, 2 * MathF.Max(quad.HalfSize.X * scaleX, quad.HalfSize.Y * scaleY)) is not { } place) return;
        var part = quad.Source == default ? new(0, 0, 1, 1) : quad.Source;
        Vector2 corner = new(place.X, place.Y), size = new(place.Z - place.X, place.W - place.Y);
        Add(quad, clip, -quad.HalfSize, quad.HalfSize, new(corner + size * new Vector2(part.X, part.Y), corner.X + size.X * part.Z, corner.Y + size.Y * part.W), default, new(2, 0));
    }

    void AddGlyph(in UiQuad quad, Vector4 clip, bool outline)
    {
        var glyph = letters.Find(quad.Font, quad.Letter);
        if (glyph.IsBlank) return;
        var size = quad.HalfSize * 2;
        var field = size.Y * ScaleOf(quad.At).Y * GlyphAtlas.Reach * 2; // pixels from one end of the distances to the other
        if (outline)
        {
            var line = quad with { TopLeft = quad.Outline, TopRight = quad.Outline, BottomRight = quad.Outline, BottomLeft = quad.Outline };
            Add(line, clip, glyph.Min * size, glyph.Max * size, glyph.Source, new(field), new(1, quad.OutlineWidth * field));
        }
        else Add(quad, clip, glyph.Min * size, glyph.Max * size, glyph.Source, new(field), new(1, 0));
    }

    void Add(in UiQuad quad, Vector4 clip, Vector2 min, Vector2 max, Vector4 source, Vector4 form, Vector2 kind)
    {
        var corners = batch.Add();
        Vector2 leftTop = Vector2.Transform(min, quad.At), rightTop = Vector2.Transform(new(max.X, min.Y), quad.At);
        Vector2 rightBottom = Vector2.Transform(max, quad.At), leftBottom = Vector2.Transform(new(min.X, max.Y), quad.At);
        var (scaleX, scaleY) = ScaleOf(quad.At);
        Vector2 low = min * new Vector2(scaleX, scaleY), high = max * new Vector2(scaleX, scaleY);
        corners[0] = new() { Place = new(leftTop, 0), At = low, Source = new(source.X, source.Y), Colour = quad.TopLeft };
        corners[1] = new() { Place = new(leftBottom, 0), At = new(low.X, high.Y), Source = new(source.X, source.W), Colour = quad.BottomLeft };
        corners[2] = new() { Place = new(rightBottom, 0), At = high, Source = new(source.Z, source.W), Colour = quad.BottomRight };
        corners[3] = new() { Place = new(rightTop, 0), At = new(high.X, low.Y), Source = new(source.Z, source.Y), Colour = quad.TopRight };
        foreach (ref var corner in corners)
        {
            corner.Outline = quad.Outline;
            corner.Form = form;
            corner.Clip = clip;
            corner.KindAndOutline = kind;
        }
    }

    static (float X, float Y) ScaleOf(in Matrix3x2 at) => (MathF.Sqrt(at.M11 * at.M11 + at.M12 * at.M12), MathF.Sqrt(at.M21 * at.M21 + at.M22 * at.M22));
}
