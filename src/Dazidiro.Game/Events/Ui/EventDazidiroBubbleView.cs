/*
 * Draws the bubble as a button with a round window and a pill for the time over its lower edge.
 * The button itself is clear, so only these two are seen. Icon and Text are filled from outside,
 * and IsNew switches the badge and the wiggle together.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>A round window on the event, on the HUD of every other yard, with the time below it.</summary>
public sealed class EventDazidiroBubbleView : ReactiveButton
{
    public const string UsualPicture = "Scene.OneMoreTake.Horse";

    /// <summary>
    /// The mask inside the window has a radius of 148 / 2 - 8 = 66, which leaves a ring of 8 as the
    /// rim.
    /// </summary>
    const float Side = 148, Rim = 8;

    readonly AlertBadge news;
    readonly WigglePositionView hop;

    public EventDazidiroBubbleView()
    {
        Name = "OpenEvent";
        Gradient = Rgba.Clear;
        // The window takes the upper 148 of 176. The pill, 50 high, stands at the bottom and so
        // covers the window's last 22.
        Size = new(Side + 12, Side + 28);
        var window = new UiNode
        {
            Anchor = Anchor.Top, Size = new(Side),
            Children =
            {
                new Box(FourCornerColor.Of(0xFFFFFF, 0xFFD98A), Side / 2) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, TakesTouches = false },
                new Mask { Anchor = Anchor.Fill, Margin = Rim, Radius = Side / 2 - Rim, Children = {
                    new Box(FourCornerColor.Vertical(Rgba.Of(0xD9483F), Rgba.Of(0xFFA85A))) { Anchor = Anchor.Fill, TakesTouches = false }, Icon } },
                (news = new AlertBadge { Position = new(-16, 16) }),
            },
        };
        // Held at the right, so a longer time makes it grow to the left. At its least width it
        // sits exactly below the window.
        var pill = new Column { Gradient = FourCornerColor.Of(0xE2604F, 0xB83240), Radius = 24, Anchor = Anchor.BottomRight, Position = new(-6, 0), Height = 50,
            MinWidth = Side, Padding = new(14, 0), Justify = Align.Centre, Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false, Children = { Text } };
        // Face is the window alone, so the press animation leaves the pill still.
        Children.Add([window, pill, new ButtonAnimationComponent { ReactiveButton = this, Face = window, Depth = 6 },
            new ButtonSoundComponent { Button = this }, (hop = new WigglePositionView(window))]);
        this.ComesWith(EventDazidiroAnnouncementPanelView.KeyPicture);
        // Has to come last, because the setter uses both news and hop, which are assigned while
        // the tree is built.
        IsNew = false;
    }

    /// <summary>
    /// Shows the usual picture until the event's own image is loaded into it.
    /// </summary>
    public Picture Icon { get; } = new(UsualPicture) { Anchor = Anchor.Fill };
    public Label Text { get; } = new("", UiStyle.Bright(30)) { Align = Align.Centre };

    /// <summary>Until the player has looked at it.</summary>
    public bool IsNew
    {
        set
        {
            news.Active = value;
            if (value) hop.StartWiggle();
            else hop.StopWiggle();
        }
    }
}
