/*
 * Layers a ground, a round highlight and five round stains inside a mask, which cuts off what
 * hangs over the edge. The boxes are built white, and the three colour setters tint them. The
 * setters touch separate boxes, so their order does not matter.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A background in three colours: the ground, a light over its middle, and a few stains.</summary>
public sealed class StainedBackgroundComponentView : Mask
{
    readonly Box background = new(Rgba.White) { Anchor = Anchor.Fill };
    readonly Box highlight = new(Rgba.White, 400) { Anchor = Anchor.Centre, Size = new(800), TakesTouches = false };
    readonly Box[] stains =
    [
        Stain(0.12f, 0.1f, 190), Stain(0.9f, 0.22f, 300), Stain(0.06f, 0.62f, 260), Stain(0.78f, 0.86f, 220), Stain(0.4f, 0.97f, 140),
    ];

    public StainedBackgroundComponentView()
    {
        Anchor = Anchor.Fill;
        Children.Add([background, highlight, .. stains]);
    }

    public Rgba BackgroundColor { set => background.Tint = value; }
    public Rgba HighlightColor { set => highlight.Tint = value; }

    public Rgba StainsColor
    {
        set
        {
            foreach (var stain in stains) stain.Tint = value;
        }
    }

    /// <summary>
    /// x and y are fractions of the parent, side is the diameter: Stain(0.9f, 0.22f, 300) centres
    /// its circle at 90% of the width.
    /// </summary>
    static Box Stain(float x, float y, float side) =>
        new(Rgba.White, side / 2) { Anchor = new(new(x, y), new(x, y), new(0.5f)), Size = new(side), TakesTouches = false };
}
