using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>The event yard: milestones and wheel prices are shares of what a good player earns there in ten hours.</summary>
static class EventSheets
{
    const double TenHours = 36000;

    public static StageBalanceData Create(GameBalanceData data, ItemBook items, Belongings owned)
    {
        var log = new Player(Yards[^1], data, items, owned).Run(TenHours).Log;
        double Earned(double share) => Nice(log.First(step => step.Time >= TenHours * share * share).Counts["Collect"]);

        (string Item, double Amount)[] prizes =
        [
            ("Ticket", 15), ("Marbles", 30), ("EventSandwiches", 200), ("Marbles", 50), ("EventTruck", 2), ("Marbles", 75), ("Box 7", 1),
            ("Marbles", 100), ("Box 7", 2), ("Marbles", 300),
        ];
        (double Chance, string Item, double Amount, double Increase)[] wheel =
        [
            (25, "EventCashMinutes", 10, 0), (20, "EventSandwiches", 40, 0.1), (15, "EventBolts", 40, 0.1), (15, "Marbles", 5, 0.05),
            (10, "EventCashMinutes", 60, 0), (8, "Ticket", 10, 0), (5, "EventTruck", 1, 0), (2, "Marbles", 50, 0.05),
        ];
        (string Type, double Amount, string Component)[] again =
        [
            .. Workshops[..3].Prepend("Any").Select(junk => ("Recycle", 20d, junk)), .. Kinds.Select(kind => ("Upgrade", 3d, $"{kind}Station")),
            ("Maintenance", 10, "Any"),
        ];
        return new((StageId)EventYard, new(),
        [
            new EventMilestonesSheet
            {
                Rows =
                [
                    .. prizes.Select((prize, i) => new EventMilestonesSheet.Row
                    {
                        DazidiroId = EventYard, MilestoneId = i, MilestoneRequirement = Earned((i + 1) / 10d), RewardId1 = items[prize.Item],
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
                        LevelId = i, Cost = Nice(Earned((i + 1) / 13d) / 4), IdleSheriffBadge = Nice(0.005 * Math.Pow(1.15, i)),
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
                        RequiredSubtype = job.Type == "Upgrade" ? "0" : "Any", RewardGameItemId = items["Ticket"], RewardAmount = 5,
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
