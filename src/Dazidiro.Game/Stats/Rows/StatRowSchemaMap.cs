/*
 * Reads the embedded JSON schema once, before the first lookup, and answers from memory after
 * that.
 */
using Newtonsoft.Json;

namespace Dazidiro.Stats;

/// <summary>Which category or stat a field's name means; from the schema that is built into the program.</summary>
static class StatRowSchemaMap
{
    const string SchemaFileName = "stat-row-schema";

    static readonly StatsSchemaCache Schema = Load();

    /// <summary>
    /// An unknown name gives Any, which is -1. StatRowMap keeps only values from 0 up, so such a
    /// field is not mapped to a category.
    /// </summary>
    public static StatCategory GetStatCategory(string label) => Schema.Categories.GetValueOrDefault(label, StatCategory.Any);
    public static StatName GetStatName(string label) => Schema.Names.GetValueOrDefault(label, StatName.Any);

    static StatsSchemaCache Load()
    {
        using var stream = typeof(StatRowSchemaMap).Assembly.GetManifestResourceStream(SchemaFileName)!;
        using var reader = new StreamReader(stream);
        return JsonConvert.DeserializeObject<StatsSchemaCache>(reader.ReadToEnd())!;
    }

    sealed record StatsSchemaCache(Dictionary<string, StatCategory> Categories, Dictionary<string, StatName> Names);
}
