/*
 * Looks up the tasks and levels of a season in two sheets of the current balance and turns their
 * rows into records. The id lists tell which rows there are, and the two data methods then fetch
 * one of them by season id and row id. Nothing is cached: a new balance counts from the next call
 * on, while records handed out before keep their old values.
 */
using Dazidiro.Balance;

namespace Dazidiro.Seasons;

/// <param name="RequiredPoints">From the start of the season.</param>
/// <param name="UltimateRewards">One or two.</param>
public sealed record SeasonPassLevelData(double RequiredPoints, IRewardItem FreeReward, IRewardItem PremiumReward, IRewardItem[] UltimateRewards);

/// <param name="Points">What it brings.</param>
public sealed record SeasonPassTaskData(TaskType TaskType, TaskComponent TaskComponent, double RequiredAmount, double Points);

/// <summary>What the balance says of the seasons. A season id there means its rows; it comes again under other dates.</summary>
public interface ISeasonPassDataProvider
{
    IReadOnlyList<int> GetTaskIds(int seasonPassId);
    IReadOnlyList<int> GetLevelIds(int seasonPassId);

    /// <exception cref="ArgumentException">There is no such row, or nobody knows what it asks for.</exception>
    SeasonPassTaskData GetTaskData(int seasonPassId, int taskId);

    /// <exception cref="ArgumentException">There is no such row.</exception>
    SeasonPassLevelData GetLevelData(int seasonPassId, int levelId);
}

public sealed class SeasonPassDataProvider(IGameBalanceProvider balance, IGameItemData gameItems) : ISeasonPassDataProvider
{
    /// <summary>
    /// Goes through CurrentBalance at each use; a list kept in a field would miss a change of
    /// balance.
    /// </summary>
    List<SeasonPassTasksSheet.Row> Tasks => balance.CurrentBalance.Value.Data.SeasonPassTasksSheet.Rows;
    List<SeasonPassRewardsSheet.Row> Levels => balance.CurrentBalance.Value.Data.SeasonPassRewardsSheet.Rows;

    /// <summary>
    /// In the order of the sheet. A season without rows gives an empty list and no exception,
    /// unlike the lookups of a single row.
    /// </summary>
    public IReadOnlyList<int> GetTaskIds(int seasonPassId) => [.. Tasks.Where(row => row.SeasonPassId == seasonPassId).Select(row => row.TaskId)];
    public IReadOnlyList<int> GetLevelIds(int seasonPassId) => [.. Levels.Where(row => row.SeasonPassId == seasonPassId).Select(row => row.LevelId)];

    public SeasonPassTaskData GetTaskData(int seasonPassId, int taskId)
    {
        // Both ids must match, as the same task id may stand under several seasons. Find takes the
        // first such row and gives null if there is none.
        var row = Tasks.Find(row => (row.SeasonPassId, row.TaskId) == (seasonPassId, taskId))
            ?? throw NoRow(nameof(SeasonPassTasksSheet), seasonPassId, nameof(taskId), taskId);
        // The sheet holds both as text. Enum.Parse minds upper and lower case and throws an
        // ArgumentException for a name it does not know.
        return new(Enum.Parse<TaskType>(row.TaskType), Enum.Parse<TaskComponent>(row.TaskComponent), row.RequiredAmount, row.Points);
    }

    public SeasonPassLevelData GetLevelData(int seasonPassId, int levelId)
    {
        var row = Levels.Find(row => (row.SeasonPassId, row.LevelId) == (seasonPassId, levelId))
            ?? throw NoRow(nameof(SeasonPassRewardsSheet), seasonPassId, nameof(levelId), levelId);
        // The first ultimate prize is always created, the second only if its id is above 0. So ids
        // 5 and 0 give an array of one, 5 and 8 an array of two.
        var ultimate = gameItems.CreateRewardItem(row.UltimateRewardId1, row.UltimateRewardAmount1);
        return new(
            row.RequiredPoints, gameItems.CreateRewardItem(row.FreeRewardId, row.FreeRewardAmount),
            gameItems.CreateRewardItem(row.PremiumRewardId, row.PremiumRewardAmount),
            row.UltimateRewardId2 > 0 ? [ultimate, gameItems.CreateRewardItem(row.UltimateRewardId2, row.UltimateRewardAmount2)] : [ultimate]);
    }

    /// <summary>
    /// Only builds the exception, the callers throw it. Example: "Can't find row for
    /// SeasonPassTasksSheet of SeasonPassId=3 and taskId=7".
    /// </summary>
    static ArgumentException NoRow(string sheet, int seasonPassId, string idName, int id) =>
        new($"Can't find row for {sheet} of SeasonPassId={seasonPassId} and {idName}={id}");
}
