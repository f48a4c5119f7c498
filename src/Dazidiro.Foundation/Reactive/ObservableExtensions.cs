/*
 * Unpacks streams of tuples, so that callers can write a lambda with two to four named parameters.
 * Each method wraps the caller's function in a lambda that takes one whole tuple and passes that
 * to the ordinary Subscribe, Where or Select, whose timing and error rules therefore hold here
 * too.
 */
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>Combined streams whose items arrive as separate arguments. Errors without a handler are raised again.</summary>
public static class ObservableExtensions
{
    /// <summary>
    /// The wrapping lambda has one parameter, so the call binds to the library's Subscribe and not
    /// to this method again.
    /// </summary>
    public static IDisposable Subscribe<L, R>(this IObservable<(L, R)> observable, Action<L, R> action) =>
        observable.Subscribe(items => action(items.Item1, items.Item2));

    public static IDisposable Subscribe<T1, T2, T3>(this IObservable<(T1, T2, T3)> observable, Action<T1, T2, T3> action) =>
        observable.Subscribe(items => action(items.Item1, items.Item2, items.Item3));

    public static IDisposable Subscribe<T1, T2, T3, T4>(this IObservable<(T1, T2, T3, T4)> observable, Action<T1, T2, T3, T4> action) =>
        observable.Subscribe(items => action(items.Item1, items.Item2, items.Item3, items.Item4));

    /// <summary>
    /// The function is a test, and a tuple that meets it passes whole: with l &lt; r, (3, 5) goes
    /// on as (3, 5) and (5, 3) is left out.
    /// </summary>
    public static IObservable<(L, R)> WhereTuple<L, R>(this IObservable<(L, R)> observable, Func<L, R, bool> action) =>
        observable.Where(items => action(items.Item1, items.Item2));

    public static IObservable<(T1, T2, T3)> WhereTuple<T1, T2, T3>(this IObservable<(T1, T2, T3)> observable, Func<T1, T2, T3, bool> action) =>
        observable.Where(items => action(items.Item1, items.Item2, items.Item3));

    public static IObservable<(T1, T2, T3, T4)> WhereTuple<T1, T2, T3, T4>(this IObservable<(T1, T2, T3, T4)> observable, Func<T1, T2, T3, T4, bool> action) =>
        observable.Where(items => action(items.Item1, items.Item2, items.Item3, items.Item4));

    /// <summary>
    /// The result replaces the tuple: with l + r, (3, 5) becomes 8.
    /// </summary>
    public static IObservable<TResult> SelectTuple<L, R, TResult>(this IObservable<(L, R)> observable, Func<L, R, TResult> action) =>
        observable.Select(items => action(items.Item1, items.Item2));

    public static IObservable<TR> SelectTuple<T1, T2, T3, TR>(this IObservable<(T1, T2, T3)> observable, Func<T1, T2, T3, TR> action) =>
        observable.Select(items => action(items.Item1, items.Item2, items.Item3));

    public static IObservable<TR> SelectTuple<T1, T2, T3, T4, TR>(this IObservable<(T1, T2, T3, T4)> observable, Func<T1, T2, T3, T4, TR> action) =>
        observable.Select(items => action(items.Item1, items.Item2, items.Item3, items.Item4));
}
