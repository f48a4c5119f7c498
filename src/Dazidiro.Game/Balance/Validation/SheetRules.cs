namespace Dazidiro.Balance;

/// <summary>Collects what is wrong with sheets, each fault with file, line and the rule that is broken.</summary>
sealed class SheetRules
{
    readonly Dictionary<Sheet, string> names = new(ReferenceEqualityComparer.Instance);

    public List<string> Faults { get; } = [];

    /// <summary>Where a sheet lies that is not in the folder of the shipped balance, or is not named after its type.</summary>
    public void Name(Sheet sheet, string file) => names[sheet] = file;

    public void Check<TRow>(Sheet<TRow> sheet, Func<TRow, (bool Holds, string Rule)[]> rules) where TRow : class, new()
    {
        for (var i = 0; i < sheet.Rows.Count; i++)
            foreach (var (holds, rule) in rules(sheet.Rows[i]))
                if (!holds) Faults.Add($"{FileOf(sheet)}:{SheetFile.LineOf(i)}: {rule}");
    }

    /// <summary>For what concerns no single row.</summary>
    public void Check(Sheet sheet, bool holds, string rule)
    {
        if (!holds) Faults.Add($"{FileOf(sheet)}: {rule}");
    }

    public void CheckKeys<TRow, TKey>(Sheet<TRow> sheet, Func<TRow, TKey> key) where TRow : class, new()
    {
        var seen = new HashSet<TKey>();
        Check(sheet, row => [(seen.Add(key(row)), $"there is a second row for {key(row)}")]);
    }

    /// <summary>The rows of a group must be numbered 0, 1, 2 and so on, in this order.</summary>
    public void CheckNumbers<TRow, TGroup>(Sheet<TRow> sheet, Func<TRow, TGroup> group, Func<TRow, int> number) where TRow : class, new() where TGroup : notnull
    {
        var next = new Dictionary<TGroup, int>();
        Check(sheet, row =>
        {
            var expected = next.GetValueOrDefault(group(row));
            next[group(row)] = expected + 1;
            return [(number(row) == expected, $"the numbers of {group(row)} must run 0, 1, 2 and so on; here {expected} should stand, not {number(row)}")];
        });
    }

    public void CheckRising<TRow>(Sheet<TRow> sheet, Func<TRow, int> group, Func<TRow, double> column, string name) where TRow : class, new()
    {
        var highest = new Dictionary<int, double>();
        Check(sheet, row =>
        {
            var before = highest.GetValueOrDefault(group(row), double.MinValue);
            highest[group(row)] = column(row);
            return [(column(row) >= before, $"{name} may not fall from row to row")];
        });
    }

    public static (bool, string) IsMember<T>(string text) where T : struct, Enum => (Enum.GetNames<T>().Contains(text), $"\"{text}\" is no {typeof(T).Name}");

    string FileOf(Sheet sheet) => names.GetValueOrDefault(sheet) ?? $"balance/{sheet.GetType().Name}.csv";
}
