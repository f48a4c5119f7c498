namespace Dazidiro.Foundation;

/// <summary>Gives a promise its two simpler faces: the one whose reason is an exception, and the one without a value.</summary>
abstract class AbstractPromise<A, E> : IPromise<A, E>
{
    protected abstract void Register(Action<A> onResolve, Action<E> onReject);

    public IPromise<A, E> Then(Action<A> onResolve, Action<E> onReject)
    {
        Register(onResolve, onReject);
        return this;
    }

    IPromise<A> IPromise<A>.Then(Action<A> onResolve, Action<Exception> onReject) => Then(onResolve, onReject.InvokeFromReason);

    IPromise IPromise.Then(Action onResolve, Action<Exception> onReject) => Then(onResolve.Blind, onReject.InvokeFromReason);

    /// <summary>Callbacks are strangers: whatever one throws stays with it.</summary>
    protected static void Run<T>(Action<T> callback, T argument)
    {
        try
        {
            callback(argument);
        }
        catch (Exception e)
        {
            PromiseFramework.ReportUnhandledException<A, E>(e);
        }
    }
}
