/*
 * Gives a promise its possible states, each deciding in Register whether a callback is kept, run
 * at once or dropped. PromiseFacade starts with none or a pending one and swaps in another when it
 * settles or is disposed. Settled and disposed states also serve alone, as Promise.Resolve, Reject
 * and Never return them.
 */
namespace Dazidiro.Foundation;

/// <summary>Nothing known yet: callbacks wait in the order they came.</summary>
sealed class PendingPromise<A, E> : AbstractPromise<A, E>
{
    readonly List<(Action<A> OnResolve, Action<E> OnReject)> waiting = new(1);

    protected override void Register(Action<A> onResolve, Action<E> onReject) => waiting.Add((onResolve, onReject));

    public void Resolve(A value)
    {
        // The facade has changed its state by now, so a callback that registers again there does
        // not grow this list, which would break the loop.
        foreach (var (onResolve, _) in waiting) Run(onResolve, value);
    }

    public void Reject(E reason)
    {
        foreach (var (_, onReject) in waiting) Run(onReject, reason);
    }
}

sealed class ResolvedPromise<A, E>(A value) : AbstractPromise<A, E>
{
    protected override void Register(Action<A> onResolve, Action<E> onReject) => Run(onResolve, value);
}

sealed class RejectedPromise<A, E>(E reason) : AbstractPromise<A, E>
{
    protected override void Register(Action<A> onResolve, Action<E> onReject) => Run(onReject, reason);
}

/// <summary>Never calls back.</summary>
sealed class DisposedPromise<A, E> : AbstractPromise<A, E>
{
    protected override void Register(Action<A> onResolve, Action<E> onReject) { }
}
