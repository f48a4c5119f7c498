/*
 * Maps the balance to a folder of CSV files, in which a sheet is found by its file name, and
 * leaves the cells to SheetFile. The game's own sheets and the item sheets lie side by side in the
 * main folder, and each stage that changes something has a subfolder with only the sheets
 * concerned. Reading a stage separates the sheets that a game balance knows from the additional
 * ones, which must be among the listed types. Write produces the same layout that the read methods
 * expect.
 */
namespace Dazidiro.Balance;

/// <summary>The shipped balance: one CSV file for each sheet, and a folder "{stage}.Balance" for what a stage changes.</summary>
public sealed class BalanceFiles(string folder)
{
    public BalanceFiles() : this(ContentFolder.PathOf("balance")) { }

    public GameBalanceData ReadGameBalance() => GameBalanceData.Create((type, name) => SheetFile.Read(type, Path.Combine(folder, name + ".csv")));

    public ItemSheets ReadItems()
    {
        return new(
            Read<GameItemsSheet>(), Read<TruckGameItemsSheet>(), Read<ManagerGameItemsSheet>(), Read<GachaGameItemsSheet>(),
            Read<GameItemTypeDefinitionsSheet>(), Read<GameItemWeightsSheet>());

        T Read<T>() where T : Sheet => (T)SheetFile.Read(typeof(T), Path.Combine(folder, typeof(T).Name + ".csv"));
    }

    public bool HasStageBalance(StageId stageId) => Directory.Exists(FolderOf(stageId));

    /// <summary>Nothing for a stage that changes nothing.</summary>
    public StageBalanceData? ReadStageBalance(StageId stageId)
    {
        var ofStage = FolderOf(stageId);
        if (!Directory.Exists(ofStage)) return null;
        // Keyed by sheet name, so that each file can be struck off once it is used.
        var files = Directory.GetFiles(ofStage, "*.csv").ToDictionary(path => Path.GetFileNameWithoutExtension(path));
        // Remove both finds a file and takes it off the list. A null tells that the stage has no
        // such sheet; what remains afterwards must be additional sheets.
        var data = GameBalanceData.Create((type, name) => files.Remove(name, out var path) ? SheetFile.Read(type, path) : null);
        // Sorted by name because the file system promises no order. A leftover file such as
        // EventStatuesSheet.csv is read as that type, and an unlisted name throws.
        var additional = files.OrderBy(file => file.Key, StringComparer.Ordinal).Select(file => SheetFile.Read(AdditionalSheetType(file.Key), file.Value));
        return new(stageId, data, [.. additional]);
    }

    /// <summary>Those of all stages that change something.</summary>
    public StageBalanceData[] ReadStageBalances() => [.. Enum.GetValues<StageId>().Select(ReadStageBalance).OfType<StageBalanceData>()];

    /// <summary>For the tool that makes the sheets.</summary>
    public void Write(GameBalanceData data, ItemSheets items, IEnumerable<StageBalanceData> stages)
    {
        // Written under their type names, since ReadItems looks for exactly those.
        Sheet[] ofItems = [items.GameItems, items.TruckGameItems, items.ManagerGameItems, items.GachaGameItems, items.Definitions, items.Weights];
        Write(folder, data.AllSheets.Concat(ofItems.Select(Named)));
        foreach (var stage in stages)
            Write(FolderOf(stage.StageId), stage.BalanceData.AllSheets.Concat(stage.AdditionalSheets.Select(Named)));

        static (string, Sheet?) Named(Sheet sheet) => (sheet.GetType().Name, sheet);

        static void Write(string folder, IEnumerable<(string Name, Sheet? Sheet)> sheets)
        {
            Directory.CreateDirectory(folder);
            // A null sheet gets no file, and this absence is what reading a stage turns back into
            // null.
            foreach (var (name, sheet) in sheets)
                if (sheet is not null) SheetFile.Write(sheet, Path.Combine(folder, name + ".csv"));
        }
    }

    string FolderOf(StageId stageId) => Path.Combine(folder, $"{stageId}.Balance");

    /// <summary>The type of a shipped sheet by its name. Names come from outside, too: nothing else is ever looked up.</summary>
    internal static Type AdditionalSheetType(string name) =>
        Array.Find(AdditionalSheetTypes, type => type.Name == name) ?? throw new InvalidDataException($"There is no additional sheet {name}");

    /// <summary>
    /// A new kind of additional sheet must be added here, or reading a stage that contains it
    /// throws.
    /// </summary>
    static readonly Type[] AdditionalSheetTypes =
    [
        typeof(EventMilestonesSheet), typeof(EventRepeatingMissionsSheet), typeof(EventStatuesSheet), typeof(EventManagerAvailabilitySheet),
        typeof(EventSuperTruckAvailabilitySheet), typeof(RNGLevelProgressionSheet), typeof(RNGRewardsSheet),
    ];
}
