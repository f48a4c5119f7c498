using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Foundation;

/// <summary>What sequences lack. Where LINQ has the same under another name (DistinctBy, MaxBy), use LINQ.</summary>
public static class EnumerableExtensions
{
    /// <summary>Calls the action with 0, 1, … below the amount.</summary>
    public static void Times(this int amount, Action<int> action)
    {
        for (var i = 0; i < amount; i++) action(i);
    }

    public static void ForEach<T>(this IEnumerable<T> enumeration, Action<T> action)
    {
        foreach (var element in enumeration) action(element);
    }

    public static void ForEach<T>(this IEnumerable<T> enumerable, Action<T, int> action)
    {
        var index = 0;
        foreach (var element in enumerable) action(element, index++);
    }

    public static bool TryFindFirst<T>(this IEnumerable<T> enumerable, Func<T, bool>? predicate, [MaybeNullWhen(false)] out T result)
    {
        result = default;
        if (predicate is null) return false;
        foreach (var element in enumerable)
        {
            if (!predicate(element)) continue;
            result = element;
            return true;
        }
        return false;
    }

    public static bool TryFindIndexOf<T>(this IReadOnlyList<T> list, Func<T, bool> predicate, out int index)
    {
        for (index = 0; index < list.Count; index++)
            if (predicate(list[index])) return true;
        index = -1;
        return false;
    }

    public static int IndexOf<T>(this IEnumerable<T> obj, T value, IEqualityComparer<T>? comparer = null)
    {
        comparer ??= EqualityComparer<T>.Default;
        var index = 0;
        foreach (var element in obj)
        {
            if (comparer.Equals(element, value)) return index;
            index++;
        }
        return -1;
    }

    public static bool IsEmpty<TSource>(this IEnumerable<TSource> source) => !source.Any();

    public static bool IsNullOrEmpty([NotNullWhen(false)] this IEnumerable? enumerable) => enumerable is null || !enumerable.Cast<object?>().Any();

    public static T FirstOrThrow<T>(this IEnumerable<T> source, Func<string> throwMessage) => source.FirstOrThrow(_ => true, throwMessage);

    public static T FirstOrThrow<T>(this IEnumerable<T> source, Func<T, bool> selector, Func<string> throwMessage) =>
        source.TryFindFirst(selector, out var first) ? first : throw new ArgumentOutOfRangeException(throwMessage());

    public static T LastOrThrow<T>(this IEnumerable<T> source, Func<string> throwMessage) => source.LastOrThrow(_ => true, throwMessage);

    public static T LastOrThrow<T>(this IEnumerable<T> source, Func<T, bool> selector, Func<string> throwMessage) =>
        source.Reverse().TryFindFirst(selector, out var last) ? last : throw new ArgumentOutOfRangeException(throwMessage());

    public static T MaxOrDefault<T>(this IEnumerable<T>? enumerable, T @default) => enumerable.IsNullOrEmpty() ? @default : enumerable.Max()!;

    /// <summary>
    /// The element with the greatest key; of several the last, where
    /// <see cref="Enumerable.MaxBy{T, TKey}(IEnumerable{T}, Func{T, TKey})"/> takes the first.
    /// </summary>
    public static T MaxObj<T, TKey>(this IEnumerable<T> source, Func<T, TKey> selector) where TKey : IComparable<TKey> =>
        source.Aggregate((kept, next) => selector(kept).CompareTo(selector(next)) > 0 ? kept : next);

    /// <summary>The element with the smallest key; of several the last.</summary>
    public static T MinObj<T, TKey>(this IEnumerable<T> source, Func<T, TKey> selector) where TKey : IComparable<TKey> =>
        source.Aggregate((kept, next) => selector(kept).CompareTo(selector(next)) < 0 ? kept : next);

    /// <summary>Any element with the same chance, or the type's default when there is none.</summary>
    public static T? Random<T>(this IEnumerable<T> list)
    {
        var count = list.Count();
        return count == 0 ? default : list.ElementAt(RandomSource.Current.Next(count));
    }

    /// <summary>The same in a single pass with a generator of the caller's, for sequences that are dear to count.</summary>
    public static T? Random<T>(this IEnumerable<T> list, Random random)
    {
        T? pick = default;
        var seen = 0;
        foreach (var element in list)
            if (random.Next(0, ++seen) == 0) pick = element;
        return pick;
    }

    /// <summary>The elements again and again, without end (but nothing for an empty sequence).</summary>
    public static IEnumerable<T> Loop<T>(this IEnumerable<T> enumerable)
    {
        bool any;
        do
        {
            any = false;
            foreach (var element in enumerable)
            {
                any = true;
                yield return element;
            }
        }
        while (any);
    }

    public static IEnumerable<(T previous, T current)> Pairwise<T>(this IEnumerable<T> enumerable)
    {
        using var source = enumerable.GetEnumerator();
        if (!source.MoveNext()) yield break;
        for (var previous = source.Current; source.MoveNext(); previous = source.Current) yield return (previous, source.Current);
    }

    public static IEnumerable<(T element, int index)> WithIndex<T>(this IEnumerable<T> source) => source.Select((element, index) => (element, index));

    /// <summary>The elements of the array in the order of the given positions.</summary>
    public static IEnumerable<T> Permute<T>(this T[] array, IEnumerable<int> ordering) => ordering.Select(index => array[index]);

    /// <summary>Every element of the left with every element of the right.</summary>
    public static IEnumerable<(T1, T2)> Product<T1, T2>(this IEnumerable<T1> leftSet, IEnumerable<T2> rightSet) =>
        leftSet.SelectMany(_ => rightSet, (left, right) => (left, right));

    /// <summary>All subsets, from the empty one to the whole; a set of at most 30 items.</summary>
    public static IEnumerable<IEnumerable<T>> PowerSet<T>(this IReadOnlyList<T> set)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(set.Count, 30);
        var subsets = new List<T>[1 << set.Count];
        for (var members = 0; members < subsets.Length; members++)
            subsets[members] = [.. set.Where((_, item) => (members >> item & 1) == 1)];
        return subsets;
    }

    public static IEnumerable<T> ToSorted<T>(this IEnumerable<T> collection)
    {
        var sorted = collection.ToList();
        sorted.Sort();
        return sorted;
    }

    /// <summary>For logs: [1, 2], or null.</summary>
    public static string ToPrettyString<T>(this IEnumerable<T>? source, Func<T, string>? toString = null) =>
        source is null ? "null" : $"[{string.Join(", ", source.Select(toString ?? TextOf))}]";

    public static string ToMultiLineString<T>(this IEnumerable<T> source, Func<T, string>? toString = null) =>
        string.Join('\n', source.Select(toString ?? TextOf));

    static string TextOf<T>(T element) => element?.ToString() ?? "";
}
