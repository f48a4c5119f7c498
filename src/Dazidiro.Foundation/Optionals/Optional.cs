namespace Dazidiro.Foundation;

/// <summary>Makes and combines optional values.</summary>
public static class Optional
{
    /// <summary>A present value, even when it is null. <see cref="ToOptional{T}(T)"/> takes null for absent.</summary>
    public static IOptional<T> Of<T>(T value) => new Just<T>(value);

    public static IOptional<T> Empty<T>() => Nothing<T>.Instance;

    public static IOptional<T> ToOptional<T>(this T? value) => value is null ? Empty<T>() : Of(value);

    public static IOptional<T> ToOptional<T>(this T? value) where T : struct => value is { } present ? Of(present) : Empty<T>();

    public static IOptional<TValue> GetOptionalValue<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue>? dictionary, TKey? key) =>
        dictionary is not null && key is not null && dictionary.TryGetValue(key, out var value) ? value.ToOptional() : Empty<TValue>();

    public static T? ToNullable<T>(this IOptional<T> optional) where T : struct => optional.IsPresent ? optional.ValueOr(default(T)) : null;

    public static IOptional<TResult> Select<T, TResult>(this IOptional<T> optional, Func<T, TResult?> mapper) =>
        optional.Match(value => mapper(value).ToOptional(), Empty<TResult>);

    public static IOptional<TResult> SelectMany<T, TResult>(this IOptional<T> optional, Func<T, IOptional<TResult>> mapper) =>
        optional.Match(mapper, Empty<TResult>);

    /// <summary>Name both types: with one type argument the compiler takes the cast of sequences.</summary>
    public static IOptional<TResult> Cast<T, TResult>(this IOptional<T> optional) where TResult : class =>
        optional.SelectMany(value => (value as TResult).ToOptional());

    public static TResult Match<T, TResult>(this IOptional<T> optional, Func<T, TResult> some, Func<TResult> none) =>
        optional.IsPresent ? some(optional.ValueOr(default(T)!)) : none();

    public static IOptional<T> Flatten<T>(this IOptional<IOptional<T>> optional) => optional.ValueOr(Empty<T>);

    public static IOptional<TResult> Combine<T1, T2, TResult>(this IOptional<T1> optional1, IOptional<T2> optional2, Func<T1, T2, TResult?> mapper) =>
        optional1.SelectMany(value1 => optional2.Select(value2 => mapper(value1, value2)));

    public static void CombineIfPresent<T1, T2>(this IOptional<T1> optional, Func<T1, IOptional<T2>> valueMapper, Action<T1, T2> actionIfPresent) =>
        optional.IfPresent(value1 => valueMapper(value1).IfPresent(value2 => actionIfPresent(value1, value2)));

    public static void CombineIfPresent<T1, T2>(this IOptional<T1> optional1, IOptional<T2> optional2, Action<T1, T2> actionIfPresent) =>
        optional1.CombineIfPresent(_ => optional2, actionIfPresent);

    /// <summary>The values that are there, in order.</summary>
    public static IEnumerable<T> ConcatOptionals<T>(this IEnumerable<IOptional<T>> source) => source.SelectMany(optional => (IEnumerable<T>)optional);
}
