using Dazidiro.Economy;
using Dazidiro.Inventory;
using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>
/// Every rule between the sheets that the game counts on. The tests and --check-content run it over the shipped sheets, the
/// game over what comes from afar.
/// </summary>
public sealed class BalanceValidator(IGameItemData gameItems, StagesConfig stages)
{
    const int NoItem = -1;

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
        if (stage is not null)
        {
            foreach (var (name, sheet) in stage.BalanceData.AllSheets.Where(member => member.Sheet is not null)) rules.Name(sheet!, $"balance/{stage.StageId}.Balance/{name}.csv");
            foreach (var sheet in stage.AdditionalSheets) rules.Name(sheet, $"balance/{stage.StageId}.Balance/{sheet.GetType().Name}.csv");
            CheckAdditionalSheets(stage.AdditionalSheets, data, rules);
        }
        new StationRules(data, rules).Check();
        CheckStages(data, rules);
        CheckMissions(data, rules);
        CheckInvestments(data, rules);
        CheckCollections(data, rules);
        CheckCity(data, rules);
        CheckSeasons(data, rules);
        return rules.Faults;
    }

    void CheckAdditionalSheets(IReadOnlyList<Sheet> sheets, GameBalanceData data, SheetRules rules)
    {
        foreach (var sheet in sheets)
            switch (sheet)
            {
                case EventMilestonesSheet milestones:
                    rules.CheckNumbers(milestones, row => row.DazidiroId, row => row.MilestoneId);
                    CheckRising(rules, milestones, row => row.DazidiroId, row => row.MilestoneRequirement, "MilestoneRequirement");
                    rules.Check(milestones, row =>
                        [IsItem(row.RewardId1, "RewardId1"), IsItem(row.RewardId2, "RewardId2"), IsItem(row.RewardId3, "RewardId3")]);
                    break;
                case EventRepeatingMissionsSheet missions:
                    rules.CheckKeys(missions, row => (row.DazidiroId, row.Id));
                    rules.Check(missions, MissionRules);
                    break;
                case EventStatuesSheet statues:
                    rules.Check(statues, row => [(row.BoostFactor > 1, "a statue must make income larger")]);
                    break;
                case EventManagerAvailabilitySheet managers:
                    rules.Check(managers, row => [(data.ManagersSheet.Rows.Exists(manager => manager.ManagerId == row.ManagerId), $"there is no manager {row.ManagerId}")]);
                    break;
                case EventSuperTruckAvailabilitySheet trucks:
                    rules.Check(trucks, row => [(data.SuperTrucksSheet.Rows.Exists(truck => truck.ID == row.Id), $"there is no super truck {row.Id}")]);
                    break;
                case RNGLevelProgressionSheet levels:
                    rules.CheckNumbers(levels, _ => "the wheel", row => row.LevelId);
                    CheckRising(rules, levels, _ => 0, row => row.Cost, "Cost");
                    break;
                case RNGRewardsSheet slots:
                    rules.CheckNumbers(slots, row => row.DazidiroId, row => row.SlotId);
                    rules.Check(slots, row =>
                    [
                        (row.RewardChances > 0, "a slot without a chance is never hit"),
                        IsItem(row.RewardId1, "RewardId1"), IsItem(row.RewardId2, "RewardId2"), IsItem(row.RewardId3, "RewardId3"),
                    ]);
                    break;
            }
    }

    void CheckStages(GameBalanceData data, SheetRules rules)
    {
        rules.CheckKeys(data.DazidirosSheet, row => row.Dazidiro);
        rules.Check(data.DazidirosSheet, row =>
        [
            (row.CostTiers > 0, "CostTiers must be above 0: prices are divided by it"),
            (row.MinimumProfitBoost > 0 && row.MinimumProfitBoost < row.RecommendedProfitBoost, "0 < MinimumProfitBoost < RecommendedProfitBoost"),
            (row.StartCash >= PriceOfFirstStations(data, row.Dazidiro), "the start cash must buy the first station of each kind"),
            IsItem(row.RewardGameItemId, "RewardGameItemId"),
        ]);
        foreach (var stage in stages.Stages.Select(stage => (int)stage.StageId))
        {
            rules.Check(data.DazidirosSheet, data.DazidirosSheet.Rows.Exists(row => row.Dazidiro == stage), $"stage {stage} has no row");
            rules.Check(data.TruckStationUnlocksSheet, data.TruckStationUnlocksSheet.Rows.Exists(row => row.DazidiroId == stage), $"stage {stage} has no garage");
            rules.Check(data.WorkerUnlocksSheet, data.WorkerUnlocksSheet.Rows.Exists(row => row.DazidiroId == stage), $"stage {stage} has no stations");
        }
    }

    static double PriceOfFirstStations(GameBalanceData data, int stage) =>
        data.StationBaseValuesSheet.Rows.Where(row => row.StationId == 0).Sum(row => row.UnlockCost)
        * (data.DazidiroMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, stage)?.UnlockCost ?? 0);

    void CheckMissions(GameBalanceData data, SheetRules rules)
    {
        rules.CheckNumbers(data.MissionsSheet, row => row.DazidiroId, row => row.Id);
        rules.Check(data.MissionsSheet, MissionRules);
        rules.Check(data.MissionsSheet, row => [CanBeDone(data, row)]);
        rules.CheckNumbers(data.MissionMilestonesSheet, row => row.DazidiroId, row => row.MilestoneId);
        rules.Check(data.MissionMilestonesSheet, row =>
        [
            IsItem(row.RewardId1, $"MissionMilestonesSheet.RewardId1[{row.DazidiroId}][{row.MilestoneId}]"),
            IsItem(row.RewardId2, $"MissionMilestonesSheet.RewardId2[{row.DazidiroId}][{row.MilestoneId}]"),
            IsItem(row.RewardId3, $"MissionMilestonesSheet.RewardId3[{row.DazidiroId}][{row.MilestoneId}]"),
            (!gameItems.Has(row.RewardId1) || !Flies(row.RewardId1) || Flies(row.RewardId2) && Flies(row.RewardId3), "after a first reward that flies to its counter, all others must do so, too"),
        ]);
        rules.Check(data.DazidirosSheet, row =>
        {
            var missions = data.MissionsSheet.Rows.Count(mission => mission.DazidiroId == row.Dazidiro);
            var milestones = row.MissionMilestone;
            if (!((StageId)row.Dazidiro).IsMainProgressionDazidiro() || milestones < 1) return [(milestones > 0, "a junkyard needs a milestone")];
            var missionsForEach = Math.Max(1, (missions + milestones - 1) / milestones);
            return
            [
                (row.MissionNum == missions, $"MissionNum must be the number of its missions, {missions}"),
                ((missions + missionsForEach - 1) / missionsForEach == milestones, $"{missions} missions never complete {milestones} milestones: {missionsForEach} are counted for each"),
                (data.MissionMilestonesSheet.Rows.Count(milestone => milestone.DazidiroId == row.Dazidiro) == milestones, $"there must be {milestones} rows of milestones"),
            ];
        });
    }

    (bool, string)[] MissionRules(MissionsSheet.Row row) =>
    [
        IsMember<MissionType>(row.MissionType),
        (row.RequiredAmount > 0, "RequiredAmount must be above 0"),
        row.MissionType switch
        {
            nameof(MissionType.Collect) or nameof(MissionType.Spend) => IsMember<CurrencyType>(row.RequiredComponent),
            nameof(MissionType.Recycle) => IsMember<RecycleType>(row.RequiredComponent),
            _ => (MissionComponents.Contains(row.RequiredComponent), $"a mission of type {row.MissionType} cannot ask for \"{row.RequiredComponent}\""),
        },
        IsItem(row.RewardGameItemId, $"MissionsSheet.RewardGameItemId[{row.DazidiroId}][{row.Id}]"),
    ];

    /// <summary>Whether the junkyard has the station that a mission asks for, and enough levels.</summary>
    static (bool, string) CanBeDone(GameBalanceData data, MissionsSheet.Row row)
    {
        const string suffix = "Station";
        if (!row.RequiredComponent.EndsWith(suffix) || !int.TryParse(row.RequiredSubtype, out var id)) return (true, "");
        var kind = row.RequiredComponent[..^suffix.Length];
        var isThere = kind == nameof(StationType.Garage)
            ? data.TruckStationUnlocksSheet.Rows.Exists(garage => (garage.DazidiroId, garage.StationId) == (row.DazidiroId, id))
            : data.WorkerUnlocksSheet.Rows.Exists(station => (station.DazidiroId, station.StationType, station.StationId) == (row.DazidiroId, kind, id));
        var maxLevel = data.StationBaseValuesSheet.Rows.FindByColumn(station => (station.StationType, station.StationId), (kind, id))?.Max_Level
            * data.DazidiroMultipliersSheet.Rows.FindByColumn(dazidiro => dazidiro.Dazidiro, row.DazidiroId)?.MaxLevel;
        return (isThere && (row.MissionType != nameof(MissionType.UpgradeTo) || row.RequiredAmount <= maxLevel), $"{kind} {id} of this junkyard never reaches that level");
    }

    static readonly string[] MissionComponents =
        ["Any", "PickUpStation", "DropOffStation", "RecycleStation", "MaintenanceStation", "GarageStation", "Manager", "SuperTruck"];

    static void CheckInvestments(GameBalanceData data, SheetRules rules)
    {
        const int tier = 3;
        rules.CheckNumbers(data.InvestmentsSheet, row => row.Dazidiro, row => row.Investment);
        rules.Check(data.InvestmentsSheet, row => [IsMember<InvestmentType>(row.InvestmentType), (row.Cost > 0, "Cost must be above 0")]);
        foreach (var dazidiro in data.InvestmentsSheet.Rows.GroupBy(row => row.Dazidiro))
        {
            var (achievable, costs) = (InvestmentCoins.CountAchievable(data, (StageId)dazidiro.Key), dazidiro.Sum(row => row.Cost));
            rules.Check(data.InvestmentsSheet, dazidiro.Count() % tier == 0, $"the investments of junkyard {dazidiro.Key} must fill tiers of {tier}");
            rules.Check(data.InvestmentsSheet, achievable >= costs,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to buy all investments. Achievable: {achievable}; Requires: {costs}.");
        }
        foreach (var dazidiro in data.MissionsSheet.Rows.Where(row => row is { MissionType: "Spend", RequiredComponent: "InvestmentCurrency" }).GroupBy(row => row.DazidiroId))
        {
            var (achievable, required) = (InvestmentCoins.CountAchievable(data, (StageId)dazidiro.Key), dazidiro.Max(row => row.RequiredAmount));
            rules.Check(data.MissionsSheet, achievable >= required,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to complete all \"Spend\" missions. Achievable: {achievable}; Requires: {required}.");
        }
    }

    static void CheckCollections(GameBalanceData data, SheetRules rules)
    {
        var upgrades = data.ManagerUpgradesSheet.Rows;
        rules.CheckKeys(data.ManagersSheet, row => row.ManagerId);
        rules.Check(data.ManagersSheet, row =>
        [
            IsMember<StationType>(row.ManagerType),
            (upgrades.Exists(upgrade => upgrade.ManagerRarity == row.ManagerRarity), $"ManagerUpgradesSheet has no row for {row.ManagerRarity}"),
            (data.StationBaseValuesSheet.Rows.Exists(station => (station.StationType, station.StationId) == (row.ManagerType, row.ManagerSubtype)),
                $"there is no station {row.ManagerType} {row.ManagerSubtype}"),
        ]);
        rules.Check(data.ManagersSheet, data.ManagersSheet.Rows.Exists(row => row.ManagerId == 4), "the tutorial of managers needs manager 4");

        rules.CheckKeys(data.ManagerUpgradesSheet, row => row.ManagerRarity);
        rules.Check(data.ManagerUpgradesSheet, row => [IsMember<Rarity>(row.ManagerRarity), (row.MaxLevel > 0, "MaxLevel must be above 0")]);

        rules.CheckKeys(data.SuperTrucksSheet, row => row.ID);
        rules.Check(data.SuperTrucksSheet, row =>
        [
            IsMember<TruckArchetype>(row.Element),
            (upgrades.Exists(upgrade => upgrade.ManagerRarity == row.Rarity), $"ManagerUpgradesSheet has no row for {row.Rarity}"),
            (data.SuperTruckRaritySheet.Rows.Exists(rarity => rarity.Rarity == row.Rarity), $"SuperTruckRaritySheet has no row for {row.Rarity}"),
            (data.SuperTruckClassBonusSheet.Rows.Exists(bonus => bonus.Type == row.BonusEffectId), $"SuperTruckClassBonusSheet has no row for {row.BonusEffectId}"),
        ]);
        rules.Check(data.SuperTrucksSheet, data.SuperTrucksSheet.Rows.Exists(row => row.ID == 4), "old savegames hold super truck 4");
        rules.CheckKeys(data.SuperTruckRaritySheet, row => row.Rarity);
        rules.CheckKeys(data.SuperTruckClassBonusSheet, row => row.Type);
    }

    void CheckCity(GameBalanceData data, SheetRules rules)
    {
        rules.CheckNumbers(data.CityCleanupSheet, _ => "the blocks", row => row.StageId);
        rules.Check(data.CityCleanupSheet, row =>
        [
            IsMember<TruckArchetype>(row.BonusArchetype1), IsMember<TruckArchetype>(row.BonusArchetype2),
            HaveAmounts(row.StageFreeRewardGameItemId, row.StageFreeRewardAmount), HaveAmounts(row.StageADRewardGameItemId, row.StageADRewardAmount),
            .. AreItems(row.StageFreeRewardGameItemId, $"CityCleanupSheet.StageFreeRewardGameItemId[{row.StageId}]"),
            .. AreItems(row.StageADRewardGameItemId, $"CityCleanupSheet.StageADRewardGameItemId[{row.StageId}]"),
            (data.CityCleanUpBattlesSheet.Rows.Exists(battle => battle.StageId == row.StageId), $"CityCleanUpBattlesSheet has no row for block {row.StageId}"),
        ]);
        rules.Check(data.CityCleanupSuperTruckSheet, data.CityCleanupSuperTruckSheet.Rows.Count == 1, "there must be one row");
        rules.CheckNumbers(data.CityCleanupTreasuresSheet, _ => "the treasures", row => row.TreasureId);
        rules.Check(data.CityCleanupTreasuresSheet, row =>
        [
            HaveAmounts(row.TreasureRewardGameItemId, row.TreasureRewardAmount),
            .. AreItems(row.TreasureRewardGameItemId, $"CityCleanupTreasuresSheet.TreasureRewardGameItemId[{row.TreasureId}]"),
        ]);
    }

    void CheckSeasons(GameBalanceData data, SheetRules rules)
    {
        rules.CheckNumbers(data.SeasonPassTasksSheet, row => row.SeasonPassId, row => row.TaskId);
        rules.Check(data.SeasonPassTasksSheet, row => [(row is { RequiredAmount: > 0, Points: > 0 }, "RequiredAmount and Points must be above 0")]);
        rules.CheckNumbers(data.SeasonPassRewardsSheet, row => row.SeasonPassId, row => row.LevelId);
        CheckRising(rules, data.SeasonPassRewardsSheet, row => row.SeasonPassId, row => row.RequiredPoints, "RequiredPoints");
        rules.Check(data.SeasonPassRewardsSheet, row =>
        [
            IsItem(row.FreeRewardId, "FreeRewardId"), IsItem(row.PremiumRewardId, "PremiumRewardId"), IsItem(row.UltimateRewardId1, "UltimateRewardId1"),
            IsItem(row.UltimateRewardId2 <= 0 ? NoItem : row.UltimateRewardId2, "UltimateRewardId2"),
        ]);
    }

    static void CheckRising<TRow>(SheetRules rules, Sheet<TRow> sheet, Func<TRow, int> group, Func<TRow, double> column, string name) where TRow : class, new()
    {
        var highest = new Dictionary<int, double>();
        rules.Check(sheet, row =>
        {
            var before = highest.GetValueOrDefault(group(row), double.MinValue);
            highest[group(row)] = column(row);
            return [(column(row) >= before, $"{name} may not fall from row to row")];
        });
    }

    /// <summary>Currencies fly across the screen; cards and boxes are shown in a panel.</summary>
    bool Flies(int id) =>
        !gameItems.Has(id) || gameItems.Get(id).GameItemType is var kind && (kind.IsCurrency() || kind.IsInstantCurrency());

    (bool, string) IsItem(int id, string source) =>
        (id == NoItem || gameItems.Has(id), $"GameItemId {id} at {source} not found. Please double check the value or pull the latest Game Item configs");

    IEnumerable<(bool, string)> AreItems(int[] ids, string source) => ids.Select((id, i) => IsItem(id, $"{source}[{i}]"));

    static (bool, string) HaveAmounts(int[] items, double[] amounts) => (items.Length == amounts.Length, "there must be an amount for each reward");
}
