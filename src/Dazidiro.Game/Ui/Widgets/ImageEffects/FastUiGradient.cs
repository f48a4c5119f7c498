/*
 * Edits the gradient and blend mode of a graphic in place and keeps no colours of its own. A
 * corner setter copies the current gradient with one corner changed and assigns it back, so the
 * other three stay. UpdateGradient sets the corners together, so single corner edits have to
 * follow it.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Colours a box, picture or text from corner to corner.</summary>
public sealed class FastUiGradient(Graphic graphic)
{
    public BlendMode BlendMode { get => graphic.BlendMode; set => graphic.BlendMode = value; }

    public Rgba TopLeftColor { get => graphic.Gradient.TopLeft; set => graphic.Gradient = graphic.Gradient with { TopLeft = value }; }
    public Rgba TopRightColor { get => graphic.Gradient.TopRight; set => graphic.Gradient = graphic.Gradient with { TopRight = value }; }
    public Rgba BottomLeftColor { get => graphic.Gradient.BottomLeft; set => graphic.Gradient = graphic.Gradient with { BottomLeft = value }; }
    public Rgba BottomRightColor { get => graphic.Gradient.BottomRight; set => graphic.Gradient = graphic.Gradient with { BottomRight = value }; }

    public void UpdateGradient(GradientType type, Rgba startColor, Rgba endColor)
    {
        var middle = Rgba.Lerp(startColor, endColor, 0.5f);
        // The diagonals list top left, top right, bottom left, bottom right; the two corners off
        // the diagonal get the halfway colour. Custom keeps the gradient as it is.
        graphic.Gradient = type switch
        {
            GradientType.Horizontal => FourCornerColor.Horizontal(startColor, endColor),
            GradientType.Vertical => FourCornerColor.Vertical(startColor, endColor),
            GradientType.DiagonalLeftToRight => new(middle, endColor, startColor, middle),
            GradientType.DiagonalRightToLeft => new(endColor, middle, middle, startColor),
            _ => graphic.Gradient,
        };
    }
}
