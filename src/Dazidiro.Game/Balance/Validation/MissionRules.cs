using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>The rules of missions, milestones and investments: a junkyard must be possible to complete.</summary>
sealed class MissionRules(GameBalanceData data, SheetRules rules, ItemRules items)
{
    static readonly string[] Components =
        ["Any", "PickUpStation", "DropOffStation", "RecycleStation", "MaintenanceStation", "GarageStation", "Manager", "SuperTruck"];

    public void Check()
    {
        rules.CheckNumbers(data.MissionsSheet, row => row.DazidiroId, row => row.Id);
        rules.Check(data.MissionsSheet, row => [.. OfMission(row, items), CanBeDone(row)]);
        rules.CheckNumbers(data.MissionMilestonesSheet, row => row.DazidiroId, row => row.MilestoneId);
        rules.Check(data.MissionMilestonesSheet, OfMilestone);
        rules.Check(data.DazidirosSheet, row => ((StageId)row.Dazidiro).IsMainProgressionDazidiro() ? CanBeCompleted(row) : []);
        CheckInvestments();
    }

    /// <summary>What holds for any mission, those of events too.</summary>
    public static (bool, string)[] OfMission(MissionsSheet.Row row, ItemRules items) =>
    [
        IsMember<MissionType>(row.MissionType),
        (row.RequiredAmount > 0, "RequiredAmount must be above 0"),
        row.MissionType switch
        {
            nameof(MissionType.Collect) or nameof(MissionType.Spend) => IsMember<CurrencyType>(row.RequiredComponent),
            nameof(MissionType.Recycle) => IsMember<RecycleType>(row.RequiredComponent),
            _ => (Components.Contains(row.RequiredComponent), $"a mission of type {row.MissionType} cannot ask for \"{row.RequiredComponent}\""),
        },
        items.IsItem(row.RewardGameItemId, $"MissionsSheet.RewardGameItemId[{row.DazidiroId}][{row.Id}]"),
    ];

    /// <summary>Whether the junkyard has the station that a mission asks for, and enough levels.</summary>
    (bool, string) CanBeDone(MissionsSheet.Row row)
    {
        const string suffix = "Station";
        if (!row.RequiredComponent.EndsWith(suffix) || !int.TryParse(row.RequiredSubtype, out var id)) return (true, "");
        var (dazidiro, kind) = (row.DazidiroId, row.RequiredComponent[..^suffix.Length]);
        var isThere = kind == nameof(StationType.Garage)
            ? data.TruckStationUnlocksSheet.Rows.Exists(garage => (garage.DazidiroId, garage.StationId) == (dazidiro, id))
            : data.WorkerUnlocksSheet.Rows.Exists(station => (station.DazidiroId, station.StationType, station.StationId) == (dazidiro, kind, id));
        var maxLevel = data.StationBaseValuesSheet.Rows.FindByColumn(station => (station.StationType, station.StationId), (kind, id))?.Max_Level
            * data.DazidiroMultipliersSheet.Rows.FindByColumn(multipliers => multipliers.Dazidiro, dazidiro)?.MaxLevel;
        var isLowEnough = row.MissionType != nameof(MissionType.UpgradeTo) || row.RequiredAmount <= maxLevel;
        return (isThere && isLowEnough, $"{kind} {id} of this junkyard never reaches that level");
    }

    (bool, string)[] OfMilestone(MissionMilestonesSheet.Row row) =>
    [
        items.IsItem(row.RewardId1, $"MissionMilestonesSheet.RewardId1[{row.DazidiroId}][{row.MilestoneId}]"),
        items.IsItem(row.RewardId2, $"MissionMilestonesSheet.RewardId2[{row.DazidiroId}][{row.MilestoneId}]"),
        items.IsItem(row.RewardId3, $"MissionMilestonesSheet.RewardId3[{row.DazidiroId}][{row.MilestoneId}]"),
        (!items.Flies(row.RewardId1) || new[] { row.RewardId2, row.RewardId3 }.All(id => id == ItemRules.NoneId || items.Flies(id)),
            "after a first reward that flies to its counter, all others must do so, too"),
    ];

    /// <summary>Missions are counted in equal groups, rounded up; there must be as many groups as milestones.</summary>
    (bool, string)[] CanBeCompleted(DazidirosSheet.Row row)
    {
        var (missions, milestones) = (data.MissionsSheet.Rows.Count(mission => mission.DazidiroId == row.Dazidiro), row.MissionMilestone);
        if (missions == 0 || milestones < 1) return [(false, "a junkyard needs missions and milestones")];
        var group = (missions + milestones - 1) / milestones;
        return
        [
            (row.MissionNum == missions, $"MissionNum must be the number of its missions, {missions}"),
            ((missions + group - 1) / group == milestones, $"{missions} missions never complete {milestones} milestones: {group} are counted for each"),
            (data.MissionMilestonesSheet.Rows.Count(milestone => milestone.DazidiroId == row.Dazidiro) == milestones,
                $"there must be {milestones} rows of milestones"),
        ];
    }

    void CheckInvestments()
    {
        const int tier = 3;
        rules.CheckNumbers(data.InvestmentsSheet, row => row.Dazidiro, row => row.Investment);
        rules.Check(data.InvestmentsSheet, row => [IsMember<InvestmentType>(row.InvestmentType), (row.Cost > 0, "Cost must be above 0")]);
        foreach (var dazidiro in data.InvestmentsSheet.Rows.GroupBy(row => row.Dazidiro))
        {
            var (achievable, costs) = (InvestmentCoins.CountAchievableInvestmentCoins(data, (StageId)dazidiro.Key), dazidiro.Sum(row => row.Cost));
            rules.Check(data.InvestmentsSheet, dazidiro.Count() % tier == 0, $"the investments of junkyard {dazidiro.Key} must fill tiers of {tier}");
            rules.Check(data.InvestmentsSheet, achievable >= costs,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to buy all investments. Achievable: {achievable}; Requires: {costs}.");
        }
        var spending = data.MissionsSheet.Rows
            .Where(row => row is { MissionType: nameof(MissionType.Spend), RequiredComponent: nameof(CurrencyType.InvestmentCurrency) });
        foreach (var dazidiro in spending.GroupBy(row => row.DazidiroId))
        {
            var (achievable, required) =
                (InvestmentCoins.CountAchievableInvestmentCoins(data, (StageId)dazidiro.Key), dazidiro.Max(row => row.RequiredAmount));
            rules.Check(data.MissionsSheet, achievable >= required,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to complete all \"Spend\" missions. Achievable: {achievable}; Requires: {required}.");
        }
    }
}
