using System.Reactive;
using System.Reactive.Concurrency;

namespace Dazidiro.Foundation;

/// <summary>
/// What else can follow on a promise. <c>Handle</c>, <c>Finally</c>, <c>ThenIfTrue</c> and <c>ThenIfFalse</c> only listen
/// and give back the same promise; everything else gives a new one.
/// </summary>
public static class MiscExtensions
{
    /// <summary>Hears of a rejection, which stays one.</summary>
    public static IPromise Handle(this IPromise promise, Action<Exception> onReject) => promise.Then(Do.Nothing, onReject);
    /// <inheritdoc cref="Handle(IPromise, Action{Exception})"/>
    public static IPromise<A> Handle<A>(this IPromise<A> promise, Action<Exception> onReject) => promise.Then(Do.Nothing, onReject);
    /// <inheritdoc cref="Handle(IPromise, Action{Exception})"/>
    public static IPromise<A, E> Handle<A, E>(this IPromise<A, E> promise, Action<E> onReject) => promise.Then(Do.Nothing, onReject);

    /// <summary>Resolves whichever way the promise settles.</summary>
    public static IPromise Catch(this IPromise promise) => promise.ThenSelect(Return.Null, Return.Null);

    /// <summary>Resolves with the record of how the promise settled.</summary>
    public static IPromise<IPromiseOutcome<A, Exception>> Catch<A>(this IPromise<A> promise) =>
        promise.ThenSelect(ValueOutcome<A, Exception>.Create, ReasonOutcome<A, Exception>.Create);

    /// <inheritdoc cref="Catch{A}(IPromise{A})"/>
    public static IPromise<IPromiseOutcome<A, E>, E> Catch<A, E>(this IPromise<A, E> promise) =>
        promise.ThenSelect(ValueOutcome<A, E>.Create, ReasonOutcome<A, E>.Create);

    /// <summary>Turns a rejection into a value.</summary>
    public static IPromise<A> Catch<A>(this IPromise<A> promise, Func<Exception, A> catcher) => promise.ThenSelect(Return.Self, catcher);
    /// <inheritdoc cref="Catch{A}(IPromise{A}, Func{Exception, A})"/>
    public static IPromise<A, E> Catch<A, E>(this IPromise<A, E> promise, Func<E, A> catcher) => promise.ThenSelect(Return.Self, catcher);

    /// <summary>Tries something else after a rejection: the result follows the promise that the catcher returns.</summary>
    public static IPromise TryToCatch(this IPromise promise, Func<Exception, IPromise> catcher) => promise.ThenContinueWith(Promise.Resolve, catcher);
    /// <inheritdoc cref="TryToCatch(IPromise, Func{Exception, IPromise})"/>
    public static IPromise<A> TryToCatch<A>(this IPromise<A> promise, Func<Exception, IPromise<A>> catcher) =>
        promise.ThenContinueWith(Promise.Resolve, catcher);
    /// <inheritdoc cref="TryToCatch(IPromise, Func{Exception, IPromise})"/>
    public static IPromise<A, E> TryToCatch<A, E>(this IPromise<A> promise, Func<Exception, IPromise<A, E>> catcher) =>
        promise.ThenContinueWith(Promise.Resolve<A, E>, catcher);
    /// <inheritdoc cref="TryToCatch(IPromise, Func{Exception, IPromise})"/>
    public static IPromise<A, E> TryToCatch<A, E>(this IPromise<A, E> promise, Func<E, IPromise<A, E>> catcher) =>
        promise.ThenContinueWith(Promise.Resolve<A, E>, catcher);
    /// <inheritdoc cref="TryToCatch(IPromise, Func{Exception, IPromise})"/>
    public static IPromise<A> TryToCatch<A, E>(this IPromise<A, E> promise, Func<E, IPromise<A>> catcher) => promise.ThenContinueWith(Promise.Resolve, catcher);

