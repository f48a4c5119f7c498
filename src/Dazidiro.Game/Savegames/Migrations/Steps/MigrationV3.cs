/*
 * Migration step 3 gives the savegame's data a badge section whose list of pending badges is
 * empty.
 */
namespace Dazidiro.Savegames;

/// <summary>Badges are remembered.</summary>
sealed class MigrationV3 : ISafeMigration
{
    public int Number => 3;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().SetOrAdd("NotificationBadgesSavegame", new { PendingNotificationBadges = Array.Empty<int>() });
    }
}
