/*
 * Builds the sprite tags by which a label shows an icon in the middle of its text. Fixed icons are
 * properties made once from the names in Keys, while the methods choose a name for a stat,
 * station, statistic or truck archetype and pass it to GetInLineSprite. Only the stat overload and
 * GetInLineSprite let the caller choose the colour; the other methods use white.
 * LocalizationService takes its currency icons from here, and SpriteTagParser the clock. Values
 * without an icon throw, so a new enum member needs an arm before it is shown.
 */
namespace Dazidiro.Common;

/// <summary>Icons that stand in the line, as markup for labels.</summary>
public static class InLineSprite
{
    /// <summary>
    /// White leaves an icon its own colours. A tag without a colour takes that of the text around
    /// it, as Clock does.
    /// </summary>
    const string White = "#FFFFFF";

    /// <summary>
    /// Made once, when the class is first used. Name and colour are constants, so the order of
    /// these properties does not matter.
    /// </summary>
    public static string Cash { get; } = GetInLineSprite(Keys.Cash, White);

    /// <summary>It has the colour of the text.</summary>
    public static string Clock { get; } = $"<sprite name=\"{Keys.Clock}\">";

    /// <summary>
    /// This and the super truck, investment and cash icons have a counterpart for Event_WildWest
    /// further down. LocalizationService chooses between the two by stage, so code that reads the
    /// property directly gets the common icon even at the event.
    /// </summary>
    public static string ManagerCurrency { get; } = GetInLineSprite(Keys.ManagerCurrency, White);
    public static string SuperTruckCurrency { get; } = GetInLineSprite(Keys.SuperTruckCurrency, White);
    /// <summary>
    /// Has no counterpart for the event: the premium currency looks the same at every stage.
    /// </summary>
    public static string PremiumCurrency { get; } = GetInLineSprite(Keys.PremiumCurrency, White);
    public static string InvestmentCurrency { get; } = GetInLineSprite(Keys.InvestmentCurrency, White);
    public static string CityCleanupCurrency { get; } = GetInLineSprite(Keys.CityCleanupCurrency, White);
    public static string Copy { get; } = GetInLineSprite(Keys.Copy, White);
    public static string Ad { get; } = GetInLineSprite(Keys.Ad, White);
    public static string CashIncrease { get; } = GetInLineSprite(Keys.CashIncrease, White);
    /// <summary>
    /// ToInLineSprite returns this very tag for AvailableWorkers, whatever colour it was asked for.
    /// </summary>
    public static string Workers { get; } = GetInLineSprite(Keys.Workers, White);
    public static string Link { get; } = GetInLineSprite(Keys.Link, White);
    public static string Percentage { get; } = GetInLineSprite(Keys.Percentage, White);
    /// <summary>
    /// The icon's name belongs to the event, yet LocalizationService uses it for RngCurrency at
    /// every stage.
    /// </summary>
    public static string RngCurrency { get; } = GetInLineSprite(Keys.RngTicket, White);
    /// <summary>
    /// The four event icons are chosen in CurrencyInlineSpriteInternal when the stage is
    /// Event_WildWest. Another event with its own currencies would need such properties and also
    /// arms there.
    /// </summary>
    public static string Event_WildWest_Cash { get; } = GetInLineSprite(Keys.Event_WildWest_Cash, White);
    public static string Event_WildWest_ManagerCurrency { get; } = GetInLineSprite(Keys.Event_WildWest_ManagerCurrency, White);
    public static string Event_WildWest_SuperTruckCurrency { get; } = GetInLineSprite(Keys.Event_WildWest_SuperTruckCurrency, White);
    public static string Event_WildWest_InvestmentCurrency { get; } = GetInLineSprite(Keys.Event_WildWest_InvestmentCurrency, White);
    public static string SeasonPass_Point { get; } = GetInLineSprite(Keys.SeasonPass_Point, White);

    /// <summary>
    /// Both values go between quotes as they are, so neither may contain a quote itself. The colour
    /// brings its own #, as in InlineTextColor, and the name brings the # that Keys gives it.
    /// </summary>
    public static string GetInLineSprite(string name, string color) => $"<sprite name=\"{name}\" color=\"{color}\">";

