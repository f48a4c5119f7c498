/*
 * Fills the milestone panel and runs its claiming. Opening calls Setup, which builds the progress
 * bar and prize tiles, scrolls to the current row and plays check marks for prizes taken since a
 * given id. A tap on a tile grants all that is pending, resets the open lifecycle and runs Setup
 * again with the earlier claimed id. That lifecycle owns the subscriptions, tiles and cancellation
 * token of one run, so it has to be reset before the next. Input and back button are off while
 * Setup runs.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Shows all milestones of the event, and pays what was reached at a tap on any prize. One that has nothing to pay tells its name.</summary>
public sealed class EventDazidiroMilestoneRewardPanelController<TView>(
    IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies,
    [Id(EventDazidiroMilestoneRewardViewType.Simple)] IViewPool<EventDazidiroMilestoneRewardView> prizeViews,
    IMilestoneModel milestones, IMilestoneDataProvider milestoneData, IGameItemContainerFactory gameItems, IUserInputModel userInput,
    IBackButtonService backButton, IGameItemLocalizationResolver texts, IFeedbackBannerModel feedbackBanner)
    : PanelController<TView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false) where TView : AbstractEventDazidiroMilestonePanelView
{
    const float CheckSeconds = 0.4f;

    readonly ICustomLifecycle panelOpenLifecycle = CustomLifecycle.Create(dependencies.Disposer);
    /// <summary>
    /// The tile of the next reward, kept so that a later Setup can destroy it before making
    /// another; null if there is nothing to show.
    /// </summary>
    GameItemView? next;

    protected override void InitializeView() { }

    protected override void OnOpen() => Setup(justTaken: milestones.HighestClaimedMilestoneId).Forget();

    protected override void OnClose()
    {
        // Gives control back at once, even if Setup is still waiting; the reset then cancels its
        // token and drops what this opening created.
        SetPlayerCanAct(true);
        panelOpenLifecycle.Reset();
    }

    /// <param name="justTaken">Prizes after this one get their check mark before the player's eyes.</param>
    async Task Setup(int justTaken)
    {
        var token = panelOpenLifecycle.CreateCancellationTokenSource().Token;
        SetPlayerCanAct(false);
        try
        {
            SetupProgressBar();
            var taken = SetupRewards(justTaken);
            // A frame passes between adding the tiles and reading the scroll's MaxOffset. A close
            // during it cancels the token and ends in the catch below.
            await Wait.Frames(1, token);
            ScrollToCurrent();
            foreach (var prize in taken) prize.PlayClaimed(CheckSeconds);
            if (taken.Count > 0) await Wait.UnscaledSeconds(CheckSeconds, token);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            return; // it was closed, or opened anew
        }
        finally
        {
            SetPlayerCanAct(true);
        }
        // Reached only by a run that was not cancelled: the return in the catch still passes
        // through the finally, but skips this close.
        if (View.AutoClose) Close();
    }

    void SetupProgressBar()
    {
        // A rise of the current milestone's id closes the panel, once per run. The reset drops
        // this subscription, so each Setup makes it anew.
        milestones.CurrentMilestone.Select(milestone => milestone.Id).RegisterIncrease().SubscribeBlindOnce(() => Close()).AddTo(panelOpenLifecycle);
        milestones.CurrentMilestone.Subscribe(milestone =>
        {
            if (milestone == Milestone.None)
            {
                View.ProgressSlider.Value = 1;
                View.MilestoneId.Text = $"{milestoneData.StageMilestonesCount}";
                View.ProgressSlider.Text = LocalizationService.Localize("Label.Maxed");
            }
            else
            {
                var (start, end) = milestone.RequirementRange;
                View.MilestoneId.Text = $"{milestone.Id + 1}";
                // CompletedAmount counts from the start of the range, so the text adds the start
                // and the bar does not. With a range of 100 to 300, a Length of 200 and 50
                // completed, it reads 150 / 300 and stands at 0.25.
                View.ProgressSlider.Text = $"{InLineSprite.Event_WildWest_Cash}{Numbers.Minified(milestone.CompletedAmount + start)} / {Numbers.Minified(end)}";
                View.ProgressSlider.Value = milestone.Length > 0 ? (float)Math.Clamp(milestone.CompletedAmount / milestone.Length, 0, 1) : 1;
            }
        }).AddTo(panelOpenLifecycle);
        next?.Destroy();
        // Stays null when no milestone is left, its data is not found or its reward list is empty;
        // the slot is then hidden.
        next = milestones.CurrentMilestone.Value != Milestone.None && milestoneData.TryGetMilestoneData(milestones.CurrentMilestone.Value.Id, out var data)
            && data.RewardItems is [var reward, ..]
                ? gameItems.Create(new(reward) { ClaimState = StateOf(milestones.CurrentMilestone.Value.Id) }, panelOpenLifecycle) : null;
        View.NextRewardView.Active = next is not null;
        if (next is null) return;
        next.Anchor = Anchor.Fill;
        View.NextRewardView.Add(next);
    }

    /// <returns>Those that were taken a moment ago.</returns>
    List<GameItemView> SetupRewards(int justTaken)
    {
        var (all, perRow) = (milestoneData.MilestoneData.Value, View.MilestoneRewardsParent.Columns);
        List<GameItemView> taken = [];
        // Rounds up, so that a row that is only partly filled counts too: 11 prizes at 5 per row
        // give (11 + 4) / 5 = 3.
        View.Rows = (all.Count + perRow - 1) / perRow;
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].RewardItems is not [var reward, ..]) continue;
            var id = all[i].MilestoneId;
            var state = StateOf(id);
            var view = prizeViews.Spawn(panelOpenLifecycle, View.MilestoneRewardsParent);
            var prize = gameItems.Create(new(reward) { ClaimState = state }, panelOpenLifecycle);
            // No string after the last prize or at the end of a row: at 5 per row, index 4 gives 5
            // % 5 = 0 and has none.
            view.HasDots = i < all.Count - 1 && (i + 1) % perRow != 0;
            view.Show(id + 1, prize, state, isNextReached: milestones.HighestCompletedMilestoneId > id);
            view.ClaimRewardsButton.OnClickAsObservable().Subscribe(() =>
            {
                // Whichever tile is tapped, all pending rewards are granted; the tile's own reward
                // matters only for the banner.
                if (milestones.HasUnclaimedRewards.Value) ClaimRewards();
                else feedbackBanner.ShowBanner(texts.GetRewardName(reward));
            }).AddTo(panelOpenLifecycle);
            // On a plain opening justTaken is the highest claimed id, so nothing qualifies and no
            // time is spent waiting. If a claim moves that id from 2 to 4, the tiles 3 and 4 are
            // collected.
            if (state == GameItemClaimState.Claimed && id > justTaken) taken.Add(prize);
        }
        return taken;
    }

    /// <summary>An event that a wrong clock has ended begins anew with prizes that are taken already.</summary>
    GameItemClaimState StateOf(int milestone) =>
        milestones.HighestClaimedMilestoneId >= milestone ? GameItemClaimState.Claimed
        : milestones.HighestCompletedMilestoneId >= milestone ? GameItemClaimState.Claimable : GameItemClaimState.Default;

    void ScrollToCurrent()
    {
        var current = milestones.CurrentMilestone.Value;
        // Here rows is the index of the last row, not their count. With 11 milestones at 5 per row
        // it is 2, and id 7 lies in row 1, which gives a share of 0.5. A single row gives 1 and
        // avoids a division by zero.
        var (perRow, rows) = (View.MilestoneRewardsParent.Columns, (milestoneData.StageMilestonesCount - 1) / View.MilestoneRewardsParent.Columns);
        var share = current == Milestone.None || rows <= 0 ? 1 : Math.Clamp((float)(current.Id / perRow) / rows, 0, 1);
        View.RewardsScrollRect.Offset = share * View.RewardsScrollRect.MaxOffset;
    }

    void ClaimRewards()
    {
        // Has to be read before the grant moves it, or Setup could not tell which prizes are new.
        var before = milestones.HighestClaimedMilestoneId;
        milestones.GrantAllPendingRewards();
        panelOpenLifecycle.Reset();
        Setup(before).Forget();
    }

    void SetPlayerCanAct(bool value)
    {
        userInput.SetIsEnabled(value);
        backButton.SetIsEnabled(value);
    }
}
