/*
 * Adds the remote shop section with an empty list of transactions, as the step from version 1.
 */
namespace Dazidiro.Savegames;

/// <summary>The shop remembers purchases.</summary>
sealed class MigrationV2 : ISafeMigration
{
    public int Number => 2;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().SetOrAdd("RemoteShopSavegame", new { ShopTransactionCollectionSavegame = new CollectionSavegame<object>() });
    }
}
