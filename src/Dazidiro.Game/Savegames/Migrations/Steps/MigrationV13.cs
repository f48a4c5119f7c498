/*
 * Adds the news section with nothing read, claimed or dismissed, and with no dismissal times
 * pending.
 */
namespace Dazidiro.Savegames;

/// <summary>There is post.</summary>
sealed class MigrationV13 : ISafeMigration
{
    public int Number => 13;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().SetOrAdd("NewsSavegame", new
        {
            DismissedNews = Array.Empty<string>(),
            ReadNews = Array.Empty<string>(),
            ClaimedNews = Array.Empty<string>(),
            DismissAtUtc = new Dictionary<string, DateTime>(),
        });
    }
}
