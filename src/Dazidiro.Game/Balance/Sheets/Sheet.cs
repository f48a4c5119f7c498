using System.Collections;
using System.Reflection;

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
}

public abstract class Sheet<TRow> : Sheet where TRow : class, new()
{
    public List<TRow> Rows { get; init; } = [];

    internal override IList AllRows => Rows;
    internal override Type RowType => typeof(TRow);
}
