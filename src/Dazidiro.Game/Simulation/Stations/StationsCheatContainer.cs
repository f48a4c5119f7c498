/*
 * Unlocks stations or changes their levels by writing straight into the level's persistence. The
 * properties hold the chosen target and kind of upgrade, and the methods read them only when
 * called, so they have to be set first. Each method hands a change to ForTargets, which finds the
 * matching station models and runs the change on each with its stored state.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Simulation;

/// <summary>Opens stations and sets their levels, without asking what that costs.</summary>
[Category("Stations")]
public sealed class StationsCheatContainer(
    IAllStationsCollectionModel stations, ILevelStatePersistence level, IDazidiroLayoutDataProvider layout, ILogger logger) : ICheatContainer
{
    public enum ActionType
    {
        Single = 0,
        AllMatchingStationType = 1,
        All = 2,
    }

    public enum UpgradeType
    {
        Increment = 0,
        SetToLevel = 1,
        Max = 2,
    }

    [Sort(0), DisplayName("Station Type To Unlock")] public StationType StationType { get; set; }
    [Sort(0), DisplayName("Cheat Target")] public ActionType Action { get; set; }
    [Sort(0), DisplayName("Single Station Id")] public int StationId { get; set; }

    /// <summary>Chooses the workshop that takes this, whatever its number is here.</summary>
    [Sort(0), DisplayName("Workshop For")]
    public RecycleType Material
    {
        get;
        set
        {
            field = value;
            // Any leaves the target as it was. Another material replaces kind, action and id
            // together, so the next cheat reaches just that one workshop.
            if (value != RecycleType.Any) (StationType, Action, StationId) = (StationType.Recycle, ActionType.Single, layout.GetStationIdByRecycleType(value));
        }
    }

    [Sort(2), DisplayName("Upgrade Type")] public UpgradeType Upgrade { get; set; }
    [Sort(2), DisplayName("Upgrade Set To Level"), Range(0, int.MaxValue)] public int Level { get; set; }

    [Sort(1), DisplayName("Unlock Station")]
    public void UnlockStation() => ForTargets((_, stored) =>
    {
        // An open station is left alone, or its levels would drop back to 1.
        if (stored.IsUnlocked.Value) return;
        // Both levels are set before the station opens, so whoever reacts to IsUnlocked already
        // finds them at 1.
        stored.Level.Value = stored.FrictionLevel.Value = 1;
        stored.IsUnlocked.Value = true;
    });

    [Sort(3), DisplayName("Upgrade Main Stat")]
    public void UpgradeMainStat() => ForTargets((station, stored) => Raise(stored.Level, station.UpgradeModel.MaxLevel.Value));

    [Sort(3), DisplayName("Upgrade Friction Stat")]
    public void UpgradeFrictionStat() => ForTargets((station, stored) => Raise(stored.FrictionLevel, station.UpgradeModel.FrictionMaxLevel.Value));

    /// <summary>
    /// With a level of 4 and a most of 10, Increment gives 5 and Max gives 10, while SetToLevel
    /// takes the Level property and looks at neither.
    /// </summary>
    void Raise(IReactiveProperty<int> level, int most) => level.Value = Upgrade switch
    {
        UpgradeType.Increment => level.Value + 1,
        UpgradeType.SetToLevel => Level,
        UpgradeType.Max => most,
        _ => throw new IncompleteEnumHandlerException<UpgradeType>(Upgrade),
    };

    void ForTargets(Action<IStationModel, IStationPersistence> change)
    {
        IStationModel[] targets = [.. stations.All.Where(IsTarget)];
        if (targets.Length == 0) logger.Error("There is no {0} {1} here", StationType, StationId);
        // The stored state is found by the station's own kind and id, not by the chosen ones, so
        // this also works when the targets are of several kinds.
        foreach (var station in targets) change(station, level.GetStations(station.StationType)[station.Id]);
    }

    bool IsTarget(IStationModel station) => Action switch
    {
        ActionType.Single => station.StationType == StationType && station.Id == StationId,
        ActionType.AllMatchingStationType => station.StationType == StationType,
        _ => true,
    };
}
