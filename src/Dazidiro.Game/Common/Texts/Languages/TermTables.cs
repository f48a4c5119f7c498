using CsvHelper;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Common;

/// <summary>The texts of all languages: content/texts/{language}.csv with the columns key and text, read when first needed.</summary>
static class TermTables
{
    static readonly Dictionary<Language, IReadOnlyDictionary<string, string>> Tables = [];

    /// <summary>Whether it has texts, and letters for all of them: some languages need a font of the computer's own.</summary>
    public static bool CanShow(Language language)
    {
        var font = FontMetrics.Of(FontFace.Black);
        return Of(language).Count > 0 && Of(language).Values.All(text => text.All(letter => letter < ' ' || font.For(letter).Has(letter)));
    }

    /// <summary>Empty when the table is damaged: English stands in for all of it. Without the English one there is no game.</summary>
    public static IReadOnlyDictionary<string, string> Of(Language language)
    {
        if (!Tables.TryGetValue(language, out var table)) Tables[language] = table = TryRead(language);
        return table;
    }

    static Dictionary<string, string> TryRead(Language language)
    {
        try
        {
            return Read(language);
        }
        catch (Exception e) when (language != Language.English)
        {
            // The first table is read before there is a log.
            MainThread.Post(_ => MainThread.Report(new FormatException($"The texts in {language} cannot be read, so English ones are shown. {e.Message}")));
            return [];
        }
    }

    /// <exception cref="InvalidDataException">When a line is none, or a key comes twice.</exception>
    public static Dictionary<string, string> Read(Language language)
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
