/*
 * Builds each new promise with New and a pair of listeners on the source, one for its value and
 * one for its reason. The value side hands the caller's function, not yet called, to TryResolve
 * when it yields a plain value, or to TryContinue when it yields another promise. The reason side
 * depends on the types: it goes straight to Reject if both promises share a reason type, through
 * PromiseFramework.OnFailure if an exception must become an E, or into onReject if the caller gave
 * one.
 */
using static Dazidiro.Foundation.Create;

namespace Dazidiro.Foundation;

/// <summary>
/// Chains promises. <c>Then</c> listens and gives back the same promise. <c>ThenSelect</c> gives a new promise of what
/// the function makes of the value, <c>ThenContinueWith</c> one that follows the promise which the function returns.
/// A rejection passes on to the new promise unless <c>onReject</c> turns it into something else.
/// </summary>
public static class ThenExtensions
{
    /// <summary>
    /// Do.Nothing fills the rejection side, so this listener stays quiet on a rejection; chain
    /// further on the returned promise to react to one.
    /// </summary>
    public static IPromise Then(this IPromise promise, Action onResolve) => promise.Then(onResolve, Do.Nothing);
    public static IPromise<A> Then<A>(this IPromise<A> promise, Action<A> onResolve) => promise.Then(onResolve, Do.Nothing);
    public static IPromise<A, E> Then<A, E>(this IPromise<A, E> promise, Action<A> onResolve) => promise.Then(onResolve, Do.Nothing);

    /// <summary>
    /// The value is worked out before this call, not when the promise resolves. Use the overload
    /// with a function if it must be read later.
    /// </summary>
    public static IPromise<B> ThenSelect<B>(this IPromise promise, B value) => promise.ThenSelect(() => value);
    public static IPromise<B, E> ThenSelect<A, B, E>(this IPromise<A, E> promise, B value) => promise.ThenSelect((A _) => value);

    public static IPromise<B> ThenSelect<B>(this IPromise promise, Func<B> onResolve) =>
        New<B>(next => promise.Then(() => next.TryResolve(onResolve), next.Reject));

    /// <summary>
    /// A source that resolves with 3 and a function that doubles give a promise of 6. On a
    /// rejection the function is not called and the exception is handed on unchanged.
    /// </summary>
    public static IPromise<B> ThenSelect<A, B>(this IPromise<A> promise, Func<A, B> onResolve) =>
        New<B>(next => promise.Then(value => next.TryResolve(() => onResolve(value)), next.Reject));

    /// <summary>
    /// Only the value changes type. The reason stays an E, so Reject can take it without
    /// conversion.
    /// </summary>
    public static IPromise<B, E> ThenSelect<A, B, E>(this IPromise<A, E> promise, Func<A, B> onResolve) =>
        New<B, E>(next => promise.Then(value => next.TryResolve(() => onResolve(value)), next.Reject));

    /// <summary>
    /// Here a rejection is turned into a value: if onReject returns 0, the new promise resolves
    /// with 0 and later links see a success.
    /// </summary>
    public static IPromise<B> ThenSelect<B>(this IPromise promise, Func<B> onResolve, Func<Exception, B> onReject) =>
        New<B>(next => promise.Then(() => next.TryResolve(onResolve), reason => next.TryResolve(() => onReject(reason))));

    public static IPromise<B> ThenSelect<A, B>(this IPromise<A> promise, Func<A, B> onResolve, Func<Exception, B> onReject) =>
        New<B>(next => promise.Then(value => next.TryResolve(() => onResolve(value)), reason => next.TryResolve(() => onReject(reason))));

    /// <summary>
    /// The source's reason ends in onReject and is not handed on, though the new promise keeps E as
    /// its reason type.
    /// </summary>
    public static IPromise<B, E> ThenSelect<A, B, E>(this IPromise<A, E> promise, Func<A, B> onResolve, Func<E, B> onReject) =>
        New<B, E>(next => promise.Then(value => next.TryResolve(() => onResolve(value)), reason => next.TryResolve(() => onReject(reason))));

    /// <summary>
    /// The function is called only when the source has resolved, so the second operation cannot
    /// start before the first has succeeded.
    /// </summary>
    public static IPromise ThenContinueWith(this IPromise promise, Func<IPromise> onResolve) =>
        New(next => promise.Then(() => next.TryContinue(onResolve), next.Reject));

    public static IPromise ThenContinueWith<A>(this IPromise<A> promise, Func<A, IPromise> onResolve) =>
        New(next => promise.Then(value => next.TryContinue(() => onResolve(value)), next.Reject));

    /// <summary>
    /// The result is rejected with an exception while the source has an E, so the source is cast
    /// first and the overload for exception reasons does the rest.
    /// </summary>
    public static IPromise ThenContinueWith<A, E>(this IPromise<A, E> promise, Func<A, IPromise> onResolve) =>
        Promise.Cast(promise).ThenContinueWith(onResolve);

