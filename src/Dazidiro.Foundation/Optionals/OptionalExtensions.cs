namespace Dazidiro.Foundation;

/// <summary>Picks from sequences what may not be there. A null element counts as absent.</summary>
public static class OptionalExtensions
{
    public static IOptional<T> FirstOrEmpty<T>(this IEnumerable<T>? source) => source.FirstOrEmpty(Return.True);

    public static IOptional<T> FirstOrEmpty<T>(this IEnumerable<T>? source, Func<T, bool> selector)
    {
        foreach (var element in source ?? [])
            if (selector(element)) return element.ToOptional();
        return Optional.Empty<T>();
    }

    public static IOptional<T> LastOrEmpty<T>(this IEnumerable<T>? source, Func<T, bool> selector)
    {
        var last = Optional.Empty<T>();
        foreach (var element in source ?? [])
            if (selector(element)) last = element.ToOptional();
        return last;
    }

    public static IOptional<T> RandomOrEmpty<T>(this IEnumerable<T> source)
    {
        var elements = source as IReadOnlyList<T> ?? [.. source];
        return elements.Count == 0 ? Optional.Empty<T>() : elements.Random().ToOptional();
    }

    public static IEnumerable<T> WhereIsPresent<T>(this IEnumerable<IOptional<T>> stream) => stream.ConcatOptionals();

    public static IEnumerable<(T Element, U Value)> WhereIsPresent<T, U>(this IEnumerable<T> collection, Func<T, IOptional<U>> func) =>
        collection.SelectMany(func, (element, value) => (element, value));

    public static IEnumerable<(T Element, U1 Value1, U2 Value2)> WhereArePresent<T, U1, U2>(
        this IEnumerable<T> collection, Func<T, IOptional<U1>> func1, Func<T, IOptional<U2>> func2) =>
        collection.WhereIsPresent(element => func1(element).Combine(func2(element), (value1, value2) => (value1, value2)))
            .Select(found => (found.Element, found.Value.value1, found.Value.value2));
}
