/*
 * Keeps in the savegame when each offer last opened by itself, with a record made at an offer's
 * first opening. Whether a record exists is therefore the answer to HasBeenAutoOpened, and times
 * are read through TimeOf.
 */
using Dazidiro.Engine.Composition;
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

public sealed class ShopPackagePopupCollectionPersistence(
    ShopPackagePopupCollectionSavegame savegame, IFactory<ShopPackagePopupSavegame, ShopPackagePopupPersistence> factory, ITimeService time,
    IDisposer disposer)
    : CollectionPersistence<ShopPackagePopupPersistence, ShopPackagePopupSavegame>(savegame, factory, disposer), IShopPackagePopupCollectionPersistence
{
    /// <summary>
    /// Without records DefaultIfEmpty supplies DateTime.MinValue, so Max does not throw and a pause
    /// counted from here is long over.
    /// </summary>
    public DateTime LastAutoOpenTime => All.Select(TimeOf).DefaultIfEmpty().Max();
    public bool HasBeenAutoOpened(string packageId) => Find(packageId) is not null;
    public DateTime GetLastAutoOpenTime(string packageId) => Find(packageId) is { } offer ? TimeOf(offer) : DateTime.MinValue;

    /// <summary>
    /// Adds a record only if the id has none, then stamps it with the present time.
    /// </summary>
    public void UpdateLastAutoOpenTime(string packageId) =>
        (Find(packageId) ?? Add(new() { PackageId = packageId })).LastAutoOpenTime.Value = time.UtcNow;

    DateTime TimeOf(ShopPackagePopupPersistence offer)
    {
        // A stored time that lies ahead of the clock is brought back first, so a mere read can
        // change the record.
        offer.LastAutoOpenTime.BringBackTo(time.UtcNow);
        return offer.LastAutoOpenTime.Value;
    }

    ShopPackagePopupPersistence? Find(string packageId) => Persistences.Find(offer => offer.PackageId == packageId);
}
