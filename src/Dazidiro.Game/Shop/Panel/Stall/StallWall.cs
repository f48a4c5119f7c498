using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Shop;

/// <summary>Boards from top to bottom, as wide as the stall.</summary>
sealed class StallWall : UiNode
{
    const float Board = 135, Seam = 4;

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        painter.Shape(new(0, 0, size.X, size.Y), StallStyle.Wall);
        for (var x = size.X / 2 % Board; x < size.X; x += Board) painter.Shape(new(x - Seam / 2, 0, Seam, size.Y), StallStyle.Gap);
    }
}
