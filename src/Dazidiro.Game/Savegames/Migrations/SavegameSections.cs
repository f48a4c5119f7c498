namespace Dazidiro.Savegames;

/// <summary>The words that migrations are written in.</summary>
static class SavegameSections
{
    public static JsonMigrationObject Data(this JsonMigrationObject savegame) => savegame["Data"];

    /// <summary>The records of a collection section.</summary>
    public static IEnumerable<IJsonObject> Savegames(this IJsonObject section) => section.GetArray("Savegames").ToObjects();

    public static IEnumerable<IJsonObject> Savegames(this JsonMigrationObject data, string section) => data[section].Savegames();

    public static IJsonArray GameItems(this JsonMigrationObject data) => data["GameItemCollectionSavegame"].GetArray("GameItemSavegames");

    public static int LastStageId(this JsonMigrationObject data) => data["StageStateCollectionSavegame"].GetInt("LastStageId");

    public static void SetNewCollection(this JsonMigrationObject data, string section) => data.SetOrAdd(section, new CollectionSavegame<object>());

    /// <summary>What entities remembered of themselves is forgotten: it no longer fits the levels.</summary>
    public static void ClearEntityBlocks(this IJsonObject holder)
    {
        holder.SetOrAdd("EntityComponentsBlock", "");
        holder.SetOrAdd("DynamicEntitiesBlock", "");
    }
}
