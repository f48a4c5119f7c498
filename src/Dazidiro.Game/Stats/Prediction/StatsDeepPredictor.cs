namespace Dazidiro.Stats;

/// <summary>
/// What would a stat be if others had other values? It runs the calculators between them against the changed values,
/// with calculators of its own, so the engine notices nothing.
/// </summary>
public sealed class StatsDeepPredictor(
    IStatRegistry statRegistry, StatRegistryCache cache, IReadOnlyList<IStatCalculator> calculators, ILogger logger) : IStatValueProvider
{
    readonly Dictionary<StatId, StatComputationSteps> computations = [];
    readonly Dictionary<StatId, double> changed = [];
    readonly List<Stat> output = [];

    public double GetPredictedValue(Stat variableStat, StatId predictedStat) => GetPredictedValue([variableStat], predictedStat);

    /// <summary>The present value when the others make no difference to it; 0 for a stat that is not there.</summary>
    public double GetPredictedValue(ReadOnlySpan<Stat> variableStats, StatId predictedStat)
    {
        changed.Clear();
        foreach (var stat in variableStats) changed[stat.Id] = stat.Value;
        var related = false;
        var steps = FindComputationSteps(predictedStat).Steps;
        for (var step = steps.Count - 1; step >= 0; step--)
            foreach (var calculator in steps[step]) related |= RunCalculator(calculator);
        if (!related) logger.Error("Failed to compute {0} based on {1}. The stats are not correlated", predictedStat, variableStats[0].Id);
        return GetReferenceValue(predictedStat);
    }

    public double GetValue(StatId statId) => changed.TryGetValue(statId, out var value) ? value : statRegistry.GetValue(statId);

    public double GetReferenceValue(StatId statId) =>
        changed.TryGetValue(statId.Dereference(), out var value) ? value : statRegistry.GetReferenceValue(statId);

    /// <summary>Does nothing for a calculator that reads none of the changed stats.</summary>
    bool RunCalculator(IStatCalculator calculator)
    {
        var filters = calculator.Filters;
        var filteredStats = cache.ResolveDependencies(calculator);
        var isConcerned = false;
        foreach (var statId in changed.Keys)
        {
            isConcerned |= TryTell(statId);
            foreach (var reference in cache.GetReferences(statId)) isConcerned |= TryTell(reference);
        }
        if (!isConcerned) return false;

        output.Clear();
        calculator.ResetCache();
        calculator.Calculate(filteredStats, this, output);
        foreach (var stat in output)
            if (!statRegistry.AllStats.TryGetValue(stat.Id, out var present) || !DoubleExtensions.AlmostEqual(present.Value, stat.Value))
                changed[stat.Id] = stat.Value;
        return true;

        bool TryTell(StatId statId)
        {
            var passes = false;
            for (var i = 0; i < filters.Length; i++)
            {
                if (!filters[i].Matches(statId)) continue;
                passes = true;
                if (statRegistry.AllStats.ContainsKey(statId)) continue;
                // The engine does not know this one: it joins a copy of the list.
                if (filteredStats == cache.ResolveDependencies(calculator)) filteredStats = [.. filteredStats];
                filteredStats[i] = new([.. filteredStats[i].FilteredStatIds, statId]);
            }
            if (passes) calculator.OnDependencyUpdated(statId);
            return passes;
        }
    }

    /// <summary>What the stat is made of.</summary>
    public StatComputationSteps FindComputationSteps(StatId predictedStat)
    {
        var pattern = predictedStat.WithOwnerId(StatId.AnyOwner);
        if (!computations.TryGetValue(pattern, out var steps))
            computations[pattern] = steps = StatCalculationPathFinder.FindCalculationPath(pattern, calculators);
        return steps;
    }
}
