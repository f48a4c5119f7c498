/*
 * Adds the panel's section as never shown: a count of 0 and the earliest possible time.
 */
namespace Dazidiro.Savegames;

/// <summary>The question for personal commercials is remembered.</summary>
sealed class MigrationV11 : ISafeMigration
{
    public int Number => 11;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().SetOrAdd("PersonalizedAdsPanelSavegame",
            new { PanelShownAmount = 0, HasSeenNativePanel = false, LastShownAtTimestamp = DateTime.MinValue });
    }
}
