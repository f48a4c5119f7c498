using Dazidiro.App;
using Dazidiro.Engine.Composition;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance;

/// <summary>
/// The numbers of a junkyard without the junkyard: the game's own stat engine, fed with levels by hand. For tables, for
/// tests, and for anybody who asks what a change of the sheets does.
/// </summary>
public sealed class JunkyardEconomy : ICurrentStage, ILevelIdProvider, IDisposable
{
    readonly StageId stageId;
    readonly ReactiveProperty<StageId> currentId;
    readonly Context context;
    readonly StatSystem statSystem;
    readonly IStatRegistry stats;
    readonly GameBalance balance;
    readonly Dictionary<int, int> trucks = [];

    /// <param name="routeLength">Units of road that a truck drives for a round.</param>
    /// <param name="data">Sheets to try out; the shipped ones, with those of the stage, if not given.</param>
    public JunkyardEconomy(StageId stageId, double routeLength, ILogger logger, GameBalanceData? data = null)
    {
        this.stageId = stageId;
        currentId = new(stageId);
        context = Context.Start(null, $"Economy of {stageId}", binder =>
        {
            binder.Instance(logger).Only<ILogger>();
            binder.Instance(new Disposer(logger, DisposerType.Project));
            binder.Instance(this).Only<ICurrentStage>().As<ILevelIdProvider>();
            binder.Install<BalanceProjectInstaller>();
            if (data is not null) binder.Instance(data).Replace();
            binder.Install<OrlicketInstaller>();
            binder.Install<AllocatorGameInstaller>();
            binder.Install<AllocatorLevelInstaller>();
        });
        statSystem = context.Resolve<StatSystem>();
        stats = context.Resolve<IStatRegistry>();
        if (data is null && context.Resolve<BalanceFiles>().ReadStageBalance(stageId) is { } ofStage)
            context.Resolve<IGameBalanceProvider>().ApplyStageBalanceData(ofStage);
        balance = context.Resolve<IGameBalanceProvider>().CurrentBalance.Value;
        Stations = [.. StationsOf(balance, stageId)];
        stats.RegisterStat(new(StatOwner.IdleCash, (int)stageId, CycleLength, Average), routeLength);
        foreach (var (type, id) in Stations)
        {
            if (type == StationType.Recycle) Resolve<IRecycleStationDataStatsAllocator>().AllocateResourceForStation(id, ItemOf(id));
            if (type == StationType.Garage) Resolve<IGarageStationDataStatsAllocator>().AllocateStationForElement(id, ArchetypeOf(id));
        }
    }

    IReadOnlyReactiveProperty<StageId> ICurrentStage.CurrentId => currentId;
    LevelId ILevelIdProvider.Id => (LevelId)stageId;

    /// <summary>All stations of the junkyard, by kind and id.</summary>
    public (StationType Type, int Id)[] Stations { get; }

    /// <summary>Income a second, as the game pays it to whoever is away.</summary>
    public double CashPerSecond => Read(new(StatOwner.IdleCash, (int)stageId, StatNames.IdleCash.CashPerSecond, Total));

    public int MaxLevel(StationType type, int id) => (int)Read(new(type.ToStatOwnerType(), id, Level, Max));
    public double UnlockPrice(StationType type, int id) => Read(new(type.ToStatOwnerType(), id, UnlockCost, Base));
    public double UpgradePrice(StationType type, int id) => Read(new(type.ToStatOwnerType(), id, UpgradeCost, Current));

    /// <summary>What the station does: junk a second that it loads, recycles or repairs, junk that it holds, or the load of its trucks.</summary>
    public double Rate(StationType type, int id) => Read(new(type.ToStatOwnerType(), id, type switch
    {
        StationType.PickUp => TransferRate,
        StationType.Recycle => StatNames.Station.Recycle.JunkPerSecond,
        StationType.Maintenance => Durability,
        _ => Capacity,
    }, type == StationType.Recycle ? Average : Current));

    public T Resolve<T>() where T : notnull => context.Resolve<T>();

    /// <summary>Any stat, settled; 0 when there is none.</summary>
    public double Read(StatId statId)
    {
        statSystem.RunUntilSettled();
        return stats.GetReferenceValue(statId);
    }

    public void SetLevel(StationType type, int id, int level)
    {
        stats.UpdateOrRegisterStat(new(type.ToStatOwnerType(), id, Level, Current), level);
        if (type == StationType.Garage) SendTrucks(id, balance.TruckStationUnlocksProvider.GetUnlockedTrucksCount((int)stageId, id, level));
    }

    public void Dispose() => context.Dispose();

    void SendTrucks(int garage, int count)
    {
        const int trucksOfAGarage = 100; // entity ids that no other garage uses
        var before = trucks.GetValueOrDefault(garage);
        for (var truck = Math.Min(before, count); truck < Math.Max(before, count); truck++)
            foreach (var (name, category) in GarageStationCurrentStatsCalculator.TruckStats.Product([CurrentRaw, Boost]))
            {
                var stat = new StatId(new(StatOwner.GarageStation, garage, name, category), StatOwner.Truck, garage * trucksOfAGarage + truck);
                if (count > before) stats.RegisterStat(stat, 0);
                else stats.UnregisterStat(stat);
            }
        trucks[garage] = count;
    }

    string ArchetypeOf(int garage) => balance.TruckStationUnlocksProvider.GetStationArchetype((int)stageId, garage).ToString();
    string ItemOf(int recyclingStation) => balance.RecycleItemDataProvider.GetDefaultItemId(RecycleStationDataProvider.JunkOf(recyclingStation));

    static IEnumerable<(StationType, int)> StationsOf(GameBalance balance, StageId stageId) =>
    [
        .. from row in balance.Data.WorkerUnlocksSheet.Rows where row.DazidiroId == (int)stageId select (Enum.Parse<StationType>(row.StationType),
        row.StationId),
        .. from row in balance.Data.TruckStationUnlocksSheet.Rows where row.DazidiroId == (int)stageId select (StationType.Garage, row.StationId),
    ];
}
