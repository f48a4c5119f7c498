namespace Dazidiro.Foundation;

/// <summary>
/// A promise and its resolver in one. The state changes before any waiting callback runs, so a callback that asks
/// again gets its answer at once, and one that tries to settle again does nothing.
/// </summary>
class PromiseFacade<A, E> : AbstractPromise<A, E>, IDisposablePromise<A, E>, IResolver<A, E>
{
    IPromise<A, E>? state;

    public bool IsPending => state is null or PendingPromise<A, E>;

    public void Resolve(A value)
    {
        if (!IsPending) return;
        var waiting = state as PendingPromise<A, E>;
        state = new ResolvedPromise<A, E>(value);
        waiting?.Resolve(value);
    }

    public void Reject(E reason)
    {
        if (!IsPending) return;
        var waiting = state as PendingPromise<A, E>;
        state = new RejectedPromise<A, E>(reason);
        waiting?.Reject(reason);
    }

    public void Dispose()
    {
        if (IsPending) state = new DisposedPromise<A, E>();
    }

    protected override void Register(Action<A> onResolve, Action<E> onReject) =>
        (state ??= new PendingPromise<A, E>()).Then(onResolve, onReject);
}

class PromiseFacade<A> : PromiseFacade<A, Exception>, IResolver<A>;

sealed class PromiseFacade : PromiseFacade<object?>, IResolver
{
    public void Resolve() => Resolve(null);
}
