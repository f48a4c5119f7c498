using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Shop;

/// <summary>A board on which goods stand, with its shadow on the wall.</summary>
sealed class StallPlank : UiNode
{
    public const float Thickness = 30;

    public StallPlank() => Height = Thickness;

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        painter.Shape(new(6, 10, size.X - 12, size.Y + 8), StallStyle.PlankShadow, 8, 18);
        painter.Shape(new(0, 0, size.X, size.Y), StallStyle.PlankFront, 7);
        painter.Shape(new(0, 0, size.X, 13), StallStyle.Plank, 6);
    }
}
