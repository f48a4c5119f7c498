namespace Dazidiro.Balance;

/// <summary>
/// Every rule between the sheets that the game counts on. The tests and --check-content run it over the shipped sheets, the
/// game over what comes from afar: that may be less tidy, as long as it can be played.
/// </summary>
public sealed class BalanceValidator(IGameItemData gameItems, StagesConfig stages)
{
    /// <summary>Checks a balance, and what it becomes when each of the stages lays its sheets over it.</summary>
    /// <returns>What is wrong; nothing for a sound balance.</returns>
    public List<string> Validate(GameBalanceData data, IReadOnlyList<StageBalanceData> ofStages, bool isShipped = true) =>
    [
        .. Validate(data, null, isShipped, yard => stages.TryFindLevelId(yard, out _) && ofStages.All(stage => stage.StageId != yard))
            .Union(ofStages.SelectMany(stage => ValidateStage(data, stage, isShipped))),
    ];

    /// <inheritdoc cref="Validate(GameBalanceData, IReadOnlyList{StageBalanceData}, bool)"/>
    public List<string> ValidateStage(GameBalanceData data, StageBalanceData stage, bool isShipped = true) =>
        Validate(data, stage, isShipped, yard => yard == stage.StageId);

    /// <param name="hasJobs">The junkyards whose missions are judged.</param>
    List<string> Validate(GameBalanceData data, StageBalanceData? stage, bool isShipped, Func<StageId, bool> hasJobs)
    {
        var rules = new SheetRules(isShipped);
        var additionalSheets = stage?.AdditionalSheets ?? [];
        if (stage is not null) data = GameBalanceData.CreateWithFallbackForMissingSheets(stage.BalanceData, data);
        foreach (var (name, sheet) in data.AllSheets)
        {
            if (sheet is null) rules.Faults.Add($"balance/{name}.csv is missing");
            else rules.Name(sheet, $"balance/{name}.csv");
        }
        if (rules.Faults.Count > 0) return rules.Faults;

        if (stage is not null)
        {
            foreach (var (name, sheet) in stage.BalanceData.AllSheets)
                if (sheet is not null) rules.Name(sheet, $"balance/{stage.StageId}.Balance/{name}.csv");
            foreach (var sheet in additionalSheets) rules.Name(sheet, $"balance/{stage.StageId}.Balance/{sheet.GetType().Name}.csv");
        }
        Sheet[] sheets = [.. data.AllSheets.Select(member => member.Sheet!), .. additionalSheets];
        Array.ForEach(sheets, rules.CheckCells);
        if (rules.Faults.Count > 0) return rules.Faults;

        Array.ForEach(sheets, rules.CheckKeys);
        var items = new ItemRules(gameItems);
        var jobs = new JobRules(data, additionalSheets, items, hasJobs);
        new EventRules(data, rules, items, jobs).Check(additionalSheets);
        new StationRules(data, rules).Check();
        new StageRules(data, rules, items, stages).Check();
        new MissionRules(data, rules, items, jobs).Check();
        new CollectionRules(data, rules).Check();
        new CityRules(data, rules, items).Check();
        return rules.Faults;
    }
}
