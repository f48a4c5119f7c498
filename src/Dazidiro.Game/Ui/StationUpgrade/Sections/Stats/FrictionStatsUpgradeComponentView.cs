namespace Dazidiro.Ui;

/// <summary>The workers of a station: what they can do, and who is there.</summary>
public sealed class FrictionStatsUpgradeComponentView : StatsUpgradeComponentView
{
    readonly StationMilestoneRewardComponentView milestoneReward = new() { IconImage = { Key = PictureKeys.Worker } };

    public FrictionStatsUpgradeComponentView() : base("Workers")
    {
        Padding = 20;
        Radius = UiStyle.CardRadius;
        Gradient = Rgba.Of(0xDCE4F4);
        IconImage.Key = PictureKeys.Worker;
        Heading.Add(milestoneReward);
        AddFacts(AssignmentComponentView);
        UpgradeRow.Children.Insert(0, RecycleUpgradeComponentView);
    }

    public WorkerAssignmentComponentView AssignmentComponentView { get; } = new();

    /// <summary>What they add to a workshop; other stations show the gains of the next level only.</summary>
    public RecycleUpgradeComponentView RecycleUpgradeComponentView { get; } = new(showWorkerStats: true);

    /// <param name="places">That the next milestone brings.</param>
    public void SetMilestoneReward(int places) => (milestoneReward.Active, milestoneReward.AmountText.Text) = (places > 0, $"+{places}");
}
