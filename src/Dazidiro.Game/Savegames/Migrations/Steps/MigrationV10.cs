/*
 * Adds the city cleanup section in its starting state. MigrationV19 later reads
 * LastIdleBoltCollectionTime from it, and MigrationV17 and MigrationV18 drop the milestone id, so
 * these names must stay as they are.
 */
namespace Dazidiro.Savegames;

/// <summary>The city can be cleaned.</summary>
sealed class MigrationV10 : ISafeMigration
{
    public int Number => 10;

    public void Migrate(JsonMigrationObject savegame)
    {
        savegame.Data().Add("CityCleanupSavegame", new
        {
            HighestCompletedMilestoneId = -1,
            AssignedTruckIds = Array.Empty<int>(),
            LastIdleBoltCollectionTime = DateTime.SpecifyKind(DateTime.MaxValue, DateTimeKind.Utc), // not started
            FuelButton = new { FreeFuelCollectionTime = DateTime.MinValue },
        });
    }
}
