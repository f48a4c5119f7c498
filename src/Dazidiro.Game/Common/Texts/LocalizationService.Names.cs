/*
 * Turns currencies, stations, stats, missions, tasks and recycle goods into keys of the text
 * tables, and in most cases straight into the text. A switch or an interpolated string makes the
 * key, and GetTerm in the rest of this class looks it up under the language and switches that the
 * class shares. The short currency methods also depend on CurrentStageId, so the stage has to be
 * set before they are called. A key without a term comes back as the text itself, while the
 * switches throw for values that they do not handle. Currency sprites are markup and skip the
 * tables, and GetTaskDescriptionLocaKey leaves the lookup to its caller.
 */
using Dazidiro.Stats;

namespace Dazidiro.Common;

// What things are called.
public static partial class LocalizationService
{
    /// <summary>
    /// The stage is read at the moment of the call. A name fetched before CurrentStageId changes
    /// stays as it was, so text on screen has to be fetched again.
    /// </summary>
    public static string GetCurrencyName(CurrencyType currencyType) => GetCurrencyName(currencyType, CurrentStageId);

    /// <summary>The event has currencies of its own. Those without a name never reach the screen.</summary>
    public static string GetCurrencyName(CurrencyType currencyType, StageId stageId) => GetTerm((currencyType, stageId) switch
    {
        (CurrencyType.Cash, StageId.Event_WildWest) => "Currencies.EventWildWest.Cash",
        (CurrencyType.ManagerCurrency, StageId.Event_WildWest) => "Currencies.EventWildWest.ManagerCurrency",
        (CurrencyType.SuperTruckCurrency, StageId.Event_WildWest) => "Currencies.EventWildWest.SuperTruck",
        (CurrencyType.InvestmentCurrency, StageId.Event_WildWest) => "Currencies.EventWildWest.InvestmentCurrency",
        (CurrencyType.CityCleanupCurrency, not StageId.Event_WildWest) => "Currencies.CityCleanup",
        (CurrencyType.Cash, _) => "Currencies.Cash",
        (CurrencyType.Premium, _) => "Currencies.Premium",
        (CurrencyType.ManagerCurrency, _) => "Currencies.ManagerCurrency",
        (CurrencyType.SuperTruckCurrency, _) => "Currencies.SuperTruck",
        (CurrencyType.InvestmentCurrency, _) => "Currencies.InvestmentCurrency",
        (CurrencyType.RngCurrency, _) => "Currencies.LuckyWheelTicket",
        _ => throw new ArgumentOutOfRangeException(nameof(currencyType), currencyType, null),
    });

    /// <summary>
    /// Uses the stage of the moment, as GetCurrencyName does, so that icon and name belong to the
    /// same set of currencies.
    /// </summary>
    public static string CurrencyInLineSprite(CurrencyType currencyType) => CurrencyInlineSpriteInternal(currencyType, CurrentStageId);

    /// <summary>
    /// Event arms stand before the general ones because the first match wins: Cash at
    /// Event_WildWest gives the event icon, and at any other stage the common one. The cases differ
    /// from those of GetCurrencyName: SkillPoint gives an empty string here but throws there, and
    /// CityCleanupCurrency has an icon at every stage but no name at the event. No table is read,
    /// so icons appear even while texts are disabled.
    /// </summary>
    public static string CurrencyInlineSpriteInternal(CurrencyType currencyType, StageId stageId) => (currencyType, stageId) switch
    {
        (CurrencyType.Cash, StageId.Event_WildWest) => InLineSprite.Event_WildWest_Cash,
        (CurrencyType.ManagerCurrency, StageId.Event_WildWest) => InLineSprite.Event_WildWest_ManagerCurrency,
        (CurrencyType.SuperTruckCurrency, StageId.Event_WildWest) => InLineSprite.Event_WildWest_SuperTruckCurrency,
        (CurrencyType.InvestmentCurrency, StageId.Event_WildWest) => InLineSprite.Event_WildWest_InvestmentCurrency,
        (CurrencyType.Cash, _) => InLineSprite.Cash,
        (CurrencyType.Premium, _) => InLineSprite.PremiumCurrency,
        (CurrencyType.SkillPoint, _) => "",
        (CurrencyType.ManagerCurrency, _) => InLineSprite.ManagerCurrency,
        (CurrencyType.SuperTruckCurrency, _) => InLineSprite.SuperTruckCurrency,
        (CurrencyType.InvestmentCurrency, _) => InLineSprite.InvestmentCurrency,
        (CurrencyType.CityCleanupCurrency, _) => InLineSprite.CityCleanupCurrency,
        (CurrencyType.RngCurrency, _) => InLineSprite.RngCurrency,
        _ => throw new IncompleteEnumHandlerException<CurrencyType>(currencyType),
    };

    /// <summary>
    /// StationTypeKey checks the value first, so an undefined station throws instead of showing a
    /// made-up key. PickUp is looked up as "Name.Station.PickUp".
    /// </summary>
    public static string GetStationTypeName(StationType stationType) => GetTerm(StationTypeKey(stationType));

