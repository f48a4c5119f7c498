/*
 * Ties one offer's savegame record to a reactive property: a new LastAutoOpenTime is written
 * through to the record, while PackageId is read once and stays fixed.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>When one offer last came up by itself.</summary>
public sealed class ShopPackagePopupPersistence : AbstractPersistence
{
    public ShopPackagePopupPersistence(ShopPackagePopupSavegame savegame, IDisposer disposer) : base(disposer)
    {
        PackageId = savegame.PackageId;
        LastAutoOpenTime = CreateSyncedProperty(savegame.LastAutoOpenTime, value => savegame.LastAutoOpenTime = value);
    }

    public string PackageId { get; }
    public IReactiveProperty<DateTime> LastAutoOpenTime { get; }
}
