using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>
/// A chute that is as wide as each link of the chain lets through. What is carried drifts down in it, so the narrow place is
/// seen before anything is read.
/// </summary>
public sealed class JunkFlow : UiNode
{
    const float Slice = 1.5f, Overlap = 4, Rim = 12, Neck = 0.26f; // units; share of a link in which it changes its width
    const float Speed = 46, RushSpeed = 900, RowHeight = 46; // units a second, and between pieces
    const float ChangeSeconds = 0.6f, RushSeconds = 1.1f;

    static readonly Rgba Deep = Rgba.Of(0x1E2A50), Lit = Rgba.Of(0x3A4C84), Edge = Rgba.Of(0x8FA6DA), HotDeep = Rgba.Of(0x8E1F24),
        HotLit = Rgba.Of(0xD8443C), HotEdge = Rgba.Of(0xFFB09A);

    FlowLink[] before = [];
    float changeAge = ChangeSeconds, rushAge = RushSeconds, drift;

    /// <summary>A link that gets wider swells, and what was jammed before it shoots through.</summary>
    public IReadOnlyList<FlowLink> Links
    {
        get;
        set
        {
            if (field.Select(Shape).SequenceEqual(value.Select(Shape)))
            {
                field = value;
                return;
            }
            if (field.Count == value.Count)
            {
                before = [.. field.Select((link, i) => link with { Width = Now(i, of => of.Width) })];
                changeAge = 0;
                if (field.Zip(value).Any(pair => pair.First.IsNarrowest && !pair.Second.IsNarrowest)) rushAge = 0;
            }
            field = value;

            static (float, float, bool) Shape(FlowLink link) => (link.Width, link.Fill, link.IsNarrowest);
        }
    } = [];

    protected override void OnUpdate()
    {
        var seconds = Tree!.Clock.UnscaledDeltaTime;
        (changeAge, rushAge) = (changeAge + seconds, rushAge + seconds);
        var rush = MathF.Max(0, 1 - rushAge / RushSeconds);
        drift = (drift + (Speed + rush * rush * RushSpeed) * seconds) % MathF.Max(1, Size.Y);
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        if (Links.Count == 0) return;
        Glow(painter, size);
        // All of the rim first: each slice lies over the foot of the one above, and would show it there.
        for (var y = 0f; y < size.Y; y = Next(y, size)) PaintSlice(painter, size, y, isRim: true);
        for (var y = 0f; y < size.Y; y = Next(y, size)) PaintSlice(painter, size, y, isRim: false);
        PaintPieces(painter, size);
        foreach (var y in (ReadOnlySpan<float>)[0, size.Y]) Collar(painter, size, y);
    }

    void Glow(UiPainter painter, Vector2 size)
    {
        var height = size.Y / Links.Count;
        for (var i = 0; i < Links.Count; i++)
            if (Links[i].IsNarrowest)
            {
                var pulse = 0.5f + 0.15f * MathF.Sin((float)(Tree!.Clock.UnscaledTime * 4 % MathF.Tau));
                var width = WidthAt((i + 0.5f) * height, size) + 30;
                painter.Shape(new((size.X - width) / 2, i * height + height * 0.16f, width, height * 0.68f), Rgba.Of(0xFF5A3C, pulse), 60, 60);
            }
    }

    void PaintSlice(UiPainter painter, Vector2 size, float y, bool isRim)
    {
        var height = MathF.Min(Next(y, size) + Overlap, size.Y) - y;
        var (width, heat) = (WidthAt(y + Slice / 2, size), HeatAt(y + Slice / 2, size));
        var left = (size.X - width) / 2;
        if (isRim)
        {
            painter.Shape(new(left - Rim, y, width + 2 * Rim, height), Rgba.Lerp(Edge, HotEdge, heat));
            return;
        }
        var (deep, lit) = (Rgba.Lerp(Deep, HotDeep, heat), Rgba.Lerp(Lit, HotLit, heat));
        painter.Shape(new(left, y, width / 2 + 1, height), FourCornerColor.Horizontal(deep, lit));
        painter.Shape(new(left + width / 2, y, width / 2, height), FourCornerColor.Horizontal(lit, deep));
    }

