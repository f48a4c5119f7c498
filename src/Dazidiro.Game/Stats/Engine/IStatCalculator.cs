namespace Dazidiro.Stats;

/// <summary>Derives stats from other stats. It runs when a stat that passes one of its filters came, changed or went.</summary>
public interface IStatCalculator
{
    StatFilter[] Filters { get; }

    /// <summary>Patterns of what it may write.</summary>
    StatId[] OutputStats { get; }

    /// <param name="filteredStats">For each filter, in their order, the registered keys that pass it.</param>
    void Calculate(StatFilterResult[] filteredStats, IStatValueProvider valueProvider, List<Stat> outputBuffer);

    /// <summary>Hears each changed key, also while it waits for its turn: this is how it knows which owners to compute.</summary>
    void OnDependencyUpdated(StatId updatedDependency);

    void ResetCache();
}

/// <summary>Base of all calculators. Their filters are read by position, so keep them and the calculation side by side.</summary>
public abstract class AbstractCalculator(StatFilter[] filters, StatId[] outputStats) : IStatCalculator
{
    List<Stat>? outputBuffer;

    public StatFilter[] Filters => filters;
    public StatId[] OutputStats => outputStats;

    public virtual void ResetCache() { }
    public virtual void OnDependencyUpdated(StatId updatedDependency) { }

    protected abstract void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider);

    public void Calculate(StatFilterResult[] filteredStats, IStatValueProvider valueProvider, List<Stat> outputBuffer)
    {
        this.outputBuffer = outputBuffer;
        try
        {
            CalculateStats(filteredStats, valueProvider);
        }
        finally
        {
            this.outputBuffer = null;
        }
    }

    protected void Emit(StatId id, double value) =>
        (outputBuffer ?? throw new InvalidOperationException($"{GetType().Name} emits {id} outside a calculation")).Add(new(id, value));
}
