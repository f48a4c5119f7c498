namespace Dazidiro.Ui;

/// <summary>The workers of a station: what they can do, and who is there.</summary>
public sealed class FrictionStatsUpgradeComponentView : StatsUpgradeComponentView
{
    public FrictionStatsUpgradeComponentView() : base("Workers")
    {
        Padding = 20;
        Radius = UiStyle.CardRadius;
        Gradient = Rgba.Of(0xDCE4F4);
        IconImage.Key = PictureKeys.Worker;
        Heading.Add(MilestoneReward);
        AddFacts(AssignmentComponentView);
        UpgradeRow.Children.Insert(0, RecycleUpgradeComponentView);
    }

    public WorkerAssignmentComponentView AssignmentComponentView { get; } = new();

    /// <summary>What they add to a workshop; other stations show the gains of the next level only.</summary>
    public RecycleUpgradeComponentView RecycleUpgradeComponentView { get; } = new(showWorkerStats: true);

    /// <summary>Places that the next milestone brings.</summary>
    public StationMilestoneRewardComponentView MilestoneReward { get; } = new() { IconImage = { Key = PictureKeys.Worker } };
}
