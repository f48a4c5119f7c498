using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>All milestones of an event in one line that can be pulled aside, strung on a bar that fills.</summary>
public sealed class PrizeRow : Scroll
{
    const float Side = 40, Glow = 26, BarHeight = 22;

    public PrizeRow() : base(new UiNode(), isHorizontal: true)
    {
        Height = Glow + EventDazidiroMilestoneRewardView.Tile + EventDazidiroMilestoneRewardView.NumberHeight;
        Margin = new(0, -Glow, 0, 0);
        var end = Side + EventDazidiroMilestoneRewardView.Tile / 2;
        (ProgressSlider.Anchor, ProgressSlider.Margin) = (Anchor.FillBottom, new(end, 0, end, 22));
        Content.Children.Add([ProgressSlider, MilestoneParent]);
    }

    public ProgressBar ProgressSlider { get; } = new(UiStyle.Amber, BarHeight) { Gradient = Rgba.Of(0x161D38) };

    /// <summary>Holds an <see cref="EventDazidiroMilestoneRewardView"/> for each milestone.</summary>
    public Row MilestoneParent { get; } = new() { Margin = new(Side, Glow, Side, 0), Spacing = EventDazidiroMilestoneRewardView.Gap };
}