    /// <summary>Crane 3: the stations of a kind are numbered from 1 for the player.</summary>
    public static string GetStationName(StationType stationType, int id) => $"{GetStationTypeName(stationType)}\u00A0{id + 1}";

    /// <summary>
    /// The id goes into the key unchecked. If the tables lack "Name.Manager.7", the player sees
    /// that key, and the gap is reported once.
    /// </summary>
    public static string GetManagerName(int managerId) => GetTerm($"Name.Manager.{managerId}");
    /// <summary>
    /// The id is used as it is, without the 1 that GetStationName adds for the player.
    /// </summary>
    public static string GetSuperTruckName(int superTruckId) => GetTerm($"Name.SuperTruck.{superTruckId}");

    /// <summary>What one should know of him.</summary>
    public static string GetManagerLine(int managerId) => GetTerm($"Line.Manager.{managerId}");
    /// <summary>
    /// Shares its id with GetSuperTruckName, so a new truck needs a term under both
    /// "Name.SuperTruck." and "Line.SuperTruck.".
    /// </summary>
    public static string GetSuperTruckLine(int superTruckId) => GetTerm($"Line.SuperTruck.{superTruckId}");

    /// <summary>
    /// Handles Any and four shared stats; other values throw. The text for Any is a fixed marker
    /// that skips the tables, so it reads the same in every language and also while texts are
    /// disabled.
    /// </summary>
    public static string GetStatName(StatName statName) => statName switch
    {
        StatName.Any => "#INVALID#",
        StatNames.Shared.Capacity => GetTerm("Stat.Capacity"),
        StatNames.Shared.TransferRate => GetTerm("Stat.Truck.TransferRate"),
        StatNames.Shared.Speed => GetTerm("Stat.Speed"),
        StatNames.Shared.Durability => GetTerm("Stat.Durability"),
        _ => throw new ArgumentOutOfRangeException(nameof(statName), statName, null),
    };

    /// <returns>Empty for stats that have no label.</returns>
    public static string GetStationStatLabel(UpgradeableStatType statType, bool isWorkerStat)
    {
        // Two stats have a label on one side only: Output for workers, GarageCapacity for the main
        // stat. On the other side their guard fails and they fall through to null, like stats that
        // are not listed.
        var station = statType switch
        {
            UpgradeableStatType.DropOffCapacity => "DropOff",
            UpgradeableStatType.PickUpTransferRate => "PickUp",
            UpgradeableStatType.DurabilityPerSecond => "Maintenance",
            UpgradeableStatType.Output when isWorkerStat => "Recycle",
            UpgradeableStatType.GarageCapacity when !isWorkerStat => "Garage",
            _ => null,
        };
        // DropOffCapacity with isWorkerStat set gives
        // "Component.Upgrade.DropOff.Stat.Label.Worker". Null is answered before any lookup, so a
        // stat without a label is not reported as a missing term.
        return station is null ? "" : GetTerm($"Component.Upgrade.{station}.Stat.Label.{(isWorkerStat ? "Worker" : "Main")}");
    }

    /// <summary>
    /// Recycle with isFriction set gives "Component.Upgrade.Recycle.FrictionStat.Title". The enum
    /// name is part of the key, so renaming a station type means renaming its terms too.
    /// </summary>
    public static string StationUpgradeTitle(StationType stationType, bool isFriction) =>
        GetTerm($"Component.Upgrade.{KnownStation(stationType)}.{(isFriction ? "FrictionStat" : "MainStat")}.Title");

    /// <summary>
    /// Maintenance is compared before the check, which is enough: an undefined value is not equal
    /// to it and goes on to KnownStation, which throws.
    /// </summary>
    public static string StationFrictionDescription(StationType stationType) => GetTerm(stationType == StationType.Maintenance
        ? "Component.Upgrade.Maintenance.FrictionStat.Descripion" // so it is called in every table
        : $"Component.Upgrade.{KnownStation(stationType)}.FrictionStat.Description");

    /// <summary>
    /// Neither key contains the station, so KnownStation has to wrap the comparison itself. Without
    /// it an undefined value would quietly get the TrashPrice text.
    /// </summary>
    public static string StationFrictionDeltaDescription(StationType stationType) => GetTerm(KnownStation(stationType) == StationType.Maintenance
        ? "Component.Upgrade.FrictionStat.TruckSpeed.Delta"
        : "Component.Upgrade.FrictionStat.TrashPrice.Delta");

    /// <summary>What a mission is about.</summary>
    public static string GetMissionTypeName(MissionComponents type) => GetTerm(type switch
    {
        MissionComponents.Any => "Missions.Components.Any",
        MissionComponents.PickUpStation => StationTypeKey(StationType.PickUp),
        MissionComponents.DropOffStation => StationTypeKey(StationType.DropOff),
        MissionComponents.RecycleStation => StationTypeKey(StationType.Recycle),
        MissionComponents.MaintenanceStation => StationTypeKey(StationType.Maintenance),
        MissionComponents.GarageStation => StationTypeKey(StationType.Garage),
        MissionComponents.CityCleanup => "CityCleanup.Label.CityBlock",
        MissionComponents.Manager => "Label.Managers",
        MissionComponents.SuperTruck => "Label.Trucks",
        MissionComponents.LuckyWheel => "Name.LuckyWheel",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    });

