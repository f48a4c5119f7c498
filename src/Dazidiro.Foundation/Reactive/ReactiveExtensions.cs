using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>Streams that remember something: the first value, what a collection held, how a number moved.</summary>
public static class ReactiveExtensions
{
    /// <summary>Ends the subscription before the handler runs, so that nothing the handler causes comes back to it.</summary>
    public static IDisposable SubscribeOnce<T>(this IObservable<T> observable, Action<T> subscription)
    {
        var handle = new CompositeDisposable();
        handle.Add(observable.Subscribe(value =>
        {
            if (handle.IsDisposed) return; // a property speaks before there is a subscription to end
            handle.Dispose();
            subscription(value);
        }));
        return handle;
    }

    public static IDisposable SubscribeBlindOnce<T>(this IObservable<T> observable, Action subscription) => observable.SubscribeOnce(_ => subscription());

    public static IDisposable ChannelTo<T>(this IObservable<T> source, IReactiveProperty<T> target) => source.Subscribe(value => target.Value = value);

    /// <summary>With <paramref name="emitExistingOnSubscribe"/> every subscriber first gets what the collection holds now, at this call.</summary>
    public static IObservable<CollectionAddEvent<T>> ObserveAdd<T>(this IReadOnlyReactiveCollection<T> collection, bool emitExistingOnSubscribe) =>
        emitExistingOnSubscribe
            ? collection.ObserveAdd().StartWith([.. collection.Select((value, index) => new CollectionAddEvent<T>(index, value))])
            : collection.ObserveAdd();

    public static IObservable<DictionaryAddEvent<K, T>> ObserveAdd<K, T>(this IReadOnlyReactiveDictionary<K, T> dictionary, bool emitExistingOnSubscribe)
        where K : notnull =>
        emitExistingOnSubscribe
            ? dictionary.ObserveAdd().StartWith([.. dictionary.Select(entry => new DictionaryAddEvent<K, T>(entry.Key, entry.Value))])
            : dictionary.ObserveAdd();

    /// <summary>Speaks when entries come, go or are replaced, not when they move. No collection never speaks.</summary>
    public static IObservable<Unit> ObserveContentChangeAsUnit<T>(this IReadOnlyReactiveCollection<T>? collection, bool emitOnSubscribe) =>
        collection is null ? Observable.Empty<Unit>() : collection.ObserveCountChanged(emitOnSubscribe).MergeAsUnit(collection.ObserveReplace());

    /// <summary>Whether all are true, looked up when none of them has changed for so many frames. Over nothing it is true.</summary>
    public static IObservable<bool> ThrottleMergeByAnd(this IReadOnlyList<IReadOnlyReactiveProperty<bool>> sources, int throttleFrame) =>
        AfterQuietFrames(sources, throttleFrame).Select(_ => sources.All(source => source.Value));

    /// <summary>Whether any is true, looked up when none of them has changed for so many frames. Over nothing it is false.</summary>
    public static IObservable<bool> ThrottleMergeByOr(this IReadOnlyList<IReadOnlyReactiveProperty<bool>> sources, int throttleFrame) =>
        AfterQuietFrames(sources, throttleFrame).Select(_ => sources.Any(source => source.Value));

    /// <summary>Passes true once in a lifetime: the tracker says whether that has been, also after a restart if it is stored.</summary>
    public static IObservable<bool> IfTrueForTheFirstTime(this IObservable<bool> source, IReactiveProperty<bool> firstTimeTracker) =>
        source.IfTrueForTheFirstTime(() => !firstTimeTracker.Value, () => firstTimeTracker.Value = true);

    public static IObservable<bool> IfTrueForTheFirstTime(this IObservable<bool> source, Func<bool> isFirstTimeGetter, Action isFirstTimeSetter) =>
        source.IfTrue().Where(_ => isFirstTimeGetter()).Do(_ => isFirstTimeSetter());

    /// <summary>By how much the number rose, each time it does.</summary>
    public static IObservable<double> RegisterIncreaseDelta(this IObservable<double> source) =>
        source.Pairwise().SelectTuple((previous, current) => current - previous).Where(delta => delta > 0);

    /// <summary>By how much the number fell, as a positive amount.</summary>
    public static IObservable<double> RegisterDecreaseDelta(this IObservable<double> source) =>
        source.Pairwise().SelectTuple((previous, current) => previous - current).Where(delta => delta > 0);

    /// <summary>Over nothing it is 0.</summary>
    public static IObservable<double> CombineToSum(this IEnumerable<IObservable<double>> sources) =>
        ReactivePropertyExtensions.CombineAll(sources, values => values.Sum());

    /// <summary>The latest left value, again whenever either side speaks.</summary>
    public static IObservable<A> CombineUsingA<A, B>(this IObservable<A> left, IObservable<B> right) => left.CombineLatest(right, (a, _) => a);

    public static IObservable<B> CombineUsingB<A, B>(this IObservable<A> left, IObservable<B> right) => left.CombineLatest(right, (_, b) => b);

    public static IObservable<T> ConcatOptionals<T>(this IObservable<IOptional<T>> source) => source.SelectMany(optional => (IEnumerable<T>)optional);

    public static IObservable<T> SelectNonNullValue<T>(this IObservable<T?> source) where T : struct =>
        source.Where(value => value.HasValue).Select(value => value.GetValueOrDefault());

    /// <summary>Follows what is combined from the newest set of streams.</summary>
    public static IObservable<U> Unwrap<T, U>(
        this IObservable<IEnumerable<IObservable<T>>> source, Func<IEnumerable<IObservable<T>>, IObservable<U>> combine) =>
        source.Select(combine).Switch();

    /// <summary>Follows the stream that belongs to the newest value. Subscribers start with its latest element; all ends with the scope.</summary>
    public static IObservable<U?> SelectSubstream<T, U>(this IObservable<T> stream, Func<T, IObservable<U>> substreamSelector, IDisposer disposer)
    {
        var result = new ReactiveProperty<U?>().AddTo(disposer);
        var current = new SerialDisposable().AddTo(disposer);
        stream.Subscribe(value => current.Disposable = substreamSelector(value).Subscribe(next => result.Value = next)).AddTo(disposer);
        return result;
    }

    /// <summary>A view of one part of a property, without a second copy of it.</summary>
    public static IReadOnlyReactiveProperty<T> SelectReferencedProperty<TSource, T>(
        this IReadOnlyReactiveProperty<TSource> source, Func<TSource, T> selector, T defaultValue) =>
        new ReadOnlyReactiveReferencedProperty<TSource, T>(source, selector, defaultValue);

    static IObservable<Unit> AfterQuietFrames(IReadOnlyList<IReadOnlyReactiveProperty<bool>> sources, int frames) =>
        Observable.Merge(sources.Select(source => source.AsUnit()).Append(Observable.Never<Unit>())).StartWith(Unit.Default).ThrottleFrame(frames);
}
