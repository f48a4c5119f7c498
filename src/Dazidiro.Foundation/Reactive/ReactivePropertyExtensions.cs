using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>
/// The words with which models and views compose their state. All of them deliver at once, inside the change that
/// caused it, and none of them drops repeated results.
/// </summary>
public static partial class ReactivePropertyExtensions
{
    public static IObservable<bool> IfTrue(this IObservable<bool> bools) => bools.Where(value => value);

    public static IObservable<bool> IfFalse(this IObservable<bool> bools) => bools.Where(value => !value);

    public static IObservable<bool> Negate(this IObservable<bool> source) => source.Select(value => !value);

    /// <summary>Every change from false to true. The first value is no change.</summary>
    public static IObservable<(bool Previous, bool Current)> IfSwitchedToTrue(this IObservable<bool> observable) =>
        observable.Pairwise().Where(pair => pair is (false, true));

    public static IObservable<(bool Previous, bool Current)> IfSwitchedToFalse(this IObservable<bool> observable) =>
        observable.Pairwise().Where(pair => pair is (true, false));

    public static IObservable<bool> CombineUsingAnd(this IObservable<bool> source, params IObservable<bool>[] others) =>
        others.Aggregate(source, (all, next) => all.CombineLatest(next, (a, b) => a && b));

    /// <summary>True as long as all are true; over nothing it is true.</summary>
    public static IObservable<bool> CombineUsingAnd(this IEnumerable<IObservable<bool>> sources) =>
        CombineAll(sources, values => values.All(value => value));

    public static IObservable<bool> CombineUsingOr(this IObservable<bool> source, params IObservable<bool>[] others) =>
        others.Aggregate(source, (any, next) => any.CombineLatest(next, (a, b) => a || b));

    /// <summary>True as long as any is true; over nothing it is false.</summary>
    public static IObservable<bool> CombineUsingOr(this IEnumerable<IObservable<bool>> sources) =>
        CombineAll(sources, values => values.Any(value => value));

    public static IObservable<int> CombineToSum(this IObservable<int> source, params IObservable<int>[] others) =>
        others.Aggregate(source, (sum, next) => sum.CombineLatest(next, (a, b) => unchecked(a + b)));

    /// <summary>Over nothing it is 0.</summary>
    public static IObservable<int> CombineToSum(this IEnumerable<IObservable<int>> sources) => CombineAll(sources, values => values.Sum());

    public static IObservable<Unit> CombineAsUnit<T1, T2>(this IObservable<T1> source, IObservable<T2> other) =>
        source.CombineLatest(other, (_, _) => Unit.Default);

    public static IObservable<Unit> MergeAsUnit<T1, T2>(this IObservable<T1> source, IObservable<T2> other) => source.AsUnit().Merge(other.AsUnit());

    public static IDisposable Subscribe(this IObservable<Unit> source, Action action) => source.SubscribeBlind(action);

    public static IDisposable SubscribeBlind<T>(this IObservable<T> source, Action action) => source.Subscribe(_ => action());

    /// <summary>The result is dropped. A task is not awaited, but its failure is reported.</summary>
    public static IDisposable SubscribeBlind<T, TResult>(this IObservable<T> source, Func<TResult> function) => source.Subscribe(_ =>
    {
        if (function() is Task task) task.Forget();
    });

    /// <summary>The values that stand in the given relation to the one before them (previous, current). The first one never does.</summary>
    public static IObservable<T> RegisterChange<T>(this IObservable<T> source, Func<T, T, bool> changeCondition) =>
        source.Pairwise().WhereTuple(changeCondition).SelectTuple((_, current) => current);

    /// <summary>Every value that is greater than the one before it.</summary>
    public static IObservable<T> RegisterIncrease<T>(this IObservable<T> source) =>
        source.RegisterChange((previous, current) => Comparer<T>.Default.Compare(current, previous) > 0);

    public static IObservable<T> RegisterDecrease<T>(this IObservable<T> source) =>
        source.RegisterChange((previous, current) => Comparer<T>.Default.Compare(current, previous) < 0);

    /// <summary>Each value with the one before it, from the second value on.</summary>
    public static IObservable<(T Previous, T Current)> Pairwise<T>(this IObservable<T> source) => Observable.Create<(T, T)>(observer =>
    {
        var hasPrevious = false;
        T previous = default!;
        return source.Subscribe(current =>
        {
            var pair = (previous, current);
            previous = current;
            if (hasPrevious) observer.OnNext(pair);
            hasPrevious = true;
        }, observer.OnError, observer.OnCompleted);
    });

    public static IObservable<A> IfNotNull<A>(this IObservable<A?> elements) => elements.Where(element => element is not null)!;

    public static T GetValue<T>(this IReadOnlyReactiveProperty<T> property) => property.Value;

    internal static IObservable<Unit> AsUnit<T>(this IObservable<T> source) => source.Select(Return.Unit);

    /// <summary>Combine-latest that also has an answer, and at once, when there is nothing to combine.</summary>
    internal static IObservable<TResult> CombineAll<T, TResult>(IEnumerable<IObservable<T>> sources, Func<IList<T>, TResult> result) => Observable.Defer(() =>
    {
        var all = sources.ToArray();
        return all.Length > 0 ? Observable.CombineLatest(all, result) : Observable.Return(result([]));
    });
}
