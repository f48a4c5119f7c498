/*
 * Connects the season to the HUD: a button that opens its panel, badges that mark something to
 * collect, and a toaster that shows a task getting on. The three classes do not call each other.
 * The button and the badges meet in the notification hub, where SeasonPassNotificationModel
 * publishes what the button's badge view is set up to show, and clicks and claims travel over the
 * SeasonPassEventBus. Each class subscribes in Initialize and ties what it starts to its disposer.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The way to the season, on the HUD from its first day until it is closed.</summary>
public sealed class OpenSeasonPassHudButtonController(
    MainHudView hud, ISeasonPassFeatureModel feature, IFeatureUnlockCollectionModel features, INotificationBadgesHubModel badges, SeasonPassEventBus eventBus,
    IPanelManagementService panels, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        var lifecycle = CustomLifecycle.Create(disposer);
        // While the feature is locked, Where empties the optional, so a locked feature and a
        // missing season are handled alike: no button.
        features[FeatureId.SeasonPass].IsUnlocked.CombineLatest(feature.Current, (isUnlocked, current) => current.Where(_ => isUnlocked))
            .Subscribe(current =>
            {
                // Must come before Show. It ends the former season's button and subscriptions,
                // which would otherwise pile up with each change.
                lifecycle.Reset();
                current.IfPresent(season => Show(season, lifecycle));
            }).AddTo(disposer);
        // Tied to the controller's own disposer and not to the season's lifecycle, so it goes on
        // when the season changes.
        panels.IsNoOpenPanelContainedBy(typeof(SeasonPassPanelView)).Subscribe(isShown => hud.Active = isShown).AddTo(disposer);
    }

    /// <summary>
    /// All that is made here hangs on the lifecycle of this one season, the button included.
    /// </summary>
    void Show(ISeasonPassModel season, IDisposer lifecycle)
    {
        var button = new OpenSeasonPassHudButtonView(SeasonTheme.Of(season), badges);
        hud.Places.Children.Insert(0, button);
        button.AddTo(lifecycle);
        button.OnClickAsObservable().Subscribe(() => eventBus.Publish(SeasonPassEvent.OpenSeasonPassPanel)).AddTo(lifecycle);
        season.State.Subscribe(state =>
        {
            // The button starts out inactive and appears with the first state that is neither
            // Inactive nor Announced. An expired season keeps its button, with the text for ended.
            button.Active = state is not (EventState.Inactive or EventState.Announced);
            button.HasEnded = state == EventState.Expired;
        }).AddTo(lifecycle);
    }
}

/// <summary>Marks the way while a prize can be taken or a task be collected.</summary>
public sealed class SeasonPassNotificationModel(
    SeasonPassEventBus eventBus, INotificationBadgesHubModel badges, ISeasonPassModel season, ISeasonPassTaskCollectionModel tasks, IDisposer disposer)
    : IInitializable
{
    public void Initialize()
    {
        var progress = season.ProgressModel;
        // A claim, a cheat reset, a newly completed level or a bought pass can each change the
        // answer. ThrottleFrame gathers what comes close together into one check. Level ids start
        // at zero, hence the plus one: with 6 as the last completed level, the first seven levels
        // are looked at.
        eventBus.OnEvent.Select(what => what is SeasonPassEvent.RewardClaimed or SeasonPassEvent.RewardsResetByCheat).IfTrue()
            .MergeAsUnit(progress.LastCompletedLevelId).MergeAsUnit(progress.HasPremiumPass).MergeAsUnit(progress.HasUltimatePass)
            .ThrottleFrame(1).Subscribe(() => Mark(NotificationBadgeType.SeasonPassRewardClaimable,
                progress.LevelModels.Take(progress.LastCompletedLevelId.Value + 1).Any(level => !level.HasClaimedAllRewards.Value))).AddTo(disposer);
        // StartWith brings a first check without waiting for an event, so tasks completed earlier
        // are marked too.
        eventBus.OnEvent.Where(what => what == SeasonPassEvent.TaskCompletionChanged).StartWith(SeasonPassEvent.TaskCompletionChanged).ThrottleFrame(1)
            .SubscribeBlind(() => Mark(NotificationBadgeType.SeasonPassTaskClaimable, tasks.Tasks.Any(task => task.RequirementModel.IsCompleted.Value)))
            .AddTo(disposer);
        // Both marks are taken back at the end, since the hub is handed in from outside and would
        // keep them after the season is gone.
        disposer.OnDisposal(() =>
        {
            badges.Consume(NotificationBadgeType.SeasonPassRewardClaimable);
            badges.Consume(NotificationBadgeType.SeasonPassTaskClaimable);
        });
    }

    void Mark(NotificationBadgeType badge, bool isOn)
    {
        if (isOn) badges.Publish(badge);
        else badges.Consume(badge);
    }
}

/// <summary>Shows where one plays that a task gets on. One at a time; it stays while that one gets on.</summary>
public sealed class SeasonPassToasterController(
    SeasonPassToasterView view, UiTree tree, ISeasonPassTaskCollectionModel tasks, ICountdownTimerFactory timers, ILevelIdProvider level, IDisposer disposer)
    : IInitializable
{
    /// <summary>
    /// The seconds run anew with each report of the shown task. The other two are vertical
    /// positions, one for city levels and one for the rest.
    /// </summary>
    const float VisibilityInSeconds = 3, OverYard = 1010, OverCity = 430;

    /// <summary>
    /// The task on show, or null while the toaster is free. Set by the first report and cleared
    /// when the timer expires.
    /// </summary>
    ITaskModel? current;

    public void Initialize()
    {
        (view.Anchor, view.Position, view.Active) = (Anchor.TopRight, new(0, level.Id.IsCityLevel() ? OverCity : OverYard), false);
        tree[UiLayer.Hud].Add(view).AddTo(disposer);
        var timer = timers.Create(TimeBaseType.RealTime, disposer);
        // Clearing the task first frees the toaster, so the next report, of whatever task, counts
        // as new and slides it in again.
        timer.OnExpire.Subscribe(() =>
        {
            current = null;
            view.SlideOut();
        }).AddTo(disposer);
        // Reports of other tasks are dropped while one is shown, not queued. If A is on show, a
        // report of B is lost, while another of A moves the bar and starts the three seconds
        // again.
        tasks.OnShowToaster.Where(task => current is null || current == task).Subscribe(task =>
        {
            var isNew = current is null;
            if (isNew)
            {
                current = task;
                view.DescriptionText = task.RequirementModel.DescriptionText;
                view.RewardAmountText = Numbers.Minified(task.ProgressPointsReward);
                view.SlideIn();
            }
            view.ProgressText = SeasonTexts.ProgressOf(task.RequirementModel);
            // The first value is set at once, as there is no earlier one of this task to move
            // from; later ones are animated.
            view.SetProgress(task.RequirementModel.Progress.Value, animated: !isNew);
            timer.StartFromNow(VisibilityInSeconds);
        }).AddTo(disposer);
    }
}
