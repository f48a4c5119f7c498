/*
 * Fills the milestone panel at each opening with the row of tiles, the prizes just won and those
 * of the next milestone. OnOpen runs SetupAsync on a token from the open lifecycle, to which the
 * spawned tiles belong too, and OnClose resets that lifecycle so that the next opening builds them
 * anew. The preview and the celebrating view share this code and differ through ShowsWon,
 * AutoClose and PlayAnimation.
 */
using Dazidiro.Balance;
using Dazidiro.Frame;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Shows the milestones of the junkyard as they are when it opens. Until everything has been shown the player waits.</summary>
public sealed class MilestoneRewardPanelController<TView>(
    IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, IGameItemContainerFactory gameItemContainerFactory,
    IViewPool<MilestoneRewardItemView> rewardItemViewPool, IMilestoneModel milestoneModel, IMilestoneDataProvider milestoneDataProvider,
    IUserInputModel userInputModel, IBackButtonService backButtonService, ICurrentStage currentStage, StagesConfig stagesConfig,
    IDazidiroMapSettingsProvider mapSettings)
    : PanelController<TView>(views, dependencies, OpenPanelType.CloseAll, isViewFullScreen: false) where TView : MilestoneRewardPanelView
{
    readonly ICustomLifecycle panelOpenLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    protected override void InitializeView()
    {
        // The stage is read when the view is set up, not at each opening. The next stage is looked
        // up only if there is one; otherwise the picture at the end of the row stays hidden.
        var stage = currentStage.CurrentId.Value;
        View.FinalDazidiroRewardItem.Active = stagesConfig.HasNextStage(stage);
        if (View.FinalDazidiroRewardItem.Active) View.FinalDazidiroRewardItem.Key = mapSettings.Get(stagesConfig.GetNextStage(stage).StageId).DazidiroImage;
    }

    protected override void OnOpen() => SetupAsync(panelOpenLifecycle.CreateCancellationTokenSource().Token).Forget();

    protected override void OnClose() => panelOpenLifecycle.Reset();

    async Task SetupAsync(CancellationToken token)
    {
        SetPlayerCanAct(false);
        try
        {
            var completed = SetupProgressionInBottom();
            SetupTopMilestoneRewards();
            if (completed is not null) View.ProgressionItemsScrollRect.Offset = View.ProgressionItemsScrollRect.OffsetOf(completed);
            await View.PlayAnimation(completed, token);
        }
        finally
        {
            // Stands in a finally because an exception or a cancelled animation would otherwise
            // leave input and back button switched off.
            SetPlayerCanAct(true);
        }
        if (View.AutoClose) Close();
    }

    /// <summary>The tile of the milestone that was reached last.</summary>
    GameItemView? SetupProgressionInBottom()
    {
        GameItemView? last = null;
        foreach (var milestone in milestoneDataProvider.MilestoneData.Value)
        {
            // A milestone without rewards gets no tile, and of several rewards only the first is
            // shown. If the one reached last has none, the result is null and the row is not
            // scrolled.
            if (milestone.RewardItems is not [var reward, ..]) continue;
            var isCompleted = milestone.MilestoneId <= milestoneModel.HighestCompletedMilestoneId;
            var item = rewardItemViewPool.Spawn(panelOpenLifecycle, View.ProgressionRewardParent);
            item.Number = milestone.MilestoneId + 1;
            var tile = gameItemContainerFactory.Create(new(reward) { ClaimState = isCompleted ? GameItemClaimState.Claimed : GameItemClaimState.Default },
                panelOpenLifecycle);
            item.GameItemContainer.Add(tile);
            if (milestone.MilestoneId == milestoneModel.HighestCompletedMilestoneId) last = tile;
        }
        return last;
    }

    /// <summary>
    /// Shown numbers are the id plus 1. With 2 as the highest claimed id and 4 as the highest
    /// completed, the won prizes are those of 3 and 4, the heading says 5, and the next milestone
    /// is id 5, shown as 6.
    /// </summary>
    void SetupTopMilestoneRewards()
    {
        View.WonText.Text = LocalizationService.Localize("Panel.Milestones.Number", milestoneModel.HighestCompletedMilestoneId + 1);
        if (View.ShowsWon)
            for (var id = milestoneModel.HighestClaimedMilestoneId + 1; id <= milestoneModel.HighestCompletedMilestoneId; id++)
                if (milestoneDataProvider.TryGetMilestoneData(id, out var won))
                    gameItemContainerFactory.Create(won.RewardItems, View.WonRewardContainer, panelOpenLifecycle);
        var hasNext = milestoneDataProvider.TryGetMilestoneData(milestoneModel.HighestCompletedMilestoneId + 1, out var next);
        View.Next = hasNext ? next!.MilestoneId + 1 : null;
        if (next is not null) gameItemContainerFactory.Create(next.RewardItems, View.MilestoneRewardContainer, panelOpenLifecycle);
    }

    void SetPlayerCanAct(bool value)
    {
        userInputModel.SetIsEnabled(value);
        backButtonService.SetIsEnabled(value);
    }
}
