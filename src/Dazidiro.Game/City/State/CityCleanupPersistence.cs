/*
 * Offers the city's savegame as reactive properties that features can watch and change. Each
 * synced property starts with the saved value and gets a callback that writes a new value back
 * into the savegame. The time of the last bolt collection comes from the idle bolt persistence
 * instead, and the fuel button has its own class over a nested savegame. CityCleanupDataProvider
 * listens to the corner and treasure ids, so changing them also changes its Data.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.City;

public sealed class CityCleanupPersistence : AbstractPersistence, ICityCleanupPersistence
{
    public CityCleanupPersistence(CityCleanupSavegame savegame, IIdleBoltCollectionPersistence idleBolts, CustomFactory factory, IDisposer disposer)
        : base(disposer)
    {
        // Takes no callback, unlike the properties: the savegame's list itself is handed over.
        AssignedTruckIds = CreateSyncedCollection(savegame.AssignedTruckIds);
        CurrentStageId = CreateSyncedProperty(savegame.CurrentStageId, value => savegame.CurrentStageId = value);
        CleanupProgress = CreateSyncedAmount(savegame.CleanupProgress, value => savegame.CleanupProgress = value);
        CurrentTreasureId = CreateSyncedProperty(savegame.CurrentTreasureId, value => savegame.CurrentTreasureId = value);
        HasReceivedTreasure = CreateSyncedProperty(savegame.HasReceivedTreasure, value => savegame.HasReceivedTreasure = value);
        HasWonBattle = CreateSyncedProperty(savegame.HasWonBattle, value => savegame.HasWonBattle = value);
        // Belongs to the shared entry of the idle bolts, so setting it here changes the time held
        // there.
        LastIdleBoltCollectionTime = idleBolts.GetOrAdd(StageId.Shared).LastIdleBoltCollectionTime;
        // A missing nested savegame is created and stored in the parent by the same expression;
        // otherwise the button would write into an object that the savegame does not hold.
        FuelButton = factory.Create<CityCleanupPatrolFuelButtonPersistence>(savegame.FuelButton ??= new());
    }

    public IReactiveProperty<int> CurrentStageId { get; }
    public IReactiveProperty<double> CleanupProgress { get; }
    public ReactiveCollection<int> AssignedTruckIds { get; }
    public IReactiveProperty<DateTime> LastIdleBoltCollectionTime { get; }
    public IReactiveProperty<int> CurrentTreasureId { get; }
    public IReactiveProperty<bool> HasReceivedTreasure { get; }
    public IReactiveProperty<bool> HasWonBattle { get; }
    public ICityCleanupPatrolFuelButtonPersistence FuelButton { get; }

    /// <summary>
    /// Corner 3 becomes 4, and the data for 4 is built in response. There is no upper limit here:
    /// beyond the sheet's last corner, IsPlayable becomes false.
    /// </summary>
    public void CompleteStage() => CurrentStageId.Value++;
}

public sealed class CityCleanupPatrolFuelButtonPersistence : AbstractPersistence, ICityCleanupPatrolFuelButtonPersistence
{
    readonly ITimeService timeService;
    readonly IReactiveProperty<DateTime> freeFuelCollectionTime;
    readonly IReactiveProperty<bool> adFuelCollected;

    public CityCleanupPatrolFuelButtonPersistence(CityCleanupPatrolFuelButtonSavegame savegame, ITimeService timeService, IDisposer disposer) : base(disposer)
    {
        this.timeService = timeService;
        freeFuelCollectionTime = CreateSyncedProperty(savegame.FreeFuelCollectionTime, value => savegame.FreeFuelCollectionTime = value);
        adFuelCollected = CreateSyncedProperty(savegame.AdFuelCollected, value => savegame.AdFuelCollected = value);
    }

    /// <summary>
    /// The same objects as the private fields, but typed as read-only, so that changes go through
    /// the methods below.
    /// </summary>
    public IReadOnlyReactiveProperty<DateTime> FreeFuelCollectionTime => freeFuelCollectionTime;
    public IReadOnlyReactiveProperty<bool> AdFuelCollected => adFuelCollected;

    public void CollectFreeFuel() => freeFuelCollectionTime.Value = timeService.UtcNow;
    public void CollectAdFuel() => adFuelCollected.Value = true;
    public void BringBackToNow() => freeFuelCollectionTime.BringBackTo(timeService.UtcNow);
    /// <summary>
    /// Touches only the flag for the commercial; the time of the free refill stays.
    /// </summary>
    public void ResetAvailableFuel() => adFuelCollected.Value = false;
}
