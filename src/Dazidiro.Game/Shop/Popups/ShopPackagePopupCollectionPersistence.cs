using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>When each offer last came up by itself.</summary>
public interface IShopPackagePopupCollectionPersistence
{
    bool HasBeenAutoOpened(string packageId);

    /// <returns>The smallest time if it never was.</returns>
    DateTime GetLastAutoOpenTime(string packageId);

    /// <summary>That of whichever offer came last.</summary>
    DateTime LastAutoOpenTime { get; }

    /// <summary>It does now.</summary>
    void UpdateLastAutoOpenTime(string packageId);
}

public sealed class ShopPackagePopupCollectionPersistence(ShopPackagePopupCollectionSavegame savegame, ITimeService time)
    : IShopPackagePopupCollectionPersistence
{
    public DateTime LastAutoOpenTime => savegame.Savegames.Select(TimeOf).DefaultIfEmpty().Max();
    public bool HasBeenAutoOpened(string packageId) => Find(packageId) is not null;
    public DateTime GetLastAutoOpenTime(string packageId) => Find(packageId) is { } record ? TimeOf(record) : DateTime.MinValue;

    public void UpdateLastAutoOpenTime(string packageId)
    {
        if (Find(packageId) is not { } record) savegame.Savegames.Add(record = new() { PackageId = packageId });
        record.LastAutoOpenTime = time.UtcNow;
    }

    DateTime TimeOf(ShopPackagePopupSavegame record)
    {
        record.LastAutoOpenTime.BringBackTo(time.UtcNow);
        return record.LastAutoOpenTime;
    }

    ShopPackagePopupSavegame? Find(string packageId) => savegame.Savegames.Find(record => record.PackageId == packageId);
}