    /// <summary>
    /// Several stats share an icon: the three value stats show the trash price, and GarageCapacity
    /// shows the same icon as the two transfer rates of PickUp and Recycle. Output shows the common
    /// cash icon, without regard to the stage. The colour applies to every case but
    /// AvailableWorkers.
    /// </summary>
    public static string ToInLineSprite(UpgradeableStatType statType, string color) => statType switch
    {
        UpgradeableStatType.AddedValue or UpgradeableStatType.BaseValue or UpgradeableStatType.GarageValue => GetInLineSprite(Keys.Stats_TrashPrice, color),
        UpgradeableStatType.DropOffCapacity => GetInLineSprite(Keys.Stats_DropOffCapacity, color),
        UpgradeableStatType.Durability => GetInLineSprite(Keys.Stats_Truck_Durability, color),
        UpgradeableStatType.MultiplierValue => GetInLineSprite(Keys.Stats_Recycling, color),
        UpgradeableStatType.Speed => GetInLineSprite(Keys.Stats_Truck_Speed, color),
        UpgradeableStatType.SpeedBoost => GetInLineSprite(Keys.Stats_SpeedBoost, color),
        UpgradeableStatType.PickUpTransferRate or UpgradeableStatType.RecycleTransferRate or UpgradeableStatType.GarageCapacity =>
            GetInLineSprite(Keys.Stats_PickUpTransferRate, color),
        UpgradeableStatType.RecycleBurnRate => GetInLineSprite(Keys.Stats_BurnRate, color),
        UpgradeableStatType.RecycleHunger => GetInLineSprite(Keys.Stats_RecycleHunger, color),
        UpgradeableStatType.DurabilityPerSecond => GetInLineSprite(Keys.Stats_RepairSpeed, color),
        UpgradeableStatType.TruckTransferRate => GetInLineSprite(Keys.Stats_TruckTransferRate, color),
        UpgradeableStatType.Output => GetInLineSprite(Keys.Cash, color),
        UpgradeableStatType.AvailableWorkers => Workers, // people keep their own colours
        _ => throw new ArgumentOutOfRangeException(nameof(statType), statType, null),
    };

