/*
 * Checks the balance sheets of stations, workers, trucks and junk against one another. Check goes
 * through five groups of sheets; most rules are functions that turn a row into pairs of a
 * condition that must hold and the message for when it doesn't, and SheetRules takes them from
 * there. BracketLists ties the growth lists of a station or its workers to the level brackets of
 * that station, while OfBrackets and OfMultipliers serve two sheets each. The data is only read,
 * and no group uses what another has found.
 */
using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>The rules of stations, their workers, their trucks and what they make.</summary>
sealed class StationRules(GameBalanceData data, SheetRules rules)
{
    /// <summary>
    /// Level_Bracket must have exactly this length, while a list of multipliers may be longer.
    /// </summary>
    const int BracketsCount = 10;

    public void Check()
    {
        CheckStations();
        CheckBrackets();
        CheckMultipliers();
        CheckJunk();
        CheckTrucks();
    }

    void CheckStations()
    {
        rules.CheckNumbers(data.StationBaseValuesSheet, row => row.StationType, row => row.StationId);
        // A rule for one type reads "another type, or the condition": a PickUp row passes the
        // Recycle rule at once, and a Garage needs no row of workers. Types are text here and must
        // match the enum names to the letter.
        rules.Check(data.StationBaseValuesSheet, row =>
        [
            IsMember<StationType>(row.StationType),
            (row.Max_Level >= 1, "Max_Level must be 1 or more"),
            (row.CostLevelUp__Bracket.Length > 0, "without CostLevelUp__Bracket upgrades cost nothing"),
            (row.StationType != nameof(StationType.Recycle)
                || row is { RecLoadUp_Bracket.Length: > 0, RecBurnUp_Bracket.Length: > 0, RecHungerUp_Bracket.Length: > 0 },
                "without RecLoadUp_Bracket, RecBurnUp_Bracket and RecHungerUp_Bracket the station does nothing"),
            .. BracketLists(row, row.StationType, row.StationId),
            (row.StationType == nameof(StationType.Garage)
                || data.WorkerBaseValuesSheet.Rows.Exists(worker => (worker.WorkerStationType, worker.StationId) == (row.StationType, row.StationId)),
                "WorkerBaseValuesSheet has no row for its workers"),
            (data.StationLevelBracketsSheet.Rows.Exists(brackets => (brackets.StationType, brackets.StationId) == (row.StationType, row.StationId)),
                "StationLevelBracketsSheet has no row for it"),
        ]);
        rules.Check(data.WorkerBaseValuesSheet, row =>
        [
            IsMember<StationType>(row.WorkerStationType),
            (row.CostLevelUp__Bracket.Length > 0, "without CostLevelUp__Bracket upgrades cost nothing"),
            .. BracketLists(row, row.WorkerStationType, row.StationId),
        ]);
    }

    /// <summary>A list of growth is empty or has an element for each bracket that is used.</summary>
    IEnumerable<(bool, string)> BracketLists(object row, string stationType, int stationId)
    {
        // Without a row of brackets used becomes 0 and a list of any length passes; for a station
        // CheckStations reports the missing row.
        var brackets = data.StationLevelBracketsSheet.Rows.FindByColumn(row => (row.StationType, row.StationId), (stationType, stationId));
        // Counts up to the last bracket in use, gaps included: levels 0, 10, 25, -1 give index 2
        // and so 3; then a list of 2 elements fails, and one of 0, 3 or 10 passes. With none in
        // use FindLastIndex gives -1, which makes 0.
        var used = brackets is null ? 0 : Array.FindLastIndex(brackets.Level_Bracket, level => level >= 0) + 1;
        return ListsOf(row).Select(list => (list.Length == 0 || list.Length >= used, $"{list.Name} has {list.Length} elements for {used} level brackets"));
    }

    void CheckBrackets()
    {
        rules.Check(data.StationLevelBracketsSheet, OfBrackets);
        rules.Check(data.WorkerLevelBracketsSheet, row => rules.Tidy(OfBrackets(row))); // workers share those of their station
    }

