namespace Dazidiro.Foundation;

/// <summary>A promise that can be given up: once disposed while pending, it never calls back.</summary>
public interface IDisposablePromise : IPromise, IDisposable;

/// <inheritdoc cref="IDisposablePromise"/>
public interface IDisposablePromise<out A> : IDisposablePromise, IPromise<A>;

/// <inheritdoc cref="IDisposablePromise"/>
public interface IDisposablePromise<out A, out E> : IDisposablePromise<A>, IPromise<A, E>;
