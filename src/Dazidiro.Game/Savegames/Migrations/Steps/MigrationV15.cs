namespace Dazidiro.Savegames;

/// <summary>Offers come in chains; what entities remember is forgotten.</summary>
sealed class MigrationV15 : ISafeMigration
{
    public int Number => 15;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().ClearEntityBlocks();
        savegame.Data().SetNewCollection("ChainShopPackageCollectionSavegame");
    }
}
