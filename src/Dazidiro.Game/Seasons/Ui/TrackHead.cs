/*
 * Lays a track's name over a coloured box, with a buy button along its bottom. Price only writes
 * the button's text; HasPrice decides whether the button is seen, so a caller has to set both.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The name of a track, and what its ticket costs as long as one does not have it.</summary>
public sealed class TrackHead : UiNode
{
    readonly Label label;

    public TrackHead(string name, FourCornerColor colour)
    {
        (Grow, Width) = (1, 0);
        label = new(name, UiStyle.Dark(40)) { Anchor = Anchor.FillTop, Margin = new(10, 2, 10, 0), Align = Align.Centre };
        Children.Add([new Box(colour, 34) { Anchor = Anchor.Fill, HasFlatBottom = true, TakesTouches = false }, label, BuyButton]);
        // Goes through the setter, so that the button and the label's height start out matching.
        HasPrice = false;
    }

    public PushButton BuyButton { get; } = new("", ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Premium))
    {
        Name = "Buy", Anchor = Anchor.FillBottom, Margin = new(18, 0, 18, 4), Height = 78, MinHeight = 0, Face = { TextStyle = UiStyle.Bright(38) },
    };

    public string Price { set => BuyButton.Text = value; }

    public bool HasPrice
    {
        // The label shrinks to 60 to make room for the button and takes 136 without it.
        set => (BuyButton.Active, label.Height) = (value, value ? 60 : 136);
    }
}
