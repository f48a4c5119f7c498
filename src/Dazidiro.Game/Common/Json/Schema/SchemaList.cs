using System.Reflection;

namespace Dazidiro.Common;

/// <summary>What can be sent to the game, each record marked with <see cref="CreateSchemaAttribute"/>, for those who write it.</summary>
public static class SchemaList
{
    public static IEnumerable<Type> Records => typeof(SchemaList).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(CreateSchemaAttribute), inherit: false)).OrderBy(type => type.Name, StringComparer.Ordinal);

    /// <summary>Each record that is a configuration, by its key.</summary>
    public static IReadOnlyDictionary<string, Type> Configurations { get; } = Records
        .Select(record => (Key: record.GetCustomAttribute<CreateSchemaAttribute>()!.Configuration, Record: record)).Where(sent => sent.Key is not null)
        .ToDictionary(sent => sent.Key!, sent => sent.Record);

    /// <param name="name">Of a record; without one, the names of all that are sent by themselves.</param>
    /// <returns>False if there is no such record.</returns>
    public static bool Print(string? name, TextWriter output)
    {
        if (name is null)
        {
            foreach (var record in Records.Where(record => record.GetCustomAttribute<CreateSchemaAttribute>()!.AllowAutoGeneration))
                output.WriteLine(record.Name);
            return true;
        }
        if (Records.FirstOrDefault(record => record.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is not { } found) return false;
        SchemaSerializer.GenerateSchema(found, out var schema);
        output.WriteLine(schema);
        return true;
    }
}
