/*
 * Gives names to the raw numbers of StatCategory, an enum that itself declares only Any. Each
 * nested class is a table for the owner types in its tags, and StatLabels reads tables and tags by
 * reflection to turn a number back into a name. Numbers below 1000 have the same name in whichever
 * table they appear, while those from 1000 up depend on the owner. For one owner type a number may
 * be declared only once, nested tables included, or building the labels throws.
 */
namespace Dazidiro.Stats;

/// <summary>
/// The forms of a quantity, by who owns it. "IncreaseBracket_k" of a thresholds owner is the first level of bracket k, of
/// anybody else the growth per level inside it.
/// </summary>
public static class StatCategories
{
    /// <summary>
    /// StatLabels does not fall back to this table for other owners. A number that is to show a
    /// name for a truck must stand in Truck as well, even if it is listed here.
    /// </summary>
    [StatCategorySchema(StatOwner.Any)]
    public static class Shared
    {
        /// <summary>
        /// Zero is a real category, so default(StatCategory) means Base. The value for "no
        /// category" is Any, -1, and StatRowMap therefore accepts 0.
        /// </summary>
        public const StatCategory Base = (StatCategory)0;
        public const StatCategory IncreasePerLevel = (StatCategory)1;
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory Next = (StatCategory)3;
        public const StatCategory Boost = (StatCategory)4;
        public const StatCategory Weight = (StatCategory)5;
        public const StatCategory Multiplier = (StatCategory)6;
        public const StatCategory IncreasePerTier = (StatCategory)7;
        public const StatCategory CurrentRaw = (StatCategory)8;
        public const StatCategory TotalIncrement = (StatCategory)9;
        public const StatCategory Total = (StatCategory)20;
        public const StatCategory Average = (StatCategory)21;
        public const StatCategory Min = (StatCategory)22;
        public const StatCategory Max = (StatCategory)23;
        /// <summary>
        /// Bracket k has the number 29 + k, without gaps up to bracket 10 at 39; bracket 4, for
        /// instance, is 33.
        /// </summary>
        public const StatCategory IncreaseBracket_1 = (StatCategory)30;
        public const StatCategory IncreaseBracket_2 = (StatCategory)31;
        public const StatCategory IncreaseBracket_3 = (StatCategory)32;
        public const StatCategory IncreaseBracket_4 = (StatCategory)33;
        public const StatCategory IncreaseBracket_5 = (StatCategory)34;
        public const StatCategory IncreaseBracket_6 = (StatCategory)35;
        public const StatCategory IncreaseBracket_7 = (StatCategory)36;
        public const StatCategory IncreaseBracket_8 = (StatCategory)37;
        public const StatCategory IncreaseBracket_9 = (StatCategory)38;
        public const StatCategory IncreaseBracket_10 = (StatCategory)39;
    }

    /// <summary>
    /// The four tags put the same constants under four owner types, so a change here changes the
    /// labels of all four.
    /// </summary>
    [StatCategorySchema(StatOwner.Truck)]
    [StatCategorySchema(StatOwner.SuperTruck)]
    [StatCategorySchema(StatOwner.SuperTruckBoost)]
    [StatCategorySchema(StatOwner.SuperTruckCityCleanup)]
    public static class Truck
    {
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory Average = (StatCategory)21;
        public const StatCategory Total = (StatCategory)20;
        public const StatCategory Next = (StatCategory)3;
        public const StatCategory Min = (StatCategory)22;
        public const StatCategory Max = (StatCategory)23;
        public const StatCategory Base = (StatCategory)0;
        public const StatCategory IncreasePerLevel = (StatCategory)1;
        public const StatCategory TotalIncrement = (StatCategory)9;
        public const StatCategory Boost = (StatCategory)4;
        public const StatCategory Multiplier = (StatCategory)6;
        /// <summary>
        /// This number says nothing without its owner type: 1000 is Time for a truck, PickUp for
        /// IdleCash and Additive for GlobalProfitBonus.
        /// </summary>
        public const StatCategory Time = (StatCategory)1000;
    }

    /// <summary>
    /// What the five kinds of station have in common. The nested tables add to it for one kind
    /// each: a recycling station ends up with 8 + 3 labels, a garage with 8 + 2, the other three
    /// with 8.
    /// </summary>
    [StatCategorySchema(StatOwner.RecyclingStation)]
    [StatCategorySchema(StatOwner.MaintenanceStation)]
    [StatCategorySchema(StatOwner.DropOffStation)]
    [StatCategorySchema(StatOwner.PickUpStation)]
    [StatCategorySchema(StatOwner.GarageStation)]
    public static class Station
    {
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory CurrentRaw = (StatCategory)8;
        public const StatCategory Next = (StatCategory)3;
        public const StatCategory Base = (StatCategory)0;
        public const StatCategory IncreasePerLevel = (StatCategory)1;
        public const StatCategory Total = (StatCategory)20;
        public const StatCategory TotalIncrement = (StatCategory)9;
        public const StatCategory Max = (StatCategory)23;

