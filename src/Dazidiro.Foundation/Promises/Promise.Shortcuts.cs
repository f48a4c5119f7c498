/*
 * Forwards to extension methods and keeps no state, so behaviour is changed there: in
 * CombineManyExtensions for groups of one type, in CombineWith for two to four promises of
 * differing types. Overloads that combine a whole list add a ThenSelect to All. The stream helpers
 * build on each other: ContinueWith goes through SelectMany, then ToObservable and Simplify, so a
 * typed reason becomes an exception before it enters the stream.
 */
using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <remarks>Shortcuts to the operations on promises and streams, for calls that start with <c>Promise.</c></remarks>
public static partial class Promise
{
    /// <summary>
    /// The class name is needed: a bare All(promises) would bind to this method and call itself
    /// without end. The same holds for the groups below.
    /// </summary>
    public static IPromise All(params IEnumerable<IPromise> promises) => CombineManyExtensions.All(promises);
    public static IPromise<IReadOnlyList<A>> All<A>(params IEnumerable<IPromise<A>> promises) => CombineManyExtensions.All(promises);
    public static IPromise<IReadOnlyList<A>, E> All<A, E>(params IEnumerable<IPromise<A, E>> promises) => CombineManyExtensions.All(promises);

    public static IPromise Race(params IEnumerable<IPromise> promises) => CombineManyExtensions.Race(promises);
    public static IPromise<A> Race<A>(params IEnumerable<IPromise<A>> promises) => CombineManyExtensions.Race(promises);
    public static IPromise<A, E> Race<A, E>(params IEnumerable<IPromise<A, E>> promises) => CombineManyExtensions.Race(promises);

    public static IPromise Any(params IEnumerable<IPromise> promises) => CombineManyExtensions.Any(promises);
    public static IPromise<A> Any<A>(params IEnumerable<IPromise<A>> promises) => CombineManyExtensions.Any(promises);
    /// <summary>
    /// The reason is a list of E here, while the overloads without E report a single Exception.
    /// </summary>
    public static IPromise<A, IReadOnlyList<E>> Any<A, E>(params IEnumerable<IPromise<A, E>> promises) => CombineManyExtensions.Any(promises);

    public static IPromise Aggregate(params IEnumerable<IPromise> promises) => CombineManyExtensions.Aggregate(promises);
    public static IPromise<IReadOnlyList<A>> Aggregate<A>(params IEnumerable<IPromise<A>> promises) => CombineManyExtensions.Aggregate(promises);
    /// <summary>
    /// Both sides are lists: with int values and string reasons, the promise resolves with a list
    /// of int or rejects with a list of string.
    /// </summary>
    public static IPromise<IReadOnlyList<A>, IReadOnlyList<E>> Aggregate<A, E>(params IEnumerable<IPromise<A, E>> promises) =>
        CombineManyExtensions.Aggregate(promises);

    public static IPromise AllSettled(params IEnumerable<IPromise> promises) => CombineManyExtensions.AllSettled(promises);
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, Exception>>> AllSettled<A>(params IEnumerable<IPromise<A>> promises) =>
        CombineManyExtensions.AllSettled(promises);
    /// <summary>
    /// The result has no E of its own: a rejection travels inside the list as an outcome, next to
    /// the values.
    /// </summary>
    public static IPromise<IReadOnlyList<IPromiseOutcome<A, E>>> AllSettled<A, E>(params IEnumerable<IPromise<A, E>> promises) =>
        CombineManyExtensions.AllSettled(promises);

    /// <summary>
    /// The combiner runs once, on the whole list, and only after All has resolved; a rejection
    /// passes it by.
    /// </summary>
    public static IPromise<B> All<A, B>(IEnumerable<IPromise<A>> promises, Func<IReadOnlyList<A>, B> combiner) => All(promises).ThenSelect(combiner);
    public static IPromise<R, E> All<A, R, E>(IEnumerable<IPromise<A, E>> promises, Func<IReadOnlyList<A>, R> combiner) => All(promises).ThenSelect(combiner);
    public static IPromise<R> CombineAll<A, R>(IEnumerable<IPromise<A>> promises, Func<IReadOnlyList<A>, R> combiner) => All(promises, combiner);
    public static IPromise<R, E> CombineAll<A, R, E>(IEnumerable<IPromise<A, E>> promises, Func<IReadOnlyList<A>, R> combiner) => All(promises, combiner);

