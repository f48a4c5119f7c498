/*
 * Draws a button from a round, masked picture with a badge for something new and a pill with the
 * time, which the owner keeps current through Time; the animation and sound components are added
 * as children.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>A round window on the event, on the HUD of every other yard, with the time below it.</summary>
public sealed class EventBubbleView : ReactiveButton
{
    const float Side = 148, Rim = 8;

    readonly Label text;

    public EventBubbleView(string time, bool isNew = false)
    {
        Gradient = Rgba.Clear;
        // Gives 160 by 176. The pill, 50 high, starts at 126 while the window reaches down to 148,
        // so they overlap by 22.
        Size = new(Side + 12, Side + 28);
        var window = new UiNode
        {
            Anchor = Anchor.Top, Size = new(Side),
            Children =
            {
                new Box(FourCornerColor.Of(0xFFFFFF, 0xFFD98A), Side / 2) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, TakesTouches = false },
                new Mask { Anchor = Anchor.Fill, Margin = Rim, Radius = Side / 2 - Rim,
                    Children = { new Picture("Scene.OneMoreTake.Horse") { Anchor = Anchor.Fill } } },
                new AlertBadge { Active = isNew, Position = new(-16, 16) },
            },
        };
        text = new Label(time, UiStyle.Bright(30)) { Align = Align.Centre };
        // At least as wide as the window, and free to grow with a longer time text.
        var pill = new Box(FourCornerColor.Of(0xE2604F, 0xB83240), 24) { Anchor = Anchor.Bottom, MinWidth = Side, Height = 50, TakesTouches = false,
            Outline = Rgba.White, OutlineWidth = 4, Children = { text } };
        (text.Anchor, text.Margin) = (Anchor.Fill, new(14, 0));
        Children.Add([window, pill, new ButtonAnimationComponent { ReactiveButton = this, Face = window, Depth = 6 },
            new ButtonSoundComponent { Button = this }]);
    }

    public string Time { set => text.Text = value; }
}
