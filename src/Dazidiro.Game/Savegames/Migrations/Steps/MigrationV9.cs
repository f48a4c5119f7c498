namespace Dazidiro.Savegames;

/// <summary>The question for a rating is remembered; what entities remember is not.</summary>
sealed class MigrationV9 : ISafeMigration
{
    public int Number => 9;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().SetOrAdd("RateUsSavegame", new { HasSeenRateUsPanel = false });
        savegame.Data().ClearEntityBlocks();
    }
}
