using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// The opposite of a mask: everything round the node is covered and takes touches, while in it one sees and touches what
/// lies behind. For pointing at a thing.
/// </summary>
public class InvertedMaskedImage : Graphic
{
    const float Everywhere = 8000; // units; no screen is wider

    public InvertedMaskedImage()
    {
        TakesTouches = true;
        Tint = Rgba.Of(0x0B1430, 0.6f);
    }

    public float Radius { get; set; }

    // A line so wide that it covers the rest of the screen.
    protected override void Paint(UiPainter painter, Vector2 size) =>
        painter.Shape(new(-Everywhere, -Everywhere, size.X + 2 * Everywhere, size.Y + 2 * Everywhere), Rgba.Clear, Radius + Everywhere, 0, Tint, Everywhere);

    protected override bool Contains(Vector2 point, Vector2 size) => !base.Contains(point, size);
}
