using CsvHelper;

namespace Dazidiro.Common;

/// <summary>The texts of all languages: content/texts/{language}.csv with the columns key and text, read when first needed.</summary>
static class TermTables
{
    static readonly Dictionary<Language, IReadOnlyDictionary<string, string>> Tables = [];

    /// <summary>Those that have texts.</summary>
    public static IEnumerable<Language> Languages => Enum.GetValues<Language>().Where(language => Of(language).Count > 0);

    public static IReadOnlyDictionary<string, string> Of(Language language)
    {
        if (!Tables.TryGetValue(language, out var table)) Tables[language] = table = Read(language);
        return table;
    }

    static Dictionary<string, string> Read(Language language)
    {
        var table = new Dictionary<string, string>();
        using var reader = CsvReader.FromFile(ContentFolder.PathOf("texts", language + ".csv"));
        reader.ReadHeader();
        while (reader.Read()) table.Add(reader.GetString(0), reader.GetString(1));
        return table;
    }
}
