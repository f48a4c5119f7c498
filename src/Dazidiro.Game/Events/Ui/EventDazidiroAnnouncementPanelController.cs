/*
 * Fills the announcement panel for the first current event and keeps it up to date while the event
 * changes state. OnOpen starts Setup, which subscribes to the state, wires the enter button and
 * loads picture and prizes. Two lifetimes are nested: openLifecycle holds all that belongs to the
 * event shown, stateLifecycle only what belongs to its present state. After closing, the content
 * is kept for a short time, so that opening the same event again needs no new setup.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Announces the event of the moment, lets the player in, and says when it is over.</summary>
public sealed class EventDazidiroAnnouncementPanelController(
    IViewFactory<EventDazidiroAnnouncementPanelView> views, IPanelControllerDependenciesProvider dependencies, IEventDazidiroFeatureModel feature,
    EventYardEntrance entrance, IStageBalanceService stageBalances, IMilestoneCollectionPersistence milestones, IGameItemData gameItemData,
    IGameItemContainerFactory gameItems,
    [Id(EventDazidiroMilestoneRewardViewType.WithBottomNumber)] IViewPool<EventDazidiroMilestoneRewardView> prizeViews,
    IFeatureUnlockCollectionModel features, ITutorialCollectionPersistence tutorials, IGameItemLocalizationResolver texts,
    IFeedbackBannerModel feedbackBanner, ILogger logger)
    : PanelController<EventDazidiroAnnouncementPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    const float KeptSeconds = 10, FadeSeconds = 0.3f;
    const int TimeUnits = 2;

    /// <summary>
    /// Reset starts a countdown of KeptSeconds before the content is let go; ResetImmediately skips
    /// it.
    /// </summary>
    readonly CountdownLifecycle openLifecycle = new(KeptSeconds, MainThread.UnscaledScheduler, dependencies.Disposer);
    readonly ICustomLifecycle stateLifecycle = CustomLifecycle.Create(dependencies.Disposer);
    /// <summary>
    /// The event that the content in openLifecycle was made for. It only means something while that
    /// lifecycle is not reset.
    /// </summary>
    IEventDazidiroModel? shown;

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        if (feature.Current.Value.FirstOrDefault() is not { } current)
        {
            logger.Info("Can not open event junkyard announcement panel. Event model is null."); // it ended while its card waited for its turn
            Close(skipTransition: true);
            return;
        }
        View.Clap();
        // Needed here as well as in ShowState: when kept content is shown again, its state
        // subscription does not fire anew.
        MarkAsSeen(current);
        if (!openLifecycle.IsReset)
        {
            if (current == shown)
            {
                openLifecycle.CancelCountdown();
                return;
            }
            // Another event has taken over within the countdown. The old subscriptions must end
            // now, or both events would write into the same view.
            openLifecycle.ResetImmediately();
        }
        // Ties the inner lifetime to the outer one, so that countdown texts stop together with the
        // event's other subscriptions.
        openLifecycle.OnDisposal(stateLifecycle.Reset);
        shown = current;
        Setup(current).Forget();
    }

    /// <summary>What is opened again soon is as it was.</summary>
    protected override void OnClose() => openLifecycle.Reset();

    async Task Setup(IEventDazidiroModel current)
    {
        // An event that ends without the player is gone before its last state is told to everybody.
        var gone = feature.Current.Where(now => !now.Contains(current)).Select(_ => EventState.Expired);
        // Done is shown as Expired, and so is an event that vanishes from the current ones.
        // DistinctUntilChanged keeps Done followed by vanishing from building the same state
        // twice.
        current.State.Select(state => state == EventState.Done ? EventState.Expired : state).Merge(gone).DistinctUntilChanged()
            .Subscribe(state => ShowState(current, state)).AddTo(openLifecycle);
        // Drop ignores further taps while the first is still entering the event.
        View.EnterButton.OnClickAsObservable().SubscribeAwait((_, _) => entrance.EnterEventDazidiro(current), AwaitOperation.Drop).AddTo(openLifecycle);
        // Prizes stay invisible until both the picture and the prizes are ready, then fade in
        // together.
        View.Prizes.Alpha = 0;
        await Task.WhenAll(current.DazidiroMetaModel.KeyArtImage.GetAsync(View.KeyArt, openLifecycle), ShowPrizes(current));
        await View.Prizes.FadeTo(1, FadeSeconds).Unscaled();
    }

    void ShowState(IEventDazidiroModel current, EventState state)
    {
        // Returns before the reset, so the texts and subscriptions of the state before stay as
        // they are.
        if (state == EventState.Inactive) return;
        // Has to come before the cases below, which add their subscriptions to this lifecycle.
        // Otherwise "starts in" and "ends in" would take turns writing the same timer.
        stateLifecycle.Reset();
        var isOpen = state is EventState.Running or EventState.Active;
        View.EnterButton.Active = isOpen;
        switch (state)
        {
            case EventState.Announced:
                View.BottomText.SetText(() => LocalizationService.Localize("Panel.Event.Announcement.StartingSoon"));
                ShowTime(current.MetaModel.StartsInSeconds, "Label.StartsIn");
                break;
            case EventState.Running or EventState.Active:
                // The full description needs both the managers feature unlocked and its tutorial
                // completed; it switches over live if that happens while the panel is open.
                features[FeatureId.Managers].IsUnlocked.CombineUsingAnd(tutorials[TutorialId.Managers].IsCompleted).Subscribe(hasManagers =>
                    View.BottomText.SetText(() => LocalizationService.Localize($"Panel.Event.Announcement.{(hasManagers ? "Description" : "Locked")}")))
                    .AddTo(stateLifecycle);
                ShowTime(current.MetaModel.EndsInSeconds, "Label.EndsIn");
                MarkAsSeen(current);
                break;
            case EventState.Expired:
                // Milestones count from 0, so 0 is already a win.
                var hasWon = milestones.GetOrAdd(current.StageId).HighestCompletedMilestoneId.Value >= 0;
                View.BottomText.SetText(() =>
                    LocalizationService.Localize(hasWon ? "Panel.Event.Announcement.Ended" : "Notification.Reminder.Event.End.Title"));
                View.TimerText.Time = LocalizationService.Localize("Panel.Event.Announcement.EndedShort");
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state), state, null);
        }
    }

    /// <summary>Also if it begins before the player's eyes: then it need not be announced again.</summary>
    void MarkAsSeen(IEventDazidiroModel current)
    {
        // Kept content goes on following the state while the panel is closed. View.Active prevents
        // an event that begins then from counting as seen.
        if (View.Active && current.State.Value is (EventState.Running or EventState.Active)) current.MarkEventStartPopupAsSeen();
    }

    void ShowTime(IObservable<double> seconds, string term) => seconds.Subscribe(left =>
        View.TimerText.Time = LocalizationService.Localize(term, LocalizationService.TimeLeft(left, TimeUnits)))
        .AddTo(stateLifecycle);

    async Task ShowPrizes(IEventDazidiroModel current)
    {
        var stageId = current.StageId;
        // A missing balance or sheet ends in an empty array, which hides the prize row instead of
        // failing.
        var sheet = (await stageBalances.GetStageBalance(stageId))?.AdditionalSheets.OfType<EventMilestonesSheet>().FirstOrDefault();
        var rows = sheet?.Rows.Where(row => row.DazidiroId == (int)stageId).ToArray() ?? [];
        View.Prizes.Active = rows.Length > 0;
        var record = milestones.GetOrAdd(stageId);
        var (completed, claimed) = current.HasParticipatedInEvent ? (record.HighestCompletedMilestoneId.Value, record.HighestClaimedMilestoneId.Value)
            : (MilestoneSavegame.NoneMilestoneId, current.LastPaidMilestone); // the yard may still be another event's
        // With 5 rows and milestone 2 completed the bar stands at 2 / 4 = 0.5. Max avoids dividing
        // by zero for a single row, and Clamp turns a negative "none" into 0.
        View.Prizes.ProgressSlider.Value = Math.Clamp(completed / MathF.Max(1, rows.Length - 1), 0, 1);
        for (var i = 0; i < rows.Length; i++)
        {
            // Claimed is asked first, so a paid milestone counts even if none is recorded as
            // completed. With completed 3 and claimed 1, rows 0 and 1 are claimed, 2 and 3
            // claimable, the rest default.
            var state = claimed >= i ? GameItemClaimState.Claimed : completed >= i ? GameItemClaimState.Claimable : GameItemClaimState.Default;
            var prize = prizeViews.Spawn(openLifecycle, View.Prizes.MilestoneParent);
            var reward = gameItemData.CreateRewardItem(rows[i].RewardId1, rows[i].RewardAmount1);
            prize.Show(i + 1, gameItems.Create(new(reward) { ClaimState = state }, openLifecycle), state);
            // Despite the button's name, a tap here claims nothing and only shows the reward's
            // name in a banner.
            prize.ClaimRewardsButton.OnClickAsObservable().Subscribe(() => feedbackBanner.ShowBanner(texts.GetRewardName(reward))).AddTo(openLifecycle);
        }
    }
}
