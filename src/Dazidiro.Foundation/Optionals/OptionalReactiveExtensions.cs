using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>Lets through the elements of a stream for which there is a value, together with it.</summary>
public static class OptionalReactiveExtensions
{
    public static IObservable<(T, U)> WhereIsPresent<T, U>(this IObservable<T> stream, Func<T, IOptional<U>> func) =>
        stream.Select(element => func(element).Select(value => (element, value)))
            .Where(found => found.IsPresent)
            .Select(found => found.Single());

    public static IObservable<(T, U1, U2)> WhereArePresent<T, U1, U2>(this IObservable<T> stream, Func<T, IOptional<U1>> func1, Func<T, IOptional<U2>> func2) =>
        stream.WhereIsPresent(element => func1(element).Combine(func2(element), (value1, value2) => (value1, value2)))
            .Select(found => (found.Item1, found.Item2.value1, found.Item2.value2));
}