    /// <summary>
    /// Each value keeps its own type on the way to the combiner, which a list of one type could not
    /// offer.
    /// </summary>
    public static IPromise<R> All<A, B, R>(IPromise<A> p1, IPromise<B> p2, Func<A, B, R> combiner) => p1.CombineWith(p2, combiner);
    public static IPromise<R, E> All<A, B, R, E>(IPromise<A, E> p1, IPromise<B, E> p2, Func<A, B, R> combiner) => p1.CombineWith(p2, combiner);
    public static IPromise<R> All<A, B, C, R>(IPromise<A> p1, IPromise<B> p2, IPromise<C> p3, Func<A, B, C, R> combiner) => p1.CombineWith(p2, p3, combiner);
    public static IPromise<R, E> All<A, B, C, R, E>(IPromise<A, E> p1, IPromise<B, E> p2, IPromise<C, E> p3, Func<A, B, C, R> combiner) =>
        p1.CombineWith(p2, p3, combiner);
    public static IPromise<R> All<A, B, C, D, R>(IPromise<A> p1, IPromise<B> p2, IPromise<C> p3, IPromise<D> p4, Func<A, B, C, D, R> combiner) =>
        p1.CombineWith(p2, p3, p4, combiner);
    public static IPromise<R, E> All<A, B, C, D, R, E>(
        IPromise<A, E> p1, IPromise<B, E> p2, IPromise<C, E> p3, IPromise<D, E> p4, Func<A, B, C, D, R> combiner) => p1.CombineWith(p2, p3, p4, combiner);

    /// <summary>Waits for both, then rejects if either did.</summary>
    public static IPromise<Unit> WaitAll(IPromise promise1, IPromise promise2) => Aggregate(promise1, promise2).ToUnitPromise();

    /// <summary>
    /// A plain cast to IPromise&lt;A&gt; would wrap a reason that is no exception in
    /// PromiseException&lt;E&gt;. Here the transformer picks the exception instead: the reason "x"
    /// arrives as errorTransformer("x").
    /// </summary>
    public static IPromise<A> Simplify<A, E>(IPromise<A, E> promise, Func<E, Exception> errorTransformer) => promise.ThenSelectError(errorTransformer);

    /// <summary>All elements of the stream, when it has ended.</summary>
    public static IPromise<A[]> AllToPromise<A>(IObservable<A> observable) => observable.ToArray().FirstToPromise();
    /// <inheritdoc cref="AllToPromise{A}(IObservable{A})"/>
    public static IPromise<A[], E> AllToPromise<A, E>(IObservable<A> observable, Func<Exception, E> errorTransformer) =>
        AllToPromise(observable).ThenSelectError(errorTransformer);

    /// <summary>
    /// ifStreamEmpty runs right here, before the stream is listened to and even when elements come,
    /// so it should be cheap, and what it throws reaches the caller.
    /// </summary>
    public static IPromise<A, E> FirstToPromise<A, E>(IObservable<A> observable, Func<E> ifStreamEmpty, Func<Exception, E> errorTransformer) =>
        observable.FirstToPromise(ifStreamEmpty(), errorTransformer);

    /// <summary>
    /// One promise is asked for per element and their results are merged, so they come in the order
    /// of settling: if the second element's promise settles first, its result comes first.
    /// </summary>
    public static IObservable<B> SelectMany<A, B, E>(IObservable<A> observable, Func<A, IPromise<B, E>> promise, Func<E, Exception> errorTransformer) =>
        observable.SelectMany(element => ToObservable(promise(element), errorTransformer));

    /// <summary>
    /// Asks for a promise only for what Last gives, where SelectMany asks for one per element.
    /// </summary>
    public static IObservable<B> ContinueWith<A, B, E>(IObservable<A> observable, Func<A, IPromise<B, E>> promise, Func<E, Exception> errorTransformer) =>
        SelectMany(observable.Last(), promise, errorTransformer);

    /// <summary>
    /// The function's return type picks the overload: one that returns an A turns the rejection
    /// into an element, one that returns an Exception keeps it a failure.
    /// </summary>
    public static IObservable<A> ToObservable<A, E>(IPromise<A, E> promise, Func<E, A> errorCatcher) => promise.Catch(errorCatcher).ToObservable();

    public static IObservable<A> ToObservable<A, E>(IPromise<A, E> promise, Func<E, Exception> errorTransformer) =>
        Simplify(promise, errorTransformer).ToObservable();
}
