/*
 * Keeps the saved progress of chains. The collection wraps one saved record per chain id in a
 * ChainShopPackagePersistence and keeps its dictionary and the savegame's list in step when chains
 * are added or removed. Until a chain is removed, whoever asks for it gets the same object, so all
 * of them see one Tier.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>How far the player has come in a chain of offers.</summary>
public interface IChainShopPackagePersistence
{
    string ChainId { get; }

    /// <summary>How many he has bought.</summary>
    IReactiveProperty<int> Tier { get; }
    IReadOnlyList<string> PackageNames { get; }
    void UpdatePackageNames(IReadOnlyList<string> names);

    /// <summary>Says until when the chain is offered. If it was over before, it begins anew.</summary>
    /// <param name="endTime">By the service's clock.</param>
    /// <param name="goesOn">It was never over, whatever the date says now.</param>
    void UpdateLifetime(DateTime endTime, bool goesOn = false);
}

public sealed class ChainShopPackagePersistence : AbstractPersistence, IChainShopPackagePersistence
{
    readonly ChainShopPackageSavegame savegame;
    readonly IServerTimeService time;

    public ChainShopPackagePersistence(ChainShopPackageSavegame savegame, IServerTimeService time, IDisposer disposer) : base(disposer)
    {
        (this.savegame, this.time) = (savegame, time);
        // The callback writes the tier into the record, so callers change Tier and leave the
        // savegame alone.
        Tier = CreateSyncedProperty(savegame.Tier, value => savegame.Tier = value);
    }

    public string ChainId => savegame.ChainId;
    public IReactiveProperty<int> Tier { get; }
    public IReadOnlyList<string> PackageNames => savegame.PackageNames;
    public void UpdatePackageNames(IReadOnlyList<string> names) => savegame.PackageNames = [.. names];

    public void UpdateLifetime(DateTime endTime, bool goesOn)
    {
        // Must come before the new end is stored, since it judges by the old one. A saved end of
        // 12:00 seen at 12:05 sets the tier to 0; seen at 11:55, or with goesOn, it leaves the
        // tier as it is.
        if (!goesOn && savegame.EndTime < time.UtcNow) Tier.Value = 0;
        savegame.EndTime = endTime;
    }
}

public interface IChainShopPackageCollectionPersistence
{
    IReadOnlyCollection<string> AvailableChainIds { get; }
    IChainShopPackagePersistence GetOrCreatePersistence(string chainId, IReadOnlyList<string> packageNames);
    void Remove(IReadOnlyCollection<string> idsToDelete);
}

/// <summary>Of two records about one chain the first one counts.</summary>
public sealed class ChainShopPackageCollectionPersistence(ChainShopPackageCollectionSavegame savegame, IServerTimeService time, IDisposer disposer)
    : IChainShopPackageCollectionPersistence
{
    /// <summary>
    /// Without DistinctBy a second record with the same id would make ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, IChainShopPackagePersistence> persistences = savegame.Savegames.DistinctBy(record => record.ChainId)
        .ToDictionary(record => record.ChainId, IChainShopPackagePersistence (record) => new ChainShopPackagePersistence(record, time, disposer));

    public IReadOnlyCollection<string> AvailableChainIds => persistences.Keys;

    public IChainShopPackagePersistence GetOrCreatePersistence(string chainId, IReadOnlyList<string> packageNames)
    {
        if (!persistences.TryGetValue(chainId, out var persistence))
        {
            var record = new ChainShopPackageSavegame { ChainId = chainId };
            // List and wrapper share this one record, so what the wrapper writes later is in the
            // savegame too.
            savegame.Savegames.Add(record);
            persistences.Add(chainId, persistence = new ChainShopPackagePersistence(record, time, disposer));
        }
        // Done for known chains as well: the names follow the latest offer, while tier and end
        // time stay.
        persistence.UpdatePackageNames(packageNames);
        return persistence;
    }

    public void Remove(IReadOnlyCollection<string> idsToDelete)
    {
        foreach (var id in idsToDelete) persistences.Remove(id);
        // Goes by id and not by object, so that duplicates which the dictionary passed over are
        // removed too.
        savegame.Savegames.RemoveAll(record => idsToDelete.Contains(record.ChainId));
    }
}
