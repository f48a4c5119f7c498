/*
 * Plays a junkyard without a person and keeps a record of how much each link of its chain could
 * handle. Creating the agent starts two subscriptions, which last as long as its disposer: Act
 * buys and collects at each late update, and Record adds an Estimate at an interval of one second.
 * Estimate works from the stats of stations and trucks, not from junk that was really moved.
 * WriteReport prints the records gathered so far as comma-separated lines.
 */
using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Time;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Cheats;

/// <summary>What each link of the chain can do, in junk a second, at a moment of game time.</summary>
public readonly record struct PerformanceRecord(double Time, double Garage, double PickUp, double DropOff, double Recycle, Bottleneck EstimatedBottleneck)
{
    public const string Header = "Time,Garage,PickUp,DropOff,Recycle,EstimatedBottleneck";

    /// <summary>
    /// The order must be that of Header. The invariant culture keeps a decimal comma from splitting
    /// a number into two columns, and the quotes do the same for a comma in the name of the
    /// bottleneck.
    /// </summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Time:0.#},{Garage:0.#},{PickUp:0.#},{DropOff:0.#},{Recycle:0.#},\"{EstimatedBottleneck}\"");
}

/// <summary>Plays a junkyard by itself: it always buys the cheapest thing that it can pay, and takes what its jobs bring.</summary>
public sealed class BalanceSimulationAgent
{
    readonly IAllStationsCollectionModel stations;
    readonly IMissionCollectionModel? missions; // an event has none
    readonly IInvestmentCollectionModel investments;
    readonly IBottleneckModel bottleneck;
    readonly IStatRegistry stats;
    readonly int stage;
    readonly List<PerformanceRecord> records = []; // one for each second so far

    public BalanceSimulationAgent(
        IAllStationsCollectionModel stations, IInvestmentCollectionModel investments, IBottleneckModel bottleneck, IStatRegistry stats,
        ICurrentStage currentStage, GameClock clock, IDispatcher dispatcher, IDisposer disposer, IMissionCollectionModel? missions = null)
    {
        this.stations = stations;
        this.missions = missions;
        this.investments = investments;
        this.bottleneck = bottleneck;
        this.stats = stats;
        stage = (int)currentStage.CurrentId.Value;
        dispatcher.EveryLateUpdate.Subscribe(_ => Act()).AddTo(disposer);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler).Subscribe(_ => Record(clock.Time)).AddTo(disposer);
    }

    public void WriteReport(TextWriter report)
    {
        report.WriteLine(PerformanceRecord.Header);
        foreach (var record in records) report.WriteLine(record);
    }

    /// <summary>
    /// Cheapest applies within a kind: one update can bring an unlock, a station upgrade, a
    /// friction upgrade, a reward and an investment. Each kind asks anew what can be bought, after
    /// the purchases before it. The investment is the first that can be purchased, whatever it
    /// costs.
    /// </summary>
    void Act()
    {
        Cheapest(station => station.UnlockModel.CanUnlock.Value, station => station.UnlockModel.UnlockCost.Value)?.UnlockModel.TryUnlock();
        Cheapest(station => station.UpgradeModel.CanUpgrade.Value, station => station.UpgradeModel.UpgradeCost.Value)?.UpgradeModel.TryUpgrade();
        Cheapest(station => station.UpgradeModel.CanUpgradeFriction.Value, station =>
            station.UpgradeModel.FrictionUpgradeCost.Value)?.UpgradeModel.TryUpgradeFriction();
        missions?.All.FirstOrDefault(mission => mission.IsCompleted.Value)?.RewardModel.CollectReward();
        foreach (var investment in investments.AvailableInvestments)
            if (investment.CanPurchase.Value)
            {
                investment.TryPurchase();
                break;
            }
    }

    /// <summary>Of equal ones the first.</summary>
    IStationModel? Cheapest(Func<IStationModel, bool> canBuy, Func<IStationModel, double> costOf)
    {
        // Stays null if nothing can be bought, and the callers then skip the purchase through
        // their "?.".
        IStationModel? cheapest = null;
        foreach (var station in stations.All)
            if (canBuy(station) && (cheapest is null || costOf(station) < costOf(cheapest))) cheapest = station;
        return cheapest;
    }

    /// <summary>A second that fails leaves a gap and doesn't end the ones after it.</summary>
    void Record(double time)
    {
        try
        {
            records.Add(Estimate(time));
        }
        catch (Exception e)
        {
            MainThread.Report(e);
        }
    }

    PerformanceRecord Estimate(double time)
    {
        var pickUp = Sum(StationType.PickUp, id => Read(StatOwner.PickUpStation, id, TransferRate));
        // A recycling station first takes junk in and then burns it: at 3 and 6 a second a piece
        // needs 1/3 s and 1/6 s, together 1/2 s, which makes 2 a second.
        var recycle = Sum(StationType.Recycle, id => InSeries(Read(StatOwner.RecyclingStation, id, TransferRate), Read(StatOwner.RecyclingStation, id, Burn)));
        var load = Read(StatOwner.Truck, StatId.AnyOwner, Capacity, Average);
        var unloading = load / Read(StatOwner.Truck, StatId.AnyOwner, TransferRate, Average);
        // The time for which a truck stands still on a round: unloading, then loading at the rate
        // of one pick-up station.
        var standing = unloading + load / (pickUp / stations[StationType.PickUp].Count);
        var way = Read(StatOwner.IdleCash, stage, CycleLength, Average);
        // A truck brings one load a round, and a round is the drive plus the standing. With a
        // capacity of 50, a way of 100, a speed of 5 and 30 s of standing that is 50 / (20 + 30) =
        // 1 a second, so 4 trucks make 4. The cast is needed for SpawnedTrucksCount.
        var garage = stations[StationType.Garage].OfType<GarageStationModel>().Where(station => station.UnlockModel.IsUnlocked.Value).Sum(station =>
            Read(StatOwner.GarageStation, station.Id,
                Capacity) / (way / Read(StatOwner.GarageStation, station.Id, Speed) + standing) * station.SpawnedTrucksCount.Value);
        // Scales the recycling rate by how often the junk being unloaded at one time fits into the
        // drop-off stations: 10 s of unloading at 4 a second is 40, so a capacity of 200 makes 5
        // times the rate. Without trucks garage is 0, and the division gives infinity or NaN
        // instead of an exception.
        var dropOff = recycle * Sum(StationType.DropOff, id => Read(StatOwner.DropOffStation, id, Capacity)) / (unloading * garage);
        return new(time, garage, pickUp, dropOff, recycle, bottleneck.CurrentBottleneck.Value);
    }

    /// <summary>
    /// Locked stations add nothing, and their stats aren't read.
    /// </summary>
    double Sum(StationType type, Func<int, double> figure) =>
        stations[type].Where(station => station.UnlockModel.IsUnlocked.Value).Sum(station => figure(station.Id));
    double Read(StatOwnerType owner, int id, StatName name, StatCategory category = Current) => stats.GetReferenceValue(new(owner, id, name, category));

    /// <summary>Of two rates, one after the other: each piece takes the time of both.</summary>
    static double InSeries(double a, double b) => (a.AsFactor() + b.AsFactor()).AsFactor();
}
