/*
 * Gives the stats of each kind of owner their numbers, as compile-time constants that can stand in
 * patterns. A nested class carries one StatNameSchema attribute for each owner type it describes.
 * An owner type may be named by several classes, so a number must be unique across all classes
 * that name it. Below 1000 a quantity keeps its number from class to class, which lets code
 * written with Shared read many owners; only 40 has two meanings.
 */
namespace Dazidiro.Stats;

/// <summary>
/// The quantities, by who owns them. A number means something only together with its owner type; from 1000 on each owner
/// has its own.
/// </summary>
public static class StatNames
{
    /// <summary>
    /// OrlicketDebugModel finds the levels of all owner types with the one pattern "StatName:
    /// Level" from here. That works because Level is 0 in each class that has it; with another
    /// number in one class, its owners would silently drop out.
    /// </summary>
    [StatNameSchema(StatOwner.Any)]
    public static class Shared
    {
        public const StatName Level = (StatName)0;
        public const StatName Capacity = (StatName)1;
        public const StatName TransferRate = (StatName)2;
        public const StatName Speed = (StatName)3;
        public const StatName Value = (StatName)4;
        public const StatName Burn = (StatName)5;
        public const StatName UpgradeCost = (StatName)6;
        public const StatName Durability = (StatName)7;
        public const StatName UnlockCost = (StatName)8;
        public const StatName Duration = (StatName)30;
        public const StatName CycleLength = (StatName)31;
        /// <summary>
        /// Trucks use 40 for Power, so check the owner type before reading a 40 as a count.
        /// </summary>
        public const StatName Count = (StatName)40;
    }

    [StatNameSchema(StatOwner.Truck)]
    [StatNameSchema(StatOwner.SuperTruck)]
    [StatNameSchema(StatOwner.SuperTruckBoost)]
    [StatNameSchema(StatOwner.SuperTruckCityCleanup)]
    public static class Truck
    {
        public const StatName Capacity = (StatName)1;
        public const StatName Speed = (StatName)3;
        public const StatName Durability = (StatName)7;
        public const StatName TransferRate = (StatName)2;
        public const StatName Value = (StatName)4;
        public const StatName Level = (StatName)0;
        public const StatName UpgradeCost = (StatName)6;
        public const StatName SpeedBoost = (StatName)1000;
        /// <summary>
        /// Equal to Shared.Count, so a switch over StatName cannot have a case for both.
        /// </summary>
        public const StatName Power = (StatName)40;
    }

    [StatNameSchema(StatOwner.SuperTruckCityCleanup)]
    public static class CityCleanup
    {
        /// <summary>
        /// SuperTruckCityCleanup is also named by Truck, so this number has to stay clear of
        /// Truck's 0 to 1000.
        /// </summary>
        public const StatName BossDistance = (StatName)2000;
    }

    /// <summary>
    /// What the five kinds of station have in common. The nested classes add to it but inherit
    /// nothing: it is Station.Level, and Station.Recycle.Level does not compile. A recycling
    /// station thus has 0, 1, 2, 4, 6 and 8 from here, and 5 and 1000 to 1002 from Recycle.
    /// </summary>
    [StatNameSchema(StatOwner.RecyclingStation)]
    [StatNameSchema(StatOwner.MaintenanceStation)]
    [StatNameSchema(StatOwner.DropOffStation)]
    [StatNameSchema(StatOwner.PickUpStation)]
    [StatNameSchema(StatOwner.GarageStation)]
    public static class Station
    {
        public const StatName Capacity = (StatName)1;
        public const StatName TransferRate = (StatName)2;
        public const StatName Level = (StatName)0;
        public const StatName Value = (StatName)4;
        public const StatName UnlockCost = (StatName)8;
        public const StatName UpgradeCost = (StatName)6;

        [StatNameSchema(StatOwner.RecyclingStation)]
        public static class Recycle
        {
            public const StatName Burn = (StatName)5;
            /// <summary>
            /// IdleCash has 1001 for its JunkPerSecond, which is the cash of a recycling station. A
            /// constant taken from the wrong class compiles and reads another quantity.
            /// </summary>
            public const StatName JunkPerSecond = (StatName)1000;
            public const StatName CashPerSecond = (StatName)1001;
            public const StatName Output = (StatName)1002;
        }

        [StatNameSchema(StatOwner.MaintenanceStation)]
        public static class Maintenance
        {
            public const StatName Speed = (StatName)3;
            public const StatName Durability = (StatName)7;
        }

