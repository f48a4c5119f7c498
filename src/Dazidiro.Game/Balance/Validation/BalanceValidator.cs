namespace Dazidiro.Balance;

/// <summary>
/// Every rule between the sheets that the game counts on. The tests and --check-content run it over the shipped sheets, the
/// game over what comes from afar.
/// </summary>
public sealed class BalanceValidator(IGameItemData gameItems, StagesConfig stages)
{
    /// <summary>Checks a balance, or what it becomes when a stage lays its sheets over it.</summary>
    /// <returns>What is wrong; nothing for a sound balance.</returns>
    public List<string> Validate(GameBalanceData data, StageBalanceData? stage = null)
    {
        var rules = new SheetRules();
        if (stage is not null) data = GameBalanceData.CreateWithFallbackForMissingSheets(stage.BalanceData, data);
        foreach (var (name, sheet) in data.AllSheets)
        {
            if (sheet is null) rules.Faults.Add($"balance/{name}.csv is missing");
            else rules.Name(sheet, $"balance/{name}.csv");
        }
        if (rules.Faults.Count > 0) return rules.Faults;

        var items = new ItemRules(gameItems);
        if (stage is not null)
        {
            foreach (var (name, sheet) in stage.BalanceData.AllSheets)
                if (sheet is not null) rules.Name(sheet, $"balance/{stage.StageId}.Balance/{name}.csv");
            foreach (var sheet in stage.AdditionalSheets) rules.Name(sheet, $"balance/{stage.StageId}.Balance/{sheet.GetType().Name}.csv");
            new EventRules(data, rules, items).Check(stage.AdditionalSheets);
        }
        new StationRules(data, rules).Check();
        new StageRules(data, rules, items, stages).Check();
        new MissionRules(data, rules, items).Check();
        new CollectionRules(data, rules).Check();
        new CityRules(data, rules, items).Check();
        return rules.Faults;
    }
}