    public static IPromise<B> ThenContinueWith<B>(this IPromise promise, Func<IPromise<B>> onResolve) =>
        New<B>(next => promise.Then(() => next.TryContinue(onResolve), next.Reject));

    public static IPromise<B> ThenContinueWith<A, B>(this IPromise<A> promise, Func<A, IPromise<B>> onResolve) =>
        New<B>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), next.Reject));

    public static IPromise<B> ThenContinueWith<A, B, E>(this IPromise<A, E> promise, Func<A, IPromise<B>> onResolve) =>
        Promise.Cast(promise).ThenContinueWith(onResolve);

    /// <summary>
    /// The source fails with an exception but the new promise needs an E, so OnFailure looks for
    /// one. With E as string, a PromiseException carrying "full" rejects with "full". If no reason
    /// can be made, the new promise never settles and the exception is reported.
    /// </summary>
    public static IPromise<B, E> ThenContinueWith<B, E>(this IPromise promise, Func<IPromise<B, E>> onResolve) =>
        New<B, E>(next => promise.Then(() => next.TryContinue(onResolve), e => PromiseFramework.OnFailure(next, e)));

    /// <summary>
    /// Needs the same conversion of the reason as the overload without a value. Passing next.Reject
    /// would not compile for an E other than an exception type.
    /// </summary>
    public static IPromise<B, E> ThenContinueWith<A, B, E>(this IPromise<A> promise, Func<A, IPromise<B, E>> onResolve) =>
        New<B, E>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), e => PromiseFramework.OnFailure(next, e)));

    /// <summary>
    /// Source and result share E, so the reason passes without OnFailure and cannot get lost for
    /// want of a transformer.
    /// </summary>
    public static IPromise<B, E> ThenContinueWith<A, B, E>(this IPromise<A, E> promise, Func<A, IPromise<B, E>> onResolve) =>
        New<B, E>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), next.Reject));

    /// <summary>
    /// Unlike a ThenSelect handler, onReject returns a promise, so a recovery can take time and can
    /// itself be rejected.
    /// </summary>
    public static IPromise ThenContinueWith(this IPromise promise, Func<IPromise> onResolve, Func<Exception, IPromise> onReject) =>
        New(next => promise.Then(() => next.TryContinue(onResolve), reason => next.TryContinue(() => onReject(reason))));

    public static IPromise<A> ThenContinueWith<A>(this IPromise promise, Func<IPromise<A>> onResolve, Func<Exception, IPromise<A>> onReject) =>
        New<A>(next => promise.Then(() => next.TryContinue(onResolve), reason => next.TryContinue(() => onReject(reason))));

    /// <summary>
    /// The caller's onReject bridges from exception to E here, so the source's rejection does not
    /// need a registered transformer.
    /// </summary>
    public static IPromise<A, E> ThenContinueWith<A, E>(this IPromise promise, Func<IPromise<A, E>> onResolve, Func<Exception, IPromise<A, E>> onReject) =>
        New<A, E>(next => promise.Then(() => next.TryContinue(onResolve), reason => next.TryContinue(() => onReject(reason))));

    public static IPromise ThenContinueWith<A>(this IPromise<A> promise, Func<A, IPromise> onResolve, Func<Exception, IPromise> onReject) =>
        New(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));

    public static IPromise<B> ThenContinueWith<A, B>(this IPromise<A> promise, Func<A, IPromise<B>> onResolve, Func<Exception, IPromise<B>> onReject) =>
        New<B>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));

    public static IPromise<B, E> ThenContinueWith<A, B, E>(
        this IPromise<A> promise, Func<A, IPromise<B, E>> onResolve, Func<Exception, IPromise<B, E>> onReject) =>
        New<B, E>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));

    /// <summary>
    /// No cast is needed as in the overload without onReject: the handler takes the typed reason
    /// itself, and what it returns already has exception reasons.
    /// </summary>
    public static IPromise ThenContinueWith<A, E>(this IPromise<A, E> promise, Func<A, IPromise> onResolve, Func<E, IPromise> onReject) =>
        New(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));

    public static IPromise<B> ThenContinueWith<A, B, E>(this IPromise<A, E> promise, Func<A, IPromise<B>> onResolve, Func<E, IPromise<B>> onReject) =>
        New<B>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));

    /// <summary>
    /// Both types may change. AE ends in onReject, and a BE can come from the promise that either
    /// function returns.
    /// </summary>
    public static IPromise<B, BE> ThenContinueWith<A, B, AE, BE>(
        this IPromise<A, AE> promise, Func<A, IPromise<B, BE>> onResolve, Func<AE, IPromise<B, BE>> onReject) =>
        New<B, BE>(next => promise.Then(value => next.TryContinue(() => onResolve(value)), reason => next.TryContinue(() => onReject(reason))));
}
