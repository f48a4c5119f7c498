/*
 * Extends the framework's Collection, whose public methods for adding, removing, replacing and
 * clearing all end in the protected methods overridden here. Each override changes the list, then
 * raises its own event, then the new count if the count has changed. Move goes its own way,
 * because the base class has no such operation. After Dispose the list can still be changed, but
 * silently.
 */
using System.Collections.ObjectModel;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    IObservable<CollectionAddEvent<T>> ObserveAdd();
    IObservable<CollectionRemoveEvent<T>> ObserveRemove();
    IObservable<CollectionReplaceEvent<T>> ObserveReplace();
    IObservable<CollectionMoveEvent<T>> ObserveMove();
    IObservable<Unit> ObserveReset();
    IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false);
}

/// <summary>A list whose changes can be followed. The list is changed before anybody hears of it.</summary>
public sealed class ReactiveCollection<T> : Collection<T>, IReadOnlyReactiveCollection<T>, IDisposable
{
    readonly Subject<CollectionAddEvent<T>> added = new();
    readonly Subject<CollectionRemoveEvent<T>> removed = new();
    readonly Subject<CollectionReplaceEvent<T>> replaced = new();
    readonly Subject<CollectionMoveEvent<T>> moved = new();
    readonly Subject<Unit> reset = new();
    readonly Subject<int> counted = new();
    bool disposed;

    public ReactiveCollection() { }

    /// <summary>
    /// Copied because the base class wraps the list it is given; without the copy, later changes to
    /// the caller's list would show here. These first items raise no events.
    /// </summary>
    public ReactiveCollection(IEnumerable<T> items) : base([.. items]) { }

    public IObservable<CollectionAddEvent<T>> ObserveAdd() => added;
    public IObservable<CollectionRemoveEvent<T>> ObserveRemove() => removed;
    public IObservable<CollectionReplaceEvent<T>> ObserveReplace() => replaced;
    public IObservable<CollectionMoveEvent<T>> ObserveMove() => moved;
    public IObservable<Unit> ObserveReset() => reset;
    /// <summary>
    /// Defer reads the count at subscription: with 2 items at this call and 3 when somebody
    /// subscribes, the stream starts with 3.
    /// </summary>
    public IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false) =>
        notifyCurrentCount ? Observable.Defer(() => counted.StartWith(Count)) : counted;

    public void Move(int oldIndex, int newIndex)
    {
        var item = this[oldIndex];
        // Works on the inner list to bypass RemoveItem and InsertItem, so that one move event is
        // raised and no count. The new index counts after the removal: moving 0 to 2 in a, b, c
        // gives b, c, a.
        Items.RemoveAt(oldIndex);
        Items.Insert(newIndex, item);
        if (!disposed) moved.OnNext(new(oldIndex, newIndex, item));
    }

    protected override void InsertItem(int index, T item)
    {
        base.InsertItem(index, item);
        if (disposed) return;
        added.OnNext(new(index, item));
        // Read after the listeners above have run, so it includes a change that one of them made.
        counted.OnNext(Count);
    }

    protected override void RemoveItem(int index)
    {
        // Kept for the event, since it cannot be read after the removal.
        var item = this[index];
        base.RemoveItem(index);
        if (disposed) return;
        removed.OnNext(new(index, item));
        counted.OnNext(Count);
    }

    protected override void SetItem(int index, T item)
    {
        var old = this[index];
        base.SetItem(index, item);
        if (!disposed) replaced.OnNext(new(index, old, item));
    }

    protected override void ClearItems()
    {
        var before = Count;
        base.ClearItems();
        if (disposed) return;
        reset.OnNext(Unit.Default);
        // Clearing an empty list raises a reset but no count, as that stays 0.
        if (before > 0) counted.OnNext(0);
    }

    /// <summary>Completes every stream; the items stay readable.</summary>
    public void Dispose()
    {
        if (disposed) return;
        // Set first, so a change made by a listener during completion raises nothing.
        disposed = true;
        added.OnCompleted();
        removed.OnCompleted();
        replaced.OnCompleted();
        moved.OnCompleted();
        reset.OnCompleted();
        counted.OnCompleted();
    }
}
