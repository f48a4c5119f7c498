namespace Dazidiro.Foundation;

/// <summary>
/// Gathers how many promises settle, each outcome in the place of its promise, until all have or one settles in a way
/// that decides at once. The places of those still under way are then empty.
/// </summary>
sealed class AllSettledPromise<A, E>(bool resolveImmediate, bool rejectImmediate)
{
    IPromiseOutcome<A, E>[] outcomes = [];
    int settledOutcomes;

    bool IsDone => settledOutcomes == outcomes.Length;

    /// <summary>Only once.</summary>
    public IPromise<IReadOnlyList<IPromiseOutcome<A, E>>> Run(IEnumerable<IPromise<IPromiseOutcome<A, E>>> promises) =>
        Create.New<IReadOnlyList<IPromiseOutcome<A, E>>>(resolver => Run(resolver, [.. promises]));

    void Run(IResolver<IReadOnlyList<IPromiseOutcome<A, E>>> resolver, List<IPromise<IPromiseOutcome<A, E>>> promises)
    {
        outcomes = new IPromiseOutcome<A, E>[promises.Count];
        if (IsDone) resolver.Resolve(outcomes);
        promises.ForEach((promise, index) => promise.Then(outcome =>
        {
            outcomes[index] = outcome;
            settledOutcomes++;
            if (CompleteImmediate(outcome) || IsDone) resolver.Resolve(outcomes);
        }));
    }

    bool CompleteImmediate(IPromiseOutcome<A, E> outcome) => outcome.Get(out _, out _) ? resolveImmediate : rejectImmediate;
}
