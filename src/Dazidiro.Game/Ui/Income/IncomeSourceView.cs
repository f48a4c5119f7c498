using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Somebody or something that makes the yard pay more.</summary>
public sealed class IncomeSourceView : Column
{
    const float PictureSize = 164, ButtonWidth = 246;

    public IncomeSourceView(string picture, string name, int coins, PushButton more, int promised = 0, string? time = null)
    {
        (Radius, Gradient, Shadow, Padding, Spacing) = (UiStyle.CardRadius, UiStyle.Row, UiStyle.PillShadow, new(18, 12, 22, 14), 12);
        more.Width = ButtonWidth;
        more.Height = 108;
        var heading = new Row { Spacing = 14, Children = { new Label(name, UiStyle.Dark(38)) } };
        if (time is not null)
            heading.Add(new Row { Height = 44, Padding = new(8, 0, 16, 0), Spacing = 4, Radius = 22, Gradient = UiStyle.Purple,
                Children = { new Picture(PictureKeys.Clock, 34), new Label(time, UiStyle.Bright(28)) } });
        Add(new Row { Spacing = 18, Children = { new Picture(picture, PictureSize) { Tint = coins > 0 ? Rgba.White : Rgba.Of(0xAEB9D4) },
            new Column { Grow = 1, Spacing = 8, Align = Align.Start, Children = { heading, new CoinShare(coins, promised) } }, more } });
    }
}
