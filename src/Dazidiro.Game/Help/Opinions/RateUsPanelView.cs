/*
 * Lays out the rating card with three speakers, a fan of five stars, a yes button and two ways to
 * close. The constructor builds everything at full size and keeps the faces and stars in fields.
 * PlayArrival then shrinks them to nothing and lets them grow one by one, so it has to be called
 * on each opening, after construction.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Asked once. The three who talk hold five stars up and try to look as if nothing depended on it.</summary>
public sealed class RateUsPanelView : PanelView
{
    const float FirstFace = 0.15f, BetweenFaces = 0.08f, FirstStar = 0.4f, BetweenStars = 0.07f;

    readonly UiNode[] faces;
    readonly Row stars = new() { Justify = Align.Centre, Spacing = 8, Height = 150, Align = Align.Centre };

    public RateUsPanelView()
    {
        var shade = Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill });
        CloseButtons.Add(shade);
        var card = new PictureCard(340, LocalizationService.Localize("Panel.RateUs.Title"), LocalizationService.Localize("Panel.RateUs.Description"), YesButton)
            { Anchor = Anchor.Centre, Width = 920 };
        // The order here is the order of arrival in PlayArrival: the two at the sides come first,
        // the one in the middle last.
        faces =
        [
            card.Put(PictureKeys.Speaker("Kito", "Happy"), shines: false, aside: 250, scale: 0.86f),
            card.Put(PictureKeys.Speaker("Gloss", "CountSmirk"), shines: false, aside: -250, scale: 0.86f),
            card.Put(PictureKeys.Speaker("Marga", "Happy"), shines: true),
        ];
        // The distance from the middle star, i = 2, shapes the fan. From left to right the sizes
        // are 100, 114, 128, 114, 100, the angles -18, -9, 0, 9, 18 and the vertical offsets 18,
        // 4.5, 0, 4.5, 18.
        for (var i = 0; i < 5; i++)
            stars.Add(new Picture(PictureKeys.Star, 128 - 14 * Math.Abs(i - 2)) { Gradient = FourCornerColor.Of(0xFFE680, 0xF7A81E),
                Rotation = new(0, 0, (i - 2) * 9), Position = new(0, 9 * Math.Abs(i - 2) * Math.Abs(i - 2) / 2f) });
        card.Middle.Add(stars);
        var close = card.Add(PushButton.Close());
        (close.InLayout, close.Anchor, close.Position) = (false, Anchor.TopRight, new(22, -22));
        CloseButtons.Add(close);
        Add(card);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public PushButton YesButton { get; } = new(LocalizationService.Localize("Panel.RateUs.Yes"), ButtonStyle.Green) { Name = "Yes" };

    /// <summary>One face after the other looks over the edge, then the stars pop up from the middle outwards.</summary>
    public void PlayArrival()
    {
        // The faces start after 0.15, 0.23 and 0.31 seconds.
        faces.ForEach((face, i) => Appear(face, FirstFace + i * BetweenFaces));
        // The middle star starts after 0.40 seconds, its neighbours after 0.47 and the outer ones
        // after 0.54, so with 0.3 seconds of growth all is still after 0.84.
        stars.Children.ForEach((star, i) => Appear(star, FirstStar + Math.Abs(i - 2) * BetweenStars));

        static void Appear(UiNode node, float delay)
        {
            // Set at once and not by the tween, so that nothing shows at full size while its delay
            // runs.
            node.Scale = new(0);
            node.ScaleTo(1, 0.3f).Ease(Ease.OutBack).Delay = delay;
        }
    }
}
