namespace Dazidiro.Economy;

/// <summary>Counts what the player earns of a currency in a stage, for as long as somebody wants to know.</summary>
public interface IStageCurrencyTrackerRepository
{
    /// <summary>False if there is a tracker already; it then runs, too. After a restart of the game nothing is tracked until this is called.</summary>
    bool TryStartTracking(StageId stageId, CurrencyType currencyType);

    /// <summary>The total stays. False if nothing was tracked.</summary>
    bool TryStopTracking(StageId stageId, CurrencyType currencyType);

    /// <summary>Also forgets the total.</summary>
    bool TryDisposeTracker(StageId stageId, CurrencyType currencyType);
}

public sealed class StageCurrencyTrackerRepository(
    ICurrencyTrackingCollectionPersistence persistence, ICurrencyCollectionProvider currencies, IDisposer disposer) : IStageCurrencyTrackerRepository
{
    readonly Dictionary<TrackerKey, StageCurrencyTracker> trackers = [];

    public bool TryStartTracking(StageId stageId, CurrencyType currencyType)
    {
        var key = new TrackerKey(stageId, currencyType);
        var isNew = !trackers.TryGetValue(key, out var tracker);
        if (isNew) trackers[key] = tracker = new(stageId, currencyType, persistence, currencies, disposer);
        tracker!.Start();
        return isNew;
    }

    public bool TryStopTracking(StageId stageId, CurrencyType currencyType) =>
        trackers.TryGetValue(new(stageId, currencyType), out var tracker) && tracker.TryStop();

    public bool TryDisposeTracker(StageId stageId, CurrencyType currencyType)
    {
        if (!trackers.Remove(new(stageId, currencyType), out var tracker)) return false;
        tracker.TryStop();
        persistence.RemoveAll(stageId, currencyType);
        return true;
    }

    readonly record struct TrackerKey(StageId StageId, CurrencyType CurrencyType);
}

/// <summary>Adds up every increase of the amount.</summary>
public sealed class StageCurrencyTracker(
    StageId stageId, CurrencyType currencyType, ICurrencyTrackingCollectionPersistence persistence, ICurrencyCollectionProvider currencies, IDisposer disposer)
{
    readonly ICustomLifecycle lifecycle = CustomLifecycle.Create(disposer);

    public bool Running { get; private set; }

    public void Start()
    {
        if (Running) return;
        Running = true;
        var total = persistence.GetOrAdd(stageId, currencyType).Amount;
        currencies[currencyType, stageId].Amount.RegisterIncreaseDelta().Subscribe(earned => total.Value += earned).AddTo(lifecycle);
    }

    public bool TryStop()
    {
        var wasRunning = Running;
        lifecycle.Reset();
        Running = false;
        return wasRunning;
    }
}
