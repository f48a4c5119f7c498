/*
 * Hands each calculator to the cache at construction, which indexes its filters and queues it for
 * stats that already match.
 */
namespace Dazidiro.Stats;

public interface IStatCalculatorRegistry
{
    IReadOnlyCollection<IStatCalculator> RegisteredCalculators { get; }
}

/// <summary>The calculators that the engine runs, indexed before the first frame.</summary>
public sealed class StatCalculatorRegistry : IStatCalculatorRegistry
{
    readonly List<IStatCalculator> registeredCalculators = [];

    public StatCalculatorRegistry(IStatRegistry statRegistry, StatRegistryCache cache, IReadOnlyList<IStatCalculator> calculators)
    {
        // A calculator listed twice would enter a filter's list twice and hear each change twice.
        foreach (var calculator in calculators.Distinct())
        {
            registeredCalculators.Add(calculator);
            cache.OnCalculatorRegister(calculator, statRegistry);
        }
    }

    public IReadOnlyCollection<IStatCalculator> RegisteredCalculators => registeredCalculators;
}
