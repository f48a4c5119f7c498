using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Celebrates a milestone and then pays it. If the game ends in between, it does so at the next start.</summary>
public sealed class MilestonePayout(
    IMilestoneModel milestoneModel, MilestoneRewardPanelController<MilestoneRewardFeedbackPanelView> feedback, IPanelManagementService panels,
    ILoadingScreenModel loadingScreen, ITutorialResolver tutorials, IDialogTriggerMonitoringModel dialogs, IInterstitialAdService commercials,
    IDisposer disposer) : IInitializable
{
    /// <summary>Above them the player still presses the milestone's button, and expects its card at once.</summary>
    static readonly Type[] BelowTheJobs = [typeof(StationUpgradePanelView), typeof(InvestmentPanelView), typeof(WorkerManagementPanel)];

    public void Initialize() => milestoneModel.HasUnclaimedRewards.IfTrue()
        .SubscribeAwait((_, token) => ShowFeedback(token), AwaitOperation.Drop).AddTo(disposer);

    async Task ShowFeedback(CancellationToken token)
    {
        await Wait.Until(() => !loadingScreen.IsOffloading && !tutorials.IsAnyRunning.Value && !dialogs.IsAnyRunning.Value, token);
        if (!milestoneModel.HasUnclaimedRewards.Value) return; // somebody was in a hurry
        if (panels.OpenPanels.All(panel => BelowTheJobs.Contains(panel.ViewType))) feedback.Open();
        else feedback.EnqueueSafe();
        await Wait.Until(() => !panels.IsPanelOpen(typeof(MilestoneRewardFeedbackPanelView)) && !panels.IsAlreadyEnqueued<MilestoneRewardFeedbackPanelView>(),
            token);
        milestoneModel.CompleteAndGrantRewards();
        await commercials.PlayAd(InterstitialAdLocation.OnMilestoneReached);
    }
}