    /// <summary>Runs the callback whichever way the promise settles.</summary>
    public static IPromise Finally(this IPromise promise, Action onSettled) => promise.Then(onSettled, _ => onSettled());
    /// <inheritdoc cref="Finally(IPromise, Action)"/>
    public static IPromise<A> Finally<A>(this IPromise<A> promise, Action onSettled) => promise.Then(_ => onSettled(), _ => onSettled());
    /// <inheritdoc cref="Finally(IPromise, Action)"/>
    public static IPromise<A, E> Finally<A, E>(this IPromise<A, E> promise, Action onSettled) => promise.Then(_ => onSettled(), _ => onSettled());

    /// <summary>Goes on with the function's result whichever way the promise settles.</summary>
    public static IPromise<A> FinallySelect<A>(this IPromise promise, Func<A> onSettled) => promise.ThenSelect(onSettled, _ => onSettled());

    /// <summary>Goes on with the promise that the function returns, whichever way this one settles.</summary>
    public static IPromise FinallyContinueWith(this IPromise promise, Func<IPromise> onSettled) => promise.ThenContinueWith(onSettled, _ => onSettled());
    /// <inheritdoc cref="FinallyContinueWith(IPromise, Func{IPromise})"/>
    public static IPromise<A> FinallyContinueWith<A>(this IPromise promise, Func<IPromise<A>> onSettled) =>
        promise.ThenContinueWith(onSettled, _ => onSettled());
    /// <inheritdoc cref="FinallyContinueWith(IPromise, Func{IPromise})"/>
    public static IPromise<A, E> FinallyContinueWith<A, E>(this IPromise promise, Func<IPromise<A, E>> onSettled) =>
        promise.ThenContinueWith(onSettled, _ => onSettled());

    public static IPromise<bool> ThenIfTrue(this IPromise<bool> promise, Action ifTrue) => promise.ThenIfTrue(ifTrue, Do.Nothing);

    public static IPromise<bool> ThenIfTrue(this IPromise<bool> promise, Action ifTrue, Action<Exception> onReject) =>
        promise.Then(value => { if (value) ifTrue(); }, onReject);

    public static IPromise<bool> ThenIfFalse(this IPromise<bool> promise, Action ifFalse) => promise.ThenIfFalse(ifFalse, Do.Nothing);

    public static IPromise<bool> ThenIfFalse(this IPromise<bool> promise, Action ifFalse, Action<Exception> onReject) =>
        promise.Then(value => { if (!value) ifFalse(); }, onReject);

