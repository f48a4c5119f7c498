/*
 * Reduces the profit bonuses of five sources to one factor and emits it together with its parts.
 * Investments and managers are added up; timed boosts, permanent boosts and event statues each
 * give a multiplier of their own, and these are multiplied. CalculateStats addresses the results
 * of the dependency filters by their position, 0 to 4, so that list and the indices must change
 * together.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>
/// The one factor on all cash: (1 + investments + managers) x timed boosts x permanent boosts x event statues. Boosts of
/// one kind add up what they have above 1.
/// </summary>
public sealed class GlobalProfitBonusCalculator() : AbstractCalculator(
    [
        new(Investments, AnyId, Value, Current),
        new(TimedBoosts, AnyId, StatNames.TimedBoosts.Production, Multiplier),
        new(PermanentBoosts, AnyId, StatNames.PermanentBoosts.Production, Multiplier),
        new(PermanentBoosts, AnyId, StatNames.PermanentBoosts.EventStatue, Multiplier),
        new(Manager, AnyId, StatNames.Manager.ProfitBoost, Total),
    ],
    [
        Bonus(StatCategories.GlobalProfitBonus.Additive), Bonus(Multiplier), Bonus(Current), Bonus(StatCategories.GlobalProfitBonus.AsPercentage),
        Bonus(StatCategories.GlobalProfitBonus.TimedBoosts), Bonus(StatCategories.GlobalProfitBonus.PermanentBoosts),
        Bonus(StatCategories.GlobalProfitBonus.EventStatue),
    ])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        // Only the first match counts. Without one the result is 0, which leaves the sum as it is.
        double FirstOf(int filter) => filteredStats[filter].FilteredStatIds is [var first, ..] ? valueProvider.GetValue(first) : 0;
        double GetMultiplier(int filter)
        {
            var boosts = filteredStats[filter].FilteredStatIds;
            // Boosts of 2 and 3 give 1 + 5 - 2 = 4, not 6. Without boosts it is 1, which changes
            // nothing in the product.
            return 1 + valueProvider.SumValues(boosts) - boosts.Count;
        }

        // Investments of 0.5 and a manager boost of 0.25 give 1.75.
        var additive = 1 + FirstOf(0) + FirstOf(4);
        var (timedBoosts, permanentBoosts, eventStatue) = (GetMultiplier(1), GetMultiplier(2), GetMultiplier(3));
        var multiplier = timedBoosts * permanentBoosts * eventStatue;
        Emit(Bonus(StatCategories.GlobalProfitBonus.Additive), additive);
        Emit(Bonus(Multiplier), multiplier);
        Emit(Bonus(Current), additive * multiplier);
        // The gain over having no bonus, as a fraction: additive 1.5 and multiplier 4 make a
        // factor of 6, so this is 5, or 500 per cent more.
        Emit(Bonus(StatCategories.GlobalProfitBonus.AsPercentage), additive * multiplier - 1);
        Emit(Bonus(StatCategories.GlobalProfitBonus.TimedBoosts), timedBoosts);
        Emit(Bonus(StatCategories.GlobalProfitBonus.PermanentBoosts), permanentBoosts);
        Emit(Bonus(StatCategories.GlobalProfitBonus.EventStatue), eventStatue);
    }

    static StatId Bonus(StatCategory category) => new(GlobalProfitBonus, AnyId, Value, category);
}
