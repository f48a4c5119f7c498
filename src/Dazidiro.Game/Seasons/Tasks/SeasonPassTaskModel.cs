/*
 * Holds one daily task, from its saved count to its reward. The count is kept in the persistence
 * and judged by the requirement model; the task model collects it and carries it over a change of
 * day. One counter serves two days: while HasCollectedOnPreviousDay is false, the first collection
 * settles yesterday's task and the next one today's. Collecting and resetting both publish
 * TaskStateChanged last, when the saved values are in place.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <summary>A daily task. Whoever collects it gets its points.</summary>
public interface ITaskModel
{
    int Id { get; }
    TaskType TaskType { get; }
    TaskComponent TaskComponent { get; }
    double ProgressPointsReward { get; }
    ITaskRequirementModel RequirementModel { get; }
    IReadOnlyReactiveProperty<bool> HasCollectedOnCurrentDay { get; }

    /// <summary>False while one from yesterday is still open.</summary>
    IReadOnlyReactiveProperty<bool> HasCollectedOnPreviousDay { get; }

    /// <summary>False, and nothing happens, if it is not done.</summary>
    bool TryCollectTask();
}

public interface ICheatSeasonPassTaskModel
{
    void ForceCollect();
    void ForceReset();
}

public sealed class SeasonPassTaskModel : ITaskModel, ICheatSeasonPassTaskModel
{
    public sealed class Factory(CustomFactory factory) : CustomFactory<int, ITaskRequirementPersistence, ITaskModel, SeasonPassTaskModel>(factory);

    readonly ISeasonPassModel season;
    readonly ISeasonPassAnalyticsBus analytics;
    readonly SeasonPassEventBus eventBus;

    public SeasonPassTaskModel(
        int seasonPassId, ITaskRequirementPersistence persistence, ISeasonPassDataProvider data,
        IFactory<int, ITaskRequirementPersistence, ITaskRequirementModel> requirements, ISeasonPassTaskResetModel reset, ISeasonPassModel season,
        ISeasonPassAnalyticsBus analytics, SeasonPassEventBus eventBus, IDisposer disposer)
    {
        (Persistence, this.season, this.analytics, this.eventBus) = (persistence, season, analytics, eventBus);
        (TaskType, TaskComponent, _, ProgressPointsReward) = data.GetTaskData(seasonPassId, persistence.Id);
        RequirementModel = requirements.Create(seasonPassId, persistence);
        // Only resets raised after this are heard, so the model must exist before
        // SeasonPassTaskResetModel.Initialize looks up the day.
        reset.OnResetTasks.Subscribe(ResetProgress).AddTo(disposer);
    }

    public ITaskRequirementPersistence Persistence { get; }
    public int Id => Persistence.Id;
    public TaskType TaskType { get; }
    public TaskComponent TaskComponent { get; }
    public double ProgressPointsReward { get; }
    public ITaskRequirementModel RequirementModel { get; }
    public IReadOnlyReactiveProperty<bool> HasCollectedOnCurrentDay => Persistence.HasCollectedOnCurrentDay;
    public IReadOnlyReactiveProperty<bool> HasCollectedOnPreviousDay => Persistence.HasCollectedOnPreviousDay;

    public bool TryCollectTask()
    {
        if (!RequirementModel.IsCompleted.Value) return false;
        // Takes off one portion and leaves the surplus for the other day: with 5 required, 8
        // becomes 3.
        Persistence.ReduceCurrent(RequirementModel.Required.Value);
        season.ProgressModel.AddProgressPoints(ProgressPointsReward);
        analytics.PublishTaskCollectedEconomyTransactionEvent(Id, TaskType);
        (HasCollectedOnPreviousDay.Value ? Persistence.HasCollectedOnCurrentDay : Persistence.HasCollectedOnPreviousDay).Value = true;
        eventBus.Publish(SeasonPassEvent.TaskStateChanged);
        return true;
    }

    /// <summary>
    /// Goes through the usual check, so an unfinished task stays as it is.
    /// </summary>
    public void ForceCollect() => TryCollectTask();
    public void ForceReset() => ResetProgress();

    /// <summary>What was begun and not finished waits one more day, beside the new one.</summary>
    void ResetProgress()
    {
        // Settled means that nothing is carried over: today's was collected, or never begun.
        var isSettled = HasCollectedOnCurrentDay.Value || Persistence.Current.Value == 0;
        Persistence.HasCollectedOnPreviousDay.Value = isSettled;
        Persistence.HasCollectedOnCurrentDay.Value = false;
        // At most one portion goes over: with 5 required, 8 becomes 5 and can be collected as
        // yesterday's, while 3 stays 3 and can still be finished.
        if (isSettled) Persistence.ResetProgress();
        else Persistence.Current.Value = Math.Min(Persistence.Current.Value, RequirementModel.Required.Value);
        // Comes after the count is set, since the login tracker adds its 1 at once and would
        // otherwise lose it in the reset.
        RequirementModel.CountAnew();
        eventBus.Publish(SeasonPassEvent.TaskStateChanged);
    }
}
