namespace Dazidiro.Balance;

/// <summary>Collects what is wrong with sheets, each fault with file, line and the rule that is broken.</summary>
/// <param name="isShipped">Whether they are our own and must be tidy, too. What comes from afar must only be fit to play.</param>
sealed class SheetRules(bool isShipped = true)
{
    readonly Dictionary<Sheet, string> names = new(ReferenceEqualityComparer.Instance);

    public bool IsShipped => isShipped;
    public List<string> Faults { get; } = [];

    /// <summary>Where a sheet lies that is not in the folder of the shipped balance, or is not named after its type.</summary>
    public void Name(Sheet sheet, string file) => names[sheet] = file;

    public void Check<TRow>(Sheet<TRow> sheet, Func<TRow, (bool Holds, string Rule)[]> rules) where TRow : class, new()
    {
        for (var i = 0; i < sheet.Rows.Count; i++)
            foreach (var (holds, rule) in rules(sheet.Rows[i]))
                if (!holds) AddFault(sheet, i, rule);
    }

    /// <summary>For what concerns no single row.</summary>
    public void Check(Sheet sheet, bool holds, string rule)
    {
        if (!holds) Faults.Add($"{FileOf(sheet)}: {rule}");
    }

    /// <summary>Rules that only keep our own sheets tidy: the game can play without.</summary>
    public (bool, string)[] Tidy(params (bool, string)[] rules) => isShipped ? rules : [];

    /// <summary>Our own files cannot hold such things, but JSON can: rows and cells that are missing, and numbers that are none.</summary>
    public void CheckCells(Sheet sheet)
    {
        var columns = sheet.Columns;
        for (var i = 0; i < sheet.AllRows.Count; i++)
            if (sheet.AllRows[i] is not { } row) AddFault(sheet, i, "the row is missing");
            else foreach (var column in columns)
                if (!IsSound(column.GetValue(row))) AddFault(sheet, i, $"{column.Name} is missing, or no number");

        static bool IsSound(object? cell) => cell switch
        {
            null => false,
            double number => double.IsFinite(number),
            double[] list => Array.TrueForAll(list, double.IsFinite),
            _ => true,
        };
    }

    /// <summary>Sheets from afar have only kept rows that count, unless each key must be unique.</summary>
    public void CheckKeys(Sheet sheet)
    {
        foreach (var row in sheet.FindHiddenRows()) AddFault(sheet, row, "an earlier row has the same key");
    }

    /// <summary>The rows of a group must be numbered 0, 1, 2 and so on, in this order.</summary>
    /// <param name="isNeeded">Whether the game counts on it.</param>
    public void CheckNumbers<TRow, TGroup>(Sheet<TRow> sheet, Func<TRow, TGroup> group, Func<TRow, int> number, bool isNeeded = false)
        where TRow : class, new() where TGroup : notnull
    {
        if (!isShipped && !isNeeded) return;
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

    void AddFault(Sheet sheet, int row, string rule) => Faults.Add($"{FileOf(sheet)}:{SheetFile.LineOf(row)}: {rule}");

    string FileOf(Sheet sheet) => names.GetValueOrDefault(sheet) ?? $"balance/{sheet.GetType().Name}.csv";
}
