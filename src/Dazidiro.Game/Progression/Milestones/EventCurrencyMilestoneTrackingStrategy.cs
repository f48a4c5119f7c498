/*
 * Follows the total earned in an event's currency and derives from it the current milestone, its
 * range and the progress within it. Initialize loads the requirements, restores the saved
 * milestone and only then starts watching the earnings. UpdateCurrentMilestone moves on through
 * all milestones that have been passed, and SaveCurrentMilestone publishes and stores each step.
 * Milestone.None marks the end: once it is reached, earnings no longer change anything.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>The milestones of an event: each asks for so much that was earned in all since the event began.</summary>
public sealed class EventCurrencyMilestoneTrackingStrategy : IMilestoneTrackingStrategy
{
    /// <param name="CurrencyType">What must be earned.</param>
    /// <param name="RepeatLastMilestone">Whether more milestones follow after the last one, each as long as that.</param>
    public sealed record Setting(CurrencyType CurrencyType, bool RepeatLastMilestone);

    readonly Setting setting;
    readonly IEventProgress eventModel;
    readonly IStageBalanceService stageBalanceService;
    readonly ReactiveProperty<Milestone> currentMilestone;
    /// <summary>
    /// Totals at which milestones end, not lengths: milestone 1 runs from requirements[0] to
    /// requirements[1]. FindEndOf relies on at least one entry, which Initialize ensures before it
    /// subscribes.
    /// </summary>
    double[] requirements = [];

    public EventCurrencyMilestoneTrackingStrategy(
        Setting setting, IEventProgress eventModel, ICurrencyTrackingCollectionPersistence currencyTracking, IStageBalanceService stageBalanceService,
        ILogger logger, IDisposer disposer)
    {
        this.setting = setting;
        this.eventModel = eventModel;
        this.stageBalanceService = stageBalanceService;
        currentMilestone = new ReactiveProperty<Milestone>().AddTo(disposer);
        // Loading goes on after the constructor has returned, so CurrentMilestone holds its
        // default value until then.
        Initialize(currencyTracking, logger, disposer).Forget();
    }

    public IReadOnlyReactiveProperty<Milestone> CurrentMilestone => currentMilestone;

    async Task Initialize(ICurrencyTrackingCollectionPersistence currencyTracking, ILogger logger, IDisposer disposer)
    {
        var balance = await stageBalanceService.GetStageBalance(eventModel.StageId);
        var rows = balance?.AdditionalSheets.OfType<EventMilestonesSheet>().FirstOrDefault()?.Rows ?? [];
        requirements = [.. rows.Where(row => row.DazidiroId == (int)eventModel.StageId).Select(row => row.MilestoneRequirement)];
        if (requirements.Length == 0)
        {
            SaveCurrentMilestone(Milestone.None);
            logger.Error("Can not start event currency milestone tracking because the data is null or empty.");
            return;
        }
        var earned = currencyTracking.GetOrAdd(eventModel.StageId, setting.CurrencyType).Amount;
        // Must come before the subscription, since the update carries on from the current
        // milestone's id.
        currentMilestone.Value = RestoreMilestoneFromSavegame(eventModel.CurrentMilestoneSavegame.Value, earned.Value);
        // Earnings that follow closely on each other lead to one update with the latest total.
        earned.ThrottleFrame(1).Subscribe(UpdateCurrentMilestone).AddTo(disposer);
    }

    /// <summary>
    /// Progress is not stored but calculated: a saved range of 100 to 250 with 180 earned gives 80.
    /// A fresh savegame starts at id 0 with an empty range, which the first update replaces with
    /// the real one.
    /// </summary>
    static Milestone RestoreMilestoneFromSavegame(MilestoneSavegame stored, double earned) => stored.Id switch
    {
        MilestoneSavegame.UninitializedId => new(0, (0, 0), earned),
        MilestoneSavegame.NoneMilestoneId => Milestone.None,
        _ => new(stored.Id, (stored.StartValue, stored.EndValue), earned - stored.StartValue),
    };

    /// <summary>Those who watch see every milestone on the way, also if several are passed at once.</summary>
    void UpdateCurrentMilestone(double earned)
    {
        if (currentMilestone.Value == Milestone.None) return;
        var (id, (start, end), _) = currentMilestone.Value;
        // Ids beyond the list belong to repeated milestones, which have no row to look up, so they
        // keep their stored range.
        if (id < requirements.Length) (start, end) = (id > 0 ? requirements[id - 1] : 0, requirements[id]); // they may have been changed
        SaveCurrentMilestone(new(id, (start, end), earned - start));
        // With requirements 100 and 250 and 300 earned from id 0, this goes to id 1 (100 to 250),
        // then with repetition to id 2 (250 to 400, progress 50), and stops as 300 < 400. Without
        // repetition it ends at None.
        while (earned >= end)
        {
            if (FindEndOf(++id, end) is not { } next)
            {
                SaveCurrentMilestone(Milestone.None);
                return;
            }
            SaveCurrentMilestone(new(id, (end, next), earned - end));
            end = next;
        }
    }

    double? FindEndOf(int id, double start)
    {
        if (id < requirements.Length) return requirements[id];
        // The length of the last milestone, measured from 0 if it is the only one. It must be
        // above 0 to be repeated, or the end would stand still and the loop in
        // UpdateCurrentMilestone would never finish.
        var step = requirements[^1] - (requirements.Length > 1 ? requirements[^2] : 0);
        return setting.RepeatLastMilestone && step > 0 ? start + step : null;
    }

    void SaveCurrentMilestone(Milestone milestone)
    {
        currentMilestone.Value = milestone;
        // Only id and range are saved; progress follows from the total earned when it is restored.
        eventModel.CurrentMilestoneSavegame.Value =
            new() { Id = milestone.Id, StartValue = milestone.RequirementRange.Start, EndValue = milestone.RequirementRange.End };
    }
}
