/*
 * Remembers for each shop package when its popup last opened by itself.
 */
namespace Dazidiro.Savegames;

public sealed class ShopPackagePopupCollectionSavegame : CollectionSavegame<ShopPackagePopupSavegame>;

public sealed class ShopPackagePopupSavegame
{
    public string PackageId = "";
    public DateTime LastAutoOpenTime;
}
