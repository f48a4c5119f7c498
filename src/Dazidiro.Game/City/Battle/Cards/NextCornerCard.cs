/*
 * Builds the card between two corners: a row of numbered places and below it either the change of
 * speed or, once corner is greater than corners, a closing text. That one comparison also picks
 * the title and the picture. The constructor keeps the row in places, because Appear, which
 * HeapCardPanelView.Show calls after adding the card, shrinks each place to nothing and pops them
 * up in turn.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Who waits at the next corner, how far the town is clean, and how much faster bolts come from now on.</summary>
sealed class NextCornerCard : HeapCard
{
    const float TickEvery = 0.08f, PopSeconds = 0.3f;

    readonly Row places;

    /// <param name="corner">From 1 on; one more than there are when the town is clean.</param>
    /// <param name="corners">How many there are.</param>
    /// <param name="driver">The classic that takes the last heap home.</param>
    public NextCornerCard(int corner, int corners, int driver, string speedBefore, string speedNow) : base(
        corner > corners ? LocalizationService.Localize("CityCleanup.Panel.LastStage.Title")
            : LocalizationService.Localize("CityCleanup.Panel.NextStage.Description", corner),
        new Picture(corner > corners ? ModelKeys.RideHome(corners, driver) : ModelKeys.Heap(corner), 600), isGlad: true)
    {
        // The frame's own button is off and the body holds none, so closing is left to whoever
        // shows the card.
        Frame.CloseButton.Active = false;
        // For corner 3 of 5, places 1 and 2 are checked, 3 is the big amber one, 4 and 5 are pale
        // numbers. For corner 6 of 5 no number matches, so all five are checked.
        places = Frame.Body.Add(new Row { Justify = Align.Centre, Spacing = 12,
            Children = { Enumerable.Range(1, corners).Select(number => Place(number, corner)) } });
        Frame.Body.Add<UiNode>(corner > corners
            ? new Label(LocalizationService.Localize("CityCleanup.Panel.LastStage.Description"), UiStyle.Paragraph) { Wraps = true, Align = Align.Centre,
                Margin = new(8, 12) }
            : new Row
            {
                Margin = new(0, 12, 0, 4), Spacing = 22, Padding = 20, Justify = Align.Centre, Align = Align.Centre, Radius = UiStyle.CardRadius,
                    Gradient = UiStyle.Row,
                Children =
                {
                    new Picture(PictureKeys.Currency(CurrencyType.SuperTruckCurrency), 110),
                        new Label(speedBefore, UiStyle.Dark(50) with { Color = UiStyle.PaleInk }),
                    new Picture(PictureKeys.Arrow, 70) { Tint = UiStyle.PaleInk }, new Label(speedNow, UiStyle.Dark(72) with { Color = UiStyle.Good }),
                },
            });
    }

    /// <summary>The corners come one after the other.</summary>
    public override void Appear()
    {
        base.Appear();
        // Place i starts after 0.3 + i × 0.08 seconds: of five, the last starts at 0.62 and is
        // done at 0.92.
        for (var i = 0; i < places.Children.Count; i++)
        {
            places.Children[i].Scale = default;
            places.Children[i].ScaleTo(1, PopSeconds).Delay(PopSeconds + i * TickEvery).Ease(Ease.OutBack).Unscaled();
        }
    }

    static Box Place(int number, int now)
    {
        // Half the side is the corner radius, 46 of 92 or 33 of 66, which makes the box a disc.
        var isNow = number == now;
        var size = isNow ? 92 : 66;
        return new(number < now ? UiStyle.Green : isNow ? UiStyle.Amber : UiStyle.Track, size / 2)
        {
            Size = new(size), AlignSelf = Align.Centre, Outline = Rgba.White, OutlineWidth = isNow ? 8 : 0,
            Children =
            {
                number < now ? new Picture(PictureKeys.Check, 44) { Anchor = Anchor.Centre }
                    : new Label($"{number}", isNow ? UiStyle.Bright(48) : UiStyle.Dark(32) with { Color = UiStyle.PaleInk }) { Anchor = Anchor.Fill,
                        Align = Align.Centre },
            },
        };
    }
}