    void PaintPieces(UiPainter painter, Vector2 size)
    {
        var rows = (int)(size.Y / RowHeight / 6) * 6;
        var step = size.Y / rows;
        for (var row = 0; row < rows; row++)
        {
            var y = (row * step + drift) % size.Y;
            var link = Links[Math.Min((int)(y / size.Y * Links.Count), Links.Count - 1)];
            var (width, side) = (WidthAt(y, size) - 16, link.PieceSize);
            if (row % Math.Max(1, (int)(side / RowHeight - 0.4f)) != 0) continue; // large things need more than a row
            var places = Math.Max(1, link.HasLanes ? link.Pieces.Length : (int)(width / (side * 0.8f)));
            for (var i = 0; i < places; i++)
            {
                var chance = Chance(row, i);
                if (chance >= link.Fill) continue;
                var picture = link.Pieces[link.HasLanes ? i : (int)(Chance(i, row + 7) * link.Pieces.Length) % link.Pieces.Length];
                var x = size.X / 2 + ((i + 0.5f) / places - 0.5f) * width + (link.HasLanes ? 0 : (Chance(row + 3, i) - 0.5f) * side * 0.4f);
                // Comes in at the top and goes out at the bottom without a jump, and never beyond the rings.
                var at = Math.Clamp((MathF.Min(y, size.Y - y) - side * 0.4f) / 30, 0, 1);
                painter.Picture(picture, new(x - side / 2, y - side / 2 + (chance - 0.5f) * 14, side, side), Rgba.White.Fade(at));
            }
        }
    }

    /// <summary>A steel ring, so that the chute begins and ends somewhere.</summary>
    void Collar(UiPainter painter, Vector2 size, float y)
    {
        var width = WidthAt(MathF.Min(y, size.Y - 1), size) + 4 * Rim;
        painter.Shape(new((size.X - width) / 2, y - 14, width, 28), FourCornerColor.Of(0xDDE6FA, 0x8FA0C8), 14, 0, Rgba.Of(0x55658F), 3);
    }

    /// <summary>Where the next slice begins: fine ones in the necks, one for a whole straight.</summary>
    float Next(float y, Vector2 size)
    {
        var height = size.Y / Links.Count;
        var within = (y / height).Frac();
        return within is > Neck and < 1 - Neck ? y + (1 - Neck - within) * height + 0.1f : y + Slice;
    }

    float WidthAt(float y, Vector2 size) => size.X * 0.92f * Blend(y, size, static link => link.Width);
    float HeatAt(float y, Vector2 size) => Math.Clamp(Blend(y, size, static link => link.IsNarrowest ? 1 : 0), 0, 1);

    /// <summary>What a link is like at this moment, on its way from what it was.</summary>
    float Now(int i, Func<FlowLink, float> value) => changeAge >= ChangeSeconds || i >= before.Length
        ? value(Links[i])
        : float.Lerp(value(before[i]), value(Links[i]), Ease.OutBack.At(changeAge / ChangeSeconds));

    /// <summary>The value of a link in its middle, softly changed into the next one's at its ends.</summary>
    float Blend(float y, Vector2 size, Func<FlowLink, float> value)
    {
        var at = Math.Clamp(y / size.Y * Links.Count, 0, Links.Count - 0.001f);
        var (i, within) = ((int)at, at.Frac());
        var other = within < Neck ? i - 1 : within > 1 - Neck ? i + 1 : i;
        if (other < 0 || other >= Links.Count || other == i) return Now(i, value);
        var t = within < Neck ? 0.5f + within / Neck / 2 : 0.5f + (1 - within) / Neck / 2;
        t = t * t * (3 - 2 * t);
        return float.Lerp(Now(other, value), Now(i, value), t);
    }

    static float Chance(int a, int b) => (uint)(a * 73856093 ^ b * 19349663 ^ 0x5bd1e995) % 997 / 997f;
}
