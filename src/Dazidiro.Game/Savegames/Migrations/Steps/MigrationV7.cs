namespace Dazidiro.Savegames;

/// <summary>Too much has changed: the player starts anew, with the same identity.</summary>
sealed class MigrationV7(ISavegameFactory factory) : ISafeMigration
{
    public int Number => 7;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Set("Data", factory.CreateNew().Data);
    }
}
