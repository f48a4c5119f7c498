/*
 * Converts between CSV files and sheets by reflection over the fields of the row type. Read
 * matches the header with those fields, then fills one row object per line through TrySetCell and
 * Parse, collecting faults and throwing them together instead of returning a partial sheet. Write
 * goes the other way through ToCell. Parse and ToCell must stay in step, so that a written value
 * can be read again.
 */
using System.Globalization;
using System.Reflection;
using CsvHelper;

namespace Dazidiro.Balance;

/// <summary>
/// Reads and writes a sheet as CSV: one column for each field of its row, lists inside a cell separated by ";". A wrong
/// file fails as a whole, with each fault, its line and its column.
/// </summary>
public static class SheetFile
{
    const char ListSeparator = ';';

    /// <summary>Where a row stands in its file, for messages: the first one follows the header.</summary>
    public static int LineOf(int rowIndex) => rowIndex + 2;

    public static Sheet Read(Type sheetType, string path)
    {
        var sheet = (Sheet)Activator.CreateInstance(sheetType)!;
        var file = $"{Path.GetFileName(Path.GetDirectoryName(path))}/{Path.GetFileName(path)}";
        var faults = new List<string>();
        // Empty lines are kept so that row indices stay in step with the lines of the file, which
        // LineOf relies on.
        using var reader = CsvReader.FromFile(path, new() { SkipEmptyLines = false });
        reader.ReadHeader();
        // Columns are matched by exact field name, so their order in the file is free. An unknown
        // name leaves a null here, and the resulting fault keeps the loop below from using it.
        var columns = reader.Headers.Select(name => sheet.RowType.GetField(name)).ToArray();
        faults.AddRange(reader.Headers.Where((_, i) => columns[i] is null).Select(name => $"{file}:1: there is no column {name}"));
        faults.AddRange(sheet.Columns.Where(field => !columns.Contains(field)).Select(field => $"{file}:1: the column {field.Name} is missing"));
        while (faults.Count == 0 && reader.Read())
        {
            var row = Activator.CreateInstance(sheet.RowType)!;
            // A line that is too short is a fault for each column it lacks; cells beyond the
            // header are ignored.
            for (var i = 0; i < columns.Length; i++)
                if (i >= reader.FieldCount || !TrySetCell(row, columns[i]!, reader.GetString(i)))
                    faults.Add($"{file}:{LineOf(sheet.AllRows.Count)}: {columns[i]!.Name} cannot be \"{(i < reader.FieldCount ? reader.GetString(i) : "")}\"");
            sheet.AllRows.Add(row);
        }
        return faults.Count == 0 ? sheet : throw new InvalidDataException(faults.ToMultiLineString());
    }

    public static void Write(Sheet sheet, string path)
    {
        // A fixed line ending gives the same file on every platform.
        using var writer = CsvWriter.Create(new StreamWriter(path) { NewLine = "\n" }, new() { NewLine = "\n" }, false);
        var columns = sheet.Columns;
        writer.WriteRecord(Array.ConvertAll(columns, column => column.Name));
        foreach (var row in sheet.AllRows) writer.WriteRecord(Array.ConvertAll(columns, column => ToCell(column.GetValue(row))));
    }

    static bool TrySetCell(object row, FieldInfo column, string cell)
    {
        var value = Parse(column.FieldType, cell);
        if (value is not null) column.SetValue(row, value);
        return value is not null;
    }

    /// <summary>
    /// Null means that the cell does not fit the type. A string always fits, even when empty, but
    /// an empty number or flag does not. NaN and infinity are refused as well.
    /// </summary>
    static object? Parse(Type type, string cell)
    {
        if (type == typeof(string)) return cell;
        if (type == typeof(int)) return int.TryParse(cell, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        if (type == typeof(double)) return double.TryParse(cell, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) ? number : null;
        if (type == typeof(bool)) return bool.TryParse(cell, out var flag) ? flag : null;

        // An empty cell is an empty list. Splitting it would give one empty part, which fails for
        // numbers. "1;2;3" gives three elements, while "1;;3" fails as a list of numbers.
        var parts = cell.Length == 0 ? [] : cell.Split(ListSeparator);
        var list = Array.CreateInstance(type.GetElementType()!, parts.Length);
        for (var i = 0; i < parts.Length; i++)
        {
            if (Parse(type.GetElementType()!, parts[i]) is not { } element) return null;
            list.SetValue(element, i);
        }
        return list;
    }

    /// <summary>
    /// Numbers below 1e15 are written without an exponent, so 0.00001 does not become 1E-05. List
    /// elements must not contain the separator, or they would be split when read.
    /// </summary>
    static string ToCell(object? value) => value switch
    {
        null => "",
        bool flag => flag.ToLowerCaseString(),
        double number => number.ToString(Math.Abs(number) < 1e15 ? "0.################" : "G", CultureInfo.InvariantCulture),
        Array list => string.Join(ListSeparator, list.Cast<object>().Select(ToCell)),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
