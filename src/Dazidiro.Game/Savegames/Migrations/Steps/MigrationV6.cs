namespace Dazidiro.Savegames;

/// <summary>The levels have changed too much for what entities remember.</summary>
sealed class MigrationV6 : ISafeMigration
{
    public int Number => 6;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().ClearEntityBlocks();
    }
}
