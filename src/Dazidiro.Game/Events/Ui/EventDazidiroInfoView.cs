/*
 * Puts a small countdown of the event's remaining time among the HUD's side elements. The view
 * builds its picture once and offers a setter for the text. The controller inserts it as the first
 * child there, then drives it with two subscriptions, one for the text and one for its visibility,
 * both of which end with the disposer.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>On the HUD of the event: how long it lasts, on a small clapperboard.</summary>
public sealed class EventDazidiroInfoView : UiNode
{
    readonly Label time;

    public EventDazidiroInfoView()
    {
        Name = "EventTime";
        Size = new(212, 118);
        Children.Add([
            new Box(EventDazidiroAnnouncementPanelView.Slate, 18) { Anchor = Anchor.Fill, Margin = new(0, 26, 0, 0), Shadow = UiStyle.CardShadow,
                TakesTouches = false },
            new ClapperStick(212, 28, isLower: true) { Position = new(0, 24) },
            new ClapperStick(212, 26) { Origin = new(0.02f, 1), Rotation = new(0, 0, -6) },
            new Row { Anchor = Anchor.FillBottom, Height = 62, Padding = new(10, 0), Spacing = 10, Justify = Align.Centre, Align = Align.Centre,
                Children = { new Picture(PictureKeys.Clock, 38) { Tint = UiStyle.Gold }, (time = new Label("", UiStyle.Bright(36))) } },
        ]);
    }

    public string Time { set => time.Text = value; }
}

public sealed class EventDazidiroInfoController(
    EventDazidiroInfoView view, MainHudView hud, IEventDazidiroModel eventDazidiro, IPanelManagementService panels, IDisposer disposer) : IInitializable
{
    const int TimeUnits = 2;

    public void Initialize()
    {
        hud.Side.Children.Insert(0, view);
        // Zero and negative values both count as over: at 1 a time is still written, at 0 the
        // localized word for an ended event takes its place.
        eventDazidiro.DazidiroMetaModel.EndsInSeconds.Subscribe(left => view.Time = left > 0
            ? LocalizationService.TimeLeft(left, TimeUnits)
            : LocalizationService.Localize("Panel.Event.Announcement.EndedShort")).AddTo(disposer);
        // Only hidden, not removed, so the text keeps being updated under a full-screen panel and
        // is right when it comes back.
        panels.IsAnyFullScreenPanelOpen.Subscribe(isOpen => view.Active = !isOpen).AddTo(disposer);
    }
}
