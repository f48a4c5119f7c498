namespace Dazidiro.Balance;

/// <summary>The rules of the sheets that only the balance of a stage brings.</summary>
sealed class EventRules(GameBalanceData data, SheetRules rules, ItemRules items)
{
    const int WheelFields = 8;

    public void Check(IReadOnlyList<Sheet> additionalSheets)
    {
        foreach (var sheet in additionalSheets)
            switch (sheet)
            {
                case EventMilestonesSheet milestones:
                    rules.CheckNumbers(milestones, row => row.DazidiroId, row => row.MilestoneId);
                    rules.CheckRising(milestones, row => row.DazidiroId, row => row.MilestoneRequirement, "MilestoneRequirement");
                    rules.Check(milestones, row => [.. AreItems(row.RewardId1, row.RewardId2, row.RewardId3)]);
                    break;
                case EventRepeatingMissionsSheet missions:
                    rules.CheckKeys(missions, row => (row.DazidiroId, row.Id));
                    rules.Check(missions, row => MissionRules.OfMission(row, items));
                    break;
                case EventStatuesSheet statues:
                    rules.Check(statues, row => [(row.BoostFactor > 1, "a statue must make income larger")]);
                    break;
                case EventManagerAvailabilitySheet managers:
                    rules.Check(managers, row =>
                        [(data.ManagersSheet.Rows.Exists(manager => manager.ManagerId == row.ManagerId), $"there is no manager {row.ManagerId}")]);
                    break;
                case EventSuperTruckAvailabilitySheet trucks:
                    rules.Check(trucks, row => [(data.SuperTrucksSheet.Rows.Exists(truck => truck.ID == row.Id), $"there is no super truck {row.Id}")]);
                    break;
                case RNGLevelProgressionSheet levels:
                    rules.CheckNumbers(levels, _ => "the wheel", row => row.LevelId);
                    rules.CheckRising(levels, _ => 0, row => row.Cost, "Cost");
                    break;
                case RNGRewardsSheet slots:
                    rules.CheckNumbers(slots, row => row.DazidiroId, row => row.SlotId);
                    rules.Check(slots, row =>
                    [
                        (row.RewardChances > 0, "a slot without a chance is never hit"),
                        (row.RewardChances <= 100_000, "RewardChances goes up to 100000"),
                        (slots.Rows.Count(other => other.DazidiroId == row.DazidiroId) == WheelFields, $"the wheel is painted with {WheelFields} fields"),
                        .. AreItems(row.RewardId1, row.RewardId2, row.RewardId3),
                    ]);
                    break;
            }
    }

    IEnumerable<(bool, string)> AreItems(params int[] rewards) => rewards.Select((id, i) => items.IsItem(id, $"RewardId{i + 1}"));
}
