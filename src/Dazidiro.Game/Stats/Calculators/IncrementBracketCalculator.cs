using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>
/// How much the levels of a station or its workers have multiplied each of their stats, and what the next level adds.
/// Levels fall into ten brackets with a growth of their own; level 1 is the base.
/// </summary>
public sealed class IncrementBracketCalculator() : AbstractCalculator(
    [
        new(Any, AnyId, Level, Current),
        .. Enumerable.Range(0, BracketsCount).Select(bracket => new StatFilter(Any, AnyId, StatName.Any, IncreaseBracket_1 + bracket)),
    ],
    [new(Any, AnyId, StatName.Any, IncreasePerLevel), new(Any, AnyId, StatName.Any, TotalIncrement)])
{
    const int BracketsCount = 10;

    readonly HashSet<(StatOwnerType, int)> updatedOwners = [];

    public override void OnDependencyUpdated(StatId updatedDependency)
    {
        var owner = updatedDependency.OwnerType;
        if (owner.HasThresholds() || (owner - ThresholdsOffset).HasThresholds()) updatedOwners.Add((owner.IfThresholdToOwner(), updatedDependency.OwnerId));
    }

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        Span<double> starts = stackalloc double[BracketsCount];
        foreach (var levelStat in filteredStats[0].FilteredStatIds)
        {
            var (owner, ownerId) = (levelStat.OwnerType, levelStat.OwnerId);
            if (!updatedOwners.Contains((owner, ownerId))) continue;
            var level = valueProvider.GetValue(levelStat);
            for (var bracket = 0; bracket < BracketsCount; bracket++)
                starts[bracket] = valueProvider.GetReferenceValue(new(owner.ToThreshold(), ownerId, Level, IncreaseBracket_1 + bracket));
            if (starts[0] == 0) starts[0] = 1; // both begin before the first growth

            foreach (var growth in filteredStats[1].FilteredStatIds)
            {
                if (growth.OwnerType != owner || growth.OwnerId != ownerId) continue;
                var total = CalculateBracket(level, growth, starts, valueProvider);
                Emit(growth.With(TotalIncrement), total);
                Emit(growth.With(IncreasePerLevel), CalculateBracket(level + 1, growth, starts, valueProvider) / total - 1);
            }
        }
        updatedOwners.Clear();
    }

    /// <summary>The product of (1 + growth) over all levels from 2 on, each with the growth of its bracket.</summary>
    static double CalculateBracket(double level, StatId growth, ReadOnlySpan<double> starts, IStatValueProvider valueProvider)
    {
        var total = 1d;
        for (var bracket = 0; bracket < BracketsCount; bracket++)
        {
            if (starts[bracket] <= 0) continue; // not used
            var increments = IncrementsPerBracket(bracket, level, starts);
            if (increments > 0) total *= Math.Pow(1 + valueProvider.GetReferenceValue(growth.With(IncreaseBracket_1 + bracket)), increments);
        }
        return total;
    }

    static double IncrementsPerBracket(int bracket, double level, ReadOnlySpan<double> starts)
    {
        var end = bracket + 1 < BracketsCount && starts[bracket + 1] > 0 ? starts[bracket + 1] : double.MaxValue;
        return Math.Min(end, level + 1) - Math.Max(starts[bracket], 2);
    }
}
