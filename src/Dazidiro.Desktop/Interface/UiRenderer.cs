/*
 * Turns the interface's draw list into quads of four vertices and hands them to the batch together
 * with the letter and picture textures. Write fills the list of the new frame, which Paint may
 * then send several times, once for each part of the window. Draw paints straight over the window,
 * while DrawChanges repaints the differing parts of a kept canvas and copies that to the window.
 * The old list must describe what the canvas holds, so it is emptied whenever that is no longer
 * true, and Changes then reports the whole window.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Raylib_cs;

namespace Dazidiro.Desktop.Interface;

/// <summary>Draws what the interface tree has written down, in a handful of calls.</summary>
sealed class UiRenderer(QuadBatch batch, GlyphAtlas letters, PictureAtlas pictures) : IDisposable
{
    readonly Changes changes = new();
    /// <summary>
    /// Both hold four corners for each quad. They swap roles after DrawChanges, so their storage is
    /// used again.
    /// </summary>
    List<QuadVertex> now = [], before = [];
    Canvas? kept;
    Vector2 keptSize;

    /// <summary>All of it, over what the window shows.</summary>
    public void Draw(UiDrawList list, Vector2 window)
    {
        Write(list);
        Paint(window, new(0, 0, window.X, window.Y));
        before.Clear(); // the kept picture is out of date
    }

    /// <summary>The same with nothing behind it: keeps its picture, and paints only those parts anew that have changed.</summary>
    public void DrawChanges(UiDrawList list, Vector2 window)
    {
        Write(list);
        // Must come before the comparison: a new canvas empties the old list, which gets the whole
        // window painted.
        MakeRoom(window);
        kept!.Begin(clear: false);
        Rlgl.EnableScissorTest();
        foreach (var part in changes.Find(before, now, window, pictures.HasTurned))
        {
            // The scissor counts from the bottom, the parts from the top: in a window 600 high, a
            // part from 100 to 150 starts at 450.
            Rlgl.Scissor((int)part.X, (int)(window.Y - part.W), (int)(part.Z - part.X), (int)(part.W - part.Y));
            // Clears only within the scissor. Without it, half transparent quads would blend with
            // their own older picture.
            Rlgl.ClearScreenBuffers();
            Paint(window, part);
        }
        // The copy has to reach the whole window, not only the last part.
        Rlgl.DisableScissorTest();
        kept.CopyToWindow();
        (before, now) = (now, before);
    }

    /// <summary>For the kept picture. Made beforehand, so that the first panel does not wait for it.</summary>
    public void MakeRoom(Vector2 window)
    {
        if (kept is not null && keptSize == window) return;
        kept?.Dispose();
        (kept, keptSize) = (new((int)window.X, (int)window.Y, colours: 1), window);
        before.Clear();
    }

    /// <summary>
    /// The batch and both atlases are only used here, so they are not released with the canvas.
    /// </summary>
    public void Dispose() => kept?.Dispose();

    /// <summary>
    /// The kind of a picture is provisional; AddPicture sets the one that matches the texture it
    /// was found in.
    /// </summary>
    static QuadVertex LookOf(UiDrawList list, in UiQuad quad) => new()
    {
        Kind = quad.Kind switch { UiQuadKind.Shape => QuadKind.Shape, UiQuadKind.Glyph => QuadKind.Letter, _ => QuadKind.Picture },
        Clip = list.Clips[quad.Clip],
        ClipRadius = list.ClipRadii[quad.Clip],
        Outline = quad.Outline,
    };

    void Paint(Vector2 window, Vector4 part)
    {
        batch.Begin(window);
        var corners = CollectionsMarshal.AsSpan(now);
        for (var i = 0; i < corners.Length; i += 4) batch.Add(corners.Slice(i, 4), part);
        batch.Draw(letters.Texture, pictures.Small, pictures.Large);
    }

    void Write(UiDrawList list)
    {
        var quads = list.Quads;
        now.Clear();
        for (var i = 0; i < quads.Length; i++)
        {
            ref readonly var quad = ref quads[i];
            switch (quad.Kind)
            {
                case UiQuadKind.Shape:
                    AddShape(quad, LookOf(list, quad));
                    break;
                case UiQuadKind.Picture:
                    AddPicture(quad, LookOf(list, quad), list.Pictures[quad.Picture]);
                    break;
                case UiQuadKind.Glyph:
                    // All outlines of a word first: a letter's outline must not cover its neighbour.
                    var end = i;
                    while (end < quads.Length && quads[end].Kind == UiQuadKind.Glyph) end++;
                    for (var glyph = i; glyph < end; glyph++)
                        if (quads[glyph].OutlineWidth > 0)
                            AddGlyph(quads[glyph], LookOf(list, quads[glyph]), outline: true);
                    for (; i < end; i++) AddGlyph(quads[i], LookOf(list, quads[i]), outline: false);
                    // The outer loop adds one again: letters at 3 to 5 leave i at 6, so it steps
                    // back to 5 and goes on at 6.
                    i--;
                    break;
            }
        }
    }

    void AddShape(in UiQuad quad, QuadVertex look)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        // Under uneven scaling the smaller factor counts for radius, softness and outline.
        var scale = MathF.Min(scaleX, scaleY);
        var half = quad.HalfSize * new Vector2(scaleX, scaleY);
        var soft = quad.Softness * scale;
        look.Form = new(half, MathF.Min(quad.Radius * scale, MathF.Min(half.X, half.Y)), soft);
        look.OutlineWidth = quad.OutlineWidth * scale;
        var whole = half + new Vector2(soft + 1); // with room for the soft edge
        // Takes the widened size back into the quad's own space: a half size of 10, scaled by 2
        // with softness 3, grows from 20 to 24 pixels, so reach is 12. The lower limit avoids
        // dividing by zero for a flat shape.
        var reach = whole / Vector2.Max(half, new(0.01f)) * quad.HalfSize;
        Add(quad, look, -reach, reach, new(-whole, whole.X, whole.Y));
    }

    void AddPicture(in UiQuad quad, QuadVertex look, string key)
    {
        var (scaleX, scaleY) = ScaleOf(quad.At);
        // Asks by the longer side in window pixels. Until some size of the picture has come,
        // nothing is drawn.
        if (pictures.Find(key, 2 * MathF.Max(quad.HalfSize.X * scaleX, quad.HalfSize.Y * scaleY)) is not var (place, kind, alpha)) return;
        look.Kind = kind;
        var size = new Vector4(place.Z - place.X, place.W - place.Y, place.Z - place.X, place.W - place.Y);
        var painted = quad;
        if (alpha < 1) (painted.TopLeft, painted.TopRight, painted.BottomRight, painted.BottomLeft)
            = (Fade(quad.TopLeft), Fade(quad.TopRight), Fade(quad.BottomRight), Fade(quad.BottomLeft));
        // The source is a share of the picture: 0.5 in a place from 0.25 to 0.5 becomes 0.375 in
        // the texture.
        Add(painted, look, -quad.HalfSize, quad.HalfSize, new Vector4(place.X, place.Y, place.X, place.Y) + size * quad.Source);

        // Only the top byte, the opacity, shrinks: 0x80 at half alpha becomes 0x40.
        uint Fade(uint color) => color & 0xFFFFFF | (uint)((color >> 24) * alpha) << 24;
    }

    void AddGlyph(in UiQuad quad, QuadVertex look, bool outline)
    {
        var glyph = letters.Find(quad.Font, quad.Letter);
        if (glyph.IsBlank) return;
        var size = quad.HalfSize.Y * 2;
        // Pixels from one end of the distance field to the other, hence twice the reach: 8 for a
        // letter of size 32 at scale 1. A letter's outline width is a share of this.
        var field = size * ScaleOf(quad.At).Y * GlyphAtlas.Reach * 2;
        look.Form = new(field);
        if (outline) look.OutlineWidth = quad.OutlineWidth * field;
        var painted = quad;
        if (outline) painted.TopLeft = painted.TopRight = painted.BottomRight = painted.BottomLeft = quad.Outline;
        else if (quad.TopLeft != quad.BottomLeft || quad.TopLeft != quad.TopRight) SpreadColours(ref painted, glyph);
        Add(painted, look, glyph.Min * size, glyph.Max * size, glyph.Source);
    }

    /// <summary>A letter's colours belong to the corners of its line and its advance; its ink fills only a part of that.</summary>
    static void SpreadColours(ref UiQuad quad, in GlyphImage glyph)
    {
        var font = FontMetrics.Of((FontFace)quad.Font);
        // A copy, because the corners are overwritten while later ones still need the old colours.
        var corners = quad;
        var width = font.Advance(quad.Letter);
        quad.TopLeft = At(glyph.Min.X, glyph.Min.Y);
        quad.TopRight = At(glyph.Max.X, glyph.Min.Y);
        quad.BottomRight = At(glyph.Max.X, glyph.Max.Y);
        quad.BottomLeft = At(glyph.Min.X, glyph.Max.Y);

        uint At(float x, float y)
        {
            // Ink that begins a quarter of the advance in starts a quarter of the way to the right
            // colours. The field's border can lie outside the line, hence the clamping.
            var right = Math.Clamp(x / width, 0, 1);
            return Mix(Mix(corners.TopLeft, corners.TopRight, right), Mix(corners.BottomLeft, corners.BottomRight, right),
                Math.Clamp((y + font.Ascent) / font.LineHeight, 0, 1));
        }
    }

    static uint Mix(uint from, uint to, float share)
    {
        var mixed = 0u;
        // Mixes each byte by itself and cuts off fractions, so 0 and 255 give 127 at one half. The
        // share must lie within 0 and 1, or a byte would spill into its neighbour.
        for (var shift = 0; shift < 32; shift += 8)
            mixed |= (uint)float.Lerp(from >> shift & 255, to >> shift & 255, share) << shift;
        return mixed;
    }

    /// <param name="quad">Gives place and colours.</param>
    /// <param name="look">What all corners have in common.</param>
    /// <param name="min">Left top in the quad's own space.</param>
    /// <param name="max">Right bottom in it.</param>
    /// <param name="at">What <see cref="QuadVertex.At"/> is there: left, top, right, bottom.</param>
    void Add(in UiQuad quad, in QuadVertex look, Vector2 min, Vector2 max, Vector4 at)
    {
        // Left top, left bottom, right bottom, right top. Paint and Changes step through the list
        // in fours, so a quad adds all four corners or none.
        Span<QuadVertex> corners = [look, look, look, look];
        (corners[0].Place, corners[0].At, corners[0].Colour) = (new(Vector2.Transform(min, quad.At), 0), new(at.X, at.Y), quad.TopLeft);
        (corners[1].Place, corners[1].At, corners[1].Colour) = (new(Vector2.Transform(new(min.X, max.Y), quad.At), 0), new(at.X, at.W), quad.BottomLeft);
        (corners[2].Place, corners[2].At, corners[2].Colour) = (new(Vector2.Transform(max, quad.At), 0), new(at.Z, at.W), quad.BottomRight);
        (corners[3].Place, corners[3].At, corners[3].Colour) = (new(Vector2.Transform(new(max.X, min.Y), quad.At), 0), new(at.Z, at.Y), quad.TopRight);
        now.AddRange(corners);
    }

    /// <summary>
    /// Lengths of the transformed axes, which turning leaves alone: a quarter turn that doubles
    /// still gives 2 and 2.
    /// </summary>
    static (float X, float Y) ScaleOf(in Matrix3x2 at) => (MathF.Sqrt(at.M11 * at.M11 + at.M12 * at.M12), MathF.Sqrt(at.M21 * at.M21 + at.M22 * at.M22));
}
