using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Observers in the order they came. Adding and removing copies the list, so a delivery in progress is never
/// disturbed: whoever comes during it waits for the next one, whoever leaves during it hears nothing more.
/// </summary>
sealed class ObserverList<T>
{
    Subscription[] items = [];

    public ReadOnlySpan<Subscription> Items => items;

    public IDisposable Add(IObserver<T> observer)
    {
        var subscription = new Subscription(this, observer);
        items = [.. items, subscription];
        return subscription;
    }

    public void Clear() => items = [];

    public sealed class Subscription(ObserverList<T> owner, IObserver<T> observer) : ICancelable
    {
        public bool IsActive { get; private set; } = true;
        public bool IsDisposed => !IsActive;

        public IObserver<T> Observer => observer;

        public void Dispose()
        {
            if (!IsActive) return;
            IsActive = false;
            owner.items = Array.FindAll(owner.items, item => item != this);
        }
    }
}
