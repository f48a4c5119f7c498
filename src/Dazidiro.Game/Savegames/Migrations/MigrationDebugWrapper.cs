/*
 * Wraps one migration and compares the document's sections as text before and after it runs. It
 * takes over the Number of the wrapped migration, so MigrationService runs it like any other.
 */
namespace Dazidiro.Savegames;

/// <summary>Says in the log which sections of an old savegame a migration has changed.</summary>
public sealed class MigrationDebugWrapper(ISafeMigration migration, ILogger logger) : ISafeMigration
{
    public int Number => migration.Number;

    public void Migrate(JsonMigrationObject savegame)
    {
        // The migration edits the document in place, so the old state has to be kept as strings.
        var before = SectionsOf(savegame);
        migration.Migrate(savegame);
        var after = SectionsOf(savegame);
        // A section missing on one side yields null there, so added and removed sections count as
        // changed; removed ones are listed as "no" and their name.
        var changed = before.Keys.Union(after.Keys).Where(name => before.GetValueOrDefault(name) != after.GetValueOrDefault(name))
            .Select(name => after.ContainsKey(name) ? name : $"no {name}").Join();
        logger.Log(LogLevel.Information, $"[Savegame] Version {Number}: {(changed.Length > 0 ? changed : "as before")}");
    }

    /// <summary>
    /// Data is left out as a whole and its children are listed singly; a name may occur only once
    /// across both levels, or ToDictionary throws.
    /// </summary>
    static Dictionary<string, string> SectionsOf(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        return savegame.Properties.Where(name => name != "Data").Select(name => (name, savegame[name]))
            .Concat(data.Properties.Select(name => (name, data[name])))
            .ToDictionary(section => section.name, section => section.Item2.ToString());
    }
}
