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

public abstract class AbstractCalculator : IStatCalculator
{
    List<Stat>? outputBuffer;

    public abstract StatFilter[] Filters { get; }
    public abstract StatId[] OutputStats { get; }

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

    protected void Emit(StatId id, double value) => Emit(new Stat(id, value));

    protected void Emit(Stat stat) =>
        (outputBuffer ?? throw new InvalidOperationException($"{GetType().Name} emits {stat.Id} outside a calculation")).Add(stat);
}