    /// <summary>The faction of those who work at the station. A garage has none.</summary>
    public static string ToInLineSprite(StationType stationType) => GetInLineSprite(stationType switch
    {
        StationType.PickUp or StationType.DropOff => Keys.Factions_Logistics,
        StationType.Maintenance => Keys.Factions_Engineering,
        StationType.Recycle => Keys.Factions_Science,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null),
    }, White);

    /// <summary>
    /// The icons are chosen apart from those of the upgradeable stats, so similar names may look
    /// different: TrashPrice shows Stats_Cash here, while the value stats above show
    /// Stats_TrashPrice. A change in one switch does not carry over to the other.
    /// </summary>
    public static string ToInLineSprite(StatisticType statisticType) => GetInLineSprite(statisticType switch
    {
        StatisticType.TrashPrice or StatisticType.IdleCashPerSecond => Keys.Stats_Cash,
        StatisticType.TruckTotalTransferRate => Keys.Stats_RecycleHunger,
        StatisticType.PickUpTransferRate => Keys.Stats_PickUpTransferRate,
        StatisticType.DropOffCapacity => Keys.Stats_DropOffCapacity,
        StatisticType.RecycleBurnRate => Keys.Stats_BurnRate,
        _ => throw new ArgumentOutOfRangeException(nameof(statisticType), statisticType, null),
    }, White);

    /// <summary>
    /// The switch is evaluated before the tag is built, so an archetype outside these four throws
    /// and no half-made tag gets out.
    /// </summary>
    public static string ToInlineSprite(TruckArchetype truckArchetype) => GetInLineSprite(truckArchetype switch
    {
        TruckArchetype.Speedy => Keys.TruckArchetypes_Speedy,
        TruckArchetype.Heavy => Keys.TruckArchetypes_Heavy,
        TruckArchetype.Endurance => Keys.TruckArchetypes_Endurance,
        TruckArchetype.Efficient => Keys.TruckArchetypes_Efficient,
        _ => throw new ArgumentOutOfRangeException(nameof(truckArchetype), truckArchetype, null),
    }, White);

    /// <summary>The names of the icons; the # belongs to them.</summary>
    public static class Keys
    {
        /// <summary>
        /// These names have to match the sprites that labels know. They are constants, so other
        /// assemblies that use them must be rebuilt after a change.
        /// </summary>
        public const string Clock = "#Icons.Clock";
        /// <summary>
        /// Serves the Cash property and also the Output stat, so a new icon here changes both.
        /// </summary>
        public const string Cash = "#Icons.Currencies.Cash";
        public const string ManagerCurrency = "#Icons.Currencies.Managers";
        public const string PremiumCurrency = "#Icons.Currencies.Premium";
        public const string InvestmentCurrency = "#Icons.Currencies.Investment";
        public const string SuperTruckCurrency = "#Icons.Currencies.SuperTrucks";
        public const string CityCleanupCurrency = "#Icons.Currencies.CityCleanup";
        public const string Workers = "#Icons.Workers";
        public const string Copy = "#Icons.Copy";
        public const string Ad = "#Icons.Video";
        public const string CashIncrease = "#Icons.Cash.Increase";
        public const string Link = "#Icons.Link";
        public const string Percentage = "#Icons.Percentage";
        public const string RngTicket = "#Event_WildWest.Icons.Currencies.RngTicket";
        /// <summary>
        /// The event's icons are named after what they show: the horseshoe stands for cash, milk
        /// for the manager currency, the badge for super trucks and the gold bar for investments.
        /// </summary>
        public const string Event_WildWest_Cash = "#Event_WildWest.Icons.Currencies.HorseShoe";
        public const string Event_WildWest_ManagerCurrency = "#Event_WildWest.Icons.Currencies.Milk";
        public const string Event_WildWest_SuperTruckCurrency = "#Event_WildWest.Icons.Currencies.SheriffBadge";
        public const string Event_WildWest_InvestmentCurrency = "#Event_WildWest.Icons.Currencies.GoldBar";
        public const string SeasonPass_Point = "#SeasonPass.Sprites.Point";
        public const string Stats_TrashPrice = "#Icons.Stats.TrashPrice";
        /// <summary>
        /// Used by both the stat and the statistic overload, and by three stats in the first, so a
        /// change shows in all those places.
        /// </summary>
        public const string Stats_PickUpTransferRate = "#Icons.Stats.PickUpTransferRate";
        public const string Stats_DropOffCapacity = "#Icons.Stats.DropOffCapacity";
        public const string Stats_Recycling = "#Icons.Stats.RecycleProgress";
        public const string Stats_BurnRate = "#Icons.Stats.BurnRate";
        /// <summary>
        /// The icon is called Trash. It stands for RecycleHunger among the stats and for
        /// TruckTotalTransferRate among the statistics.
        /// </summary>
        public const string Stats_RecycleHunger = "#Icons.Stats.Trash";
        /// <summary>
        /// A different icon from Cash above: this one belongs to the statistics, the other to the
        /// currency.
        /// </summary>
        public const string Stats_Cash = "#Icons.Stats.Cash";
        public const string Stats_RepairSpeed = "#Icons.Stats.RepairSpeed";
        public const string Stats_SpeedBoost = "#Icons.Stats.SpeedBoost";
        public const string Stats_Truck_Durability = "#Icons.Stats.Truck.Durability";
        public const string Stats_Truck_Speed = "#Icons.Stats.Truck.Speed";
        public const string Stats_TruckTransferRate = "#Icons.Stats.TruckTransferRate";
        /// <summary>
        /// PickUp and DropOff both lead here, so their stations show the same faction.
        /// </summary>
        public const string Factions_Logistics = "#Managers.Factions.Logistics";
        public const string Factions_Engineering = "#Managers.Factions.Engineering";
        public const string Factions_Science = "#Managers.Factions.Science";
        public const string TruckArchetypes_Speedy = "#Icons.Trucks.Speedy";
        public const string TruckArchetypes_Heavy = "#Icons.Trucks.Heavy";
        public const string TruckArchetypes_Endurance = "#Icons.Trucks.Endurance";
        public const string TruckArchetypes_Efficient = "#Icons.Trucks.Efficient";
    }
}
