/*
 * Lays out the popup with the event's milestones: a description, a bar with the current number,
 * the progress and the next reward, and below it a scrolling grid of all rewards. The parts that
 * change are public properties and start empty, to be filled from outside. Their initializers run
 * before the constructor's body, which can therefore place them in the tree. Whoever fills the
 * grid also sets Rows, which gives the scroll area its height.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>All prizes of the event, and how far the next one is.</summary>
public abstract class AbstractEventDazidiroMilestonePanelView : PopupView
{
    const float RowHeight = EventDazidiroMilestoneRewardView.Tile + EventDazidiroMilestoneRewardView.NumberHeight, RowGap = 26, Glow = 30;
    /// <summary>
    /// Caps the height, not the content: six rows get the room of four, 4 * RowHeight + 3 * 26 +
    /// 45, where 45 is the grid's padding of 30 above and 15 below.
    /// </summary>
    const int MostRows = 4;

    protected AbstractEventDazidiroMilestonePanelView() : base("", width: 984)
    {
        Frame.TitleText.SetText(() => LocalizationService.Localize("Panel.Event.Milestones.Title"));
        Frame.Heading.Gradient = EventDazidiroAnnouncementPanelView.Slate;
        var description = new Label("", UiStyle.Text) { Align = Align.Centre, Wraps = true };
        description.SetText(() => LocalizationService.Localize("Panel.Event.Milestones.Description"));
        var number = new Box(UiStyle.Amber, 46) { Size = new(92), TakesTouches = false, Children = { MilestoneId } };
        var way = new Row
        {
            Gradient = UiStyle.Night, Radius = 60, Height = 112, Padding = new(10, 0, 8, 0), Margin = new(0, 10, 12, 10), Spacing = 18, Align = Align.Centre,
            Children = { number, new UiNode { Grow = 1, Height = 52, Children = { ProgressSlider } }, NextRewardView },
        };
        // Has to be set before the body is put together, since the last column takes it as a
        // child.
        RewardsScrollRect = new(MilestoneRewardsParent);
        Frame.Body.Children.Add([description, way, new Column { Gradient = EventDazidiroAnnouncementPanelView.Slate, Radius = UiStyle.CardRadius,
            Children = { RewardsScrollRect } }]);
    }

    /// <summary>Closes by itself when it has shown everything.</summary>
    public virtual bool AutoClose => false;

    public Label MilestoneId { get; } = new("", UiStyle.Bright(46)) { Anchor = Anchor.Fill, Align = Align.Centre };

    /// <summary>The words stand on it.</summary>
    public ProgressBar ProgressSlider { get; } = new(UiStyle.Amber, 52) { Gradient = Rgba.Of(0x141B36), Anchor = Anchor.Fill, Height = null };

    /// <summary>
    /// At 136 it is taller than the bar of 112 that holds it; the negative margins let it reach
    /// over the edge.
    /// </summary>
    public UiNode NextRewardView { get; } = new() { Size = new(136), Margin = new(0, -8, -20, -8) };

    /// <summary>Holds an <see cref="EventDazidiroMilestoneRewardView"/> for each milestone.</summary>
    public Grid MilestoneRewardsParent { get; } = new() { Columns = 5, Spacing = new(EventDazidiroMilestoneRewardView.Gap, RowGap),
        Padding = new(20, Glow, 20, Glow / 2) };

    public Scroll RewardsScrollRect { get; }

    /// <summary>Further ones are reached by pulling.</summary>
    public int Rows { set => RewardsScrollRect.Height = Math.Min(value, MostRows) * (RowHeight + RowGap) - RowGap + 1.5f * Glow; }
}

/// <summary>
/// Takes the base as it is, with AutoClose left at false.
/// </summary>
public sealed class EventDazidiroMilestoneOverviewPanelView : AbstractEventDazidiroMilestonePanelView;
