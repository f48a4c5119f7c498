/*
 * Builds a rating card from a title and a text that the caller supplies, with three speakers, a
 * fan of five stars and a yes button. Everything is put together once in the constructor and
 * stands still apart from the opening transition. The shade and the card's close button are both
 * registered in CloseButtons, while YesButton is left for the caller to listen to.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Asked once. The three who talk hold five stars up and try to look as if nothing depended on it.</summary>
public sealed class RateUsPanelView : PanelView
{
    public RateUsPanelView(string title, string text)
    {
        var shade = Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill });
        CloseButtons.Add(shade);
        var card = new PictureCard(340, title, text, YesButton) { Anchor = Anchor.Centre, Width = 920 }
            .With(PictureKeys.Speaker("Kito", "Happy"), aside: 250, scale: 0.86f)
            .With(PictureKeys.Speaker("Gloss", "CountSmirk"), aside: -250, scale: 0.86f)
            .With(PictureKeys.Speaker("Marga", "Happy"), shines: true);
        var stars = new Row { Justify = Align.Centre, Spacing = 8, Height = 150, Align = Align.Centre };
        // Size, tilt and offset depend on the distance from the middle star, i = 2: an outer one
        // measures 100, is turned by 18 degrees and moved by 18, the middle one measures 128 and
        // stands straight.
        for (var i = 0; i < 5; i++)
            stars.Add(new Picture(PictureKeys.Star, 128 - 14 * Math.Abs(i - 2)) { Gradient = FourCornerColor.Of(0xFFE680, 0xF7A81E),
                Rotation = new(0, 0, (i - 2) * 9), Position = new(0, 9 * Math.Abs(i - 2) * Math.Abs(i - 2) / 2f) });
        card.Middle.Add(stars);
        var close = card.Add(PushButton.Close());
        (close.InLayout, close.Anchor, close.Position) = (false, Anchor.TopRight, new(22, -22));
        CloseButtons.Add(close);
        Add(card);
        OpenTransition = PanelTransitions.RiseIn(this, card);
    }

    public PushButton YesButton { get; } = new(LocalizationService.Localize("Panel.RateUs.Yes"), ButtonStyle.Green) { Name = "Yes" };
}
