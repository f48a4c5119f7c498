namespace Dazidiro.Foundation;

/// <summary>
/// A result that comes later, at most once: a value, or the reason why there is none. It may also never come.
/// Callbacks run at once when the result is there, else inside the call that settles the promise. What a callback
/// throws never changes the promise: it is reported through <see cref="PromiseFramework"/>.
/// </summary>
/// <remarks>Made with <see cref="Promise"/>, chained with <see cref="ThenExtensions"/> and <see cref="MiscExtensions"/>.</remarks>
public interface IPromise
{
    IPromise Then(Action onResolve, Action<Exception> onReject);
}

/// <inheritdoc cref="IPromise"/>
public interface IPromise<out A> : IPromise
{
    IPromise<A> Then(Action<A> onResolve, Action<Exception> onReject);
}

/// <summary>A promise whose reason has a type of its own. Where an exception is asked for, the reason comes wrapped in one.</summary>
/// <inheritdoc cref="IPromise"/>
public interface IPromise<out A, out E> : IPromise<A>
{
    IPromise<A, E> Then(Action<A> onResolve, Action<E> onReject);
}
