using static Dazidiro.Foundation.Create;

namespace Dazidiro.Foundation;

/// <summary>
/// Makes one promise of many. Values and reasons come in the order of the promises, whichever settled first, and the
/// promises that don't decide simply go on.
/// </summary>
public static class CombineManyExtensions
{
    /// <summary>Settles like the first promise that settles.</summary>
    public static IPromise Race(this IEnumerable<IPromise> promises) =>
        New(race => Start(promises, promise => promise.Then(race.Resolve, race.Reject)));
    /// <inheritdoc cref="Race(IEnumerable{IPromise})"/>
    public static IPromise<A> Race<A>(this IEnumerable<IPromise<A>> promises) =>
        New<A>(race => Start(promises, promise => promise.Then(race.Resolve, race.Reject)));
    /// <inheritdoc cref="Race(IEnumerable{IPromise})"/>
    public static IPromise<A, E> Race<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        New<A, E>(race => Start(promises, promise => promise.Then(race.Resolve, race.Reject)));

    /// <summary>Resolves with all values, or rejects like the first promise that rejects.</summary>
    public static IPromise All(this IEnumerable<IPromise> promises) =>
        New(all => Collect<IPromise, object?>(promises, (promise, keep) => promise.Then(() => keep(null), all.Reject), all.Resolve));
    /// <inheritdoc cref="All(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>> All<A>(this IEnumerable<IPromise<A>> promises) =>
        New<IReadOnlyList<A>>(all => Collect<IPromise<A>, A>(promises, (promise, keep) => promise.Then(keep, all.Reject), all.Resolve));
    /// <inheritdoc cref="All(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>, E> All<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        New<IReadOnlyList<A>, E>(all => Collect<IPromise<A, E>, A>(promises, (promise, keep) => promise.Then(keep, all.Reject), all.Resolve));

    /// <summary>Resolves like the first promise that resolves, or rejects with all reasons.</summary>
    public static IPromise Any(this IEnumerable<IPromise> promises) =>
        New(any => Collect<IPromise, Exception>(promises, (promise, keep) => promise.Then(any.Resolve, keep), reasons => any.Reject(AsOne(reasons))));
    /// <inheritdoc cref="Any(IEnumerable{IPromise})"/>
    public static IPromise<A> Any<A>(this IEnumerable<IPromise<A>> promises) =>
        New<A>(any => Collect<IPromise<A>, Exception>(promises, (promise, keep) => promise.Then(any.Resolve, keep), reasons => any.Reject(AsOne(reasons))));
    /// <inheritdoc cref="Any(IEnumerable{IPromise})"/>
    public static IPromise<A, IReadOnlyList<E>> Any<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        New<A, IReadOnlyList<E>>(any => Collect<IPromise<A, E>, E>(promises, (promise, keep) => promise.Then(any.Resolve, keep), any.Reject));

    /// <summary>Waits for every promise, then resolves with all values or rejects with all reasons there are.</summary>
    public static IPromise Aggregate(this IEnumerable<IPromise> promises) =>
        New(all => Collect<IPromise, IPromiseOutcome<object?, Exception>>(promises, Record, outcomes =>
            Sum(outcomes, all.Resolve, reasons => all.Reject(AsOne(reasons)))));
    /// <inheritdoc cref="Aggregate(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>> Aggregate<A>(this IEnumerable<IPromise<A>> promises) =>
        New<IReadOnlyList<A>>(all => Collect<IPromise<A>, IPromiseOutcome<A, Exception>>(promises, Record, outcomes =>
            Sum(outcomes, all.Resolve, reasons => all.Reject(AsOne(reasons)))));
    /// <inheritdoc cref="Aggregate(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<A>, IReadOnlyList<E>> Aggregate<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        New<IReadOnlyList<A>, IReadOnlyList<E>>(all =>
            Collect<IPromise<A, E>, IPromiseOutcome<A, E>>(promises, Record, outcomes => Sum(outcomes, all.Resolve, all.Reject)));

    /// <summary>Waits for every promise and resolves with the record of how each settled.</summary>
    public static IPromise AllSettled(this IEnumerable<IPromise> promises) =>
        New(all => Collect<IPromise, IPromiseOutcome<object?, Exception>>(promises, Record, all.Resolve));
    /// <inheritdoc cref="AllSettled(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, Exception>>> AllSettled<A>(this IEnumerable<IPromise<A>> promises) =>
        New<IReadOnlyList<IPromiseOutcome<A, Exception>>>(all => Collect<IPromise<A>, IPromiseOutcome<A, Exception>>(promises, Record, all.Resolve));
    /// <inheritdoc cref="AllSettled(IEnumerable{IPromise})"/>
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, E>>> AllSettled<A, E>(this IEnumerable<IPromise<A, E>> promises) =>
        New<IReadOnlyList<IPromiseOutcome<A, E>>>(all => Collect<IPromise<A, E>, IPromiseOutcome<A, E>>(promises, Record, all.Resolve));

    static void Start<TPromise>(IEnumerable<TPromise> promises, Action<TPromise> listen)
    {
        var runners = promises.ToList();
        if (runners.Count == 0) throw new EmptyRaceException();
        runners.ForEach(listen);
    }

    /// <summary>Listens to each promise for one result, and hands them on when all are there.</summary>
    static void Collect<TPromise, T>(IEnumerable<TPromise> promises, Action<TPromise, Action<T>> listen, Action<IReadOnlyList<T>> onComplete)
    {
        var inputs = promises.ToList();
        var results = new T[inputs.Count];
        var missing = inputs.Count;
        if (missing == 0) onComplete(results);
        inputs.ForEach((promise, index) => listen(promise, result =>
        {
            results[index] = result;
            if (--missing == 0) onComplete(results);
        }));
    }

    static void Record(IPromise promise, Action<IPromiseOutcome<object?, Exception>> keep) =>
        promise.Then(() => keep(ValueOutcome<object?, Exception>.Create(null)), reason => keep(ReasonOutcome<object?, Exception>.Create(reason)));

    static void Record<A>(IPromise<A> promise, Action<IPromiseOutcome<A, Exception>> keep) =>
        promise.Then(value => keep(ValueOutcome<A, Exception>.Create(value)), reason => keep(ReasonOutcome<A, Exception>.Create(reason)));

    static void Record<A, E>(IPromise<A, E> promise, Action<IPromiseOutcome<A, E>> keep) =>
        promise.Then(value => keep(ValueOutcome<A, E>.Create(value)), reason => keep(ReasonOutcome<A, E>.Create(reason)));

    static void Sum<A, E>(IReadOnlyList<IPromiseOutcome<A, E>> outcomes, Action<IReadOnlyList<A>> resolve, Action<IReadOnlyList<E>> reject)
    {
        if (outcomes.Reasons().ToList() is { Count: > 0 } reasons) reject(reasons);
        else resolve(outcomes.Values().ToList());
    }

    static Exception AsOne(IEnumerable<Exception> exceptions)
    {
        var all = new AggregateException(exceptions).Flatten();
        return all.InnerExceptions is [var only] ? only : all;
    }
}
