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
        if (HasFlatTop || HasFlatBottom) PaintCut(painter, size);
        else painter.Shape(new(0, 0, size.X, size.Y), Colors, Radius, 0, Outline, OutlineWidth);
        painter.State = masked;
    }

    /// <summary>Paints a longer box and cuts it off, so that its neighbour joins without a seam.</summary>
    void PaintCut(UiPainter painter, Vector2 size)
    {
        const float edge = 2; // the other sides keep their smooth edges
        var (above, below) = (HasFlatTop ? Radius : 0, HasFlatBottom ? Radius : 0);
        float top = HasFlatTop ? 0 : -edge, bottom = size.Y + (HasFlatBottom ? 0 : edge);
        painter.Mask(new(-edge, top, size.X + 2 * edge, bottom - top));
        var (colors, from, to) = (Colors, -above / size.Y, 1 + below / size.Y);
        painter.Shape(new(0, -above, size.X, size.Y + above + below), new(colors.At(0, from), colors.At(1, from), colors.At(0, to), colors.At(1, to)), Radius);
    }
}
