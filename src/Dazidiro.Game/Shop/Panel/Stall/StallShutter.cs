using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Shop;

/// <summary>What covers the shelves while they are filled. Then it rolls up under the awning.</summary>
sealed class StallShutter : Mask
{
    const float Slat = 72;

    readonly Slats slats = new() { Anchor = Anchor.Fill };

    public StallShutter()
    {
        TakesTouches = true;
        Add(slats);
    }

    /// <summary>From 0, closed, to 1, out of sight. The slats do not change: they only move up.</summary>
    public float Rolled { get; set; }

    protected override void OnLateUpdate() => slats.Position = new(0, -Rolled * Size.Y);

    sealed class Slats : UiNode
    {
        protected override void Paint(UiPainter painter, Vector2 size)
        {
            painter.Shape(new(0, size.Y - 30, size.X, 42), StallStyle.PlankShadow, 0, 34);
            for (var y = size.Y - Slat; y > -Slat; y -= Slat)
            {
                painter.Shape(new(0, y, size.X, Slat), FourCornerColor.Of(0x66BDB2, 0x3F9A92));
                painter.Shape(new(0, y, size.X, 7), Rgba.Of(0xA4E2D8, 0.8f));
                painter.Shape(new(0, y + Slat - 5, size.X, 5), Rgba.Of(0x226B66, 0.55f));
            }
            painter.Shape(new(0, size.Y - 26, size.X, 26), StallStyle.PlankFront);
            painter.Shape(new(size.X / 2 - 90, size.Y - 44, 180, 30), Rgba.Of(0x3A4150), 15);
        }
    }
}
