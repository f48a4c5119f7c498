using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

/// <summary>A soft shadow: how far its edge fades out, and its colour. It falls downwards by half its softness.</summary>
public readonly record struct SoftShadow(float Softness, Rgba Color)
{
    public static SoftShadow Of(float softness, float alpha = 0.35f) => new(softness, Rgba.Of(0x0B1430, alpha));
}

/// <summary>A rounded rectangle with a gradient, a shadow and a line round it, each if wanted. It stops touches.</summary>
public class Box : Graphic
{
    public Box() => TakesTouches = true;

    public Box(FourCornerColor fill, float radius = 0) : this() => (Gradient, Radius) = (fill, radius);

    /// <summary>Of the corners; half the height makes a pill.</summary>
    public float Radius { get; set; }

    /// <summary>Square corners on one side, for a box that something joins there.</summary>
    public bool HasFlatTop { get; set; }
    public bool HasFlatBottom { get; set; }
    public SoftShadow Shadow { get; set; }
    public Rgba Outline { get; set; }
    public float OutlineWidth { get; set; }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        var masked = painter.State;
        if (IgnoresMasks) painter.IgnoreMasks();
        if (Shadow.Softness > 0)
            painter.Shape(new(0, Shadow.Softness / 2, size.X, size.Y), Shadow.Color.Fade(Tint.A), Radius, Shadow.Softness);
        var colors = Colors;
        painter.Shape(new(0, 0, size.X, size.Y), colors, Radius, 0, Outline, OutlineWidth);
        if (HasFlatTop) PaintPart(painter, colors, size, 0, Radius);
        if (HasFlatBottom) PaintPart(painter, colors, size, size.Y - Radius, size.Y);
        painter.State = masked;
    }

    static void PaintPart(UiPainter painter, in FourCornerColor colors, Vector2 size, float top, float bottom)
    {
        var (from, to) = (top / size.Y, bottom / size.Y);
        painter.Shape(new(0, top, size.X, bottom - top), new(colors.At(0, from), colors.At(1, from), colors.At(0, to), colors.At(1, to)));
    }
}
