namespace Dazidiro.Savegames;

/// <summary>Each level keeps what its entities remember; chains of offers end; the city has no milestones.</summary>
sealed class MigrationV17 : ISafeMigration
{
    public int Number => 17;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        data.Remove("EntityComponentsBlock");
        data.Remove("DynamicEntitiesBlock");
        foreach (var level in data.Savegames("LevelStateCollectionSavegame")) level.ClearEntityBlocks();

        if (!data.Exists("ChainShopPackageCollectionSavegame")) data.SetNewCollection("ChainShopPackageCollectionSavegame");
        foreach (var chain in data.Savegames("ChainShopPackageCollectionSavegame")) chain.SetOrAdd("EndTime", DateTime.MaxValue);

        var city = data["CityCleanupSavegame"];
        if (city.Exists("HighestCompletedMilestoneId")) city.Remove("HighestCompletedMilestoneId"); // one that began at version 7 never had it
    }
}
