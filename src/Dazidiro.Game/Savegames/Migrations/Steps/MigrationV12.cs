/*
 * Gives the stations of each level, in all five collections, zero assigned workers and makes sure
 * that unlocked ones have at least friction level 1.
 */
namespace Dazidiro.Savegames;

/// <summary>Stations have workers, and a level that opens places for them.</summary>
sealed class MigrationV12 : ISafeMigration
{
    public int Number => 12;

    public void Migrate(JsonMigrationObject savegame)
    {
        foreach (var level in savegame.Data().Savegames("LevelStateCollectionSavegame"))
            foreach (var kind in new[] { "RecycleStations", "DropOffStations", "PickUpStations", "MaintenanceStations", "GarageStations" })
                foreach (var station in level.GetObject(kind)!.Savegames())
                {
                    station.SetOrAdd("AssignedWorkers", 0);
                    // An unlocked station at 0 becomes 1 and one at 3 stays 3; a locked station
                    // keeps its 0.
                    if (station.GetInt("FrictionLevel") == 0 && station.GetBoolean("IsUnlocked")) station.SetOrAdd("FrictionLevel", 1);
                }
    }
}
