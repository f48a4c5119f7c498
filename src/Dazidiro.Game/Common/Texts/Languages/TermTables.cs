using CsvHelper;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Common;

/// <summary>The texts of all languages: content/texts/{language}.csv with the columns key and text, read when first needed.</summary>
static class TermTables
{
    static readonly Dictionary<Language, IReadOnlyDictionary<string, string>> Tables = [];

    /// <summary>Those that have texts, and letters for them.</summary>
    public static IEnumerable<Language> Languages => Enum.GetValues<Language>().Where(language => Of(language).Count > 0 && IsLegible(language));

    /// <summary>Whether there are fonts for all its texts: some languages need one of the computer's own.</summary>
    public static bool IsLegible(Language language)
    {
        var font = FontMetrics.Of(FontFace.Black);
        return Of(language).Values.All(text => text.All(letter => letter < ' ' || font.For(letter).Has(letter)));
    }

    public static IReadOnlyDictionary<string, string> Of(Language language)
    {
        if (!Tables.TryGetValue(language, out var table)) Tables[language] = table = Read(language);
        return table;
    }

    static Dictionary<string, string> Read(Language language)
    {
        var table = new Dictionary<string, string>();
        var path = ContentFolder.PathOf("texts", language + ".csv");
        using var reader = CsvReader.FromFile(path);
        reader.ReadHeader();
        if (!reader.Headers.SequenceEqual(["key", "text"])) throw new InvalidDataException($"{path}: its columns must be key and text");
        while (reader.Read())
            if (reader.FieldCount != 2 || !table.TryAdd(reader.GetString(0), reader.GetString(1)))
                throw new InvalidDataException($"{path}: {reader.GetString(0)} has no text, or more than one");
        return table;
    }
}