        [StatNameSchema(StatOwner.GarageStation)]
        public static class Garage
        {
            public const StatName Durability = (StatName)7;
            public const StatName Speed = (StatName)3;
            /// <summary>
            /// The same number as Truck.SpeedBoost, so either constant fits a garage and a truck.
            /// </summary>
            public const StatName SpeedBoost = (StatName)1000;
        }
    }

    /// <summary>
    /// Worker types are their station's type plus StatOwner.WorkerOffset: 4 + 13 = 17 for pick-up,
    /// 7 + 13 = 20 for maintenance.
    /// </summary>
    [StatNameSchema(StatOwner.PickUpWorker)]
    [StatNameSchema(StatOwner.DropOffWorker)]
    [StatNameSchema(StatOwner.RecycleWorker)]
    [StatNameSchema(StatOwner.MaintenanceWorker)]
    public static class Worker
    {
        public const StatName Capacity = (StatName)1;
        public const StatName TransferRate = (StatName)2;
        public const StatName Burn = (StatName)5;
        public const StatName Level = (StatName)0;
        public const StatName Count = (StatName)40;
        public const StatName UpgradeCost = (StatName)6;
        public const StatName Speed = (StatName)3;
        public const StatName CycleLength = (StatName)31;
        public const StatName Output = (StatName)1002;
    }

    /// <summary>
    /// These types are the station's or worker's own type plus StatOwner.ThresholdsOffset: 4
    /// becomes 104 and 17 becomes 117. Level is 0 on both sides, so only the owner type tells a
    /// level from its threshold.
    /// </summary>
    [StatNameSchema(StatOwner.PickUpStationThresholds)]
    [StatNameSchema(StatOwner.DropOffStationThresholds)]
    [StatNameSchema(StatOwner.RecyclingStationThresholds)]
    [StatNameSchema(StatOwner.MaintenanceStationThresholds)]
    [StatNameSchema(StatOwner.GarageStationThresholds)]
    [StatNameSchema(StatOwner.PickUpWorkerThresholds)]
    [StatNameSchema(StatOwner.DropOffWorkerThresholds)]
    [StatNameSchema(StatOwner.RecycleWorkerThresholds)]
    [StatNameSchema(StatOwner.MaintenanceWorkerThresholds)]
    public static class Thresholds
    {
        public const StatName Level = (StatName)0;
    }

    [StatNameSchema(StatOwner.Dazidiro)]
    public static class Dazidiro
    {
        public const StatName LevelsPerTier = (StatName)1000;
        public const StatName CostIncreasePerTier = (StatName)1001;
    }

    [StatNameSchema(StatOwner.PermanentBoosts)]
    public static class PermanentBoosts
    {
        /// <summary>
        /// TimedBoosts.Production is 1000 as well; the owner type alone keeps the two boosts apart.
        /// </summary>
        public const StatName Production = (StatName)1000;
        public const StatName EventStatue = (StatName)1001;
    }

    [StatNameSchema(StatOwner.Manager)]
    public static class Manager
    {
        public const StatName Level = (StatName)0;
        public const StatName Value = (StatName)4;
        public const StatName UpgradeCost = (StatName)6;
        public const StatName ProfitBoost = (StatName)1000;
    }

    [StatNameSchema(StatOwner.IdleCash)]
    public static class IdleCash
    {
        public const StatName Capacity = (StatName)1;
        public const StatName Speed = (StatName)3;
        public const StatName Duration = (StatName)30;
        public const StatName TransferRate = (StatName)2;
        public const StatName CycleLength = (StatName)31;
        /// <summary>
        /// One higher than in Station.Recycle, as is CashPerSecond, so the two classes cannot stand
        /// in for each other.
        /// </summary>
        public const StatName JunkPerSecond = (StatName)1001;
        public const StatName CashPerSecond = (StatName)1002;
    }

    [StatNameSchema(StatOwner.Investments)]
    public static class Investments
    {
        public const StatName Value = (StatName)4;
    }

    [StatNameSchema(StatOwner.TimedBoosts)]
    public static class TimedBoosts
    {
        public const StatName Production = (StatName)1000;
    }

    [StatNameSchema(StatOwner.GlobalProfitBonus)]
    public static class GlobalProfitBonus
    {
        public const StatName Value = (StatName)4;
    }
}
