using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>The city and the seasons.</summary>
static class CitySheets
{
    static readonly string[] Archetypes = ["Speedy", "Heavy", "Endurance", "Efficient"];

    /// <summary>
    /// What a heap holds and what it does to each truck, so that nine in ten crews just above the recommended power win, in 30 to 80 seconds.
    /// Measured in the battle itself (HeapBalanceTests): it depends on the roads and on which classics are stronger there.
    /// </summary>
    static readonly (double Trash, double Damage)[] Heaps =
        [(75, 49), (85, 50), (85, 72), (150, 50), (145, 71), (160, 95), (190, 112), (265, 95), (310, 116), (350, 150)];

    public static void Write(GameBalanceData data, ItemBook items)
    {
        data.CityCleanupSuperTruckSheet.Rows.Add(new() { BaseCapacity = 10, BaseBossDistance = 40 });
        for (var block = 0; block < Blocks; block++) AddBlock(data, items, block);
        for (var treasure = 0; treasure <= TreasureBoxes.Length; treasure++) AddTreasure(data, items, treasure);
        for (var season = 0; season < 3; season++) AddSeason(data, items, season);
    }

    /// <summary>The last heap can be beaten again and again, so it pays a few bolts and no marbles.</summary>
    static void AddBlock(GameBalanceData data, ItemBook items, int block)
    {
        var (power, isLast) = (Nice(FirstHeap * Math.Pow(HeapGrowth, block)), block == Blocks - 1);
        int[] prize = isLast ? [items["Bolts"]] : [items["Marbles"], items["Bolts"]];
        data.CityCleanupSheet.Rows.Add(new()
        {
            StageId = block, IdleBolts = Nice(0.012 * Math.Pow(1.15, block)), BonusArchetype1 = Archetypes[block % 4],
            BonusArchetype2 = block > 4 ? Archetypes[(block + 1) % 4] : "None", CleanupBolts = 3 + block / 2, CleanupJuice = 3 + block / 3,
            StageFreeRewardGameItemId = prize, StageFreeRewardAmount = isLast ? [50] : [10, 100 + 50 * block], StageADRewardGameItemId = prize,
            StageADRewardAmount = isLast ? [100] : [20, 200 + 100 * block],
        });
        data.CityCleanUpBattlesSheet.Rows.Add(new()
        {
            StageId = block, TrashAmount = Heaps[block].Trash, DangerBarSpeed = 20, ConstantDangerBarSpeed = 10, DangerBarDamage = Heaps[block].Damage,
            RecommendedPower = power,
        });
    }

    /// <summary>
    /// Boxes with legendary managers come after the second pit stop. The treasures of the fifth yard go on for whoever has finished it; the last
    /// one is never given.
    /// </summary>
    static void AddTreasure(GameBalanceData data, ItemBook items, int i)
    {
        var isGiven = i < TreasureBoxes.Length;
        var (early, late) = (Math.Min(i, LastSteepTreasure), Math.Max(0, i - LastSteepTreasure));
        data.CityCleanupTreasuresSheet.Rows.Add(new()
        {
            TreasureId = i, RequiredCleanup = Nice(2000 * Math.Pow(1.8, early) * Math.Pow(1.3, late)),
            TreasureRewardGameItemId = [items[$"Box {(isGiven ? TreasureBoxes[i] : 6)}"], items["Marbles"]], TreasureRewardAmount = [1, 10 + 3 * i],
            RequiredDazidiro = isGiven ? early / 3 : -1, RequiredDazidiroMilestone = isGiven ? early % 3 * 3 - 1 : -1,
        });
    }

    static void AddSeason(GameBalanceData data, ItemBook items, int season)
    {
        for (var i = 0; i < Errands.Length; i++)
            data.SeasonPassTasksSheet.Rows.Add(new()
            {
                SeasonPassId = season, TaskId = i, TaskType = Errands[i].Type, RequiredAmount = Errands[i].Amount, TaskComponent = Errands[i].Component,
                Points = Errands[i].Points,
            });

        for (var level = 0; level < SeasonLevels; level++)
        {
            // Each season begins with another prize; Gold keeps its best for every fifth level.
            var (free, silver, gold) = (FreeTrack[(level + season) % 5], SilverTrack[(level + season) % 5], GoldTrack[level % 5]);
            (string Item, double Amount)? extra = level % 5 == 4 ? GoldExtras[level / 5 % 2] : null;
            data.SeasonPassRewardsSheet.Rows.Add(new()
            {
                SeasonPassId = season, LevelId = level, RequiredPoints = 10 * Math.Round(LastPoints / 10 * Math.Pow(level / (SeasonLevels - 1d), 1.2)),
                FreeRewardId = items[free.Item], FreeRewardAmount = free.Amount, PremiumRewardId = items[silver.Item], PremiumRewardAmount = silver.Amount,
                UltimateRewardId1 = items[gold.Item], UltimateRewardAmount1 = gold.Amount,
                UltimateRewardId2 = extra is { Item: var item } ? items[item] : 0, UltimateRewardAmount2 = extra?.Amount ?? 0,
            });
        }
    }
}