    /// <summary>The text with its placeholders: the mission fills them each time its progress changes.</summary>
    public static string GetMissionDescription(MissionType missionType)
    {
        // An undefined value would be written into the key as a number, and the lookup below would
        // hand that key back without a report.
        if (!Enum.IsDefined(missionType)) throw new ArgumentOutOfRangeException(nameof(missionType), missionType, null);
        var key = $"Missions.Descriptions.{missionType}";
        // Reads the table directly because GetTerm would format the text with no values: a term
        // with {0} would then fail and be reported as an error. This way the placeholders reach
        // the caller untouched. It also means that the switches for disabled texts, longest terms
        // and the pseudo language have no effect here.
        return localizationData.GetTerm(Language, key) ?? key;
    }

    /// <summary>
    /// Returns the key, not the text, so the caller still has to localize it. The keys are written
    /// out because they do not follow the enum names: Upgrade leads to UpgradeTimes, and
    /// WatchOrSkipAds to WatchOrSkipAd.
    /// </summary>
    public static string GetTaskDescriptionLocaKey(TaskType taskType) => taskType switch
    {
        TaskType.None => "",
        TaskType.Collect => "Missions.Descriptions.Collect",
        TaskType.Upgrade => "Missions.Description.UpgradeTimes",
        TaskType.Unlock => "Missions.Descriptions.UnlockTimes",
        TaskType.Spend => "Missions.Descriptions.Spend",
        TaskType.Complete => "Missions.Description.Complete",
        TaskType.Perform => "Missions.Description.Perform",
        TaskType.Login => "Missions.Description.Login",
        TaskType.WatchOrSkipAds => "Missions.Description.WatchOrSkipAd",
        _ => throw new IncompleteEnumHandlerException<TaskType>(taskType),
    };

    /// <summary>A key, or for currencies their name itself: <see cref="Localize"/> turns either into the name.</summary>
    public static string GetTaskComponentTypeNameLocaKey(TaskComponent taskComponent) => taskComponent switch
    {
        TaskComponent.Any => "Missions.Components.Any",
        TaskComponent.None => "",
        TaskComponent.Cash => GetCurrencyName(CurrencyType.Cash),
        TaskComponent.PremiumCurrency => GetCurrencyName(CurrencyType.Premium),
        TaskComponent.InvestmentCurrency => GetCurrencyName(CurrencyType.InvestmentCurrency),
        TaskComponent.SuperTruckCurrency => GetCurrencyName(CurrencyType.SuperTruckCurrency),
        TaskComponent.ManagerCurrency => GetCurrencyName(CurrencyType.ManagerCurrency),
        TaskComponent.CityCleanupCurrency => GetCurrencyName(CurrencyType.CityCleanupCurrency, StageId.CityCleanup), // at the event it has no name
        TaskComponent.CityCleanup => "Name.CityCleanup",
        TaskComponent.ToxicCityCleanup => "Name.ToxicCityCleanup",
        TaskComponent.Stations => "Label.Stations",
        TaskComponent.Managers => "Label.Managers",
        TaskComponent.SuperTrucks => "Label.Trucks",
        TaskComponent.Gacha => "Name.Items.RewardBoxes",
        TaskComponent.Investments => "Name.Investment",
        TaskComponent.Missions => "Name.Missions",
        _ => throw new IncompleteEnumHandlerException<TaskComponent>(taskComponent),
    };

    /// <summary>
    /// "Any" is no item and is sent to the types, where it becomes "Recycle.Types.Any". The
    /// comparison is case-sensitive: "any" would be looked up as an item.
    /// </summary>
    public static string GetRecycleItemName(string recycleItemId) =>
        recycleItemId == "Any" ? GetRecycleTypeName(RecycleType.Any) : GetTerm("Recycle.Items." + recycleItemId);

    /// <summary>
    /// There is no check as for stations: an undefined value puts its number into the key, and that
    /// key comes back as the text.
    /// </summary>
    public static string GetRecycleTypeName(RecycleType recycleType) => GetTerm($"Recycle.Types.{recycleType}");

    /// <summary>
    /// Gives the key without looking it up, so that GetMissionTypeName can choose between station
    /// keys and others and call GetTerm once for all of them.
    /// </summary>
    static string StationTypeKey(StationType stationType) => Enum.IsDefined(stationType)
        ? $"Name.Station.{stationType}"
        : throw new IncompleteEnumHandlerException<StationType>(stationType);

    /// <summary>
    /// Hands the value back unchanged, so that the check fits inside an interpolated key or a
    /// comparison.
    /// </summary>
    static StationType KnownStation(StationType stationType) => Enum.IsDefined(stationType)
        ? stationType
        : throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null);
}
