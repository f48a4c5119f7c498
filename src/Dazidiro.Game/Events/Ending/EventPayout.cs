/*
 * Pays out what a finished event still owes, in two independent steps that share the stage's
 * balance and the caller's show function. Milestones are shown one at a time, while done jobs are
 * gathered into a single reward screen. Both steps change the saved record before anything is
 * granted, so a repeated call finds nothing left to pay for the same milestone or job.
 */
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>At the end of an event: pays, one after the other, what was reached and never taken.</summary>
public sealed class EventPayout(
    IMilestoneCollectionPersistence milestones, IStageMissionCollectionPersistence missions, IGameBalanceProvider gameBalance,
    IStageBalanceService stageBalances, IGameItemData gameItemData, IGameItemProcessorFacade processor, ILogger logger)
{
    /// <param name="show">Shows the player one reward.</param>
    public async Task TryGrantUnclaimedMilestoneRewards(StageId stageId, Func<Func<Task>, Task> show)
    {
        var record = milestones.GetOrAdd(stageId);
        // The first is the live property that the loop raises, the second a plain number. With 2
        // and 5 the loop pays 3, 4 and 5; with equal values the method ends before loading a
        // balance.
        var (claimed, completed) = (record.HighestClaimedMilestoneId, record.HighestCompletedMilestoneId.Value);
        if (claimed.Value >= completed) return;
        var sheets = (await stageBalances.GetStageBalance(stageId))?.AdditionalSheets ?? [];
        var rows = sheets.OfType<EventMilestonesSheet>().FirstOrDefault()?.Rows.Where(row => row.DazidiroId == (int)stageId).ToArray() ?? [];
        while (claimed.Value < completed)
        {
            var milestone = ++claimed.Value; // first the record: no failure pays twice
            if (rows.FindByColumn(row => row.MilestoneId, milestone) is not { RewardAmount1: > 0 } row || !gameItemData.Has(row.RewardId1))
            {
                logger.Error("Nobody knows what milestone {0} of {1} pays", milestone, stageId);
                continue;
            }
            var reward = gameItemData.CreateRewardItem(row.RewardId1, row.RewardAmount1);
            var feedback = reward.GameItemType == GameItemType.Gacha ? RewardFeedbackType.Silent : RewardFeedbackType.Fullscreen;
            await show(() => processor.ProcessAsync(new(feedback, reward)));
        }
    }

    /// <summary>All at once, but for the event's own money, which nobody needs any more.</summary>
    /// <inheritdoc cref="TryGrantUnclaimedMilestoneRewards"/>
    public async Task PayDoneJobs(StageId stageId, Func<Func<Task>, Task> show)
    {
        var balance = await stageBalances.GetStageBalance(stageId);
        // A stage without a balance of its own falls back to the game's current mission sheet.
        // Repeating missions exist just in the stage's extra sheets, so they are then empty.
        var regular = balance?.BalanceData.MissionsSheet ?? gameBalance.CurrentBalance.Value.Data.MissionsSheet;
        var repeating = balance?.AdditionalSheets.OfType<EventRepeatingMissionsSheet>().FirstOrDefault()?.Rows ?? [];
        // The sheets can hold rows of several yards, so a job id is looked up among the rows of
        // this one.
        MissionsSheet.Row[] rows = [.. regular.Rows.Concat(repeating).Where(row => row.DazidiroId == (int)stageId)];

        var jobs = missions.GetOrAdd(stageId);
        List<IRewardItem> pay = [];
        // Copied to an array first, because the loop removes jobs from the collection that it
        // reads.
        foreach (var id in jobs.All.Where(job => job.IsDone.Value).Select(job => job.MissionId).ToArray())
        {
            jobs.CompletedMissions.Add(id);
            jobs.Remove(id);
            if (rows.FindByColumn(row => row.Id, id) is { } row && gameItemData.Has(row.RewardGameItemId))
                pay.Add(gameItemData.CreateRewardItem(row.RewardGameItemId, row.RewardAmount));
            else logger.Error("Nobody knows what job {0} of {1} pays", id, stageId);
        }
        // Drops rewards whose subtype is the event's stage number. The jobs behind them still
        // count as completed.
        pay.RemoveAll(reward => reward.SubType == (int)stageId);
        // With nothing left to pay, no empty reward screen is shown.
        if (pay.Count > 0) await show(() => processor.ProcessAsync(new(RewardFeedbackType.Fullscreen, [.. pay])));
    }
}
