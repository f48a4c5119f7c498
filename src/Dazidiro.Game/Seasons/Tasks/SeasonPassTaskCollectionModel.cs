/*
 * Builds the task models of a season from what is saved, and merges their progress into one stream
 * for the toaster. The constructor makes the lists once: All holds the tasks that could be
 * created, Tasks those that fit the present level. A separate model turns the state of the season
 * into a yes or no, by which the requirement models start and stop counting.
 */
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Seasons;

public interface ISeasonPassTaskCollectionModel
{
    /// <summary>Those that can be done in this level.</summary>
    IReadOnlyList<ITaskModel> Tasks { get; }

    /// <summary>In the city also those that wait at home.</summary>
    IReadOnlyList<ITaskModel> All { get; }

    /// <summary>A task that has just got on.</summary>
    IObservable<ITaskModel> OnShowToaster { get; }
}

public sealed class SeasonPassTaskCollectionModel : ISeasonPassTaskCollectionModel
{
    readonly Subject<ITaskModel> onShowToaster = new();

    public SeasonPassTaskCollectionModel(
        ISeasonPassPersistence season, IFactory<int, ITaskRequirementPersistence, ITaskModel> tasks, ILevelIdProvider level, ILogger logger,
        IDisposer disposer)
    {
        var seasonPassId = season.MetaPersistence.SeasonPassId;
        List<ITaskModel> known = [];
        foreach (var saved in season.TaskCollectionPersistence.Tasks)
        {
            // A saved task that cannot be created is logged and skipped, and the rest still load.
            try
            {
                var task = tasks.Create(seasonPassId, saved);
                known.Add(task);
                var requirement = task.RequirementModel;
                // Only increases up to the required amount are shown: with 5 required, 4 to 5
                // raises a toaster and 5 to 6 does not.
                requirement.Current.RegisterIncrease().Where(current => current <= requirement.Required.Value).SubscribeBlind(() => onShowToaster.OnNext(task))
                    .AddTo(disposer);
            }
            catch (Exception e)
            {
                logger.Error("Task {0} of season {1} is left out: {2}", saved.Id, seasonPassId, e.GetBaseException().Message);
            }
        }
        All = known;
        // Outside the city both properties hold the same list; in it, unlock and login tasks are
        // in All only.
        Tasks = level.Id.IsCityLevel() ? [.. known.Where(task => task.TaskType is not (TaskType.Unlock or TaskType.Login))] : known;
    }

    public IReadOnlyList<ITaskModel> Tasks { get; }
    public IReadOnlyList<ITaskModel> All { get; }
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
    /// <summary>
    /// Each value makes the requirement models restart their trackers, so a change between two
    /// inactive states must not come through as another false.
    /// </summary>
    public IObservable<bool> CanTrackProgress { get; } = season.State.Select(state => state == Remote.EventState.Active).DistinctUntilChanged();
}
