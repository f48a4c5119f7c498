namespace Dazidiro.Stats;

/// <summary>
/// The calculators behind a stat. Those that write it are in the first step, those that they read from in the steps after it,
/// each as far away as any of its results: so the last step runs first.
/// </summary>
public sealed class StatComputationSteps
{
    readonly List<List<IStatCalculator>> steps = [];

    public IReadOnlyList<IReadOnlyList<IStatCalculator>> Steps => steps;

    /// <summary>False if it is there already, at least as far away.</summary>
    public bool AddCalculator(int index, IStatCalculator calculator)
    {
        var known = steps.FindIndex(step => step.Contains(calculator));
        if (known >= index) return false;
        if (known >= 0) steps[known].Remove(calculator);
        while (steps.Count <= index) steps.Add([]);
        steps[index].Add(calculator);
        return true;
    }

    public override string ToString() =>
        string.Join(" <- ", steps.Select(step => string.Join(", ", step.Select(calculator => calculator.GetType().Name))));
}
