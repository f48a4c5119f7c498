/*
 * Builds a picture tile with a caption pill below, on a button whose own background is clear.
 * Animation and sound are added as child components that point back to the button, and the caption
 * can be changed later through Text.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Small, down the right side of the HUD: leads to what takes place beside the junkyard. See <see cref="MainHudView.Places"/>.</summary>
public class HudPlaceButton : ReactiveButton
{
    const float Side = 124, Sunk = 8;

    readonly Label caption;

    public HudPlaceButton(string icon, string text, FourCornerColor colour)
    {
        (Gradient, Size) = (Rgba.Clear, new(Side + 12, Side + 24));
        var face = new UiNode
        {
            Anchor = Anchor.Top, Size = new(Side),
            Children =
            {
                new Box(colour, 38) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6, TakesTouches = false },
                new Picture(icon, Side + 8) { Anchor = Anchor.Centre, Position = new(0, -12) },
            },
        };
        caption = new Label(text, UiStyle.Bright(28)) { Anchor = Anchor.Fill, Margin = new(8, 0), Align = Align.Centre };
        // The button is 148 high and the pill 44, so the pill starts at 104 and overlaps the
        // lowest 20 of the 124 high face.
        var pill = new Box(UiStyle.Night, 22) { Anchor = Anchor.Bottom, Size = new(Side + 8, 44), TakesTouches = false, Children = { caption } };
        // The animation is given the face alone; the pill is its sibling, not its child.
        Children.Add([face, pill, new ButtonAnimationComponent { ReactiveButton = this, Face = face, Depth = Sunk },
            new ButtonSoundComponent { Button = this }]);
    }

    public string Text { set => caption.Text = value; }
}
