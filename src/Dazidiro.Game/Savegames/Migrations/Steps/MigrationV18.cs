namespace Dazidiro.Savegames;

/// <summary>The city has no milestones, for those who met them in between.</summary>
sealed class MigrationV18 : ISafeMigration
{
    public int Number => 18;

    public void Migrate(JsonMigrationObject savegame)
    {
        var city = savegame.Data()["CityCleanupSavegame"];
        if (city.Exists("HighestCompletedMilestoneId")) city.Remove("HighestCompletedMilestoneId");
    }
}
