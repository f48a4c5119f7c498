/*
 * Registers the stats of one super truck under three owner types that share its id: the truck
 * itself, the boost it gives, and its values in the city cleanup. AllocateSuperTruck first gathers
 * the truck's row, then the bonus and rarity rows that this row points to, and only then writes.
 * It reads the balance once and does not subscribe, so a later balance takes effect only when it
 * is called again.
 */
using Dazidiro.Stats;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance;

public interface ITruckDataStatsAllocator
{
    /// <summary>Registers the first stats of a super truck from the balance of this moment.</summary>
    void AllocateSuperTruck(int superTruckId);
}

public sealed class TruckDataStatsAllocator(IGameBalanceProvider gameBalanceProvider, ILogger logger, IStatRegistry statRegistry) : ITruckDataStatsAllocator
{
    public void AllocateSuperTruck(int superTruckId)
    {
        var balance = gameBalanceProvider.CurrentBalance.Value.Data;
        // The order of the lookups matters: bonus and rarity are found through this row. If the id
        // is unknown, the first truck's row leads to its own bonus and rarity, and all of it is
        // stored under the requested id.
        var row = FindOrFirst(balance.SuperTrucksSheet.Rows, row => row.ID, superTruckId, "Can not find data for super truck {0}", superTruckId);
        var bonus = FindOrFirst(
            balance.SuperTruckClassBonusSheet.Rows, bonus => bonus.Type, row.BonusEffectId,
            "Can not find boost data for [{0}] super truck {1}", row.BonusEffectId, row.ID);
        var rarity = FindOrFirst(
            balance.SuperTruckRaritySheet.Rows, rarity => rarity.Rarity, row.Rarity,
            "Can not find rarity data for [{0}] super truck {1}", row.Rarity, row.ID);
        var cleanup = balance.CityCleanupSuperTruckSheet.Rows[0];

        var truck = new OwnerStats(statRegistry, StatOwner.SuperTruck, superTruckId);
        truck.SetLevelling(Capacity, row.LoadCap, row.LoadCapUp);
        truck.SetLevelling(TransferRate, row.DropSec, row.DropSecUp);
        truck.SetLevelling(Speed, row.Speed, row.SpeedUp);
        truck.SetLevelling(Durability, row.Durability, row.DuraUp);
        truck.SetBase(Value, row.TrashValue);
        truck.SetLevelling(UpgradeCost, rarity.UpgradeCost, rarity.UpgradeCostUp);

        var boost = truck with { OwnerType = StatOwner.SuperTruckBoost };
        // BonusPower scales the base value and BonusUpPower the increase per level: a bonus of 0.2
        // with a power of 1.5 is stored as 0.3.
        boost.SetLevelling(Capacity, bonus.TruckLoadCap * rarity.BonusPower, bonus.TruckLoadCapUp * rarity.BonusUpPower);
        boost.SetLevelling(TransferRate, bonus.TruckDropSec * rarity.BonusPower, bonus.TruckDropSecUp * rarity.BonusUpPower);
        boost.SetLevelling(Speed, bonus.TruckSpeed * rarity.BonusPower, bonus.TruckSpeedUp * rarity.BonusUpPower);
        boost.SetLevelling(Durability, bonus.TruckDurability * rarity.BonusPower, bonus.TruckDurabilityUp * rarity.BonusUpPower);

        // Only base values are set for this owner, with no increase per level. Capacity is the
        // truck's load times the cleanup's base capacity, so 3 and 40 give 120.
        var onPatrol = truck with { OwnerType = StatOwner.SuperTruckCityCleanup };
        onPatrol.SetBase(Capacity, cleanup.BaseCapacity * row.LoadCap);
        onPatrol.SetBase(Durability, row.Durability);
        onPatrol.SetBase(Speed, row.Speed);
        onPatrol.SetBase(TransferRate, row.DropSec);
        onPatrol.SetBase(StatNames.CityCleanup.BossDistance, cleanup.BaseBossDistance);
    }

    /// <summary>
    /// Logs the complaint and falls back to the first row, so callers need no null check. An empty
    /// sheet throws at that point.
    /// </summary>
    TRow FindOrFirst<TRow, TKey>(List<TRow> rows, Func<TRow, TKey> column, TKey key, string complaint, params object?[] values)
    {
        if (rows.TryFindByColumn(column, key, out var found)) return found;
        logger.Error(complaint, values);
        return rows[0];
    }
}
