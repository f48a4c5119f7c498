/*
 * Builds the card that announces the next corner: its heap as the figure, a row with one place for
 * each corner, and the old speed beside the new. The constructor does it all through HeapCard and
 * Place, and the entrance is the one inherited from HeapCard. Both speeds come as finished texts
 * and are shown as they are.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Who waits at the next corner, how far the town is clean, and how much faster bolts come from now on.</summary>
sealed class NextCornerCard : HeapCard
{
    public NextCornerCard(int corner, int corners, string speedBefore, string speedNow)
        : base(LocalizationService.Localize("CityCleanup.Panel.Patrol.SubTitle", corner), new Picture(ModelKeys.Heap(corner), 600), isGlad: true)
    {
        // Frame exists by now, as the base constructor has already run.
        Frame.CloseButton.Active = false;
        // For corner 2 of 4 the row reads check, big 2, small 3, small 4.
        Frame.Body.Children.Add([
            new Row { Justify = Align.Centre, Spacing = 12, Children = { Enumerable.Range(1, corners).Select(number => Place(number, corner)) } },
            new Row
            {
                Margin = new(0, 12, 0, 4), Spacing = 22, Padding = 20, Justify = Align.Centre, Align = Align.Centre, Radius = UiStyle.CardRadius,
                    Gradient = UiStyle.Row,
                Children =
                {
                    new Picture(PictureKeys.Currency(CurrencyType.SuperTruckCurrency), 110),
                        new Label(speedBefore, UiStyle.Dark(50) with { Color = UiStyle.PaleInk }),
                    new Picture(PictureKeys.Arrow, 70) { Tint = UiStyle.PaleInk }, new Label(speedNow, UiStyle.Dark(72) with { Color = UiStyle.Good }),
                },
            },
        ]);
    }

    static Box Place(int number, int now)
    {
        // The order of the tests counts: passed corners turn green first, then the current one
        // amber, and the rest keep the track's colour. Only the current one has an outline.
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
