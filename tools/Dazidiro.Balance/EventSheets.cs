/*
 * Creates the stage balance of the event yard from one simulated visit. A Player runs through the
 * yard for Length seconds, and the cash counted in its log sets both the milestone requirements
 * and the wheel's level costs, so a change to the yard's curve moves them together. Prizes, wheel
 * slots and repeating jobs are fixed lists whose item names the ItemBook turns into ids, so a
 * misspelt name throws.
 */
using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>
/// The event yard: milestones and wheel prices are shares of what a good player earns there in so many hours. That is what
/// twelve visits in three days bring, with the cash that comes in between and the wheel's.
/// </summary>
static class EventSheets
{
    /// <summary>
    /// In seconds, 53,280: the length of the run and also the scale on which Earned places its
    /// shares.
    /// </summary>
    const double Length = 14.8 * 3600;

    /// <summary>Those that come after them are for whoever has a radio.</summary>
    const int PlannedPrizes = 10;

    /// <summary>
    /// Factor from one prize to the next beyond the planned ten: before rounding, the eleventh asks
    /// for 4 times as much as the tenth and the twelfth for 16 times.
    /// </summary>
    const double StepBeyond = 4;

    public static StageBalanceData Create(GameBalanceData data, ItemBook items, Belongings owned)
    {
        // All of them last: what belongs to the yard is cleared away with it.
        (string Item, double Amount)[] prizes =
        [
            ("Sandwiches", 300), ("Marbles", 20), ("Bolts", 400), ("RareTruck", 2), ("Sandwiches", 800), ("Marbles", 40), ("Box 7", 1), ("EpicTruck", 2),
            ("Marbles", 60), ("LegendaryTruck", 2), ("Marbles", 80), ("LegendaryTruck", 3),
        ];
        var log = new Player(Yards[^1], data, items, owned).Run(Length).Log;
        // The share is squared to get a time, so early goals come quickly: share 0.1 looks at 1 %
        // of the run, about 533 seconds, and share 0.5 at a quarter of it. First throws if no step
        // is late enough, so the log has to reach Length for share 1.
        double Earned(double share) => Nice(log.First(step => step.Time >= Length * share * share).Counts["Collect"]);
        // Prizes 0 to 9 use shares 0.1 to 1. Later ones lie beyond the run, so they are
        // extrapolated from its end.
        double Asked(int prize) => prize < PlannedPrizes ? Earned((prize + 1d) / PlannedPrizes)
            : Nice(Earned(1) * Math.Pow(StepBeyond, prize + 1 - PlannedPrizes));

        (double Chance, string Item, double Amount, double Increase)[] wheel = // marbles never grow: there are no halves of them
        [
            (25, "EventCashMinutes", 3, 0), (20, "EventSandwiches", 40, 0.1), (15, "EventBolts", 60, 0.1), (15, "Marbles", 4, 0),
            (10, "EventCashMinutes", 15, 0), (8, "Ticket", 10, 0), (5, "EventTruck", 1, 0), (2, "Marbles", 25, 0),
        ];
        (string Type, double Amount, string Component)[] again =
        [
            ("Recycle", 60, "Any"), .. Workshops[..3].Select(junk => ("Recycle", 40d, junk)),
            .. Kinds[..3].Select(kind => ("Upgrade", 4d, $"{kind}Station")), ("Upgrade", 8, "Any"), // a single dear station must not hold up the tickets
            ("Maintenance", 15, "Any"),
        ];
        // Repeating jobs take ids from 100 on, clear of the yard's own jobs 0 to 14. Those for a
        // station kind ask for station 0, the others for any. A wheel level costs an eighth of the
        // cash at shares 1/13 to 12/13, so even the dearest is priced before the run ends. Event
        // managers and classics have the ids right behind the regular ones, 20 to 23 and 16 to 18.
        return new((StageId)EventYard, new(),
        [
            new EventMilestonesSheet
            {
                Rows =
                [
                    .. prizes.Select((prize, i) => new EventMilestonesSheet.Row
                    {
                        DazidiroId = EventYard, MilestoneId = i, MilestoneRequirement = Asked(i), RewardId1 = items[prize.Item],
                        RewardAmount1 = prize.Amount, RewardId2 = -1, RewardId3 = -1,
                    }),
                ],
            },
            new RNGLevelProgressionSheet
            {
                Rows =
                [
                    .. Enumerable.Range(0, 12).Select(i => new RNGLevelProgressionSheet.Row
                    {
                        LevelId = i, Cost = Nice(Earned((i + 1) / 13d) / 8), IdleSheriffBadge = Nice(0.0028 * Math.Pow(1.1, i)),
                    }),
                ],
            },
            new RNGRewardsSheet
            {
                Rows =
                [
                    .. wheel.Select((slot, i) => new RNGRewardsSheet.Row
                    {
                        DazidiroId = EventYard, SlotId = i, RewardChances = slot.Chance, RewardId1 = items[slot.Item], RewardAmount1 = slot.Amount,
                        RewardIncrease1 = slot.Increase, RewardId2 = -1, RewardId3 = -1,
                    }),
                ],
            },
            new EventRepeatingMissionsSheet
            {
                Rows =
                [
                    .. again.Select((job, i) => new EventRepeatingMissionsSheet.Row
                    {
                        DazidiroId = EventYard, Id = 100 + i, MissionType = job.Type, RequiredAmount = job.Amount, RequiredComponent = job.Component,
                        RequiredSubtype = job.Component.EndsWith("Station", StringComparison.Ordinal) ? "0" : "Any",
                        RewardGameItemId = items["Ticket"], RewardAmount = 10,
                    }),
                ],
            },
            new EventStatuesSheet { Rows = [new() { DazidiroId = EventYard, BoostFactor = 2 }] },
            new EventManagerAvailabilitySheet
            {
                Rows =
                [
                    .. Enumerable.Range(Managers.Length, EventManagers)
                        .Select(id => new EventManagerAvailabilitySheet.Row { DazidiroId = EventYard, ManagerId = id }),
                ],
            },
            new EventSuperTruckAvailabilitySheet
            {
                Rows =
                [
                    .. Enumerable.Range(Classics.Length, EventClassics)
                        .Select(id => new EventSuperTruckAvailabilitySheet.Row { DazidiroId = EventYard, Id = id }),
                ],
            },
        ]);
    }
}
