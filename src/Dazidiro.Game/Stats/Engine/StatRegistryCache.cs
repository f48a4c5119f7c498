namespace Dazidiro.Stats;

/// <summary>
/// Knows who must work when a stat changes: which calculators read it, which listeners watch it, which references point
/// at it. Everything is indexed when it comes, so that a change costs only what depends on it.
/// </summary>
public sealed class StatRegistryCache
{
    readonly Dictionary<StatFilter, FilterEntry> filters = [];
    readonly Dictionary<StatId, List<FilterEntry>> filtersByStatId = [];
    readonly Dictionary<IStatCalculator, StatFilterResult[]> filterResultsCache = [];
    readonly Dictionary<StatId, DistinctList<StatId>> statReferences = [];
    readonly Dictionary<StatId, List<StatListener>> listenersByStatId = [];

    public DistinctList<IStatCalculator> EnqueuedCalculators { get; } = new();
    public DistinctList<StatListener> EnqueuedListeners { get; } = new();

    public int EnqueuedCalculatorCount => EnqueuedCalculators.Count;

    /// <summary>The live list of registered keys that pass a filter which some registered calculator declares.</summary>
    public List<StatId> FilteredStats(StatFilter filter) =>
        filters.TryGetValue(filter, out var entry) ? entry.Stats : throw new KeyNotFoundException($"No calculator asks for {filter.RequiredStatId}");

    /// <summary>One result for each filter of the calculator, in their order; they stay valid as stats come and go.</summary>
    public StatFilterResult[] ResolveDependencies(IStatCalculator calculator)
    {
        if (!filterResultsCache.TryGetValue(calculator, out var results))
            filterResultsCache[calculator] = results = Array.ConvertAll(calculator.Filters, filter => new StatFilterResult(FilteredStats(filter)));
        return results;
    }

    /// <summary>The references that point at a stat.</summary>
    public IReadOnlyList<StatId> GetReferences(StatId statId) => statReferences.TryGetValue(statId, out var references) ? references.Values : [];

    public void EnqueueCalculator(IStatCalculator calculator, StatId invalidatingDependency)
    {
        EnqueuedCalculators.Add(calculator);
        calculator.OnDependencyUpdated(invalidatingDependency);
    }

    public void EnqueueListener(StatListener listener) => EnqueuedListeners.Add(listener);

    public void OnCalculatorRegister(IStatCalculator calculator, IStatRegistry statRegistry)
    {
        foreach (var filter in calculator.Filters)
        {
            if (!filters.TryGetValue(filter, out var entry))
            {
                filters[filter] = entry = new(filter);
                foreach (var statId in statRegistry.AllStats.Keys)
                {
                    if (!filter.Matches(statId)) continue;
                    entry.Stats.Add(statId);
                    filtersByStatId[statId].Add(entry);
                }
            }
            entry.Calculators.Add(calculator);
            foreach (var statId in entry.Stats) EnqueueCalculator(calculator, statId);
        }
    }

    public void OnStatRegister(StatId statId)
    {
        var passed = filtersByStatId[statId] = [];
        foreach (var entry in filters.Values)
        {
            if (!entry.Filter.Matches(statId)) continue;
            passed.Add(entry);
            entry.Stats.Add(statId);
        }
        if (statId.IsReference) statReferences.GetOrAdd(statId.Dereference(), () => new()).Add(statId);
        OnStatValueUpdate(statId);
    }

    public void OnStatValueUpdate(StatId statId)
    {
        EnqueueCalculators(filtersByStatId[statId], statId);
        if (statReferences.TryGetValue(statId, out var references))
            for (var i = 0; i < references.Count; i++) OnStatValueUpdate(references[i]);
        if (listenersByStatId.TryGetValue(statId, out var listeners))
            foreach (var listener in listeners) EnqueueListener(listener);
    }

    public void OnStatUnregister(StatId statId)
    {
        filtersByStatId.Remove(statId, out var passed);
        foreach (var entry in passed!) entry.Stats.Remove(statId);
        EnqueueCalculators(passed, statId);
        if (statId.IsReference && statReferences.TryGetValue(statId.Dereference(), out var references)) references.Remove(statId);
    }

    /// <summary>The listener gets its first value on a coming frame if its stat is there.</summary>
    public void OnListenerRegister(StatListener listener, IStatRegistry statRegistry)
    {
        listenersByStatId.AddOrGet(listener.TargetStatId).Add(listener);
        if (statRegistry.AllStats.ContainsKey(listener.TargetStatId)) EnqueueListener(listener);
    }

    public void OnListenerUnregister(StatListener listener)
    {
        var (statId, listeners) = (listener.TargetStatId, listenersByStatId[listener.TargetStatId]);
        listeners.Remove(listener);
        if (listeners.Count == 0) listenersByStatId.Remove(statId);
    }

    void EnqueueCalculators(List<FilterEntry> passed, StatId statId)
    {
        foreach (var entry in passed)
            foreach (var calculator in entry.Calculators) EnqueueCalculator(calculator, statId);
    }

    sealed class FilterEntry(StatFilter filter)
    {
        public StatFilter Filter => filter;
        public List<StatId> Stats { get; } = [];
        public List<IStatCalculator> Calculators { get; } = [];
    }
}
