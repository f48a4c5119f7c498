using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A word or two on an offer: a badge or a banner.</summary>
public sealed class ShopBadgeView : Box
{
    readonly Label text = new("", UiStyle.Bright(28));

    public ShopBadgeView() : base(UiStyle.Blue, 25)
    {
        (Height, Shadow, TakesTouches, Active) = (50, UiStyle.PillShadow, false, false);
        Add(new Row { Anchor = Anchor.Fill, Padding = new(17, 0), Children = { text } });
    }

    /// <param name="value">Empty takes it off.</param>
    /// <param name="colour">Of the ground.</param>
    public void Show(string value, FourCornerColor colour) => (text.Text, Gradient, Active) = (value, colour, value.Length > 0);
}
