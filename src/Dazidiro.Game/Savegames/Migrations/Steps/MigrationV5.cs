namespace Dazidiro.Savegames;

/// <summary>Entities remember where they were.</summary>
sealed class MigrationV5 : ISafeMigration
{
    public int Number => 5;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().ClearEntityBlocks();
    }
}