    /// <summary>Goes on with one of two promises.</summary>
    public static IPromise ThenConditionally(this IPromise<bool> promise, Func<IPromise> ifTrue, Func<IPromise> ifFalse) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse());
    /// <inheritdoc cref="ThenConditionally(IPromise{bool}, Func{IPromise}, Func{IPromise})"/>
    public static IPromise ThenConditionally(this IPromise<bool> promise, Func<IPromise> ifTrue, Func<IPromise> ifFalse, Func<Exception, IPromise> onReject) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse(), onReject);
    /// <inheritdoc cref="ThenConditionally(IPromise{bool}, Func{IPromise}, Func{IPromise})"/>
    public static IPromise<A> ThenConditionally<A>(this IPromise<bool> promise, Func<IPromise<A>> ifTrue, Func<IPromise<A>> ifFalse) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse());
    /// <inheritdoc cref="ThenConditionally(IPromise{bool}, Func{IPromise}, Func{IPromise})"/>
    public static IPromise<A> ThenConditionally<A>(
        this IPromise<bool> promise, Func<IPromise<A>> ifTrue, Func<IPromise<A>> ifFalse, Func<Exception, IPromise<A>> onReject) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse(), onReject);
    /// <inheritdoc cref="ThenConditionally(IPromise{bool}, Func{IPromise}, Func{IPromise})"/>
    public static IPromise<A, E> ThenConditionally<A, E>(this IPromise<bool> promise, Func<IPromise<A, E>> ifTrue, Func<IPromise<A, E>> ifFalse) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse());
    /// <inheritdoc cref="ThenConditionally(IPromise{bool}, Func{IPromise}, Func{IPromise})"/>
    public static IPromise<A, E> ThenConditionally<A, E>(
        this IPromise<bool> promise, Func<IPromise<A, E>> ifTrue, Func<IPromise<A, E>> ifFalse, Func<Exception, IPromise<A, E>> onReject) =>
        promise.ThenContinueWith(value => value ? ifTrue() : ifFalse(), onReject);

    public static IPromise<bool> ThenRejectIfFalse(this IPromise<bool> promise, Exception ifFalse) =>
        promise.ThenContinueWith(value => value ? Promise.Resolve(true) : Promise.Reject<bool>(ifFalse));
    public static IPromise<bool, E> ThenRejectIfFalse<E>(this IPromise<bool, E> promise, E ifFalse) =>
        promise.ThenContinueWith(value => value ? Promise.Resolve<bool, E>(true) : Promise.Reject<bool, E>(ifFalse));

    /// <summary>Rejects when the predicate does not hold.</summary>
    public static IPromise Where(this IPromise promise, Func<bool> predicate) =>
        promise.ThenContinueWith(() => predicate() ? Promise.Resolve() : Promise.Reject(new WhereException()));
    /// <inheritdoc cref="Where(IPromise, Func{bool})"/>
    public static IPromise<A> Where<A>(this IPromise<A> promise, Func<A, bool> predicate) =>
        promise.ThenContinueWith(value => predicate(value) ? Promise.Resolve(value) : Promise.Reject<A>(new WhereException(value)));
    /// <inheritdoc cref="Where(IPromise, Func{bool})"/>
    public static IPromise<A, E> Where<A, E>(this IPromise<A, E> promise, Func<A, bool> predicate, Func<A, E> ifFalse) =>
        promise.ThenContinueWith(value => predicate(value) ? Promise.Resolve<A, E>(value) : Promise.Reject<A, E>(ifFalse(value)));

    /// <summary>Makes another reason from the reason.</summary>
    public static IPromise<Unit, E> ThenSelectError<E>(this IPromise promise, Func<Exception, E> errorTransformer) =>
        promise.ThenContinueWith(() => Promise.Resolve<Unit, E>(Unit.Default), reason => Promise.Reject<Unit, E>(errorTransformer(reason)));
    /// <inheritdoc cref="ThenSelectError{E}(IPromise, Func{Exception, E})"/>
    public static IPromise<A, E> ThenSelectError<A, E>(this IPromise<A> promise, Func<Exception, E> errorTransformer) =>
        promise.ThenContinueWith(Promise.Resolve<A, E>, reason => Promise.Reject<A, E>(errorTransformer(reason)));
    /// <inheritdoc cref="ThenSelectError{E}(IPromise, Func{Exception, E})"/>
    public static IPromise<A, E2> ThenSelectError<A, E1, E2>(this IPromise<A, E1> promise, Func<E1, E2> errorTransformer) =>
        promise.ThenContinueWith(Promise.Resolve<A, E2>, reason => Promise.Reject<A, E2>(errorTransformer(reason)));

    /// <summary>For whoever awaits. Cancelling ends the wait, not the promise.</summary>
    public static Task ToTask(this IPromise promise, CancellationToken token = default) => promise.ToUnitPromise().ToTask(token);
    /// <inheritdoc cref="ToTask(IPromise, CancellationToken)"/>
    public static Task<A> ToTask<A>(this IPromise<A> promise, CancellationToken token = default)
    {
        var task = new TaskCompletionSource<A>();
        promise.Then(value => task.TrySetResult(value), reason => task.TrySetException(reason));
        return task.Task.WaitAsync(token);
    }

    public static IPromise<Unit> ToUnitPromise(this IPromise promise) => promise as IPromise<Unit> ?? promise.ThenSelect(Return.Unit);
    public static IPromise<Unit, E> ToUnitPromise<A, E>(this IPromise<A, E> promise) => promise as IPromise<Unit, E> ?? promise.ThenSelect(Return.Unit);

    /// <summary>Settles on the main thread, the next time it runs what was posted to it, also when the promise has settled already.</summary>
    public static IPromise OnMainThread(this IPromise promise) =>
        promise.ThenContinueWith(Promise.NewFrame, reason => Promise.NewFrame().ThenContinueWith(() => Promise.Reject(reason)));
    /// <inheritdoc cref="OnMainThread(IPromise)"/>
    public static IPromise<A> OnMainThread<A>(this IPromise<A> promise) => promise.ThenContinueWith(
        value => Promise.NewFrame().ThenSelect(() => value),
        reason => Promise.NewFrame().ThenContinueWith(() => Promise.Reject<A>(reason)));
    /// <inheritdoc cref="OnMainThread(IPromise)"/>
    public static IPromise<A, E> OnMainThread<A, E>(this IPromise<A, E> promise) => promise.ThenContinueWith(
        value => Promise.NewFrame().ThenContinueWith(() => Promise.Resolve<A, E>(value)),
        reason => Promise.NewFrame().ThenContinueWith(() => Promise.Reject<A, E>(reason)));

    /// <summary>Keeps the value back until the promise that the function returns has resolved.</summary>
    public static IPromise WaitFor(this IPromise promise, Func<IPromise> onResolve) => promise.ThenContinueWith(onResolve);
    /// <inheritdoc cref="WaitFor(IPromise, Func{IPromise})"/>
    public static IPromise<A> WaitFor<A>(this IPromise<A> promise, Func<A, IPromise> onResolve) =>
        promise.ThenContinueWith(value => onResolve(value).ThenSelect(() => value));
    /// <inheritdoc cref="WaitFor(IPromise, Func{IPromise})"/>
    public static IPromise<A, E> WaitFor<A, B, E>(this IPromise<A, E> promise, Func<A, IPromise<B, E>> onResolve) =>
        promise.ThenContinueWith(value => onResolve(value).ThenSelect((B _) => value));

    /// <summary>A follower that can be disposed without harm to the promise: add it to the scope of whoever listens.</summary>
    public static IDisposablePromise CreateDisposablePromise(this IPromise promise) =>
        Create.New(follower => promise.Then(follower.Resolve, follower.Reject));
    /// <inheritdoc cref="CreateDisposablePromise(IPromise)"/>
    public static IDisposablePromise<A> CreateDisposablePromise<A>(this IPromise<A> promise) =>
        Create.New<A>(follower => promise.Then(follower.Resolve, follower.Reject));
    /// <inheritdoc cref="CreateDisposablePromise(IPromise)"/>
    public static IDisposablePromise<A, E> CreateDisposablePromise<A, E>(this IPromise<A, E> promise) =>
        Create.New<A, E>(follower => promise.Then(follower.Resolve, follower.Reject));

    /// <summary>Rejects when the promise is still pending after this time. The promise itself goes on.</summary>
    /// <param name="promise">The promise to wait for.</param>
    /// <param name="timeout">Counted from now.</param>
    /// <param name="scheduler">Null for the game's own time, <see cref="MainThread.Scheduler"/>.</param>
    public static IPromise Timeout(this IPromise promise, TimeSpan timeout, IScheduler? scheduler = null) =>
        Promise.Race(promise, Promise.Timer(timeout, scheduler).ThenContinueWith(() => Promise.Reject(new TimeoutException())));
    /// <inheritdoc cref="Timeout(IPromise, TimeSpan, IScheduler)"/>
    public static IPromise<A> Timeout<A>(this IPromise<A> promise, TimeSpan timeout, IScheduler? scheduler = null) =>
        Promise.Race(promise, Promise.Timer(timeout, scheduler).ThenContinueWith(() => Promise.Reject<A>(new TimeoutException())));
    /// <inheritdoc cref="Timeout(IPromise, TimeSpan, IScheduler)"/>
    public static IPromise<A, E> Timeout<A, E>(this IPromise<A, E> promise, TimeSpan timeout, E reason, IScheduler? scheduler = null) =>
        Promise.Race(promise, Promise.Timer(timeout, scheduler).ThenContinueWith(() => Promise.Reject<A, E>(reason)));
}
