using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

public static partial class ReactivePropertyExtensions
{
    public static IObservable<Unit> AnyCollectionChangeAsObservable<T>(this IReadOnlyReactiveCollection<T> reactiveCollection) => Observable.Merge(
        reactiveCollection.ObserveReset(),
        reactiveCollection.ObserveAdd().AsUnit(),
        reactiveCollection.ObserveMove().AsUnit(),
        reactiveCollection.ObserveRemove().AsUnit(),
        reactiveCollection.ObserveReplace().AsUnit());

    /// <summary>One subscription for each entry of the newest sequence; those of the one before it end.</summary>
    public static IDisposable SubscribeForEachEntry<T>(this IObservable<IEnumerable<T>> collection, Func<T, IDisposable> entrySubscription)
    {
        var current = new SerialDisposable();
        var all = new CompositeDisposable(current);
        collection.Subscribe(entries =>
        {
            var subscriptions = new CompositeDisposable();
            current.Disposable = subscriptions;
            foreach (var entry in entries) entrySubscription(entry).AddTo(subscriptions);
        }).AddTo(all);
        return all;
    }

    /// <summary>Starts anew whenever the count changes. An entry that replaces another one waits for that, too.</summary>
    public static IDisposable SubscribeForEachEntry<T>(this IReadOnlyReactiveCollection<T> collection, Func<T, IDisposable> entrySubscription) =>
        collection.ObserveCountChanged(true).Select(_ => collection).SubscribeForEachEntry<T>(entrySubscription);

    /// <summary>Speaks whenever the chosen property of any entry does, and once for each change of the collection itself.</summary>
    public static IObservable<Unit> GetAllChangesOfProperties<T, T1>(
        this IReadOnlyReactiveCollection<T> collection, Func<T, IObservable<T1>> propertySelector) =>
        Observable.Merge(collection.ObserveCountChanged(true).AsUnit(), collection.ObserveMove().AsUnit(), collection.ObserveReplace().AsUnit())
            .Select(_ => CombineAll(collection.Select(propertySelector), Return.Unit))
            .Switch();

    public static IObservable<Unit> GetAllChangesOfProperties<TKey, TValue, T1>(
        this IReadOnlyReactiveDictionary<TKey, TValue> dictionary, Func<TValue, IObservable<T1>> propertySelector) where TKey : notnull =>
        dictionary.ObserveCountChanged(true).MergeAsUnit(dictionary.ObserveReplace())
            .Select(_ => CombineAll(dictionary.Values.Select(propertySelector), Return.Unit))
            .Switch();
}
