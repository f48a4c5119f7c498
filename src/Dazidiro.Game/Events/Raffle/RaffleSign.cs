/*
 * Shows the ticket count as a pill on a clear button that spans the whole raffle stand. The
 * constructor builds the parts once, and Show then rewrites text, colours and motion from the two
 * numbers it gets. It keeps no count of its own, so Show has to be called again when tickets or
 * cost change.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>On the raffle stand in the yard: how many tickets there are of those that a turn takes. It hops when they are enough.</summary>
public sealed class RaffleSign : WorldWidget
{
    const float SignHeight = 60, StandHeight = 170;

    readonly Box pill;
    readonly Label counter = new("", UiStyle.Bright(34));
    readonly WigglePositionView hop;

    public RaffleSign(Vector3 over) : base(ScreenAnchor.Of(over))
    {
        Size = new(150, StandHeight);
        // The button fills the widget and the pill lets touches through, so a tap on the pill
        // counts as one on the stand.
        Button = Add(new ReactiveButton(Rgba.Clear) { Name = "RaffleStand", Anchor = Anchor.Fill });
        pill = Button.Add(new Box(Rgba.White, SignHeight / 2)
        {
            Anchor = Anchor.Bottom, Position = new(0, 46), Height = SignHeight, Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Row { Anchor = Anchor.Fill, Padding = new(6, 0, 18, 0), Spacing = 4, Align = Align.Centre,
                Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 56), counter } } },
        });
        Button.Add(new ButtonSoundComponent { Button = Button });
        hop = Add(new WigglePositionView(pill));
    }

    public ReactiveButton Button { get; }

    public void Show(double tickets, int cost)
    {
        // The raw amount is compared while the text rounds down; with a whole cost the two agree:
        // 4.9 of 5 reads "4/5" and stays red.
        var isEnough = tickets >= cost;
        counter.Text = $"{LocalizationService.CurrencyAmount(Math.Floor(tickets))}/{cost}";
        counter.Style = counter.Style with { Color = isEnough ? UIColors.White : UIColors.RedText };
        pill.Gradient = isEnough ? FourCornerColor.Of(0xF26FA8, 0xC43A7C) : UiStyle.Night;
        if (isEnough) hop.StartWiggle();
        else hop.StopWiggle();
    }
}
