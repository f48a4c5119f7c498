/*
 * Stacks a slate, two sticks and a clock row into a fixed clapperboard, whose text the owner
 * renews through Time.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The event's name and time on a small clapperboard.</summary>
public sealed class EventClock : UiNode
{
    readonly Label time;

    public EventClock(string left)
    {
        Size = new(212, 118);
        // Later children lie over earlier ones: the slate starts at 26, the lower stick covers its
        // upper edge from 24 to 52, and the tilted stick comes on top.
        Children.Add([
            new Box(EventAnnouncementView.Slate, 18) { Anchor = Anchor.Fill, Margin = new(0, 26, 0, 0), Shadow = UiStyle.CardShadow, TakesTouches = false },
            new ClapperStick(212, 28, isLower: true) { Position = new(0, 24) },
            new ClapperStick(212, 26) { Origin = new(0.02f, 1), Rotation = new(0, 0, -6) },
            new Row { Anchor = Anchor.FillBottom, Height = 62, Padding = new(10, 0), Spacing = 10, Justify = Align.Centre, Align = Align.Centre,
                Children = { new Picture(PictureKeys.Clock, 38) { Tint = UiStyle.Gold }, (time = new Label(left, UiStyle.Bright(36))) } },
        ]);
    }

    public string Time { set => time.Text = value; }
}
