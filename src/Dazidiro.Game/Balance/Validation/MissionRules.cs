/*
 * Checks that a junkyard can be completed: its missions can be done, its milestones are reached,
 * and its investments can be paid for. Check runs the rules for missions and milestones first,
 * then compares counts for each junkyard of the main progression, and ends with the coins.
 * JobRules judges single missions and also says which junkyards are concerned. Several rules hold
 * for shipped sheets alone, through Tidy, IsShipped or CheckNumbers without isNeeded.
 */
using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>The rules of missions, milestones and investments: a junkyard must be possible to complete.</summary>
sealed class MissionRules(GameBalanceData data, SheetRules rules, ItemRules items, JobRules jobs)
{
    public void Check()
    {
        rules.CheckNumbers(data.MissionsSheet, row => row.DazidiroId, row => row.Id);
        rules.Check(data.MissionsSheet, jobs.Of);
        rules.CheckNumbers(data.MissionMilestonesSheet, row => row.DazidiroId, row => row.MilestoneId);
        rules.Check(data.MissionMilestonesSheet, OfMilestone);
        // Other junkyards, such as those of events, get an empty list and aren't held to these
        // counts.
        rules.Check(data.DazidirosSheet, row => ((StageId)row.Dazidiro).IsMainProgressionDazidiro() ? CanBeCompleted(row) : []);
        CheckInvestments();
    }

    /// <summary>The game leaves out a reward that it doesn't know.</summary>
    (bool, string)[] OfMilestone(MissionMilestonesSheet.Row row) => rules.Tidy(
        items.IsItem(row.RewardId1, $"MissionMilestonesSheet.RewardId1[{row.DazidiroId}][{row.MilestoneId}]"),
        items.IsItem(row.RewardId2, $"MissionMilestonesSheet.RewardId2[{row.DazidiroId}][{row.MilestoneId}]"),
        items.IsItem(row.RewardId3, $"MissionMilestonesSheet.RewardId3[{row.DazidiroId}][{row.MilestoneId}]"),
        (!items.Flies(row.RewardId1) || new[] { row.RewardId2, row.RewardId3 }.All(id => id < 0 || items.Flies(id)),
            "after a first reward that flies to its counter, all others must do so, too"));

    /// <summary>Missions are counted in equal groups, rounded up; there must be as many groups as milestones.</summary>
    (bool, string)[] CanBeCompleted(DazidirosSheet.Row row)
    {
        var (missions, milestones) = (data.MissionsSheet.Rows.Count(mission => mission.DazidiroId == row.Dazidiro), row.MissionMilestone);
        // Leaves early because the next line divides by milestones, and without missions the group
        // could become 0 and be divided by further down.
        if (missions == 0 || milestones < 1) return rules.Tidy((false, "a junkyard needs missions and milestones"));
        // Both divisions round up. 10 missions for 4 milestones make groups of 3, and 10 missions
        // fill 4 such groups, so this holds. 10 missions for 6 milestones make groups of 2, which
        // give only 5 groups, so the sixth milestone would never come.
        var group = (missions + milestones - 1) / milestones;
        return rules.Tidy(
            (row.MissionNum == missions, $"MissionNum must be the number of its missions, {missions}"),
            ((missions + group - 1) / group == milestones, $"{missions} missions never complete {milestones} milestones: {group} are counted for each"),
            (data.MissionMilestonesSheet.Rows.Count(milestone => milestone.DazidiroId == row.Dazidiro) == milestones,
                $"there must be {milestones} rows of milestones"));
    }

    void CheckInvestments()
    {
        const int tier = 3;
        rules.CheckNumbers(data.InvestmentsSheet, row => row.Dazidiro, row => row.Investment);
        rules.Check(data.InvestmentsSheet, row => [IsMember<InvestmentType>(row.InvestmentType), (row.Cost > 0, "Cost must be above 0")]);
        // The filter drops every group unless the sheets are shipped, so a balance from afar may
        // have tiers that aren't full or cost more than can be earned.
        foreach (var dazidiro in data.InvestmentsSheet.Rows.GroupBy(row => row.Dazidiro).Where(_ => rules.IsShipped))
        {
            // The costs of the whole junkyard are added up, since the coins must suffice for all
            // its investments together.
            var (achievable, costs) = (InvestmentCoins.CountAchievableInvestmentCoins(data, (StageId)dazidiro.Key), dazidiro.Sum(row => row.Cost));
            rules.Check(data.InvestmentsSheet, dazidiro.Count() % tier == 0, $"the investments of junkyard {dazidiro.Key} must fill tiers of {tier}");
            rules.Check(data.InvestmentsSheet, achievable >= costs,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to buy all investments. Achievable: {achievable}; Requires: {costs}.");
        }
        // Unlike the loop above, this one also runs for balances from afar, because a Spend
        // mission that can't be paid holds up the junkyard. It is limited to the junkyards that
        // are concerned.
        var spending = data.MissionsSheet.Rows
            .Where(row => row is { MissionType: nameof(MissionType.Spend), RequiredComponent: nameof(CurrencyType.InvestmentCurrency) });
        foreach (var dazidiro in spending.GroupBy(row => row.DazidiroId).Where(dazidiro => jobs.IsConcerned(dazidiro.Key)))
        {
            // Max takes the largest amount that a single mission asks for; the amounts of several
            // missions are not added up.
            var (achievable, required) =
                (InvestmentCoins.CountAchievableInvestmentCoins(data, (StageId)dazidiro.Key), dazidiro.Max(row => row.RequiredAmount));
            rules.Check(data.MissionsSheet, achievable >= required,
                $"Not enough investment coins in {(LevelId)dazidiro.Key} to complete all \"Spend\" missions. Achievable: {achievable}; Requires: {required}.");
        }
    }
}
