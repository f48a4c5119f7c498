/*
 * Splits truck assignments, missions, milestones and workers by stage. The old format did not say
 * which stage they belonged to, so all of it is credited to the last stage. The two helpers each
 * copy the old values into the new form first and only then remove the old fields.
 */
namespace Dazidiro.Savegames;

/// <summary>Classics, missions, milestones and workers belong to a stage.</summary>
sealed class MigrationV20 : ISafeMigration
{
    public int Number => 20;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        var last = data.LastStageId();
        AssignTrucksPerStage(data, last);
        KeepMissionsPerStage(data, last);
        data.SetNewCollection("CurrencyTrackingCollectionSavegame");
        foreach (var item in data.GameItems().ToObjects())
            if (item.GetInt("GameItemType") == (int)GameItemType.Worker)
                item.SetOrAdd("SubType", last);
    }

    static void AssignTrucksPerStage(JsonMigrationObject data, int last)
    {
        // Put into an array because the trucks are walked again at the end to remove the old
        // field.
        IJsonObject[] trucks = [.. data.Savegames("SuperTruckCollectionSavegame")];
        // A negative station id means unassigned, while 0 is a valid garage: a truck with Id 7 at
        // station 2 becomes SuperTruckId 7, GarageId 2, and one at -1 gets no entry.
        var assignments = trucks.Where(truck => truck.GetInt("AssignedStationId") >= 0)
            .Select(truck => new { SuperTruckId = truck.GetInt("Id"), GarageId = truck.GetInt("AssignedStationId") })
            .ToArray();
        // Each stage gets the section, but only the last one has entries in it.
        foreach (var stage in data.Savegames("StageStateCollectionSavegame"))
            stage.SetOrAdd("SuperTruckAssignmentCollectionSavegame", new { Savegames = stage.GetInt("StageId") == last ? assignments : [] });
        foreach (var truck in trucks) truck.Remove("AssignedStationId");
    }

    static void KeepMissionsPerStage(JsonMigrationObject data, int last)
    {
        // Created before the early return, because MigrationV21 walks this collection even when
        // there is no mission progress.
        data.SetNewCollection("MilestoneCollectionSavegame");
        if (!data.Exists("MissionProgressCollectionSavegame")) return;

        // The old section is split in two: its milestone id goes to the milestone collection, its
        // missions to a record of their own.
        var progress = data["MissionProgressCollectionSavegame"];
        data["MilestoneCollectionSavegame"].GetArray("Savegames")
            .Push(new { StageId = last, HighestCompletedMilestoneId = progress.GetInt("HighestCompletedMilestoneId") });

        // Built by hand so that both existing sections are carried over as they are, without the
        // milestone id.
        var missions = new JsonMigrationObject();
        missions.Add("StageId", last);
        missions.Add("CompletedMissions", progress["CompletedMissions"]);
        missions.Add("Savegames", progress["Savegames"]);
        data.SetNewCollection("StageMissionCollectionSavegame");
        data["StageMissionCollectionSavegame"].GetArray("Savegames").Push(missions);
        // Comes last, since the values above are still read from this section.
        data.Remove("MissionProgressCollectionSavegame");
    }
}
