using System.Drawing;
using System.Numerics;

namespace Dazidiro.Engine.Interface.Drawing;

/// <summary>What a node paints with: shapes and pictures in its own space. It knows where the node is and what of it can be seen.</summary>
public sealed class UiPainter
{
    UiDrawList list = new();
    internal UiPaintState State;

    public void Shape(RectangleF area, in FourCornerColor fill, float radius = 0, float softness = 0, Rgba outline = default, float outlineWidth = 0)
    {
        if (!Begin(UiQuadKind.Shape, area, softness + 1, out var quad)) return;
        Colour(ref quad, fill);
        quad.Radius = radius;
        quad.Softness = softness;
        quad.Outline = outline.Fade(State.Alpha).Packed;
        quad.OutlineWidth = outlineWidth;
        var isClear = (quad.TopLeft | quad.TopRight | quad.BottomLeft | quad.BottomRight) >> 24 == 0;
        if (!isClear || outlineWidth > 0) list.Add(quad);
    }

    /// <param name="key">Of the picture.</param>
    /// <param name="area">Where it goes.</param>
    /// <param name="tint">Multiplied with it.</param>
    /// <param name="source">The part to show: left, top, right, bottom from 0 to 1; default is all of it.</param>
    public void Picture(string key, RectangleF area, in FourCornerColor tint, Vector4 source = default)
    {
        if (!Begin(UiQuadKind.Picture, area, 0, out var quad)) return;
        Colour(ref quad, tint);
        quad.Picture = list.Picture(key);
        quad.Source = source == default ? new(0, 0, 1, 1) : source;
        list.Add(quad);
    }

    /// <param name="letter">Code point.</param>
    /// <param name="pen">On the baseline, where the letter begins.</param>
    /// <param name="size">Of the font.</param>
    /// <param name="slant">How far the top leans over, as a share of the height.</param>
    /// <param name="fill">Colours of its corners.</param>
    /// <param name="style">Font and outline.</param>
    internal void Letter(int letter, Vector2 pen, float size, float slant, in FourCornerColor fill, TextStyle style)
    {
        // Room for a letter of any shape; only those far off are left out.
        if (!Begin(UiQuadKind.Glyph, new(pen.X - size, pen.Y - size, size * 2, size * 2), 0, out var quad)) return;
        if (slant != 0) quad.At = new Matrix3x2(1, 0, -slant, 1, 0, 0) * quad.At;
        quad.HalfSize = new(size / 2);
        Colour(ref quad, fill);
        quad.Font = (int)style.Font;
        quad.Letter = letter;
        quad.Outline = style.Outline.Fade(State.Alpha * fill.TopLeft.A).Packed;
        quad.OutlineWidth = style.OutlineWidth;
        list.Add(quad);
    }

    /// <summary>For what no mask cuts off.</summary>
    internal void IgnoreMasks() => (State.Clip, State.Visible) = (0, list.Clips[0]);

    /// <summary>From here on only what lies within this part of the node shows.</summary>
    internal void Mask(RectangleF area, float radius = 0)
    {
        var half = Reach(new(area.Width / 2, area.Height / 2));
        var centre = Vector2.Transform(new(area.X + area.Width / 2, area.Y + area.Height / 2), State.At);
        Vector2 min = centre - half, max = centre + half;
        var seen = State.Visible;
        State.Visible = new(MathF.Max(min.X, seen.X), MathF.Max(min.Y, seen.Y), MathF.Min(max.X, seen.Z), MathF.Min(max.Y, seen.W));
        if (!State.IsEmpty) State.Clip = list.Clip(State.Visible, radius * MathF.Sqrt(MathF.Abs(State.At.GetDeterminant())));
    }

    internal void Begin(UiDrawList target)
    {
        list = target;
        State = new() { At = Matrix3x2.Identity, Alpha = 1, Visible = target.Clips[0] };
    }

    bool Begin(UiQuadKind kind, RectangleF area, float beyond, out UiQuad quad)
    {
        quad = new() { Kind = kind, At = State.At, HalfSize = new(area.Width / 2, area.Height / 2), Clip = State.Clip };
        var centre = Vector2.Transform(new(area.X + quad.HalfSize.X, area.Y + quad.HalfSize.Y), State.At);
        quad.At.Translation = centre;
        var reach = Reach(quad.HalfSize + new Vector2(beyond));
        var seen = State.Visible;
        return centre.X + reach.X > seen.X && centre.X - reach.X < seen.Z && centre.Y + reach.Y > seen.Y && centre.Y - reach.Y < seen.W;
    }

    /// <summary>Half the upright room that something of this half size takes on the window.</summary>
    Vector2 Reach(Vector2 half) =>
        new(MathF.Abs(State.At.M11) * half.X + MathF.Abs(State.At.M21) * half.Y, MathF.Abs(State.At.M12) * half.X + MathF.Abs(State.At.M22) * half.Y);

    void Colour(ref UiQuad quad, in FourCornerColor fill)
    {
        quad.TopLeft = fill.TopLeft.Fade(State.Alpha).Packed;
        quad.TopRight = fill.TopRight.Fade(State.Alpha).Packed;
        quad.BottomLeft = fill.BottomLeft.Fade(State.Alpha).Packed;
        quad.BottomRight = fill.BottomRight.Fade(State.Alpha).Packed;
    }
}

/// <summary>What parents hand down to their children.</summary>
struct UiPaintState
{
    public Matrix3x2 At;
    public float Alpha;

    /// <summary>Number of the clip rectangle, and the rectangle itself: left, top, right, bottom.</summary>
    public int Clip;
    public Vector4 Visible;

    public readonly bool IsEmpty => Visible.X >= Visible.Z || Visible.Y >= Visible.W;
}
