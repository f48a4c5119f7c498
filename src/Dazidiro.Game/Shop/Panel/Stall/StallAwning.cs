using System.Drawing;
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Shop;

/// <summary>Red and cream stripes with a scalloped edge, over which the counters hang. What scrolls goes away beneath it.</summary>
sealed class StallAwning : UiNode
{
    const float Stripe = 108, Fringe = 62;

    static readonly (FourCornerColor Cloth, FourCornerColor Fringe)[] Colours =
    [
        (FourCornerColor.Of(0xFFFDF6, 0xFBEFD9), FourCornerColor.Of(0xEEDDBF, 0xFAEBD0)),
        (FourCornerColor.Of(0xF27A6C, 0xE8504A), FourCornerColor.Of(0xD9443F, 0xE5534B)),
    ];

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        // An odd number of stripes: both ends are cream, so that the red close button stands out.
        var count = (size.X / Stripe).Ceiling() | 1;
        var width = size.X / count;
        var fold = size.Y - Fringe;
        for (var i = 0; i < count; i++) painter.Shape(new(i * width, fold - 40, width, Fringe + 40 + 14), Rgba.Of(0x17342E, 0.3f), width / 2, 22);
        for (var i = 0; i < count; i++)
        {
            var area = new RectangleF(i * width, fold - width / 2, width + 0.5f, Fringe + width / 2);
            painter.Shape(area, Colours[i % 2].Fringe, width * 0.46f);
        }
        for (var i = 0; i < count; i++) painter.Shape(new(i * width, 0, width + 0.5f, fold), Colours[i % 2].Cloth);
        painter.Shape(new(0, fold - 3, size.X, 6), Rgba.Of(0x7A2420, 0.22f));
    }
}
