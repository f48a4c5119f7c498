/*
 * Moves players beyond Stage_4 back to it and replaces their mission progress and worker amount
 * with fixed values; everyone else is left untouched.
 */
namespace Dazidiro.Savegames;

/// <summary>There are five junkyards: whoever was further is at the end of the last one.</summary>
sealed class MigrationV16 : ISafeMigration
{
    public int Number => 16;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        if (data.LastStageId() <= (int)StageId.Stage_4) return;

        data["StageStateCollectionSavegame"].Set("LastStageId", (int)StageId.Stage_4);
        data.SetOrAdd("MissionProgressCollectionSavegame", new
        {
            CompletedMissions = Enumerable.Range(0, 320),
            HighestCompletedMilestoneId = 21,
            Savegames = Array.Empty<int>(),
        });
        // Only the first worker item is changed; if there is none, none is added.
        data.GameItems().ToObjects().FirstOrDefault(item => item.GetInt("GameItemType") == (int)GameItemType.Worker)?.SetOrAdd("Amount", 54);
    }
}
