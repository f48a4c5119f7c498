/*
 * Paints a table top 118 high above a front edge of 36, which fixes the node's height at 154.
 * Later shapes cover earlier ones, so the shadow has to come first and the seam, at 59, after the
 * top.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Shop;

/// <summary>The table in front, seen a little from above, for something large.</summary>
sealed class StallCounter : UiNode
{
    const float Top = 118, Front = 36;

    public StallCounter() => Height = Top + Front;

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        painter.Shape(new(0, 12, size.X, size.Y + 6), StallStyle.PlankShadow, 0, 22);
        painter.Shape(new(0, 0, size.X, Top), FourCornerColor.Of(0xD6A672, 0xEBC594));
        painter.Shape(new(0, Top / 2, size.X, 4), Rgba.Of(0xB27C4B, 0.45f));
        painter.Shape(new(0, Top, size.X, Front), StallStyle.PlankFront);
    }
}
