namespace Dazidiro.Savegames;

/// <summary>Milestones are claimed by hand: those behind the player are. There are seasons.</summary>
sealed class MigrationV21 : ISafeMigration
{
    public int Number => 21;

    public void Migrate(JsonMigrationObject savegame)
    {
        foreach (var stage in savegame.Data().Savegames("MilestoneCollectionSavegame"))
            stage.SetOrAdd("HighestClaimedMilestoneId", stage.GetInt("HighestCompletedMilestoneId"));
        savegame.Data().SetOrAdd("SeasonPassFeatureSavegame", new { CurrentSeason = (object?)null });
    }
}
