/*
 * Derives the last update and the play time from the creation date and the end of the last
 * session, and clears entity blocks for players whose last stage is Stage_1.
 */
namespace Dazidiro.Savegames;

/// <summary>A savegame knows when it was last played; the second junkyard was rebuilt.</summary>
sealed class MigrationV14 : ISafeMigration
{
    public int Number => 14;

    public void Migrate(JsonMigrationObject savegame)
    {
        var metaData = savegame["MetaDataSavegame"];
        var created = metaData.Get<DateTime>("CreatedAtUtc");
        var sessionEnd = savegame.Data()["SessionSavegame"].GetDouble("SessionEndTimestampTicks");
        // Without a recorded session end the creation time is used, which makes the play time 0.
        var updated = sessionEnd > 0 ? new DateTime((long)sessionEnd, DateTimeKind.Utc) : created;
        metaData.SetOrAdd("UpdatedAtUtc", updated);
        // This is the whole span, pauses included: created at noon and last ended at noon the next
        // day gives 24 hours.
        metaData.SetOrAdd("PlayTimeTicks", (updated - created).Ticks);

        if (savegame.Data().LastStageId() == (int)StageId.Stage_1) savegame.Data().ClearEntityBlocks();
    }
}
