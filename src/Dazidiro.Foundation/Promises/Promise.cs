using System.Reactive;
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using static Dazidiro.Foundation.Create;

namespace Dazidiro.Foundation;

/// <summary>Makes promises.</summary>
public static partial class Promise
{
    /// <summary>A promise that the executor settles, now or later, through the two callbacks it gets. What it throws rejects the promise.</summary>
    public static IPromise Create(Action<Action, Action<Exception>> executor) => New(resolver => executor(resolver.Resolve, resolver.Reject));

    /// <inheritdoc cref="Create(Action{Action, Action{Exception}})"/>
    public static IPromise<A> Create<A>(Action<Action<A>, Action<Exception>> executor) => New<A>(resolver => executor(resolver.Resolve, resolver.Reject));

    /// <inheritdoc cref="Create(Action{Action, Action{Exception}})"/>
    public static IPromise<A, E> Create<A, E>(Action<Action<A>, Action<E>> executor) => New<A, E>(resolver => executor(resolver.Resolve, resolver.Reject));

    /// <param name="executor">Gets the callbacks that settle the promise.</param>
    /// <param name="errorHandler">Makes the reason from what the executor throws.</param>
    public static IPromise<A, E> Create<A, E>(Action<Action<A>, Action<E>> executor, Func<Exception, E> errorHandler) =>
        Create<A, E>(resolver => executor(resolver.Resolve, resolver.Reject), errorHandler);

    /// <summary>A promise that is settled through its resolver, now or later. What the callback throws rejects the promise.</summary>
    public static IPromise Create(Action<IResolver> resolver) => New(resolver);

    /// <inheritdoc cref="Create(Action{IResolver})"/>
    public static IPromise<A> Create<A>(Action<IResolver<A>> resolver) => New<A>(resolver);

    /// <inheritdoc cref="Create(Action{IResolver})"/>
    public static IPromise<A, E> Create<A, E>(Action<IResolver<A, E>> resolver) => New<A, E>(resolver);

    /// <param name="resolver">Gets the resolver of the promise.</param>
    /// <param name="errorHandler">Makes the reason from what the callback throws.</param>
    public static IPromise<A, E> Create<A, E>(Action<IResolver<A, E>> resolver, Func<Exception, E> errorHandler) => New<A, E>(facade =>
    {
        try
        {
            resolver(facade);
        }
        catch (Exception e)
        {
            facade.TryReject(() => errorHandler(e));
        }
    });

    public static IPromise Resolve() => new ResolvedPromise<object?, Exception>(null);
    public static IPromise<A> Resolve<A>(A value) => new ResolvedPromise<A, Exception>(value);
    public static IPromise<A, E> Resolve<A, E>(A value) => new ResolvedPromise<A, E>(value);

    public static IPromise Reject(Exception reason) => new RejectedPromise<object?, Exception>(reason);
    public static IPromise<A> Reject<A>(Exception reason) => new RejectedPromise<A, Exception>(reason);
    public static IPromise<A, E> Reject<A, E>(E reason) => new RejectedPromise<A, E>(reason);

    public static IPromise Never() => new DisposedPromise<object?, Exception>();
    public static IPromise<A> Never<A>() => new DisposedPromise<A, Exception>();
    public static IPromise<A, E> Never<A, E>() => new DisposedPromise<A, E>();

    public static IPromise<Unit> ResolveUnit() => Resolve(Unit.Default);
    public static IPromise<Unit> RejectUnit(Exception exception) => Reject<Unit>(exception);

    /// <summary>Resolves on the main thread the next time it runs what was posted to it, never inside this call.</summary>
    public static IPromise NewFrame() => New(resolver => MainThread.Post(_ => resolver.Resolve()));

    /// <param name="dueTime">Counted from now.</param>
    /// <param name="scheduler">Null for the game's own time, <see cref="MainThread.Scheduler"/>.</param>
    public static IPromise Timer(TimeSpan dueTime, IScheduler? scheduler = null) =>
        Observable.Timer(dueTime, scheduler ?? MainThread.Scheduler).FirstToPromise();

    /// <inheritdoc cref="MiscExtensions.Timeout{A, E}"/>
    public static IPromise<A, E> Timeout<A, E>(IPromise<A, E> promise, Func<E> reason, TimeSpan timeout, IScheduler? scheduler = null) =>
        promise.Timeout(timeout, reason(), scheduler);

    public static IPromise<A> Cast<A>(IPromise<A> promise) => promise;
    public static IPromise<A> Cast<A, E>(IPromise<A, E> promise) => promise;
}
