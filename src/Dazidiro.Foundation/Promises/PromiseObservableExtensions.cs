using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>Bridges between promises and streams.</summary>
public static class PromiseObservableExtensions
{
    /// <summary>Gives each subscriber the promise's outcome once. Unsubscribing does no harm to the promise.</summary>
    public static IObservable<Unit> ToObservable(this IPromise promise) => promise.ToUnitPromise().ToObservable();

    /// <inheritdoc cref="ToObservable(IPromise)"/>
    public static IObservable<A> ToObservable<A>(this IPromise<A> promise) => Observable.Create<A>(observer =>
    {
        var follower = promise.CreateDisposablePromise();
        follower.Then(
            value =>
            {
                observer.OnNext(value);
                observer.OnCompleted();
            },
            observer.OnError);
        return follower;
    });

    /// <summary>Subscribes now and takes the first element. If the stream ends without one, the promise never settles.</summary>
    public static IPromise<A> FirstToPromise<A>(this IObservable<A> observable) => observable.FirstToPromise(Return.Self);

    /// <inheritdoc cref="FirstToPromise{A}(IObservable{A})"/>
    public static IPromise<A, E> FirstToPromise<A, E>(this IObservable<A> observable, Func<Exception, E> errorTransformer) =>
        FirstToPromise(observable, errorTransformer, promise => promise.Dispose());

    /// <summary>Subscribes now and takes the first element. If the stream ends without one, the promise is rejected.</summary>
    public static IPromise<A> FirstToPromise<A>(this IObservable<A> observable, Exception ifStreamEmpty) =>
        observable.FirstToPromise(ifStreamEmpty, Return.Self);

    /// <inheritdoc cref="FirstToPromise{A}(IObservable{A}, Exception)"/>
    public static IPromise<A, E> FirstToPromise<A, E>(this IObservable<A> observable, E ifStreamEmpty, Func<Exception, E> errorTransformer) =>
        FirstToPromise(observable, errorTransformer, promise => promise.Reject(ifStreamEmpty));

    static IPromise<A, E> FirstToPromise<A, E>(IObservable<A> observable, Func<Exception, E> errorTransformer, Action<PromiseFacade<A, E>> onEmpty) =>
        Create.New<A, E>(promise => observable.Take(1).Subscribe(
            promise.Resolve,
            e => promise.TryReject(() => errorTransformer(e)),
            () => onEmpty(promise)));

    /// <summary>Starts a promise for each element and gives their values as they come. The first rejection ends the stream.</summary>
    public static IObservable<B> SelectMany<A, B>(this IObservable<A> observable, Func<A, IPromise<B>> promise) =>
        observable.SelectMany(element => promise(element).ToObservable());

    /// <inheritdoc cref="SelectMany{A, B}(IObservable{A}, Func{A, IPromise{B}})"/>
    public static IObservable<B> SelectMany<A, B, E>(this IObservable<A> observable, Func<A, IPromise<B, E>> promise) =>
        observable.SelectMany(element => Promise.Cast(promise(element)));

    /// <summary>Starts a promise for each element and gives their values as they come. The handler turns a rejection into a value.</summary>
    public static IObservable<B> SelectMany<A, B, E>(this IObservable<A> observable, Func<A, IPromise<B, E>> promise, Func<E, B> errorHandler) =>
        observable.SelectMany(element => Promise.Cast(promise(element).Catch(errorHandler)));

    /// <summary>Starts one promise, for the last element, when the stream has ended, and gives its value.</summary>
    public static IObservable<B> ContinueWith<A, B>(this IObservable<A> observable, Func<A, IPromise<B>> promise) =>
        observable.Last().SelectMany(promise);

    /// <inheritdoc cref="ContinueWith{A, B}(IObservable{A}, Func{A, IPromise{B}})"/>
    public static IObservable<B> ContinueWith<A, B, E>(this IObservable<A> observable, Func<A, IPromise<B, E>> promise) =>
        observable.Last().SelectMany(promise);

    /// <inheritdoc cref="ContinueWith{A, B}(IObservable{A}, Func{A, IPromise{B}})"/>
    public static IObservable<B> ContinueWith<A, B, E>(this IObservable<A> observable, Func<A, IPromise<B, E>> promise, Func<E, B> errorHandler) =>
        observable.Last().SelectMany(promise, errorHandler);

    // TakeLast would hand its element to a scheduler, and so deliver late inside another subscription.
    internal static IObservable<A> Last<A>(this IObservable<A> observable) =>
        observable.Aggregate(Optional.Empty<A>(), (_, element) => Optional.Of(element)).Where(last => last.IsPresent).Select(last => last.ValueOr(default(A)!));
}
