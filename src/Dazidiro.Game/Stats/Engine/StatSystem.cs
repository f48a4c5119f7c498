namespace Dazidiro.Stats;

/// <summary>
/// The engine's turn in a frame: calculators first, whose results may queue more of them, then the listeners. Both are
/// capped, so that a flood of changes is spread over frames.
/// </summary>
public sealed class StatSystem(IStatRegistry statRegistry, StatRegistryCache cache, IOrlicketConfig config, ILogger logger)
{
    readonly List<Stat> output = [];

    /// <summary>For development: says in the log which calculators write what they do not announce.</summary>
    public bool IsValidating { get; set; }

    /// <summary>Nothing waits: every stat is computed and every listener has heard of it.</summary>
    public bool IsSettled => cache.EnqueuedCalculatorCount == 0 && cache.EnqueuedListeners.Count == 0;

    public void Run()
    {
        AutoProfilerMarker.Begin("Running Calculators");
        RunCalculators();
        AutoProfilerMarker.End();
        AutoProfilerMarker.Begin("Running Listeners");
        RunListeners();
        AutoProfilerMarker.End();
    }

    /// <summary>For tests and reports: turns frames of its own until nothing waits.</summary>
    public void RunUntilSettled()
    {
        const int tooMany = 10000;
        for (var frames = 0; !IsSettled; frames++)
        {
            if (frames == tooMany) throw new InvalidOperationException("The stat engine does not settle: its calculators run in a circle");
            Run();
        }
    }

    /// <summary>Forgets all waiting work.</summary>
    public void Reset()
    {
        cache.EnqueuedCalculators.RemoveRange(0, cache.EnqueuedCalculators.Count);
        cache.EnqueuedListeners.RemoveRange(0, cache.EnqueuedListeners.Count);
    }

    void RunCalculators()
    {
        var queue = cache.EnqueuedCalculators;
        for (var count = 0; count < config.MaxCalculatorsPerFrame && queue.Count > 0; count++)
        {
            // It stays at the head while it runs: what it writes itself does not set it to work again.
            var calculator = queue[0];
            output.Clear();
            try
            {
                calculator.Calculate(cache.ResolveDependencies(calculator), statRegistry, output);
                foreach (var stat in output)
                {
                    if (IsValidating) ValidateCalculatorOutput(stat, calculator);
                    statRegistry.UpdateOrRegisterStat(stat.Id, stat.Value);
                }
            }
            catch (Exception e)
            {
                logger.Error("[Stats] {0} failed and waits for the next change of its inputs: {1}", e, calculator.GetType().Name, e.Message);
            }
            queue.RemoveRange(0, 1);
        }
    }

    void RunListeners()
    {
        var queue = cache.EnqueuedListeners;
        var updated = 0;
        while (updated < config.MaxListenersPerFrame && updated < queue.Count) queue[updated++].UpdateValue(statRegistry);
        queue.RemoveRange(0, Math.Min(updated, queue.Count));
    }

    /// <summary>Says so in the log if the calculator may not write this stat.</summary>
    public void ValidateCalculatorOutput(Stat stat, IStatCalculator calculator)
    {
        if (Array.Exists(calculator.OutputStats, output => output.Matches(stat.Id))) return;
        logger.Error(
            "{0} has updated stat {1} but it doesn't match the output description of this calculator.\n"
            + "Check that the updated stat is a valid result, or update the output description of the calculator.",
            calculator.GetType().Name, stat.Id);
    }
}
