/*
 * Moves the idle bolt time out of the city section into a collection per stage, adds an empty
 * event section and gives currency items a stage in SubType. Shared marks what belongs to no
 * single stage, while the other listed currencies go to the last stage reached.
 */
namespace Dazidiro.Savegames;

/// <summary>Events have a junkyard of their own, so bolts and items belong to a stage.</summary>
sealed class MigrationV19 : ISafeMigration
{
    public int Number => 19;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        var city = data["CityCleanupSavegame"];
        // Read before the removal below, as the value lives on in the new collection.
        var collected = city.Get<DateTime>("LastIdleBoltCollectionTime");
        city.Remove("LastIdleBoltCollectionTime");
        data.SetOrAdd("IdleBoltCollectionSavegame", new
        {
            Savegames = new[] { new { StageId = (int)StageId.Shared, LastIdleBoltCollectionTime = collected } },
        });
        data.SetOrAdd("EventDazidiroCollectionSavegame", new { CurrentEventId = "", Events = new Dictionary<string, object>() });

        var last = data.LastStageId();
        var items = data.GameItems();
        // Runs backwards because Remove shifts the items behind it: after removing index 2, the
        // former 3 sits at 2 and has already been handled.
        for (var i = items.Count - 1; i >= 0; i--)
        {
            var item = items.GetObject(i)!;
            switch ((GameItemType)item.GetInt("GameItemType"))
            {
                case GameItemType.PremiumCurrency:
                    item.SetOrAdd("SubType", (int)StageId.Shared);
                    break;
                case GameItemType.Cash:
                    // Cash of earlier stages is dropped: with a last stage of 3, cash with SubType
                    // 1 goes and that with 3 stays.
                    if (item.GetInt("SubType") < last) items.Remove(i);
                    break;
                // Item types not listed in this switch keep their SubType; workers get theirs in
                // MigrationV20.
                case GameItemType.SkillPoint or GameItemType.ManagerCurrency or GameItemType.CityCleanupCurrency or
                    GameItemType.SuperTruckCurrency or GameItemType.InvestmentCurrency:
                    item.SetOrAdd("SubType", last);
                    break;
            }
        }
    }
}
