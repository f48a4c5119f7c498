/*
 * Migration step 8 prepares two empty collections in the savegame's data, then hands out a gift to
 * players whose start tutorial is stored as completed. It edits raw JSON by name, so the strings
 * here must match the names in the stored file.
 */
namespace Dazidiro.Savegames;

/// <summary>Boosts and offers with a time of their own. Whoever knows the game gets the first classic, with something to upgrade it.</summary>
sealed class MigrationV8 : ISafeMigration
{
    const int SuperTruckId = 4;
    const double AmountOfSuperTruckCurrencyToGiveOut = 1500;

    public int Number => 8;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        data.SetNewCollection("TimedBoostCollectionSavegame");
        data.SetNewCollection("ServerTimedDurationCollectionSavegame");
        if (!HasCompletedFirstTutorial(data)) return;

        // The record must already be there: First throws if no truck with id 4 is stored.
        var truck = data.Savegames("SuperTruckCollectionSavegame").First(truck => truck.GetInt("Id") == SuperTruckId);
        truck.SetOrAdd("Level", 1);
        truck.SetOrAdd("IsUnlocked", true);
        truck.SetOrAdd("DebutPerformed", false);
        truck.SetOrAdd("CanBeCollected", true);

        // The amount is set, not added to: a player who had 200 ends with 1500, not 1700.
        data.GameItems().ToObjects().First(item => item.GetInt("GameItemType") == (int)GameItemType.SuperTruckCurrency)
            .SetOrAdd("Amount", AmountOfSuperTruckCurrencyToGiveOut);
    }

    static bool HasCompletedFirstTutorial(JsonMigrationObject data) => data.Savegames("TutorialCollectionSavegame").Any(tutorial =>
        tutorial.GetInt("TutorialId") == (int)TutorialId.StartGame && tutorial.GetInt("State") == (int)TutorialExecutionState.Completed);
}
