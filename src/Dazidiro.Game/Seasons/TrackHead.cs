using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The name of a track, and what it costs as long as one does not have it.</summary>
public sealed class TrackHead : UiNode
{
    public TrackHead(string name, FourCornerColor colour, string? price = null)
    {
        (Grow, Width) = (1, 0);
        Add(new Box(colour, 34) { Anchor = Anchor.Fill, HasFlatBottom = true, TakesTouches = false });
        Add(new Label(name, UiStyle.Dark(40)) { Anchor = Anchor.FillTop, Height = price is null ? 136 : 60, Margin = new(10, 2, 10, 0),
            Align = Align.Centre });
        if (price is null) return;
        Add(new PushButton(price, ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Premium)) { Anchor = Anchor.FillBottom, Margin = new(18, 0, 18, 4),
            Height = 78, MinHeight = 0, Face = { TextStyle = UiStyle.Bright(38) } });
    }
}
