/*
 * Holds the replaceable sheets as one record and can build such a record generically, without
 * naming a sheet. Reflection collects the sheet properties once in Members, and the private Create
 * fills a new record by asking a function for each of them. Merging, creating empty sheets and the
 * internal Create differ only in that function, while AllSheets reads along the same list.
 */
using System.Reflection;

namespace Dazidiro.Balance;

/// <summary>
/// The sheets that remote and stage balances may replace. In the balance in force all of them are there; in an overlay, a
/// missing one means "as before".
/// </summary>
[CreateSchema(Configuration = "RemoteBalance")]
public sealed record GameBalanceData
{
    /// <summary>
    /// A new sheet property is picked up here by its type alone, and so takes part in merging and
    /// in AllSheets. It needs a setter, because Create writes it, and its type needs a public
    /// parameterless constructor for CreateEmpty.
    /// </summary>
    static readonly PropertyInfo[] Members =
        [.. typeof(GameBalanceData).GetProperties().Where(property => property.PropertyType.IsAssignableTo(typeof(Sheet)))];

    /// <summary>
    /// The null! only quiets the compiler: in an overlay these properties can really be null, and
    /// the merge relies on that to tell a missing sheet from an empty one.
    /// </summary>
    public DazidirosSheet DazidirosSheet { get; init; } = null!;
    public StationBaseValuesSheet StationBaseValuesSheet { get; init; } = null!;
    public DazidiroMultipliersSheet DazidiroMultipliersSheet { get; init; } = null!;
    public RecycleItemsSheet RecycleItemsSheet { get; init; } = null!;
    public MissionsSheet MissionsSheet { get; init; } = null!;
    public MissionMilestonesSheet MissionMilestonesSheet { get; init; } = null!;
    public RecycleTypesSheet RecycleTypesSheet { get; init; } = null!;
    public ManagersSheet ManagersSheet { get; init; } = null!;
    public FrictionSheet FrictionSheet { get; init; } = null!;
    public ManagerUpgradesSheet ManagerUpgradesSheet { get; init; } = null!;
    public StationLevelBracketsSetupSheet StationLevelBracketsSheet { get; init; } = null!;
    public SuperTrucksSheet SuperTrucksSheet { get; init; } = null!;
    public SuperTruckRaritySheet SuperTruckRaritySheet { get; init; } = null!;
    public SuperTruckClassBonusSheet SuperTruckClassBonusSheet { get; init; } = null!;
    public TruckStationUnlocksSheet TruckStationUnlocksSheet { get; init; } = null!;
    public TruckStationTypesSheet TruckStationTypesSheet { get; init; } = null!;
    public InvestmentsSheet InvestmentsSheet { get; init; } = null!;
    public CityCleanupSheet CityCleanupSheet { get; init; } = null!;
    public CityCleanupSuperTruckSheet CityCleanupSuperTruckSheet { get; init; } = null!;
    public CityCleanUpBattlesSheet CityCleanUpBattlesSheet { get; init; } = null!;
    public WorkerBaseValuesSheet WorkerBaseValuesSheet { get; init; } = null!;
    public WorkerUnlocksSheet WorkerUnlocksSheet { get; init; } = null!;
    public WorkerLevelBracketsSetupSheet WorkerLevelBracketsSheet { get; init; } = null!;
    public DazidiroWorkersMultipliersSheet DazidiroWorkersMultipliersSheet { get; init; } = null!;
    public CityCleanupTreasuresSheet CityCleanupTreasuresSheet { get; init; } = null!;
    public SeasonPassTasksSheet SeasonPassTasksSheet { get; init; } = null!;
    public SeasonPassRewardsSheet SeasonPassRewardsSheet { get; init; } = null!;

    /// <summary>The sheets of one record, completed from another. A sheet wins as a whole, even one without rows.</summary>
    public static GameBalanceData CreateWithFallbackForMissingSheets(GameBalanceData from, GameBalanceData fallback) =>
        Create(member => member.GetValue(from) ?? member.GetValue(fallback));

    /// <summary>All sheets, without rows.</summary>
    public static GameBalanceData CreateEmpty() => Create(member => Activator.CreateInstance(member.PropertyType));

    /// <summary>
    /// The function may return null, which leaves that sheet missing in the new record.
    /// </summary>
    internal static GameBalanceData Create(Func<Type, string, Sheet?> sheetOf) => Create(member => sheetOf(member.PropertyType, member.Name));

    static GameBalanceData Create(Func<PropertyInfo, object?> sheetOf)
    {
        var data = new GameBalanceData();
        // Reflection can still call an init setter after construction. The record has not been
        // handed out yet, so nobody sees it half filled.
        foreach (var member in Members) member.SetValue(data, sheetOf(member));
        return data;
    }

    /// <summary>
    /// In an overlay the sheet is null where the record leaves it out, but its name is still
    /// listed.
    /// </summary>
    internal IEnumerable<(string Name, Sheet? Sheet)> AllSheets => Members.Select(member => (member.Name, (Sheet?)member.GetValue(this)));
}
