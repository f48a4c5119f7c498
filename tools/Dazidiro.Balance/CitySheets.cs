using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>The city and the seasons.</summary>
static class CitySheets
{
    static readonly string[] Archetypes = ["Speedy", "Heavy", "Endurance", "Efficient"];

    public static void Write(GameBalanceData data, ItemBook items)
    {
        data.CityCleanupSuperTruckSheet.Rows.Add(new() { BaseCapacity = 10, BaseBossDistance = 40 });
        for (var block = 0; block < 10; block++) AddBlock(data, items, block);
        for (var treasure = 0; treasure < 15; treasure++) AddTreasure(data, items, treasure);
        for (var season = 0; season < 3; season++) AddSeason(data, items, season);
    }

    static void AddBlock(GameBalanceData data, ItemBook items, int block)
    {
        var (power, prize) = (Nice(100 * Math.Pow(1.5, block)), new[] { items["Marbles"], items["Bolts"] });
        data.CityCleanupSheet.Rows.Add(new()
        {
            StageId = block, IdleBolts = Nice(0.02 * Math.Pow(1.2, block)), BonusArchetype1 = Archetypes[block % 4],
            BonusArchetype2 = block > 4 ? Archetypes[(block + 1) % 4] : "None", CleanupBolts = 10 + 2 * block, CleanupJuice = 5 + block,
            StageFreeRewardGameItemId = prize, StageFreeRewardAmount = [10, 100 + 50 * block], StageADRewardGameItemId = prize,
            StageADRewardAmount = [20, 200 + 100 * block],
        });
        data.CityCleanUpBattlesSheet.Rows.Add(new()
        {
            StageId = block, TrashAmount = Nice(power * 0.3), DangerBarSpeed = 12, ConstantDangerBarSpeed = 6, DangerBarDamage = Nice(power * 0.02),
            RecommendedPower = power,
        });
    }

    /// <summary>Boxes with legendary managers come after the second pit stop; the last treasure is never given.</summary>
    static void AddTreasure(GameBalanceData data, ItemBook items, int i) => data.CityCleanupTreasuresSheet.Rows.Add(new()
    {
        TreasureId = i, RequiredCleanup = Nice(500 * Math.Pow(1.5, i)),
        TreasureRewardGameItemId = [items[$"Box {(i < 10 ? i % 4 + 1 : 5 + i % 2)}"], items["Marbles"]], TreasureRewardAmount = [1, 10 + 5 * i],
        RequiredDazidiro = i == 14 ? -1 : i / 3, RequiredDazidiroMilestone = i == 14 ? -1 : i % 3 * 3 - 1,
    });

    static void AddSeason(GameBalanceData data, ItemBook items, int season)
    {
        (string Type, double Amount, string Component, double Points)[] tasks =
        [
            ("Login", 1, "Any", 10), ("Upgrade", 20, "Stations", 25), ("Complete", 4, "Missions", 25), ("Collect", 1, "Gacha", 10),
            ("Upgrade", 2, "Managers", 10), ("Perform", 10, "CityCleanup", 10), ("WatchOrSkipAds", 2, "Any", 10),
        ];
        for (var i = 0; i < tasks.Length; i++)
            data.SeasonPassTasksSheet.Rows.Add(new()
            {
                SeasonPassId = season, TaskId = i, TaskType = tasks[i].Type, RequiredAmount = tasks[i].Amount, TaskComponent = tasks[i].Component,
                Points = tasks[i].Points,
            });

        (string Item, double Amount)[] free = [("Marbles", 10), ("Sandwiches", 50), ("Bolts", 50), ("CashMinutes", 30), ("Box 1", 1)];
        (string Item, double Amount)[] silver = [("Marbles", 40), ("Box 2", 1), ("Sandwiches", 200), ("Box 4", 1), ("Bolts", 200)];
        for (var level = 0; level < 20; level++)
        {
            var (ofFree, ofSilver, isRare) = (free[(level + season) % 5], silver[(level + season) % 5], level % 5 == 4);
            data.SeasonPassRewardsSheet.Rows.Add(new()
            {
                SeasonPassId = season, LevelId = level, RequiredPoints = 100 * level, FreeRewardId = items[ofFree.Item],
                FreeRewardAmount = ofFree.Amount, PremiumRewardId = items[ofSilver.Item], PremiumRewardAmount = ofSilver.Amount,
                UltimateRewardId1 = items["Marbles"], UltimateRewardAmount1 = 30 + 10 * (level / 5),
                UltimateRewardId2 = isRare ? items["RareManager"] : 0, UltimateRewardAmount2 = isRare ? 2 : 0,
            });
        }
    }
}
