using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Seasons;

/// <summary>The tasks of the season that can be done in this level.</summary>
public interface ISeasonPassTaskCollectionModel
{
    IReadOnlyList<ITaskModel> Tasks { get; }

    /// <summary>A task that has just got on.</summary>
    IObservable<ITaskModel> OnShowToaster { get; }
}

public sealed class SeasonPassTaskCollectionModel : ISeasonPassTaskCollectionModel
{
    readonly Subject<ITaskModel> onShowToaster = new();

    public SeasonPassTaskCollectionModel(
        ISeasonPassPersistence season, ISeasonPassDataProvider data, IFactory<int, ITaskRequirementPersistence, ITaskModel> tasks, ILevelIdProvider level,
        ISeasonPassTaskResetModel reset, ILogger logger, IDisposer disposer)
    {
        var seasonPassId = season.MetaPersistence.SeasonPassId;
        List<ITaskModel> known = [];
        foreach (var saved in season.TaskCollectionPersistence.Tasks)
        {
            try
            {
                if (level.Id.IsCityLevel() && data.GetTaskData(seasonPassId, saved.Id) is { TaskType: TaskType.Unlock or TaskType.Login } atHome)
                {
                    reset.OnResetTasks.Subscribe(() => saved.BeginDay(atHome.RequiredAmount)).AddTo(disposer);
                    continue;
                }
                var task = tasks.Create(seasonPassId, saved);
                known.Add(task);
                var requirement = task.RequirementModel;
                requirement.Current.RegisterIncrease().Where(current => current <= requirement.Required.Value).SubscribeBlind(() => onShowToaster.OnNext(task))
                    .AddTo(disposer);
            }
            catch (Exception e)
            {
                logger.Error("Task {0} of season {1} is left out: {2}", saved.Id, seasonPassId, e.GetBaseException().Message);
            }
        }
        Tasks = known;
    }

    public IReadOnlyList<ITaskModel> Tasks { get; }
    public IObservable<ITaskModel> OnShowToaster => onShowToaster;
}

public interface ITaskTrackingStateModel
{
    /// <summary>Now and at every change.</summary>
    IObservable<bool> CanTrackProgress { get; }
}

public interface ISeasonPassTaskTrackingStateModel : ITaskTrackingStateModel;

/// <summary>Tasks count while the season takes place.</summary>
public sealed class SeasonPassTaskTrackingStateModel(ISeasonPassModel season) : ISeasonPassTaskTrackingStateModel
{
    public IObservable<bool> CanTrackProgress { get; } = season.State.Select(state => state == Remote.EventState.Active).DistinctUntilChanged();
}
