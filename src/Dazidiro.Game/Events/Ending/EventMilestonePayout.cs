/*
 * Walks from the highest claimed milestone to the highest completed one, looks up the reward of
 * each in the stage's milestone sheet and hands it to the caller's show function, which decides
 * when the processing starts.
 */
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>At the end of an event: pays, one after the other, what was reached and never taken.</summary>
public sealed class EventMilestonePayout(
    IMilestoneCollectionPersistence milestones, IStageBalanceService stageBalances, IGameItemData gameItemData, IGameItemProcessorFacade processor,
    ILogger logger)
{
    /// <param name="show">Shows the player one reward.</param>
    public async Task TryGrantUnclaimedMilestoneRewards(StageId stageId, Func<Func<Task>, Task> show)
    {
        var record = milestones.GetOrAdd(stageId);
        var (claimed, completed) = (record.HighestClaimedMilestoneId, record.HighestCompletedMilestoneId.Value);
        if (claimed.Value >= completed) return;
        var sheets = (await stageBalances.GetStageBalance(stageId))?.AdditionalSheets ?? [];
        var rows = sheets.OfType<EventMilestonesSheet>().FirstOrDefault()?.Rows.Where(row => row.DazidiroId == (int)stageId).ToArray() ?? [];
        // The claimed value is the live record and completed a copy taken at the start. With 2
        // claimed and 5 completed, the loop pays 3, 4 and 5.
        while (claimed.Value < completed)
        {
            var milestone = ++claimed.Value; // first the record: no failure pays twice
            if (rows.FindByColumn(row => row.MilestoneId, milestone) is not { RewardAmount1: > 0 } row || !gameItemData.Has(row.RewardId1))
            {
                logger.Error("Nobody knows what milestone {0} of {1} pays", milestone, stageId);
                // The milestone stays claimed, so the loop moves on to the next number instead of
                // meeting this one again.
                continue;
            }
            var reward = gameItemData.CreateRewardItem(row.RewardId1, row.RewardAmount1);
            // Gacha rewards are processed with silent feedback, others fill the screen.
            var feedback = reward.GameItemType == GameItemType.Gacha ? RewardFeedbackType.Silent : RewardFeedbackType.Fullscreen;
            await show(() => processor.ProcessAsync(new(feedback, reward)));
        }
    }
}
