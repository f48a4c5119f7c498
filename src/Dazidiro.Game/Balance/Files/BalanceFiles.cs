namespace Dazidiro.Balance;

/// <summary>The shipped balance: one CSV file for each sheet, and a folder "{stage}.Balance" for what a stage changes.</summary>
public sealed class BalanceFiles(string folder)
{
    public BalanceFiles() : this(ContentFolder.PathOf("balance")) { }

    public GameBalanceData ReadGameBalance() => GameBalanceData.Create((type, name) => SheetFile.Read(type, Path.Combine(folder, name + ".csv")));

    /// <summary>Of the sheets that belong to no balance: those of items.</summary>
    public T Read<T>() where T : Sheet => (T)SheetFile.Read(typeof(T), Path.Combine(folder, typeof(T).Name + ".csv"));

    /// <summary>Nothing for a stage that changes nothing.</summary>
    public StageBalanceData? ReadStageBalance(StageId stageId)
    {
        var ofStage = Path.Combine(folder, $"{stageId}.Balance");
        if (!Directory.Exists(ofStage)) return null;
        var files = Directory.GetFiles(ofStage, "*.csv").ToDictionary(path => Path.GetFileNameWithoutExtension(path));
        var data = GameBalanceData.Create((type, name) => files.Remove(name, out var path) ? SheetFile.Read(type, path) : null);
        return new(stageId, data, [.. files.OrderBy(file => file.Key, StringComparer.Ordinal).Select(file => SheetFile.Read(AdditionalSheetType(file.Key), file.Value))]);
    }

    /// <summary>The type of a shipped sheet by its name. Names come from outside, too: nothing else is ever looked up.</summary>
    internal static Type AdditionalSheetType(string name) =>
        Array.Find(AdditionalSheetTypes, type => type.Name == name) ?? throw new InvalidDataException($"There is no additional sheet {name}");

    static readonly Type[] AdditionalSheetTypes =
    [
        typeof(EventMilestonesSheet), typeof(EventRepeatingMissionsSheet), typeof(EventStatuesSheet), typeof(EventManagerAvailabilitySheet),
        typeof(EventSuperTruckAvailabilitySheet), typeof(RNGLevelProgressionSheet), typeof(RNGRewardsSheet),
    ];
}