    (bool, string)[] OfBrackets(StationLevelBracketsSetupSheet.Row row)
    {
        // Stops at the first negative level, unlike the count in BracketLists: of 0, -1, 25 only
        // the 0 is taken, and the 25 left over breaks the rule that the rest must be -1.
        var used = row.Level_Bracket.TakeWhile(level => level >= 0).ToArray();
        return
        [
            (row.Level_Bracket.Length == BracketsCount, $"there must be {BracketsCount} brackets, with -1 for those that are not used"),
            (Array.Exists(row.Level_Bracket, level => level >= 0), "without a bracket that is used levels add nothing"),
            .. rules.Tidy(
                (row.Level_Bracket.Skip(used.Length).All(level => level == -1), "brackets that are not used come last, as -1"),
                (used.Pairwise().All(pair => pair.previous < pair.current), "each bracket must begin later than the one before")),
        ];
    }

    void CheckMultipliers()
    {
        // An empty list fails here, unlike in BracketLists: multipliers are needed for all 10
        // brackets, however many a station uses.
        rules.Check(data.DazidiroMultipliersSheet, OfMultipliers);
        rules.Check(data.DazidiroWorkersMultipliersSheet, OfMultipliers);
    }

    (bool, string)[] OfMultipliers(DazidiroMultipliersSheet.Row row) =>
    [
        (row.MaxLevel > 0, "MaxLevel must be above 0: the level brackets are multiplied by it"),
        .. rules.Tidy([.. ListsOf(row).Select(list => (list.Length >= BracketsCount, $"{list.Name} must multiply {BracketsCount} brackets"))]),
    ];

    void CheckJunk()
    {
        rules.Check(data.RecycleTypesSheet, row => [IsMember<RecycleType>(row.RecType), (row.RecWeight > 0, "RecWeight must be above 0")]);
        // Items and types are checked both ways: an item needs a row for its type, and the loop
        // below wants an item for each type but Any.
        rules.Check(data.RecycleItemsSheet, row =>
        [
            (data.RecycleTypesSheet.Rows.Exists(type => type.RecType == row.RecType), $"RecycleTypesSheet has no row for {row.RecType}"),
            (row is { RecHungerMulti: > 0, RecValueMulti: > 0 }, "both multipliers must be above 0"),
        ]);
        foreach (var type in EnumHelper<RecycleType>.IteratorExcept(RecycleType.Any))
            rules.Check(data.RecycleItemsSheet, data.RecycleItemsSheet.Rows.Exists(row => row.RecType == $"{type}"), $"nothing is made of {type}");
    }

    void CheckTrucks()
    {
        rules.CheckNumbers(data.TruckStationUnlocksSheet, row => row.DazidiroId, row => row.StationId);
        // The first truck's level may stand anywhere in TruckUnlock: 5, 1, 10 passes, while 2, 5
        // or an empty array fails.
        rules.Check(data.TruckStationUnlocksSheet, row =>
        [
            (data.TruckStationTypesSheet.Rows.Exists(type => type.Element == row.StationType), $"TruckStationTypesSheet has no row for {row.StationType}"),
            (HasStation(nameof(StationType.Garage), row.StationId), $"there is no garage {row.StationId}"),
            (Array.Exists(row.TruckUnlock, level => level is 0 or 1), "the first truck must come with level 1"),
        ]);
        rules.Check(data.TruckStationTypesSheet, row => [IsMember<TruckArchetype>(row.Element)]);

        rules.Check(data.WorkerUnlocksSheet, row =>
        [
            (HasStation(row.StationType, row.StationId), $"there is no station {row.StationType} {row.StationId}"),
            .. rules.Tidy((row.StationRequirement.Length == row.ManagerRequirement.Length, "each place needs a level of the station and one of the manager")),
        ]);
    }

    bool HasStation(string type, int id) => data.StationBaseValuesSheet.Rows.Exists(row => (row.StationType, row.StationId) == (type, id));

    /// <summary>
    /// Reflection brings a new public double[] field under the rules of BracketLists and
    /// OfMultipliers without a change here; properties and arrays of other types are passed over.
    /// An unused list must be empty, not null, because its Length is read.
    /// </summary>
    static IEnumerable<(string Name, int Length)> ListsOf(object row) =>
        row.GetType().GetFields().Where(field => field.FieldType == typeof(double[])).Select(field => (field.Name, ((double[])field.GetValue(row)!).Length));
}
