using System.Reactive.Linq;
using Dazidiro.App;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Time;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Plays a junkyard as a sensible person does: buys what pays back soonest and is not too far off, takes the jobs along,
/// builds projects, feeds managers and classics. It looks at the yard once a second.
/// </summary>
public sealed class SensiblePlayer : IDisposable
{
    const double QuickReturn = 60; // seconds: how a purchase counts that a job asks for

    readonly IAllStationsCollectionModel stations;
    readonly IInvestmentCollectionModel investments;
    readonly IMissionCollectionModel missions;
    readonly IMissionDataProvider missionData;
    readonly IMilestoneModel milestones;
    readonly IManagerCollectionModel managers;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly IPanelManagementService panels;
    readonly IReadOnlyReactiveProperty<double> cash;
    readonly GameClock clock;
    readonly JunkyardEconomy economy;
    readonly double start;
    readonly List<double> milestoneTimes = [];
    (IStationModel Station, int UntilLevel)? plan;
    double lastPurchase;

    public SensiblePlayer(
        IAllStationsCollectionModel stations, IInvestmentCollectionModel investments, IMissionCollectionModel missions, IMissionDataProvider missionData, IMilestoneModel milestones,
        IManagerCollectionModel managers, ISuperTruckCollectionModel superTrucks, IPanelManagementService panels, IStageCurrencyProvider currencies, ICurrentStage stage, GameClock clock,
        ILogger logger, IDisposer disposer)
    {
        this.stations = stations;
        this.investments = investments;
        this.missions = missions;
        this.missionData = missionData;
        this.milestones = milestones;
        this.managers = managers;
        this.superTrucks = superTrucks;
        this.panels = panels;
        this.clock = clock;
        cash = currencies[CurrencyType.Cash].Amount;
        start = lastPurchase = clock.Time;
        economy = new(stage.CurrentId.Value, LevelFile.Read((LevelId)stage.CurrentId.Value).Lap, logger);
        disposer.Add(this);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler).Subscribe(_ => Act()).AddTo(disposer);
    }

    /// <summary>Seconds after the start at which each milestone was reached.</summary>
    public IReadOnlyList<double> MilestoneTimes => milestoneTimes;

    /// <summary>Between two purchases, in seconds.</summary>
    public double LongestWait { get; private set; }

    public bool HasFinished => milestones.IsDazidiroCompleted.Value;

    public void Dispose() => economy.Dispose();

    public void WriteSummary(TextWriter output) => output.WriteLine(
        $"Milestones at minute {string.Join(", ", milestoneTimes.Select(time => $"{time / 60:0}"))}. Never more than {LongestWait:0} s between two purchases.{(HasFinished ? " Everything is done here." : "")}\n");

    void Act()
    {
        TakeRewards();
        foreach (var investment in investments.AvailableInvestments.ToArray()) investment.TryPurchase();
        foreach (var helper in managers.Managers.Value.Concat(superTrucks.Trucks.Value))
        {
            helper.UpgradeModel.TryPromote();
            helper.UpgradeModel.TryUpgrade();
        }
        for (var purchases = 0; purchases < 20; purchases++)
        {
            plan ??= Choose();
            if (plan is not { } next || !TryBuy(next.Station)) return;
            LongestWait = Math.Max(LongestWait, clock.Time - lastPurchase);
            lastPurchase = clock.Time;
            if (next.Station.Level.Value >= next.UntilLevel) plan = null;
        }
    }

    void TakeRewards()
    {
        panels.CloseAllPanels();
        foreach (var mission in missions.All.ToArray()) mission.RewardModel.CollectReward();
        var reached = milestones.HighestCompletedMilestoneId;
        milestones.CompleteAndGrantRewards();
        if (milestones.HighestCompletedMilestoneId > reached) milestoneTimes.Add(clock.Time - start);
    }

    static bool TryBuy(IStationModel station)
    {
        var before = station.Level.Value;
        if (station.UnlockModel.IsUnlocked.Value) station.UpgradeModel.TryUpgrade();
        else station.UnlockModel.TryUnlock();
        return station.Level.Value > before;
    }

    /// <summary>One more level, or the leap at the next ten if that pays better. What nobody can pay within a reasonable time does not count.</summary>
    (IStationModel, int)? Choose()
    {
        foreach (var station in stations.All) Try(station, station.Level.Value);
        var income = economy.CashPerSecond;
        if (income <= 0) return stations.All.Where(station => !station.UnlockModel.IsUnlocked.Value && station.UnlockModel.CanUnlock.Value).Select(station => ((IStationModel, int)?)(station, 1)).FirstOrDefault();

        var patience = Math.Min(900, 30 + 0.03 * (clock.Time - start));
        (double Return, IStationModel Station, int Level) best = (double.PositiveInfinity, null!, 0), soonest = best;
        foreach (var station in stations.All)
        {
            var level = station.Level.Value;
            if (level >= economy.MaxLevel(station.StationType, station.Id)) continue;
            var isAsked = IsAsked(station);
            var price = 0.0;
            for (var target = level + 1; target <= (level == 0 ? 1 : level / 10 * 10 + 10); target++)
            {
                Try(station, target - 1);
                price += target == 1 ? economy.UnlockPrice(station.StationType, station.Id) : economy.UpgradePrice(station.StationType, station.Id);
                var wait = Math.Max(0, price - cash.Value) / income;
                if (target == level + 1 && wait < soonest.Return) soonest = (wait, station, target);
                if (wait > patience) break;
                if (target != level + 1 && target % 10 != 0) continue;
                Try(station, target);
                var gain = economy.CashPerSecond - income;
                var pays = isAsked ? QuickReturn : gain > 1e-6 * income ? price / gain : double.PositiveInfinity;
                if (wait + pays < best.Return) best = (wait + pays, station, target);
            }
            Try(station, level);
        }
        var (_, chosen, until) = best.Station is null ? soonest : best;
        return chosen is null ? null : (chosen, until);
    }

    void Try(IStationModel station, int level) => economy.SetLevel(station.StationType, station.Id, level);

    bool IsAsked(IStationModel station) => missions.All.Any(mission =>
        !mission.IsCompleted.Value && mission.MissionType is MissionType.Unlock or MissionType.UpgradeTo
        && missionData.GetMissionData(mission.MissionId) is { } row && row.RequiredComponent == $"{station.StationType}Station" && row.RequiredSubtype == $"{station.Id}");
}
