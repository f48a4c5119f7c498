using System.Reactive;
using System.Reactive.Disposables;
using System.Runtime.ExceptionServices;

namespace Dazidiro.Foundation;

/// <summary>
/// The state of every model. Silent on equal values; stores before it tells; and when a subscriber sets a new value
/// inside its own notification, the older value goes to nobody any more, so that no one is left with a stale one.
/// </summary>
public class ReactiveProperty<T> : IReactiveProperty<T>, IDisposable
{
    readonly ObserverList<T> observers = new();
    readonly IEqualityComparer<T> equality;
    T value;
    int changes;
    bool disposed;

    public ReactiveProperty() : this(default(T)!) { } // a mere "default!" would choose the constructor of those without a value

    public ReactiveProperty(T value, IEqualityComparer<T>? equality = null)
    {
        this.value = value;
        this.equality = equality ?? EqualityComparer<T>.Default;
        HasValue = true;
    }

    private protected ReactiveProperty(NoValueYet _) : this(default(T)!) => HasValue = false;

    public bool HasValue { get; private set; }

    public T Value
    {
        get => value;
        set
        {
            if (!HasValue || !equality.Equals(this.value, value)) SetValueAndForceNotify(value);
        }
    }

    /// <summary>Tells every subscriber, also when the value is the same as before. If one fails, the others hear it first, then the caller does.</summary>
    public void SetValueAndForceNotify(T next)
    {
        if (disposed) return;
        value = next;
        HasValue = true;
        var change = ++changes;
        ExceptionDispatchInfo? failure = null;
        foreach (var item in observers.Items)
        {
            try
            {
                if (item.IsActive) item.Observer.OnNext(next);
            }
            catch (Exception e)
            {
                if (failure is null) failure = ExceptionDispatchInfo.Capture(e);
                else MainThread.Report(e);
            }
            if (change != changes) break;
        }
        failure?.Throw();
    }

    public IDisposable Subscribe(IObserver<T> observer)
    {
        if (disposed)
        {
            if (HasValue) observer.OnNext(value);
            observer.OnCompleted();
            return Disposable.Empty;
        }
        var subscription = observers.Add(observer);
        if (!HasValue) return subscription;
        try
        {
            observer.OnNext(value);
            return subscription;
        }
        catch (Exception e)
        {
            subscription.Dispose();
            if (observer is ObserverBase<T>) throw;
            // The stream operators swallow what a first value throws.
            MainThread.Report(e);
            return Disposable.Empty;
        }
    }

    /// <summary>Completes the stream. Reads go on giving the last value, as scopes end one after the other; writes are silent.</summary>
    public virtual void Dispose()
    {
        if (disposed) return;
        disposed = true;
        var last = observers.Items;
        observers.Clear();
        foreach (var item in last)
            if (item.IsActive) item.Observer.OnCompleted();
        GC.SuppressFinalize(this);
    }

    public override string ToString() => value?.ToString() ?? "";

    private protected readonly struct NoValueYet;
}
