/*
 * Ends an event as one awaited sequence. Run turns away stages it can't close and a second call
 * for an event id still in hand; Close then waits for a quiet moment, pauses a yard the player
 * stands in, announces the end if he took part, and hands over to PayAndLeadHome. There the payout
 * comes before the stage switch and the cleanup, because the cleanup deletes what the yard has
 * saved. Waits end through the shared token, and the finally blocks give back the pause, the input
 * and the running id whatever fails.
 */
using System.Numerics;
using Dazidiro.Economy;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Events;

public interface IEventDazidiroCompletionFlow
{
    /// <summary>Does nothing while the same event is being closed already.</summary>
    Task Run(IEventDazidiroModel eventDazidiroModel);
}

/// <summary>Closes an event with the player: says so, pays what he reached, brings him home and clears the yard away.</summary>
public sealed class EventDazidiroCompletionFlow(
    IStageCollectionModel stages, IStageStateCollectionPersistence stageStates, StagesConfig stagesConfig, IUserInputModel userInput,
    IBackButtonService backButton, IPanelManagementService panels, ILoadingScreenModel loadingScreen, IStageSwitchModel stageSwitch,
    IGameCameraController camera, IEntityRunnerPausingService pausing, IRewardFeedbackModel rewardFeedback, ITutorialResolver tutorials,
    ILevelManagementService levels, ICrossContextMessageScheduler messages, EventPayout payout, EventYardCleanup cleanup, ILogger logger,
    IDisposer disposer)
    : IEventDazidiroCompletionFlow
{
    /// <summary>Another panel may take its place as soon as it opens. What was won is paid even if it is never seen.</summary>
    const int MostAnnouncements = 3;

    /// <summary>
    /// Ids of the events being closed now. An id is added before the first await and removed in a
    /// finally, so a failed run can be tried again.
    /// </summary>
    readonly HashSet<string> running = [];

    /// <summary>The player may take another of his games in the middle of it. That one closes the event itself.</summary>
    readonly CancellationToken end = disposer.CreateCancellationTokenSource().Token;

    public async Task Run(IEventDazidiroModel eventDazidiroModel)
    {
        var stageId = eventDazidiroModel.StageId;
        // Checked before the id is recorded, so that leaving here has nothing to undo.
        if (!ShouldSwitchStage(stageId) || !stagesConfig.TryFindLevelId(stageId, out _))
        {
            logger.Error("Can not complete event junkyard for {0}, levelId can not be found.", stageId);
            return;
        }
        var id = eventDazidiroModel.MetaModel.Id;
        if (!running.Add(id)) return;
        try
        {
            await Close(eventDazidiroModel);
        }
        finally
        {
            running.Remove(id);
        }
    }

    static bool ShouldSwitchStage(StageId stageId) => stageId.IsEventDazidiro();

    async Task Close(IEventDazidiroModel over)
    {
        // All three must hold in the same check: the player has control, no tutorial runs and no
        // loading screen is on its way out.
        await Wait.Until(() => userInput.IsEnabled.Value && !tutorials.IsAnyRunning.Value && !loadingScreen.IsOffloading, end);
        // Read once and kept, because the stage changes further down. The finally must release the
        // pause exactly when it was requested here, not according to where the player stands by
        // then.
        var isInside = ShouldSwitchStage(stages.CurrentId.Value);
        if (isInside) pausing.RequestPause(PauseReason.EventDazidiro);
        try
        {
            if (isInside)
            {
                await rewardFeedback.WhenAllShown;
                // The wait above takes no token, so a cancellation during it has to be noticed
                // here, before panels are closed.
                end.ThrowIfCancellationRequested();
                panels.CloseAllPanels();
            }
            if (over.HasParticipatedInEvent) await SayThatItIsOver();
            await PayAndLeadHome(over);
        }
        finally
        {
            if (isInside) pausing.ReleasePause(PauseReason.EventDazidiro);
        }
    }

    async Task PayAndLeadHome(IEventDazidiroModel over)
    {
        using var silence = tutorials.HoldBack(); // at home one may begin at once
        // Input stays off between rewards and during the switch; ShowReward turns it on just while
        // a reward is shown.
        ToggleUserInputAndBackButton(false);
        try
        {
            await payout.TryGrantUnclaimedMilestoneRewards(over.StageId, ShowReward);
            await payout.PayDoneJobs(over.StageId, ShowReward);
            if (ShouldSwitchStage(stages.CurrentId.Value))
                await loadingScreen.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, () => TrySwitchToMainProgressionDazidiroAndCleanup(over));
            else await TrySwitchToMainProgressionDazidiroAndCleanup(over);
            // Reached when nothing above has thrown, so a cancelled or failed ending leaves the
            // flag unset.
            over.MarkEventEndPopupAsSeen();
        }
        finally
        {
            ToggleUserInputAndBackButton(true);
        }
    }

    async Task SayThatItIsOver()
    {
        await Wait.Until(() => levels.CurrentLoadedLevelId.Value.IsDazidiroLevel() && !loadingScreen.IsOffloading, end);
        // If another panel takes over within the frame after opening, the next round waits for
        // that one to close and opens the announcement again, three times at most. An announcement
        // already open skips the loop.
        for (var attempt = 0; attempt < MostAnnouncements && !panels.IsPanelOpen(typeof(EventDazidiroAnnouncementPanelView)); attempt++)
        {
            await WhenNoPanelIsOpen(); // and not through the queue, where a panel of another yard may hold it up for ever
            panels.OpenPanel<EventDazidiroAnnouncementPanelView>();
            await Wait.Frames(1, end);
        }
        // Holds the payout back until the player has closed the announcement.
        await WhenNoPanelIsOpen();
    }

    /// <summary>Whoever waits for the same may have gone first, so look again.</summary>
    async Task WhenNoPanelIsOpen()
    {
        while (panels.IsAnyPanelOpen.Value) await Wait.Until(() => !panels.IsAnyPanelOpen.Value, end);
    }

    /// <summary>
    /// Mirrors the toggling in PayAndLeadHome: input on for the reward, off again afterwards even
    /// if showing it throws.
    /// </summary>
    async Task ShowReward(Func<Task> show)
    {
        ToggleUserInputAndBackButton(true);
        try
        {
            await show();
            end.ThrowIfCancellationRequested();
        }
        finally
        {
            ToggleUserInputAndBackButton(false);
        }
    }

    async Task TrySwitchToMainProgressionDazidiroAndCleanup(IEventDazidiroModel over)
    {
        end.ThrowIfCancellationRequested();
        over.SetEventAsEnded();
        // Asked again, since the rewards were awaited in between and the player may stand
        // elsewhere by now.
        var mustSwitch = ShouldSwitchStage(stages.CurrentId.Value);
        Vector3? overview = null;
        if (mustSwitch)
        {
            // Scheduled ahead of the switch. The callback fills overview, which is read after the
            // cleanup; it stays null when the level has no such place, and the focus is then left
            // out.
            messages.Schedule(MessageContext.Level, CrossContextMessage.Create<IWorldLocationResolver>(places =>
                overview = places.TryGet(WorldLocation.DazidiroOverview, out var point) ? point.Position : null));
            if (!await stageSwitch.SwitchToStage(stageStates.LastStageId.Value, persistAsLastStage: false)) return;
        }
        // Comes after the switch has succeeded, because it unloads the model of the stage that the
        // player was in.
        await cleanup.Run(over.StageId);
        if (!mustSwitch) return;
        if (overview is { } place) await camera.FocusOn(place, CameraZoomLevel.Default, storeZoomBeforeFocus: false);
        await camera.Unfocus(restoreZoomBeforeFocus: false);
    }

    void ToggleUserInputAndBackButton(bool enabled)
    {
        userInput.SetIsEnabled(enabled);
        backButton.SetIsEnabled(enabled);
    }
}
