namespace Dazidiro.Savegames;

/// <summary>Purchases start anew; popups, days without commercials and the question for feedback are remembered.</summary>
sealed class MigrationV4 : ISafeMigration
{
    public int Number => 4;

    public void Migrate(JsonMigrationObject savegame)
    {
        var data = savegame.Data();
        data.SetOrAdd("RemoteShopSavegame", new { ShopTransactionCollectionSavegame = new CollectionSavegame<object>() });
        data.SetNewCollection("ShopPackagePopupCollectionSavegame");
        data.SetOrAdd("NoAdsSavegame", new { ExpirationDate = DateTime.MinValue });
        data.SetOrAdd("PlayerFeedbackSavegame", new { HasShownPlayerFeedbackPanel = false });
    }
}
