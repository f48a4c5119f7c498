namespace Dazidiro.Foundation;

public static class PromiseOutcomeExtensions
{
    public static IEnumerable<A> Values<A, E>(this IEnumerable<IPromiseOutcome<A, E>> statuses)
    {
        foreach (var outcome in statuses)
            if (outcome.Get(out var value, out _)) yield return value;
    }

    public static IEnumerable<E> Reasons<A, E>(this IEnumerable<IPromiseOutcome<A, E>> statuses)
    {
        foreach (var outcome in statuses)
            if (!outcome.Get(out _, out var reason)) yield return reason;
    }

    public static IPromise<A> ToPromise<A>(this IPromiseOutcome<A, Exception> outcome) =>
        outcome.Get(out var value, out var reason) ? Promise.Resolve(value) : Promise.Reject<A>(reason);

    public static IPromise<A, E> ToPromise<A, E>(this IPromiseOutcome<A, E> outcome) =>
        outcome.Get(out var value, out var reason) ? Promise.Resolve<A, E>(value) : Promise.Reject<A, E>(reason);
}
