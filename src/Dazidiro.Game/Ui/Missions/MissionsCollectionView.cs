using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The jobs under the counters: the milestone, and below it what there is to do.</summary>
public sealed class MissionsCollectionView : Column
{
    public MissionsCollectionView()
    {
        Name = "Missions";
        (Align, Spacing) = (Align.Start, 20);
        CompleteMilestoneButton.Face.SetText(() => LocalizationService.Localize("Missions.Milestone.Complete"));
        Children.Add([Milestones, Container, CompleteMilestoneButton]);
    }

    public MissionMilestonesView Milestones { get; } = new();

    /// <summary>Holds a <see cref="MissionItemView"/> for each job.</summary>
    public Row Container { get; } = new() { Align = Align.Start };

    public PushButton CompleteMilestoneButton { get; } = new("", ButtonStyle.Gold, PictureKeys.Star) { Name = "CompleteMilestone", Width = 328, Height = 112 };
}
