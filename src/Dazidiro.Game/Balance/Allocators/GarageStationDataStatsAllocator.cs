/*
 * Works out the stats of a garage and its trucks from the station's base values, the multipliers
 * of the current stage and the truck type of an element. AllocateStationForElement subscribes to
 * the balance, so Allocate runs again for each one that comes, until the caller disposes the
 * result. The stage is read only during such a run.
 */
using System.Reactive.Linq;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance;

public interface IGarageStationDataStatsAllocator
{
    /// <summary>Lets a garage follow the balance, until the result is disposed.</summary>
    /// <param name="element">Name of the archetype of its trucks.</param>
    IDisposable AllocateStationForElement(int stationId, string element);
}

/// <summary>A garage gets only its level thresholds from the start. The rest depends on the archetype that its model names.</summary>
public sealed class GarageStationDataStatsAllocator(StationAllocation services)
    : AbstractStationDataStatsAllocator(StationType.Garage, services), IGarageStationDataStatsAllocator
{
    public IDisposable AllocateStationForElement(int stationId, string element) =>
        Services.GameBalanceProvider.CurrentBalance.Subscribe(balance => Allocate(balance.Data, stationId, element));

    /// <summary>
    /// Empty, since no element is known here; Allocate calls the base version itself once it has
    /// found its rows.
    /// </summary>
    private protected override void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m) { }

    void Allocate(GameBalanceData balance, int stationId, string element)
    {
        if (!balance.TruckStationTypesSheet.Rows.TryFindByColumn(type => type.Element, element, out var type))
        {
            Services.Logger.Error("Can not find data for element {0}", element);
            // An unknown element still gets a working garage, with the first truck type. This
            // needs at least one row in the sheet.
            type = balance.TruckStationTypesSheet.Rows[0];
        }
        var stageId = Services.CurrentStage.CurrentId.Value;
        var row = balance.StationBaseValuesSheet.Rows.FindByColumn(row => (row.StationType, row.StationId), (nameof(StationType.Garage), stationId));
        var m = balance.DazidiroMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, (int)stageId);
        if (row is null || m is null)
        {
            Services.Logger.Error("[Balance] Garage {0} of {1} has no base values or no multipliers", stationId, stageId);
            // Leaves before anything is set, so stats from an earlier balance stay as they were.
            return;
        }

        var garage = new OwnerStats(Services.StatRegistry, StatOwner.GarageStation, stationId);
        base.RegisterStation(garage, row, m);
        garage.SetBase(StatNames.Station.Garage.SpeedBoost, row.TruckSpeedBoost * m.TruckSpeedBoost);
        garage.Set(StatNames.Station.Garage.SpeedBoost, StatCategories.Station.Garage.Time, row.TruckSpeedBoostTime * m.TruckSpeedBoostTime);
        SetTruckStat(Capacity, row.TruckLoadCap * m.TruckLoadCap, type.LoadCapBonus, row.TruckLoadUp_Bracket, type.TruckLoadUp_Bracket, m.TruckLoadUp_Bracket);
        SetTruckStat(TransferRate, row.TruckDropSec * m.TruckDropSec, type.DropSecBonus, row.TruckDropUp_Bracket, type.TruckDropUp_Bracket,
            m.TruckDropUp_Bracket);
        SetTruckStat(Speed, row.TruckSpeed * m.TruckSpeed, type.SpeedBonus, row.TruckSpeedUp_Bracket, type.TruckSpeedUp_Bracket, m.TruckSpeedUp_Bracket);
        // The type's Durability is used like the other bonuses, as a share on top: 0.2 means 20
        // percent more.
        SetTruckStat(Durability, row.TruckDura * m.TruckDura, type.Durability, row.TruckDuraUp_Bracket, type.TruckDuraUp_Bracket, m.TruckDuraUp_Bracket);

        void SetTruckStat(StatName name, double value, double bonus, double[] growth, double[] growthBonus, double[] growthMultipliers)
        {
            // The length of growth decides how many brackets there are. A bracket for which the
            // type has no bonus counts as 0, which leaves the factor at 1; a bonus of 0.1 and a
            // stage factor of 2 give 2.2.
            var multipliers = growth.Select((_, bracket) => (1 + growthBonus.ElementAtOrDefault(bracket)) * growthMultipliers.FactorAt(bracket)).ToArray();
            // A base of 200 with a stage multiplier of 1.5 arrives as 300, and a bonus of 0.2
            // makes it 360.
            garage.SetGrowing(name, value * (1 + bonus), growth, multipliers);
            garage.Set(name, StatCategories.Shared.Boost, 0);
        }
    }
}
