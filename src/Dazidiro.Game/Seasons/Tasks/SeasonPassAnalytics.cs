/*
 * Carries the news of a collected task from the task model to the economy events.
 * SeasonPassTaskModel publishes on the bus; SeasonPassAnalyticsModel, which subscribes in its
 * constructor, adds the season's present values and publishes a payload on the economy bus. The
 * bus is the only link between the two.
 */
using System.Globalization;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

public interface ISeasonPassAnalyticsBus
{
    void PublishTaskCollectedEconomyTransactionEvent(int taskId, TaskType taskType);
    IObservable<(int TaskId, TaskType TaskType)> OnTaskCollectedEconomyTransactionEvent { get; }
}

public sealed class SeasonPassAnalyticsBus : ISeasonPassAnalyticsBus
{
    /// <summary>
    /// A Subject keeps nothing for late subscribers: what is published before the analytics model
    /// is built goes unreported.
    /// </summary>
    readonly Subject<(int, TaskType)> onTaskCollected = new();

    public IObservable<(int TaskId, TaskType TaskType)> OnTaskCollectedEconomyTransactionEvent => onTaskCollected;
    public void PublishTaskCollectedEconomyTransactionEvent(int taskId, TaskType taskType) => onTaskCollected.OnNext((taskId, taskType));
}

/// <summary>Reports every task that is collected.</summary>
public sealed class SeasonPassAnalyticsModel : IInitializable
{
    /// <summary>
    /// Level and points are read when the event arrives, and TryCollectTask adds the points before
    /// it publishes. Without a current season nothing is sent.
    /// </summary>
    public SeasonPassAnalyticsModel(
        ISeasonPassAnalyticsBus bus, ISeasonPassFeatureModel feature, IEconomyTransactionEventBus economy, IEconomyTransactionPayloadFactory payloads,
        IDisposer disposer) =>
        bus.OnTaskCollectedEconomyTransactionEvent.Subscribe((taskId, taskType) => feature.Current.Value.IfPresent(season =>
            economy.Publish(payloads.CreateEmptyPayload(EconomyTransactionSource.TaskCompleted, new Dictionary<string, string>
            {
                ["EventPombrooksId"] = season.MetaModel.Id,
                ["EventType"] = "SeasonPass",
                ["LevelIndex"] = season.ProgressModel.LastCompletedLevelId.Value.ToString(CultureInfo.InvariantCulture),
                ["SeasonPassPoints"] = season.ProgressModel.ProgressPoints.Value.ToString(CultureInfo.InvariantCulture),
                ["SeasonPassTaskId"] = taskId.ToString(CultureInfo.InvariantCulture),
                ["RequirementType"] = taskType.ToString(),
            })))).AddTo(disposer);

    /// <summary>
    /// Empty because the constructor already subscribes.
    /// </summary>
    public void Initialize() { }
}
