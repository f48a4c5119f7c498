/*
 * Joins the current milestone to the milestone row and to the button that completes it. SetView
 * subscribes to the model for as long as the disposer lives; each change of the milestone or of
 * the done count reaches SetProgressBar, which writes the whole row anew. Clicks go straight back
 * to the model, whose next milestone then comes round the same way.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Keeps the bar of the milestone.</summary>
public sealed class MissionMilestonesController(
    IMilestoneModel milestoneModel, IMilestoneDataProvider milestoneDataProvider, IMissionCollectionModel missionCollectionModel,
    ISimpleButtonController rewardHudButtonController, IDisposer disposer) : IMissionMilestonesController
{
    public void SetView(MissionsCollectionView view)
    {
        // A claimed mission leaves the row before it counts.
        milestoneModel.CurrentMilestone.CombineLatest(missionCollectionModel.ObserveDoneCount(), (milestone, pending) => (milestone, pending))
            .ThrottleFrame(2).Subscribe((milestone, pending) => SetProgressBar(view.Milestones, milestone, pending)).AddTo(disposer);
        view.Milestones.MilestoneRewardHudButton.AssignController(rewardHudButtonController);
        milestoneModel.CurrentMilestone.Subscribe(milestone =>
            view.CompleteMilestoneButton.Active = milestone.Done && milestone != Milestone.None).AddTo(disposer);
        view.CompleteMilestoneButton.OnClickAsObservable().Subscribe(milestoneModel.CompleteMilestone).AddTo(disposer);
    }

    void SetProgressBar(MissionMilestonesView view, Milestone milestone, int pending)
    {
        // With no milestone there is no range to read, so this shows a full bar and a tick and
        // leaves before the arithmetic below.
        if (milestone == Milestone.None)
        {
            view.SetProgress(1, 1);
            (view.MilestoneRewardHudButton.Button.Icon, view.MilestoneId.Text) = (PictureKeys.Check, "");
            return;
        }
        var (start, end) = milestone.RequirementRange;
        view.MissionsCount = (int)milestone.Length;
        // With a length of 10, 4 completed and 2 pending, the bars go to 0.4 and 0.6.
        view.SetProgress(ShareOf(milestone.CompletedAmount), ShareOf(milestone.CompletedAmount + pending));
        view.SetText($"{Numbers.Minified(start + milestone.CompletedAmount)}/{Numbers.Minified(end)}");
        view.MilestoneId.Text = $"{milestone.Id + 1}";
        if (milestoneDataProvider.TryGetMilestoneData(milestone.Id, out var data) && data.RewardItems is [var reward, ..])
            view.MilestoneRewardHudButton.Button.Icon = GameItemVisualsResolver.GetIconSprite(reward.GameItemType, reward.SubType);

        // Pending missions can reach past the end: 8 completed and 5 pending of 10 would be 1.3,
        // and are held at 1.
        float ShareOf(double amount) => (float)Math.Min(1, amount / milestone.Length);
    }
}
