using System.Collections;
using System.Reflection;
using System.Runtime.Serialization;

namespace Dazidiro.Balance;

/// <summary>
/// A table of balance data. Its rows are plain records whose fields are the columns, by the same names in the CSV files
/// and in remote balances. The order of the rows counts: look-ups take the first that fits.
/// </summary>
public abstract class Sheet
{
    internal abstract IList AllRows { get; }
    internal abstract Type RowType { get; }

    /// <summary>In the order in which they are declared, those that a row inherits first.</summary>
    internal FieldInfo[] Columns => [.. RowType.GetFields().OrderBy(column => column.DeclaringType == RowType)];

    /// <summary>Places of rows that no look-up finds, as an earlier one has the same key.</summary>
    internal int[] FindHiddenRows()
    {
        var keys = Array.FindAll(Columns, column => column.IsDefined(typeof(KeyAttribute)));
        if (keys.Length == 0) return [];
        var seen = new HashSet<string>();
        return [.. Enumerable.Range(0, AllRows.Count).Where(i => AllRows[i] is { } row && !seen.Add(string.Join(' ', keys.Select(key => key.GetValue(row)))))];
    }

    /// <summary>What comes from afar may be untidy, but whoever goes through all rows must not meet one that doesn't count.</summary>
    [OnDeserialized]
    void DropHiddenRows(StreamingContext context)
    {
        if (Array.Exists(Columns, column => column.GetCustomAttribute<KeyAttribute>() is { IsUnique: true })) return; // refused as a whole
        foreach (var row in FindHiddenRows().OrderDescending()) AllRows.RemoveAt(row);
    }
}

public abstract class Sheet<TRow> : Sheet where TRow : class, new()
{
    public List<TRow> Rows { get; init; } = [];

    internal override IList AllRows => Rows;
    internal override Type RowType => typeof(TRow);
}
