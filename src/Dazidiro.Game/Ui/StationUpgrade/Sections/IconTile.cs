using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A white sign on a coloured tile, for light panels.</summary>
public sealed class IconTile : Box
{
    public IconTile(string? icon = null, float side = 64) : base(UiStyle.Blue, side * 0.28f)
    {
        (Width, Height, TakesTouches) = (side, side, false);
        Icon = Add(new Picture(icon, side * 0.8f) { Anchor = Anchor.Centre });
    }

    public Picture Icon { get; }
}
