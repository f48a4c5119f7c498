/*
 * Fills the task panel while it is open and binds each task to its row. Opening subscribes to the
 * season's state, the timers, resets and task events, and builds the rows; a reset builds them
 * again, while a change in a task only updates its row. The item controller writes a task's values
 * into its view and passes taps on to the model, whose collected flags then start the row's
 * animations. Closing resets both lifecycles and removes the rows, so each opening subscribes and
 * sorts afresh.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>What is done comes first; the order then stays until the panel is opened again.</summary>
public sealed class SeasonPassTaskPanelController : PanelController<SeasonPassTaskPanelView>
{
    const int TimeUnits = 2;

    readonly SeasonTheme theme;
    readonly ISeasonPassTaskCollectionModel tasks;
    readonly ISeasonPassTaskResetModel reset;
    readonly SeasonPassEventBus eventBus;
    readonly IParticlesEffectModel particles;
    readonly ISeasonPassModel season;
    /// <summary>
    /// The first lasts from opening to closing. The second holds only the countdown inside the
    /// completion text, which has to stop at each new check while the panel stays open.
    /// </summary>
    readonly ICustomLifecycle panelOpenLifecycle, taskCompletionLifecycle;

    public SeasonPassTaskPanelController(
        IViewFactory<SeasonPassTaskPanelView> views, IPanelControllerDependenciesProvider dependencies, SeasonTheme theme, ISeasonPassModel season,
        ISeasonPassTaskCollectionModel tasks, ISeasonPassTaskResetModel reset, SeasonPassEventBus eventBus, IParticlesEffectModel particles)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        (this.theme, this.season, this.tasks, this.reset, this.eventBus, this.particles) = (theme, season, tasks, reset, eventBus, particles);
        panelOpenLifecycle = CustomLifecycle.Create(Disposer);
        taskCompletionLifecycle = CustomLifecycle.Create(Disposer);
    }

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        // Compared by order, so each state that ranks above Expired closes the panel, too.
        season.State.Where(state => state >= Remote.EventState.Expired).SubscribeBlind(() => Close()).AddTo(panelOpenLifecycle);
        // Switch lets go of the old countdown when TimerRunning changes; otherwise both would
        // write to the same label. While the timer runs it shows the time until the reset, else
        // the time until the season ends.
        reset.TimerRunning.Select(hasTomorrow => hasTomorrow ? reset.SecondsLeft : season.EndsInTime).Switch()
            .Subscribe(seconds => View.TaskRefreshTimerText.Time = LocalizationService.TimeLeft(seconds, TimeUnits)).AddTo(panelOpenLifecycle);
        reset.OnResetTasks.Subscribe(ShowTasks).AddTo(panelOpenLifecycle);
        ShowTasks();
        // The start value brings a first check without any event. Several tasks that change in one
        // frame lead to a single check once a frame has passed.
        eventBus.OnEvent.Where(what => what == SeasonPassEvent.TaskStateChanged).StartWith(SeasonPassEvent.TaskStateChanged).ThrottleFrame(1)
            .SubscribeBlind(CheckCompletion).AddTo(panelOpenLifecycle);
    }

    protected override void OnClose()
    {
        panelOpenLifecycle.Reset();
        taskCompletionLifecycle.Reset();
        View.TaskItemContainer.Children.Clear();
    }

    void ShowTasks()
    {
        // Null makes the list visible again, which has to happen before KeepHeight measures the
        // frame below.
        View.TaskCompletionText = null;
        View.TaskItemContainer.Children.Clear();
        // A task goes missing only if it was collected on both days; one of the two keeps its row.
        // False sorts before true, hence the negation to put completed tasks first, and within
        // each group the model's order stays.
        foreach (var task in tasks.Tasks.Where(task => !(task.HasCollectedOnCurrentDay.Value && task.HasCollectedOnPreviousDay.Value))
            .OrderBy(task => !task.RequirementModel.IsCompleted.Value))
            new SeasonPassTaskItemComponentController(View.TaskItemContainer.Add(new SeasonPassTaskItemComponentView(theme)), task, particles).SetUp();
        View.KeepHeight();
    }

    void CheckCompletion()
    {
        // Comes before the cases, or a countdown from an earlier check would write its text over
        // the null and hide the list again.
        taskCompletionLifecycle.Reset();
        // One uncollected task is enough to show the list. With no tasks at all Any is false, so
        // one of the completion texts appears. The last case sets its text again only when the
        // formatted time differs.
        if (tasks.Tasks.Any(task => !task.HasCollectedOnCurrentDay.Value)) View.TaskCompletionText = null;
        else if (!reset.TimerRunning.Value) View.TaskCompletionText = LocalizationService.Localize("Panel.SeasonPass.Tasks.LastDay");
        else
            reset.SecondsLeft.Select(seconds => LocalizationService.TimeLeft(seconds, TimeUnits)).DistinctUntilChanged()
                .Subscribe(time => View.TaskCompletionText = LocalizationService.Localize("Panel.SeasonPass.Tasks.AllComplet", time))
                    .AddTo(taskCompletionLifecycle);
    }
}

public sealed class SeasonPassTaskItemComponentController(
    SeasonPassTaskItemComponentView view, ITaskModel task, IParticlesEffectModel particles)
{
    public void SetUp()
    {
        var (lifetime, requirement) = (view.Lifetime, task.RequirementModel);
        view.Description = requirement.DescriptionText;
        view.PointAmount = Numbers.Minified(task.ProgressPointsReward);
        // Each new Current refreshes everything that hangs on progress; the other values are read
        // at that moment. The buttons exclude each other: a completed task shows Collect, an open
        // one shows Go if it can be focused, and otherwise neither.
        requirement.Current.Subscribe(current =>
        {
            view.Progress = requirement.Progress.Value;
            view.CurrentProgress = requirement.ShouldShowProgress || requirement.IsCompleted.Value ? SeasonTexts.ProgressOf(requirement) : "";
            view.CollectButton.Active = requirement.IsCompleted.Value;
            view.GoButton.Active = !requirement.IsCompleted.Value && requirement.CanFocus;
        }).AddTo(lifetime);
        view.CollectButton.OnClickAsObservable().Subscribe(Collect).AddTo(lifetime);
        view.GoButton.OnClickAsObservable().Subscribe(requirement.Focus).AddTo(lifetime);
        task.HasCollectedOnPreviousDay.IfSwitchedToTrue().SubscribeBlind(view.CompleteAnim.PlayAnimation).AddTo(lifetime);
        // Needs both flags: the previous day alone plays the punch above and leaves the row in
        // place.
        task.HasCollectedOnCurrentDay.CombineUsingAnd(task.HasCollectedOnPreviousDay).IfSwitchedToTrue()
            .SubscribeBlind(view.HideLeavingBehindAGapWithAnimation).AddTo(lifetime);
    }

    void Collect()
    {
        if (!task.RequirementModel.IsCompleted.Value) return;
        // Set before collecting, since collecting can hide the row and with it the button whose
        // place is taken here.
        particles.PushParticlesOriginOverride(ParticleType.SeasonPassPoints, ScreenAnchor.Of(view.CollectButton));
        task.TryCollectTask();
    }
}

static class SeasonTexts
{
    /// <summary>
    /// With 3 of 5 done this gives "3 / 5"; once completed, the numbers give way to a word.
    /// </summary>
    public static string ProgressOf(ITaskRequirementModel requirement) => requirement.IsCompleted.Value
        ? LocalizationService.Localize("Label.Completed")
        : $"{Numbers.Minified(requirement.Current.Value)} / {Numbers.Minified(requirement.Required.Value)}";
}
