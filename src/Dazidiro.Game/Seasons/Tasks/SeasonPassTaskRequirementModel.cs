/*
 * Links the saved count of a task to what the player does. The constructor derives Progress and
 * IsCompleted from that count and has a factory make the tracker for the task type, which does the
 * counting. Tracking runs only while the tracking state allows it; each value of that state and
 * each new day go through CountAnew, which drops the old subscriptions before it makes new ones.
 * Changes of completion go out on the event bus.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <summary>What a task asks for, and how far the player is with it.</summary>
public interface ITaskRequirementModel
{
    /// <summary>False where it does not get on, such as in another level.</summary>
    bool ShouldShowProgress { get; }

    /// <summary>Whether there is a place where it can be done now.</summary>
    bool CanFocus { get; }
    IReadOnlyReactiveProperty<double> Required { get; }
    IReadOnlyReactiveProperty<double> Current { get; }
    IReadOnlyReactiveProperty<float> Progress { get; }
    IReadOnlyReactiveProperty<bool> IsCompleted { get; }
    string DescriptionText { get; }
    TaskType Type { get; }
    TaskComponent Component { get; }

    /// <summary>Takes the player there.</summary>
    void Focus();

    /// <summary>A new day: whoever is here has come today.</summary>
    void CountAnew();
}

public interface ICheatTaskRequirementModel
{
    void ForceComplete();
    void ForceIncrease();
}

public sealed class SeasonPassTaskRequirementModel : ITaskRequirementModel, ICheatTaskRequirementModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<int, ITaskRequirementPersistence, ITaskRequirementModel, SeasonPassTaskRequirementModel>(factory);

    readonly ITaskRequirementPersistence persistence;
    readonly ITaskRequirementTrackingModel tracking;
    /// <summary>
    /// Owns the present subscriptions of the tracker, so that they can end without ending the
    /// model.
    /// </summary>
    readonly ICustomLifecycle progressLifecycle;
    bool canTrack;

    public SeasonPassTaskRequirementModel(
        int seasonPassId, ITaskRequirementPersistence persistence, ISeasonPassDataProvider data, ITaskRequirementTrackingFactory trackers,
        ISeasonPassTaskTrackingStateModel trackingState, SeasonPassEventBus eventBus, IDisposer disposer)
    {
        // Set first, because Current reads through it and the lines below build on Current.
        this.persistence = persistence;
        (Type, Component, var required, _) = data.GetTaskData(seasonPassId, persistence.Id);
        Required = new ReactiveProperty<double>(required).AddTo(disposer);
        // Not capped here: 8 of 5 gives 1.6.
        Progress = Current.Select(current => (float)(current / required)).ToReactiveProperty().AddTo(disposer);
        IsCompleted = Current.Select(current => current >= required).ToReactiveProperty().AddTo(disposer);

        // While yesterday's waits to be collected, today's goes on.
        var most = IsCompleted.Value && !persistence.HasCollectedOnPreviousDay.Value ? 2 * required : required;
        // With 5 required, a finished task that yesterday left uncollected makes this 10;
        // otherwise it is 5.
        tracking = trackers.Create(persistence, Type, new(Type, Component, most));
        // Must exist, like the tracker, before the subscription below, whose first value can come
        // at once and calls CountAnew.
        progressLifecycle = CustomLifecycle.Create(disposer);
        trackingState.CanTrackProgress.Subscribe(value =>
        {
            canTrack = value;
            CountAnew();
        }).AddTo(disposer);
        // Skip(1) drops the state that is there on subscribing, so that only changes are
        // published.
        IsCompleted.Skip(1).SubscribeBlind(() => eventBus.Publish(SeasonPassEvent.TaskCompletionChanged)).AddTo(disposer);
    }

    public bool ShouldShowProgress => tracking.ShouldShowProgress;
    public bool CanFocus => tracking.CanFocus;
    public IReadOnlyReactiveProperty<double> Required { get; }
    public IReadOnlyReactiveProperty<double> Current => persistence.Current;
    public IReadOnlyReactiveProperty<float> Progress { get; }
    public IReadOnlyReactiveProperty<bool> IsCompleted { get; }
    /// <summary>
    /// Names the plain amount, even when the tracker was given twice as much.
    /// </summary>
    public string DescriptionText => tracking.GetDescription(Required.Value);
    public TaskType Type { get; }
    public TaskComponent Component { get; }

    public void Focus() => tracking.Focus();

    public void CountAnew()
    {
        // Without this a second start would count each event twice. If tracking is off, the
        // tracker stays stopped.
        progressLifecycle.Reset();
        if (canTrack) tracking.StartTrackingProgress(progressLifecycle);
    }

    /// <summary>
    /// Writes the count directly, past the tracker; a higher count drops to the required amount.
    /// </summary>
    public void ForceComplete() => persistence.Current.Value = Required.Value;
    public void ForceIncrease() => persistence.Current.Value++;
}