        /// <summary>
        /// Has an owner type in common with Station, so its numbers join the same label map and
        /// must differ from all of Station's.
        /// </summary>
        [StatCategorySchema(StatOwner.RecyclingStation)]
        public static class Recycle
        {
            public const StatCategory Average = (StatCategory)21;
            public const StatCategory Multiplier = (StatCategory)6;
            public const StatCategory Boost = (StatCategory)4;
        }

        [StatCategorySchema(StatOwner.GarageStation)]
        public static class Garage
        {
            /// <summary>
            /// Recycle has the same constant, which does not clash because the two tables have
            /// different owner types.
            /// </summary>
            public const StatCategory Boost = (StatCategory)4;
            public const StatCategory Time = (StatCategory)1000;
        }
    }

    /// <summary>
    /// No tag for a garage here: ToWorkerStatOwner throws for it.
    /// </summary>
    [StatCategorySchema(StatOwner.PickUpWorker)]
    [StatCategorySchema(StatOwner.DropOffWorker)]
    [StatCategorySchema(StatOwner.RecycleWorker)]
    [StatCategorySchema(StatOwner.MaintenanceWorker)]
    public static class Worker
    {
        public const StatCategory Base = (StatCategory)0;
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory Next = (StatCategory)3;
        public const StatCategory IncreasePerLevel = (StatCategory)1;
        public const StatCategory TotalIncrement = (StatCategory)9;
        public const StatCategory Total = (StatCategory)20;
        public const StatCategory Max = (StatCategory)23;
        public const StatCategory Average = (StatCategory)21;
    }

    /// <summary>
    /// One tag for each owner type that HasThresholds accepts, five stations and four kinds of
    /// workers. ToThreshold gets from those to these by adding a fixed offset.
    /// </summary>
    [StatCategorySchema(StatOwner.PickUpStationThresholds)]
    [StatCategorySchema(StatOwner.DropOffStationThresholds)]
    [StatCategorySchema(StatOwner.RecyclingStationThresholds)]
    [StatCategorySchema(StatOwner.MaintenanceStationThresholds)]
    [StatCategorySchema(StatOwner.GarageStationThresholds)]
    [StatCategorySchema(StatOwner.PickUpWorkerThresholds)]
    [StatCategorySchema(StatOwner.DropOffWorkerThresholds)]
    [StatCategorySchema(StatOwner.RecycleWorkerThresholds)]
    [StatCategorySchema(StatOwner.MaintenanceWorkerThresholds)]
    public static class Thresholds
    {
        public const StatCategory IncreaseBracket_1 = (StatCategory)30;
    }

    /// <summary>
    /// Inside StatCategories the plain name Dazidiro means this class and hides the root namespace,
    /// so a full name written in here has to start with global::.
    /// </summary>
    [StatCategorySchema(StatOwner.Dazidiro)]
    public static class Dazidiro
    {
        public const StatCategory Current = (StatCategory)2;
    }

    [StatCategorySchema(StatOwner.PermanentBoosts)]
    public static class PermanentBoosts
    {
        public const StatCategory Multiplier = (StatCategory)6;
    }

    [StatCategorySchema(StatOwner.Manager)]
    public static class Manager
    {
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory Base = (StatCategory)0;
        public const StatCategory IncreasePerLevel = (StatCategory)1;
        public const StatCategory Total = (StatCategory)20;
    }

    [StatCategorySchema(StatOwner.IdleCash)]
    public static class IdleCash
    {
        public const StatCategory Average = (StatCategory)21;
        public const StatCategory Total = (StatCategory)20;
        /// <summary>
        /// The numbers from here to 1004 are used again by other owners: 1002 is Navigation here
        /// but TimedBoosts for GlobalProfitBonus.
        /// </summary>
        public const StatCategory PickUp = (StatCategory)1000;
        public const StatCategory DropOff = (StatCategory)1001;
        public const StatCategory Navigation = (StatCategory)1002;
        public const StatCategory Recyclers = (StatCategory)1003;
        public const StatCategory Trucks = (StatCategory)1004;
        public const StatCategory Efficiency = (StatCategory)2000;
    }

    [StatCategorySchema(StatOwner.Investments)]
    public static class Investments
    {
        public const StatCategory Current = (StatCategory)2;
    }

    [StatCategorySchema(StatOwner.TimedBoosts)]
    public static class TimedBoosts
    {
        public const StatCategory Multiplier = (StatCategory)6;
    }

    [StatCategorySchema(StatOwner.GlobalProfitBonus)]
    public static class GlobalProfitBonus
    {
        public const StatCategory Multiplier = (StatCategory)6;
        public const StatCategory Current = (StatCategory)2;
        public const StatCategory Additive = (StatCategory)1000;
        public const StatCategory AsPercentage = (StatCategory)1001;

        // What makes up the multiplier.
        public const StatCategory TimedBoosts = (StatCategory)1002;
        /// <summary>
        /// A category of GlobalProfitBonus, not the owner type of that name. Within this class the
        /// plain name PermanentBoosts means this constant and hides the table above.
        /// </summary>
        public const StatCategory PermanentBoosts = (StatCategory)1003;
        public const StatCategory EventStatue = (StatCategory)1004;
    }
}
