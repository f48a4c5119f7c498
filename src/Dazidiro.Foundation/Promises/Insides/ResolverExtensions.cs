/*
 * Passes each function through TryInvoke, which hands back its result or gives what it threw to
 * PromiseFramework.OnFailure together with the resolver. TryResolve and TryReject settle with the
 * result at once. The TryContinue overloads hook the resolver to the returned promise, so it stays
 * pending until that one settles.
 */
namespace Dazidiro.Foundation;

/// <summary>Runs a caller's function and settles a promise with what comes of it: a value, a promise to follow, or a failure.</summary>
static class ResolverExtensions
{
    public static void TryResolve<A, E>(this PromiseFacade<A, E> resolver, Func<A> onResolve)
    {
        if (TryInvoke(resolver, onResolve, out var value)) resolver.Resolve(value);
    }

    public static void TryReject<A, E>(this PromiseFacade<A, E> resolver, Func<E> onReject)
    {
        if (TryInvoke(resolver, onReject, out var reason)) resolver.Reject(reason);
    }

    public static void TryContinue(this PromiseFacade resolver, Func<IPromise> continuation)
    {
        // The null check sits inside the lambda, so a continuation that returns null takes the
        // same path as one that throws, and Then is not reached.
        if (TryInvoke(resolver, () => continuation() ?? throw NoPromise("IPromise"), out var next)) next.Then(resolver.Resolve, resolver.Reject);
    }

    public static void TryContinue<A>(this PromiseFacade<A> resolver, Func<IPromise<A>> continuation)
    {
        if (TryInvoke(resolver, () => continuation() ?? throw NoPromise($"IPromise<{typeof(A).Name}>"), out var next))
            next.Then(resolver.Resolve, resolver.Reject);
    }

    public static void TryContinue<A, E>(this PromiseFacade<A, E> resolver, Func<IPromise<A, E>> continuation)
    {
        if (TryInvoke(resolver, () => continuation() ?? throw NoPromise($"IPromise<{typeof(A).Name}, {typeof(E).Name}>"), out var next))
            next.Then(resolver.Resolve, resolver.Reject);
    }

    static NullReferenceException NoPromise(string expected) => new($"A Continuation of {expected} returned null");

    static bool TryInvoke<A, E, T>(PromiseFacade<A, E> resolver, Func<T> function, out T result)
    {
        try
        {
            result = function();
            return true;
        }
        catch (Exception e)
        {
            // Callers read the result only after true, so this default just satisfies the out
            // parameter.
            result = default!;
            PromiseFramework.OnFailure(resolver, e);
            return false;
        }
    }
}
