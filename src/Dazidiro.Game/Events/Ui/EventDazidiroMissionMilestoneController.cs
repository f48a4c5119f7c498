/*
 * Drives the milestone bar on the event's HUD. SetView adds the bar, hides the milestone parts of
 * the jobs view, moves jobs and side elements to make room, and subscribes to screen width,
 * current milestone and unclaimed rewards. Show then writes text and progress at each milestone
 * update, but hands the bar a new prize only when the milestone's id changes.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Keeps the bar of the event's milestones, in the place that jobs and their milestone have elsewhere.</summary>
public sealed class EventDazidiroMissionMilestoneController(
    EventMilestoneBar view, MainHudView hud, IMilestoneModel milestones, IMilestoneDataProvider milestoneData,
    IGameItemContainerFactory gameItems, IOpenPanelService panels, IDisposer disposer) : IMissionMilestonesController
{
    const float Top = 176, JobsTop = 292, BelowJobs = 470, RoomBesideBar = 1400;

    /// <summary>
    /// Id of the milestone whose prize hangs in the bar. It is null until the first one, which is
    /// how Show knows to bring that one in without the animation for a reached milestone.
    /// </summary>
    int? shown;

    public void SetView(MissionsCollectionView jobs)
    {
        hud.Add(view);
        view.Position = new(UiStyle.ScreenMargin, Top);
        (jobs.Milestones.Active, jobs.CompleteMilestoneButton.Active) = (false, false);
        hud.MissionsCollection.Position = new(UiStyle.ScreenMargin, JobsTop);
        // Read before anything moves it, so that a screen which becomes wide again gets the old
        // place back. At 1400 and above that place holds; at 1399 only Y changes, to 470.
        var side = hud.Side.Position;
        MainThread.EveryUpdate.Select(_ => hud.Size.X).DistinctUntilChanged().Subscribe(width =>
        {
            view.Width = MathF.Min(width, UiTree.ReferenceSize.X) - 2 * UiStyle.ScreenMargin - 12; // no wider than on a phone
            hud.Side.Position = width >= RoomBesideBar ? side : side with { Y = BelowJobs };
        }).AddTo(disposer);
        milestones.CurrentMilestone.ThrottleFrame(2).Subscribe(Show).AddTo(disposer);
        milestones.HasUnclaimedRewards.Subscribe(isWaiting => view.IsWaiting = isWaiting).AddTo(disposer);
        view.Prize.OnClickAsObservable().Subscribe(panels.OpenPanel<EventDazidiroMilestoneOverviewPanelView>).AddTo(disposer);
    }

    void Show(Milestone milestone)
    {
        if (view.IsDestroyed) return; // the yard closes, and its milestones say their last word
        var (start, end) = milestone.RequirementRange;
        if (milestone == Milestone.None)
        {
            var all = LocalizationService.Localize("Label.Maxed");
            view.SetText($"{milestoneData.StageMilestonesCount}", all);
            view.SetProgress(1);
        }
        else if (milestone.Length <= 0) view.SetProgress(1); // nothing is known yet
        else
        {
            view.SetText($"{milestone.Id + 1}",
                $"{InLineSprite.Event_WildWest_Cash}{Numbers.Minified(milestone.CompletedAmount + start)} / {Numbers.Minified(end)}");
            // Done fills the bar whatever the amounts say; otherwise 50 of a Length of 200 gives
            // 0.25.
            view.SetProgress((float)(milestone.Done ? 1 : milestone.CompletedAmount / milestone.Length));
        }
        // Amounts change far more often than milestones, so the prize and its entrance are left
        // alone while the id stays the same.
        if (shown == milestone.Id) return;
        // After the last milestone its own first reward stays on show. A null reward is passed on
        // as a null prize, which empties the place in the bar.
        var reward = milestone == Milestone.None ? milestoneData.MilestoneData.Value.LastOrDefault()?.RewardItems.FirstOrDefault()
            : milestoneData.TryGetMilestoneData(milestone.Id, out var data) ? data.RewardItems.FirstOrDefault() : null;
        var isReached = shown is not null;
        shown = milestone.Id;
        var isPaid = milestone != Milestone.None && milestones.HighestClaimedMilestoneId >= milestone.Id; // before a wrong clock ended the event
        var prize = reward is null ? null
            : gameItems.Create(new(reward) { ClaimState = isPaid ? GameItemClaimState.Claimed : GameItemClaimState.Default }, disposer);
        if (prize is not { IsDestroyed: true }) view.SetPrize(prize, isReached); // else the yard has just closed
    }
}
