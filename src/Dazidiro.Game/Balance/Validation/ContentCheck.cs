/*
 * Reads the balance from files, gathers the faults of items, balance, stages and scenery in one
 * list, and prints them. Run joins FindFaults and Report. FindFaults checks the item sheets first,
 * since the GameItemImporter that the validator asks about rewards is built from them. Files that
 * can't be read end up as faults in the same list.
 */
namespace Dazidiro.Balance;

/// <summary>Checks all balance sheets in the content folder and prints each fault on a line of its own.</summary>
public static class ContentCheck
{
    /// <returns>Whether all of it is sound.</returns>
    public static bool Run(TextWriter output) => Report("Balance", FindFaults(new()), output);

    public static bool Report(string what, List<string> faults, TextWriter output)
    {
        foreach (var fault in faults) output.WriteLine(fault);
        output.WriteLine(faults.Count == 0 ? $"{what}: all rules hold." : $"{what}: {faults.Count} faults.");
        return faults.Count == 0;
    }

    public static List<string> FindFaults(BalanceFiles files)
    {
        try
        {
            // The reads stand inside the try, so a broken or missing file is reported like a
            // broken rule instead of ending the check with an exception.
            var data = files.ReadGameBalance();
            var items = files.ReadItems();
            var faults = CheckItems(items, data);
            if (faults.Count > 0) return faults; // nobody could say which item a reward means
            var stages = ConfigFile.Read<StagesConfig>();
            var validator = new BalanceValidator(new GameItemImporter(items), stages);
            return [.. validator.Validate(data, files.ReadStageBalances()), .. SceneryRules.Check(data)];
        }
        catch (Exception e) when (e is InvalidDataException or IOException)
        {
            // One message may hold several faults, one on a line; splitting them keeps the count
            // in Report right.
            return [.. e.Message.Split('\n')];
        }
    }

    static List<string> CheckItems(ItemSheets items, GameBalanceData data)
    {
        var rules = new SheetRules();
        // Shared by the four calls below, so an id is also caught when it returns in another
        // sheet. Add gives false for an id that is already there, and the later row gets the
        // fault.
        var ids = new HashSet<int>();
        Check(items.GameItems);
        Check(items.TruckGameItems);
        Check(items.ManagerGameItems);
        Check(items.GachaGameItems);
        rules.CheckKeys(items.Definitions);
        rules.CheckKeys(items.Weights);
        return rules.Faults;

        void Check<TRow>(Sheet<TRow> sheet) where TRow : GameItemsSheet.Row, new() => rules.Check(sheet, row =>
        [
            (row.Id > 0 && ids.Add(row.Id), $"item id {row.Id} must be above 0 and in no other row of the four item sheets"),
            (items.Definitions.Rows.Exists(kind => kind.GameItemType == row.GameItemType),
            $"GameItemTypeDefinitionsSheet has no row for kind {row.GameItemType}"),
            (items.Weights.Rows.Exists(kind => kind.GameItemType == row.GameItemType), $"GameItemWeightsSheet has no row for kind {row.GameItemType}"),
            ((GameItemType)row.GameItemType switch
            {
                // Cards must point at a row of the balance by their SubType; for other kinds it is
                // enough that the enum knows the kind, and SubType isn't judged.
                GameItemType.TruckCard => data.SuperTrucksSheet.Rows.Exists(truck => truck.ID == row.SubType),
                GameItemType.ManagerCard => data.ManagersSheet.Rows.Exists(manager => manager.ManagerId == row.SubType),
                var kind => Enum.IsDefined(kind),
            }, $"there is no {(GameItemType)row.GameItemType} {row.SubType}"),
        ]);
    }
}
