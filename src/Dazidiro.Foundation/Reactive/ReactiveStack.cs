/*
 * Wraps a plain stack and sends each pushed or popped entry through one of two subjects, after the
 * stack has changed. The count and match streams are derived from those two subjects and look at
 * the stack anew at each event. Subscribers run inside Push or Pop, before it returns to its
 * caller.
 */
using System.Collections;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

public interface IReadOnlyReactiveStack<T> : IEnumerable<T>
{
    IObservable<T> ObserveAdd { get; }
    IObservable<T> ObserveRemove { get; }
    int Count { get; }
    T Peek();
    IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false);

    /// <summary>Whether any entry matches, now and after every change.</summary>
    IObservable<bool> ObserveContains(Func<T, bool> predicate);
}

public interface IReactiveStack<T> : IReadOnlyReactiveStack<T>
{
    void Push(T entry);
    T Pop();
}

/// <summary>Last in, first out, from the top to the bottom. It is changed before anybody hears of it.</summary>
public sealed class ReactiveStack<T> : IReactiveStack<T>
{
    readonly Stack<T> stack = new();
    readonly Subject<T> entryAddedSubject = new(), entryRemovedSubject = new();

    public IObservable<T> ObserveAdd => entryAddedSubject;
    public IObservable<T> ObserveRemove => entryRemovedSubject;
    public int Count => stack.Count;

    public void Push(T entry)
    {
        stack.Push(entry);
        entryAddedSubject.OnNext(entry);
    }

    public T Pop()
    {
        // On an empty stack this throws, before anything is sent.
        var entry = stack.Pop();
        entryRemovedSubject.OnNext(entry);
        return entry;
    }

    public T Peek() => stack.Peek();

    public IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false)
    {
        var changes = ObserveAdd.Merge(ObserveRemove).Select(_ => Count);
        return notifyCurrentCount ? changes.StartWith(Count) : changes;
    }

    /// <summary>
    /// The count is only the trigger: at subscription and after each change the predicate runs from
    /// the top until an entry matches, and repeated answers are passed on.
    /// </summary>
    public IObservable<bool> ObserveContains(Func<T, bool> predicate) => ObserveCountChanged(true).Select(_ => stack.Any(predicate));

    public IEnumerator<T> GetEnumerator() => stack.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
