/*
 * Walks from a wanted stat back to the calculators that write it, then to what those read,
 * recording each calculator at its greatest distance from the stat.
 */
namespace Dazidiro.Stats;

public static class StatCalculationPathFinder
{
    /// <summary>All calculators that the stat depends on. Empty for one that no calculator writes.</summary>
    public static StatComputationSteps FindCalculationPath(StatId predictedStat, IReadOnlyList<IStatCalculator> allCalculators)
    {
        var steps = new StatComputationSteps();
        Visit(predictedStat, 0);
        return steps;

        void Visit(StatId wanted, int step)
        {
            // Without a circle a chain holds each calculator once, so three calculators lead to
            // step 3 at most, for the inputs of the last.
            if (step > allCalculators.Count) throw new InvalidOperationException($"The calculators of {predictedStat} run in a circle");
            foreach (var calculator in allCalculators)
                if (Array.Exists(calculator.OutputStats, output => output.Matches(wanted)) && steps.AddCalculator(step, calculator))
                    foreach (var filter in calculator.Filters) Visit(filter.RequiredStatId.Dereference(), step + 1);
        }
    }
}
