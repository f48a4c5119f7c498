/*
 * Checks the sheets a stage brings in addition to those of the balance. Check first looks for
 * types that come twice, then picks the rules by the type of each sheet. A type without a case
 * gets no rule here; BalanceValidator has already checked its cells and keys. Missions are passed
 * on to JobRules and rewards to ItemRules, and what is wrapped in Tidy counts for shipped sheets
 * alone.
 */
namespace Dazidiro.Balance;

/// <summary>The rules of the sheets that only the balance of a stage brings.</summary>
sealed class EventRules(GameBalanceData data, SheetRules rules, ItemRules items, JobRules jobs)
{
    /// <summary>
    /// Number of rows that RNGRewardsSheet must have for each DazidiroId.
    /// </summary>
    const int WheelFields = 8;

    public void Check(IReadOnlyList<Sheet> additionalSheets)
    {
        // JobRules takes the first sheet of a type that it finds, so a second one would be passed
        // over there without a word.
        foreach (var type in additionalSheets.Select(sheet => sheet.GetType()).GroupBy(type => type).Where(type => type.Count() > 1))
            rules.Faults.Add($"there is a second {type.Key.Name}");
        foreach (var sheet in additionalSheets)
            switch (sheet)
            {
                case EventMilestonesSheet milestones:
                    rules.CheckNumbers(milestones, row => row.DazidiroId, row => row.MilestoneId, isNeeded: true);
                    // Equal requirements in neighbouring rows pass; a smaller one after a larger
                    // one is a fault.
                    rules.CheckRising(milestones, row => row.DazidiroId, row => row.MilestoneRequirement, "MilestoneRequirement");
                    rules.Check(milestones, row => rules.Tidy(
                        items.IsItem(row.RewardId1, "RewardId1"), items.IsItem(row.RewardId2, "RewardId2"), items.IsItem(row.RewardId3, "RewardId3")));
                    break;
                case EventRepeatingMissionsSheet missions:
                    rules.Check(missions, jobs.Of);
                    break;
                case EventStatuesSheet statues:
                    rules.Check(statues, row => [(row.BoostFactor > 1, "a statue must make income larger")]);
                    break;
                // An unknown manager is a fault in shipped sheets only; a balance from afar may
                // name one.
                case EventManagerAvailabilitySheet managers:
                    rules.Check(managers, row =>
                        rules.Tidy((data.ManagersSheet.Rows.Exists(manager => manager.ManagerId == row.ManagerId), $"there is no manager {row.ManagerId}")));
                    break;
                case EventSuperTruckAvailabilitySheet trucks:
                    rules.Check(trucks, row =>
                        rules.Tidy((data.SuperTrucksSheet.Rows.Exists(truck => truck.ID == row.Id), $"there is no super truck {row.Id}")));
                    break;
                // The rows form a single group. JobRules reads the highest level of the wheel from
                // the last row, which holds only while LevelId rises by one from row to row.
                case RNGLevelProgressionSheet levels:
                    rules.CheckNumbers(levels, _ => "the wheel", row => row.LevelId, isNeeded: true);
                    rules.CheckRising(levels, _ => 0, row => row.Cost, "Cost");
                    break;
                // The count of fields is taken again for each row, so a wheel with 7 slots yields
                // that fault 7 times, once at each of its lines.
                case RNGRewardsSheet slots:
                    rules.CheckNumbers(slots, row => row.DazidiroId, row => row.SlotId, isNeeded: true);
                    rules.Check(slots, row =>
                    [
                        (row.RewardChances > 0, "a slot without a chance is never hit"),
                        (row.RewardChances <= 100_000, "RewardChances goes up to 100000"),
                        (slots.Rows.Count(other => other.DazidiroId == row.DazidiroId) == WheelFields, $"the wheel is painted with {WheelFields} fields"),
                        items.IsKnown(row.RewardId1, "RewardId1"),
                        .. rules.Tidy(items.IsItem(row.RewardId2, "RewardId2"), items.IsItem(row.RewardId3, "RewardId3")),
                    ]);
                    break;
            }
    }
}
