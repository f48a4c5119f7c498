/*
 * Links the unlock records of the savegame with one persistence object per feature. The
 * constructor wraps the loaded records, and the indexer creates a record for a feature that has
 * none.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Frame;

public interface IFeatureUnlockCollectionPersistence
{
    /// <summary>
    /// Holds the features that were loaded or have been looked up, not all that exist.
    /// </summary>
    IEnumerable<IFeatureUnlockPersistence> All { get; }

    /// <summary>Looking a feature up makes it part of the savegame.</summary>
    IFeatureUnlockPersistence this[FeatureId id] { get; }
}

public sealed class FeatureUnlockCollectionPersistence : IFeatureUnlockCollectionPersistence
{
    readonly FeatureUnlockCollectionSavegame collectionSavegame;
    readonly IFactory<FeatureUnlockSavegame, FeatureUnlockPersistence> factory;
    readonly Dictionary<FeatureId, IFeatureUnlockPersistence> persistences = [];

    /// <summary>
    /// The first record of a feature wins: of two for Shop, TryAdd refuses the second, and
    /// RemoveAll deletes it. A record that reads as unknown under another name stays in the
    /// savegame but gets no persistence.
    /// </summary>
    public FeatureUnlockCollectionPersistence(FeatureUnlockCollectionSavegame collectionSavegame,
        IFactory<FeatureUnlockSavegame, FeatureUnlockPersistence> factory)
    {
        this.collectionSavegame = collectionSavegame;
        this.factory = factory;
        // Any other name that reads as unknown may be known to a newer game.
        collectionSavegame.Savegames.RemoveAll(record => (record.FeatureId != FeatureId.Unknown || record.FeatureName == nameof(FeatureId.Unknown))
            && !persistences.TryAdd(record.FeatureId, factory.Create(record)));
    }

    public IEnumerable<IFeatureUnlockPersistence> All => persistences.Values;
    public IFeatureUnlockPersistence this[FeatureId id] => persistences.TryGetValue(id, out var found) ? found : CreateAndAdd(id);

    IFeatureUnlockPersistence CreateAndAdd(FeatureId id)
    {
        var record = new FeatureUnlockSavegame { FeatureId = id };
        // Without this the persistence would work on a record that the savegame does not contain,
        // and the unlock would be lost.
        collectionSavegame.Savegames.Add(record);
        return persistences[id] = factory.Create(record);
    }
}
