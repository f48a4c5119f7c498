using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Marks the way to the workers while one of them could be sent somewhere.</summary>
public sealed class WorkerNotificationModel(IAllStationsCollectionModel stations, INotificationBadgesHubModel badges, IDisposer disposer)
    : Engine.Composition.IInitializable
{
    public void Initialize() => stations.All.Where(station => station.WorkersModel is not null)
        .Select(station => station.WorkersModel!.CanAssign).ToArray().ThrottleMergeByOr(1)
        .Subscribe(canAssign =>
        {
            if (canAssign) badges.Publish(NotificationBadgeType.AssignWorkers);
            else badges.Consume(NotificationBadgeType.AssignWorkers);
        }).AddTo(disposer);
}
