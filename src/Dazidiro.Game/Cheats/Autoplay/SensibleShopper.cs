using Dazidiro.Balance;
using Dazidiro.Entities;
using Dazidiro.Levels;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Cheats;

/// <summary>Chooses the next station to open or improve: what pays back soonest and is not too far off. What a job asks for counts as a quick return.</summary>
public sealed class SensibleShopper : IDisposable
{
    const double QuickReturn = 60; // seconds
    const double TooManyBroken = 0.15; // of all trucks, on the average of some minutes

    static readonly Type[] Trucks = [typeof(TruckTag), typeof(DurabilityComponent)];

    readonly IAllStationsCollectionModel stations;
    readonly IMissionCollectionModel missions;
    readonly IMissionDataProvider missionData;
    readonly IWorld world;
    readonly JunkyardEconomy economy;
    double brokenShare;

    public SensibleShopper(
        IAllStationsCollectionModel stations, IMissionCollectionModel missions, IMissionDataProvider missionData, EntityWorldRegistry worldRegistry,
        ICurrentStage stage, ILogger logger, IDisposer disposer)
    {
        this.stations = stations;
        this.missions = missions;
        this.missionData = missionData;
        world = worldRegistry.World;
        economy = new(stage.CurrentId.Value, LevelFile.Read((LevelId)stage.CurrentId.Value).LapInTraffic, logger);
        disposer.Add(this);
    }

    public void Dispose() => economy.Dispose();

    /// <summary>Once a second: whoever repairs too little sees the trucks queue.</summary>
    public void LookRound()
    {
        var trucks = world.GetBy(Trucks);
        if (trucks.Count > 0) brokenShare += ((double)trucks.Count(truck => truck.Get<DurabilityComponent>().IsBroken) / trucks.Count - brokenShare) / 200;
    }

    /// <summary>One more level, or the leap at the next ten if that pays better. What nobody can pay within a reasonable time does not count.</summary>
    /// <param name="played">Seconds in this junkyard: whoever has been here for long waits longer for something.</param>
    public (IStationModel Station, int UntilLevel)? Choose(double cash, double played)
    {
        foreach (var station in stations.All) Try(station, station.Level.Value);
        var income = economy.CashPerSecond;
        if (income <= 0) return stations.All.Where(station => !station.UnlockModel.IsUnlocked.Value && station.UnlockModel.CanUnlock.Value)
            .Select(station => (station, 1)).FirstOrEmpty().ToNullable();

        var needsIdeas = missions.All.Any(mission => !mission.IsCompleted.Value && mission.MissionType == MissionType.Spend);
        var patience = Math.Min(900, 30 + 0.03 * played);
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
                var wait = Math.Max(0, price - cash) / income;
                if (target == level + 1 && wait < soonest.Return) soonest = (wait, station, target);
                if (wait > patience) break;
                if (target != level + 1 && target % 10 != 0) continue;
                Try(station, target);
                var gain = economy.CashPerSecond - income;
                var bringsIdea = needsIdeas && target % 10 == 0 && station.InvestmentModel is not null;
                var pays = isAsked || bringsIdea ? QuickReturn : gain > 1e-6 * income ? price / gain : double.PositiveInfinity;
                if (wait + pays < best.Return) best = (wait + pays, station, target);
            }
            Try(station, level);
        }
        var (_, chosen, until) = best.Station is null ? soonest : best;
        return chosen is null ? null : (chosen, until);
    }

    void Try(IStationModel station, int level) => economy.SetLevel(station.StationType, station.Id, level);

    bool IsAsked(IStationModel station) => station.StationType == StationType.Maintenance && brokenShare > TooManyBroken || missions.All.Any(mission =>
        !mission.IsCompleted.Value && mission.MissionType is MissionType.Unlock or MissionType.UpgradeTo
        && missionData.GetMissionData(mission.MissionId) is { } row
            && row.RequiredComponent == $"{station.StationType}Station" && row.RequiredSubtype == $"{station.Id}");
}
