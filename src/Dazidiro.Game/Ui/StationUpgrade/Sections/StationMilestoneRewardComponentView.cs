using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What the next milestone gives: ideas, trucks, or places for workers.</summary>
public sealed class StationMilestoneRewardComponentView : Row
{
    public StationMilestoneRewardComponentView()
    {
        Spacing = 6;
        Children.Add([IconImage, AmountText]);
    }

    public Picture IconImage { get; } = new(null, 60);
    public Label AmountText { get; } = new("", UiStyle.Strong);
}
