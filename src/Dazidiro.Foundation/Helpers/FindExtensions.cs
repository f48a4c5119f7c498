using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Foundation;

/// <summary>
/// Finds a row by the value of one of its columns: the first that matches wins, and nothing is indexed or allocated.
/// For arrays, lists and reactive collections alike.
/// </summary>
public static class FindExtensions
{
    /// <returns>The row, or its type's default when none matches: null for objects, an all-zero record for values.</returns>
    public static T? FindByColumn<T, TColl>(this IReadOnlyList<T> rows, Func<T, TColl> columnSelector, TColl value) =>
        rows.TryFindByColumn(columnSelector, value, out var found) ? found : default;

    /// <summary>The form for rows that are values: a miss gives null instead of an all-zero record.</summary>
    public static T? FindByColumn<T, TColl>(
        this IReadOnlyList<T> rows, TColl value, Func<T, TColl> columnSelector, Func<TColl, TColl, bool>? equalityComparer = null) where T : struct =>
        IndexOf(rows, columnSelector, value, equalityComparer) is var index and >= 0 ? rows[index] : null;

    public static bool TryFindByColumn<T, TColl>(
        this IReadOnlyList<T> rows, Func<T, TColl> columnSelector, TColl value, [MaybeNullWhen(false)] out T foundEntry) =>
        rows.TryFindByColumn(columnSelector, value, null, out foundEntry);

    /// <param name="equalityComparer">Asked with the row's column first and the searched value second.</param>
    public static bool TryFindByColumn<T, TColl>(
        this IReadOnlyList<T> rows, Func<T, TColl> columnSelector, TColl value, Func<TColl, TColl, bool>? equalityComparer,
        [MaybeNullWhen(false)] out T foundEntry)
    {
        foundEntry = default;
        var index = IndexOf(rows, columnSelector, value, equalityComparer);
        if (index < 0) return false;
        foundEntry = rows[index];
        return true;
    }

    public static bool TryFindIndexByColumn<T, TColl>(
        this IReadOnlyList<T> rows, Func<T, TColl> columnSelector, TColl value, [NotNullWhen(true)] out int? foundIndex)
    {
        foundIndex = null;
        var index = IndexOf(rows, columnSelector, value, null);
        if (index < 0) return false;
        foundIndex = index;
        return true;
    }

    static int IndexOf<T, TColl>(IReadOnlyList<T> rows, Func<T, TColl> columnSelector, TColl value, Func<TColl, TColl, bool>? equalityComparer)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var column = columnSelector(rows[i]);
            if (equalityComparer?.Invoke(column, value) ?? EqualityComparer<TColl>.Default.Equals(column, value)) return i;
        }
        return -1;
    }
}
