namespace Dazidiro.Foundation;

/// <summary>
/// Makes one promise of many. Values and reasons come in the order of the promises, whichever settled first, and the
/// promises that don't decide simply go on.
/// </summary>
public static class CombineManyExtensions
{
    /// <summary>Settles like the first promise that settles.</summary>
    public static IPromise Race(this IEnumerable<IPromise> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: true).ThenContinueWith(SettleFirst);
    /// <inheritdoc cref="Race(IEnumerable{IPromise})"/>
    public static IPromise<A> Race<A>(this IEnumerable<IPromise<A>> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: true).ThenContinueWith(SettleFirst);
    /// <inheritdoc cref="Race(IEnumerable{IPromise})"/>
    public static IPromise<A, E> Race<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: true).ThenContinueWith(SettleFirst);

    /// <summary>Resolves with all values, or rejects like the first promise that rejects.</summary>
    public static IPromise All(this IEnumerable<IPromise> promises) =>
        AllSettled(promises, resolveImmediate: false, rejectImmediate: true).ThenContinueWith(RejectFirst);
    /// <inheritdoc cref="All(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>> All<A>(this IEnumerable<IPromise<A>> promises) =>
        AllSettled(promises, resolveImmediate: false, rejectImmediate: true).ThenContinueWith(RejectFirst);
    /// <inheritdoc cref="All(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>, E> All<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        AllSettled(promises, resolveImmediate: false, rejectImmediate: true).ThenContinueWith(RejectFirst);

    /// <summary>Resolves like the first promise that resolves, or rejects with all reasons.</summary>
    public static IPromise Any(this IEnumerable<IPromise> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: false).ThenContinueWith(ResolveFirst, RejectSingle<object?>).ThenSelectError(Aggregate);
    /// <inheritdoc cref="Any(IEnumerable{IPromise})"/>
    public static IPromise<A> Any<A>(this IEnumerable<IPromise<A>> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: false).ThenContinueWith(ResolveFirst, RejectSingle<A>).ThenSelectError(Aggregate);
    /// <inheritdoc cref="Any(IEnumerable{IPromise})"/>
    public static IPromise<A, IReadOnlyList<E>> Any<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        AllSettled(promises, resolveImmediate: true, rejectImmediate: false).ThenContinueWith(ResolveFirst);

    /// <summary>Waits for every promise, then resolves with all values or rejects with all reasons there are.</summary>
    public static IPromise Aggregate(this IEnumerable<IPromise> promises) =>
        AllSettled(promises, false, false).ThenContinueWith(Aggregate, RejectSingle<IReadOnlyList<object?>>).ThenSelectError(Aggregate);
    /// <inheritdoc cref="Aggregate(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>> Aggregate<A>(this IEnumerable<IPromise<A>> promises) =>
        promises.AllSettled().ThenContinueWith(Aggregate, RejectSingle<IReadOnlyList<A>>).ThenSelectError(Aggregate);
    /// <inheritdoc cref="Aggregate(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>, IReadOnlyList<E>> Aggregate<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        promises.AllSettled().ThenContinueWith(Aggregate);

    /// <summary>Waits for every promise and resolves with the record of how each settled.</summary>
    public static IPromise AllSettled(this IEnumerable<IPromise> promises) => AllSettled(promises, false, false);
    /// <inheritdoc cref="AllSettled(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, Exception>>> AllSettled<A>(this IEnumerable<IPromise<A>> promises) =>
        AllSettled(promises, false, false);
    /// <inheritdoc cref="AllSettled(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, E>>> AllSettled<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        AllSettled(promises, false, false);

    static IPromise<IReadOnlyList<IPromiseOutcome<object?, Exception>>> AllSettled(
        IEnumerable<IPromise> promises, bool resolveImmediate, bool rejectImmediate) =>
        new AllSettledPromise<object?, Exception>(resolveImmediate, rejectImmediate).Run(CatchAll(promises));

    static IPromise<IReadOnlyList<IPromiseOutcome<A, Exception>>> AllSettled<A>(
        IEnumerable<IPromise<A>> promises, bool resolveImmediate, bool rejectImmediate) =>
        new AllSettledPromise<A, Exception>(resolveImmediate, rejectImmediate).Run(CatchAll(promises));

    static IPromise<IReadOnlyList<IPromiseOutcome<A, E>>> AllSettled<A, E>(
        IEnumerable<IPromise<A, E>> promises, bool resolveImmediate, bool rejectImmediate) =>
        new AllSettledPromise<A, E>(resolveImmediate, rejectImmediate).Run(CatchAll(promises));

    // Read only inside the new promise, so that a sequence which fails, or is none, rejects it.
    static IEnumerable<IPromise<IPromiseOutcome<object?, Exception>>> CatchAll(IEnumerable<IPromise> promises)
    {
        foreach (var promise in promises) yield return promise.ThenSelect(Return.Null).Catch();
    }

    static IEnumerable<IPromise<IPromiseOutcome<A, Exception>>> CatchAll<A>(IEnumerable<IPromise<A>> promises)
    {
        foreach (var promise in promises) yield return promise.Catch();
    }

    static IEnumerable<IPromise<IPromiseOutcome<A, E>>> CatchAll<A, E>(IEnumerable<IPromise<A, E>> promises)
    {
        foreach (var promise in promises) yield return promise.Catch();
    }

    static IPromise<A, E> SettleFirst<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes) =>
        Settled(outcomes).FirstOrDefault()?.ToPromise() ?? throw new EmptyRaceException();

    static IPromise<IReadOnlyList<A>, E> RejectFirst<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes) =>
        Settled(outcomes).Reasons().Take(1).ToArray() is [var first]
            ? Promise.Reject<IReadOnlyList<A>, E>(first)
            : Promise.Resolve<IReadOnlyList<A>, E>([.. Settled(outcomes).Values()]);

    static IPromise<A, IReadOnlyList<E>> ResolveFirst<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes) =>
        Settled(outcomes).Values().Take(1).ToArray() is [var first]
            ? Promise.Resolve<A, IReadOnlyList<E>>(first)
            : Promise.Reject<A, IReadOnlyList<E>>([.. Settled(outcomes).Reasons()]);

    static IPromise<IReadOnlyList<A>, IReadOnlyList<E>> Aggregate<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes) =>
        outcomes.Reasons().ToArray() is { Length: > 0 } reasons
            ? Promise.Reject<IReadOnlyList<A>, IReadOnlyList<E>>(reasons)
            : Promise.Resolve<IReadOnlyList<A>, IReadOnlyList<E>>([.. outcomes.Values()]);

    static IPromise<T, IReadOnlyList<Exception>> RejectSingle<T>(Exception exception) => Promise.Reject<T, IReadOnlyList<Exception>>([exception]);

    static Exception Aggregate(IReadOnlyList<Exception> exceptions)
    {
        var all = new AggregateException(exceptions).Flatten();
        return all.InnerExceptions is [var only] ? only : all;
    }

    static IEnumerable<IPromiseOutcome<A, E>> Settled<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes) => outcomes.Where(outcome => outcome is not null);
}
