/*
 * Helpers that re-key stat ids, and read and fold their values through an IStatValueProvider. The
 * With methods return a changed copy, and the folds ask the provider again for each id in the
 * list. An empty list does not fail in the folds but gives each its own result, while FirstValue
 * needs at least one id, which AllFiltersAreSatisfied can tell beforehand.
 */
namespace Dazidiro.Stats;

public static class StatIdExtensions
{
    public static double GetValue(this StatId statId, IStatValueProvider statValueProvider) => statValueProvider.GetValue(statId);

    public static StatId WithOwnerId(this StatId statId, int ownerId) => statId with { OwnerId = ownerId };
    public static StatId With(this StatId statId, StatName statName) => statId with { StatName = statName };
    public static StatId With(this StatId statId, StatCategory category) => statId with { StatCategory = category };

    /// <summary>Of a filter that lets a single stat through.</summary>
    public static double FirstValue(this StatFilterResult filterResult, IStatValueProvider statValueProvider) =>
        filterResult.FilteredStatIds[0].GetValue(statValueProvider);

    public static double SumValues(this IStatValueProvider statValueProvider, List<StatId> statIds)
    {
        // Stays 0 for an empty list, which is why AverageValue then divides 0 by 0.
        var sum = 0d;
        foreach (var statId in statIds) sum += statValueProvider.GetValue(statId);
        return sum;
    }

    /// <summary>Not a number when there are none.</summary>
    public static double AverageValue(this IStatValueProvider statValueProvider, List<StatId> statIds) =>
        statValueProvider.SumValues(statIds) / statIds.Count;

    /// <summary>The largest double when there are none.</summary>
    public static double MinValue(this IStatValueProvider statValueProvider, List<StatId> statIds)
    {
        // A NaN value is never less than this, so it is passed over.
        var min = double.MaxValue;
        foreach (var statId in statIds)
            if (statValueProvider.GetValue(statId) is var value && value < min) min = value;
        return min;
    }

    public static bool AllFiltersAreSatisfied(this StatFilterResult[] filterResults)
    {
        // An empty array counts as satisfied, since no filter in it came up empty.
        foreach (var result in filterResults)
            if (result.FilteredStatIds.Count == 0) return false;
        return true;
    }
}
