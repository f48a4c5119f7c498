/*
 * Joins a classic's stored level, its cards, its garage and its stats in one model. Assigning only
 * tells the registry; the registry's answer reaches Follow, which updates the station, the stats
 * and IsAssigned. The classic's own strengths reach a truck only once BindToTruck names its
 * entity. The upgrade model below reuses the managers' levelling with its own currency and stat
 * owner.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public sealed class SuperTruckModel : AbstractManagerModel, ISuperTruckModel
{
    readonly ISuperTruckAssignmentRegistry assignments;
    readonly SuperTruckStageStats stats;
    readonly ReactiveProperty<bool> isAssigned;
    IStationModel? managedStation;

    /// <summary>
    /// Building the model looks up persistences[id], so even a locked classic gets a record in the
    /// savegame.
    /// </summary>
    public SuperTruckModel(
        int id, ISuperTruckCollectionPersistence persistences, IGameItemCollectionModel gameItems, IGameBalanceProvider gameBalanceProvider,
        ISuperTruckAssignmentRegistry assignments, CustomFactory factory, IDisposer disposer)
        : base(persistences[id], gameItems[GameItemType.TruckCard, id], disposer)
    {
        this.assignments = assignments;
        (TruckArchetype, Rarity) = gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetSuperTruckType(id);
        stats = factory.Create<SuperTruckStageStats>(Persistence, TruckArchetype, Lifecycle);
        UpgradeModel = factory.Create<SuperTruckUpgradeModel>(Persistence, Rarity, Lifecycle);
        isAssigned = new ReactiveProperty<bool>(false).AddTo(Lifecycle);
        // The registry reports the present state on subscribing, so stats and isAssigned must
        // exist by now. A model rebuilt for a new balance thus picks up a running assignment.
        assignments.ObserveFor(id).Subscribe(Follow).AddTo(Lifecycle);
        IsUnlocked.Subscribe(isUnlocked => SetOrderWeight(isUnlocked ? 1000 : 0, (int)TruckArchetype)).AddTo(Lifecycle);
        // Skip(1) drops the value delivered on subscribing, so only a later change to locked ends
        // the assignment, not being locked from the start.
        IsUnlocked.Skip(1).Where(isUnlocked => !isUnlocked).SubscribeBlind(TryUnassign).AddTo(Lifecycle); // it leaves with its event
    }

    public override Rarity Rarity { get; }
    public override CollectableCardType CollectableCardType => CollectableCardType.SuperTruck;
    public override StationType StationType => StationType.Garage;
    public override IStationModel? ManagedStation => managedStation;
    public override IManagerUpgradeModel UpgradeModel { get; }
    /// <summary>
    /// It names the same stat from which Strengthen takes the boost for the garage.
    /// </summary>
    public override UpgradeableStatDTO? UpgradeAffectedStatDto => new(TruckArchetype.ToUpgradeableStatType(), stats.StatOf(TruckArchetype.ToStatName()));
    public TruckArchetype TruckArchetype { get; }
    public IReadOnlyReactiveProperty<bool> IsAssigned => isAssigned;
    /// <summary>
    /// It keeps its last value when the assignment ends, so IsAssigned tells whether the classic is
    /// working.
    /// </summary>
    public int EntityId { get; private set; }

    public override void AssignStation(IStationModel stationModel) => assignments.Assign(stationModel, Id);
    public void TryUnassign() => assignments.Unassign(Id);

    public void BindToTruck(int entityId)
    {
        EntityId = entityId;
        stats.LendTo(entityId);
    }

    void Follow(SuperTruckAssignment? assignment)
    {
        // The station is set before IsAssigned changes, so whoever reacts to that finds the right
        // ManagedStation.
        managedStation = assignment?.StationModel;
        // This ends only the boost of its own truck; the garage's boost ends with the assignment's
        // Lifecycle.
        if (assignment is null) stats.StopLending();
        else stats.Strengthen(assignment);
        isAssigned.Value = assignment is not null;
    }
}

/// <summary>It is levelled like a manager, but for bolts.</summary>
public sealed class SuperTruckUpgradeModel(
    IManagerPersistence persistence, Rarity rarity, ICurrencyCollectionProvider currencies, ICurrentStage currentStage,
    IGameBalanceProvider gameBalanceProvider, IStatListenerRegistry statListenerRegistry, IStatPredictorRegistry statPredictorRegistry,
    IOrlicketResetModel orlicketResetModel, IDisposer disposer)
    : ManagerUpgradeModel(persistence, rarity, currencies, currentStage, gameBalanceProvider, statListenerRegistry, statPredictorRegistry, orlicketResetModel,
        disposer)
{
    public override CurrencyType CurrencyType => CurrencyType.SuperTruckCurrency;
    public override UpgradeableType UpgradeableType => UpgradeableType.SuperTruck;
    /// <summary>
    /// It must match the owner in SuperTruckStageStats.StatOf, under which the level is registered.
    /// </summary>
    protected override StatOwnerType StatOwnerType => StatOwner.SuperTruck;
}
