/*
 * Decides how many workers one station can use and whether one more may be assigned, and reports
 * their figures as stats. The constructor derives the slots from the friction level and the
 * manager's level, fits the stored count to them, and then builds CanAssign. AssignWorker and
 * RemoveWorker change only the stored count; the shared workers model sums it up, so its free
 * workers and CanAssign here follow.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public sealed class StationWorkersModel : IStationWorkersModel
{
    readonly IStationPersistence persistence;
    readonly IDazidiroWorkersModel dazidiroWorkersModel;
    readonly IStatRegistry statRegistry;
    readonly IWorkerStationUnlocksProvider unlocks;
    readonly int stage;

    public StationWorkersModel(
        IStationPersistence persistence, IStationModel station, IDazidiroWorkersModel dazidiroWorkersModel, IFeatureUnlockCollectionModel features,
        IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IStatRegistry statRegistry, IDisposer disposer)
    {
        this.persistence = persistence;
        this.dazidiroWorkersModel = dazidiroWorkersModel;
        this.statRegistry = statRegistry;
        // Balance and stage are read once, so this model keeps to them even if either changes
        // later.
        unlocks = gameBalanceProvider.CurrentBalance.Value.WorkerStationUnlocksProvider;
        stage = (int)currentStage.CurrentId.Value;
        var (type, id) = (persistence.StationType, persistence.Id);
        MaxWorkers = unlocks.GetMaxWorkersCount(stage, type, id);

        // A station without a manager is treated as having one of level 0.
        var managerLevel = station.ManagerModel?.Level ?? Observable.Return(0);
        UnlockedWorkerSlots = persistence.FrictionLevel.Select(level => unlocks.GetUnlockedStationSlotsCount(stage, type, id, level))
            .ToReactiveProperty().AddTo(disposer);
        // Depends on both levels and is recomputed when either changes. It must be set before the
        // stored count is clamped, which reads its value.
        AvailableWorkerSlots = persistence.FrictionLevel.CombineLatest(managerLevel, (level, manager) =>
            unlocks.GetFullyAvailableSlotsCount(stage, type, id, level, manager))
            .ToReactiveProperty().AddTo(disposer);
        // A savegame of another balance may have more people here than there are places, a spoiled one fewer than none.
        persistence.AssignedWorkers.Value = Math.Clamp(persistence.AssignedWorkers.Value, 0, AvailableWorkerSlots.Value);

        // All conditions must hold: a usable place left, a free worker in the junkyard, the
        // workers feature unlocked and the station open. With 2 assigned and 2 usable places it is
        // false, however many workers are free.
        CanAssign = AssignedWorkersCount.CombineLatest(AvailableWorkerSlots, (assigned, places) => assigned < places)
            .CombineUsingAnd(dazidiroWorkersModel.AvailableWorkers.Select(free => free > 0), features[FeatureId.Workers].IsUnlocked, persistence.IsUnlocked)
            .ToReactiveProperty().AddTo(disposer);
        // Subscribed only after the clamp, so the count that reaches the stats has already been
        // fitted to the places.
        AssignedWorkersCount.Subscribe(count => SetStat(StatNames.Worker.Count, StatCategories.Worker.Current, count)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> UnlockedWorkerSlots { get; }
    public IReadOnlyReactiveProperty<int> AvailableWorkerSlots { get; }
    /// <summary>
    /// This is the stored property itself, so assigning or removing a worker changes the persisted
    /// state directly.
    /// </summary>
    public IReadOnlyReactiveProperty<int> AssignedWorkersCount => persistence.AssignedWorkers;
    public IReadOnlyReactiveProperty<bool> CanAssign { get; }
    public int MaxWorkers { get; }

    public void AssignWorker()
    {
        if (CanAssign.Value) persistence.AssignedWorkers.Value++;
    }

    public void RemoveWorker()
    {
        if (persistence.AssignedWorkers.Value > 0) persistence.AssignedWorkers.Value--;
    }

    public int GetSlotRequiredManagerLevel(int slotId) => unlocks.GetWorkerSlotManagerLevelRequirement(stage, persistence.StationType, persistence.Id, slotId);

    /// <summary>
    /// The order of the checks matters: first the limit that no level can lift, then the manager,
    /// and only then slots or workers.
    /// </summary>
    public string GetCanNotAssignWorkerReasonText()
    {
        var assigned = AssignedWorkersCount.Value;
        if (assigned >= MaxWorkers) return LocalizationService.Localize("Panel.Upgrade.Workers.CantAssign.MaxWorkers");
        // More slots are unlocked than usable, so the manager holds the station back. The assigned
        // count serves as the id of the next slot: with 2 assigned, the text names the level that
        // slot 2 requires.
        if (assigned >= AvailableWorkerSlots.Value && AvailableWorkerSlots.Value < UnlockedWorkerSlots.Value)
            return LocalizationService.Localize("Panel.Upgrade.Workers.CantAssign.ManagerLock", GetSlotRequiredManagerLevel(assigned));
        // Only the free workers decide here: with one or more the text speaks of slots, with none
        // it speaks of workers.
        return LocalizationService.Localize(dazidiroWorkersModel.AvailableWorkers.Value > 0
            ? "Panel.Upgrade.Workers.CantAssign.NoSlots" : "Panel.Upgrade.Workers.CantAssign.NoWorkers");
    }

    /// <summary>
    /// The length comes in for one way and the stat covers there and back, so 12 is stored as 24.
    /// </summary>
    public void RegisterWorkerPathsLength(float averageLength) => SetStat(StatNames.Worker.CycleLength, StatCategories.Worker.Average, 2 * averageLength);
    public void RegisterWorkerSpeed(float speed) => SetStat(StatNames.Worker.Speed, StatCategories.Worker.Current, speed);

    /// <summary>
    /// Kind and id are part of the key, so stations do not overwrite each other's stats, and a
    /// repeated call updates the same one.
    /// </summary>
    void SetStat(StatName statName, StatCategory category, double value) =>
        statRegistry.UpdateOrRegisterStat(new(persistence.StationType.ToWorkerStatOwner(), persistence.Id, statName, category), value);
}
