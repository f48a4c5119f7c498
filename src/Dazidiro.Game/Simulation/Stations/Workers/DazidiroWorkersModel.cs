/*
 * Counts the workers of the whole junkyard: all, assigned and free. The numbers are derived from
 * the worker item's amount and the stored stations, so they follow each change there.
 * ReceiveWorkers only adds to the item, and the rest updates itself.
 */
using System.Reactive.Linq;
using Dazidiro.Inventory;

namespace Dazidiro.Simulation;

public sealed class DazidiroWorkersModel : IDazidiroWorkersModel
{
    /// <summary>
    /// Garages are left out, so they neither bring a worker nor count as employing one.
    /// </summary>
    static readonly StationType[] Employers = [StationType.Maintenance, StationType.PickUp, StationType.DropOff, StationType.Recycle];

    readonly IGameItemModel workers;

    public DazidiroWorkersModel(
        ILevelStatePersistence levelState, IDazidiroStationData stationData, IGameItemCollectionModel gameItems, ICurrentStage currentStage, IDisposer disposer)
    {
        workers = gameItems[GameItemType.Worker, (int)currentStage.CurrentId.Value];
        AcquiredWorkers = workers.Amount.Select(amount => (int)amount).ToReactiveProperty().AddTo(disposer);
        // Stored stations are used, not station models: StationWorkersModel needs this class in
        // its constructor, so this one must not wait for it.
        IStationPersistence[] stations =
            [.. Employers.SelectMany(type => Enumerable.Range(0, stationData.GetStationsCount(type)).Select(id => levelState.GetStations(type)[id]))];
        // Three open stations and an item amount of 2 make 5 workers; with 4 assigned, one is
        // available.
        MaxWorkers = stations.Select(station => station.IsUnlocked.Select(isUnlocked => isUnlocked ? 1 : 0)).CombineToSum().CombineToSum(AcquiredWorkers)
            .ToReactiveProperty().AddTo(disposer);
        AssignedWorkers = stations.Select(station => station.AssignedWorkers).CombineToSum().ToReactiveProperty().AddTo(disposer);
        AvailableWorkers = MaxWorkers.CombineLatest(AssignedWorkers, (all, assigned) => all - assigned).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> AvailableWorkers { get; }
    public IReadOnlyReactiveProperty<int> AssignedWorkers { get; }
    public IReadOnlyReactiveProperty<int> MaxWorkers { get; }
    public IReadOnlyReactiveProperty<int> AcquiredWorkers { get; }

    public void ReceiveWorkers(int amount) => workers.AddAmount(amount);
}
