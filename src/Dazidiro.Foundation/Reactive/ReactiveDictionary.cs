/*
 * Wraps a plain dictionary and reports its changes through four subjects: additions, removals,
 * replacements and the count. A write first alters the entries, then sends its event inside the
 * same call, and an addition or removal sends the count last. Handlers that read the dictionary
 * therefore already see the result. Disposal completes the streams, but later writes still alter
 * the entries, without telling anybody.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

public interface IReadOnlyReactiveDictionary<TKey, TValue> : IReadOnlyDictionary<TKey, TValue> where TKey : notnull
{
    IObservable<DictionaryAddEvent<TKey, TValue>> ObserveAdd();
    IObservable<DictionaryRemoveEvent<TKey, TValue>> ObserveRemove();
    IObservable<DictionaryReplaceEvent<TKey, TValue>> ObserveReplace();
    IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false);
}

/// <summary>A dictionary whose changes can be followed. It is changed before anybody hears of it.</summary>
public sealed class ReactiveDictionary<TKey, TValue> : IReadOnlyReactiveDictionary<TKey, TValue>, IDisposable where TKey : notnull
{
    readonly Dictionary<TKey, TValue> items = [];
    readonly Subject<DictionaryAddEvent<TKey, TValue>> added = new();
    readonly Subject<DictionaryRemoveEvent<TKey, TValue>> removed = new();
    readonly Subject<DictionaryReplaceEvent<TKey, TValue>> replaced = new();
    readonly Subject<int> counted = new();
    bool disposed;

    public int Count => items.Count;
    public IEnumerable<TKey> Keys => items.Keys;
    public IEnumerable<TValue> Values => items.Values;

    public TValue this[TKey key]
    {
        get => items[key];
        set
        {
            // A new key goes through Add, so it is heard as an addition and a count; only an
            // existing key gives a replacement, which leaves the count stream silent. Equal values
            // are not filtered: writing 5 over 5 still sends one.
            if (!items.TryGetValue(key, out var old))
            {
                Add(key, value);
                return;
            }
            items[key] = value;
            if (!disposed) replaced.OnNext(new(key, old, value));
        }
    }

    public void Add(TKey key, TValue value)
    {
        items.Add(key, value);
        if (disposed) return;
        added.OnNext(new(key, value));
        // Count is read after the handlers of the addition have run. If one of them adds a second
        // entry while the first is being announced, the inner call sends 2 and this one sends 2
        // again, not 1.
        counted.OnNext(Count);
    }

    public bool Remove(TKey key)
    {
        // The old value is taken out here because the event needs it once the entry is gone.
        if (!items.Remove(key, out var old)) return false;
        if (disposed) return true;
        removed.OnNext(new(key, old));
        counted.OnNext(Count);
        return true;
    }

    public bool ContainsKey(TKey key) => items.ContainsKey(key);
    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => items.TryGetValue(key, out value);
    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => items.GetEnumerator();
    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();

    public IObservable<DictionaryAddEvent<TKey, TValue>> ObserveAdd() => added;
    public IObservable<DictionaryRemoveEvent<TKey, TValue>> ObserveRemove() => removed;
    public IObservable<DictionaryReplaceEvent<TKey, TValue>> ObserveReplace() => replaced;
    /// <summary>
    /// Deferred, so that each subscriber starts with the count at its own subscription, not at this
    /// call.
    /// </summary>
    public IObservable<int> ObserveCountChanged(bool notifyCurrentCount = false) =>
        notifyCurrentCount ? Observable.Defer(() => counted.StartWith(Count)) : counted;

    /// <summary>Completes every stream; the entries stay readable.</summary>
    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        added.OnCompleted();
        removed.OnCompleted();
        replaced.OnCompleted();
        counted.OnCompleted();
    }
}
