/*
 * Shows rewards one at a time through a queue of commands. The first command starts the loop in
 * ShowAll; later ones join the queue and share its task, which completes when the queue has run
 * empty.
 */
namespace Dazidiro.Inventory;

public sealed class RewardFeedbackModel(IRewardFeedbackAggregator aggregator, ILogger logger) : IRewardFeedbackModel
{
    readonly Queue<IRewardFeedbackCommand> rewardQueue = [];
    /// <summary>
    /// Not null exactly while the loop runs, which is how Enqueue knows whether to start one.
    /// </summary>
    TaskCompletionSource? allShown;

    public bool IsProcessing { get; private set; }
    public Task WhenAllShown => allShown?.Task ?? Task.CompletedTask;
    public bool HasRewardFeedbackInQueue() => rewardQueue.Count > 0;

    public void Reward(RewardDto rewardDto) => RewardAsync(rewardDto);

    public Task RewardAsync(RewardDto rewardDto) => Enqueue(aggregator.Process(rewardDto));
    /// <summary>
    /// The moment must not itself wait for WhenAllShown, or neither would ever complete.
    /// </summary>
    public Task HoldUntil(Task moment) => Enqueue(new Pause(moment));

    Task Enqueue(IRewardFeedbackCommand command)
    {
        rewardQueue.Enqueue(command);
        if (allShown is not null) return allShown.Task;
        // Set before the loop starts and kept in a local, since ShowAll may finish before it
        // returns and has then cleared the field.
        var shown = allShown = new();
        ShowAll().Forget();
        return shown.Task;
    }

    async Task ShowAll()
    {
        while (rewardQueue.TryDequeue(out var command))
        {
            IsProcessing = true;
            // A command that fails is logged and the next one follows; otherwise the waiting task
            // would never complete.
            try
            {
                await command.Execute();
            }
            catch (Exception e)
            {
                logger.Error("A reward could not be shown", e);
            }
            IsProcessing = false;
        }
        var shown = allShown!;
        // Cleared before SetResult, which may run waiting code at once: a reward queued there must
        // start a new loop.
        allShown = null;
        shown.SetResult();
    }

    sealed class Pause(Task moment) : IRewardFeedbackCommand
    {
        public Task Execute() => moment;
    }
}
