/*
 * Hands out one model per feature, made at the first lookup and kept. The model has no state of
 * its own: it reads and writes the property of the persistence, so a change reaches the savegame
 * side at once.
 */
namespace Dazidiro.Frame;

public sealed class FeatureUnlockCollectionModel(IFeatureUnlockCollectionPersistence persistence) : IFeatureUnlockCollectionModel
{
    readonly Dictionary<FeatureId, IFeatureUnlockModel> map = [];

    public IFeatureUnlockModel this[FeatureId id] => map.TryGetValue(id, out var model) ? model : map[id] = new FeatureUnlockModel(persistence[id]);
}

public sealed class FeatureUnlockModel(IFeatureUnlockPersistence persistence) : IFeatureUnlockModel
{
    public IReadOnlyReactiveProperty<bool> IsUnlocked => persistence.IsUnlocked;

    public void Unlock() => SetIsUnlocked(true);
    public void SetIsUnlocked(bool value) => persistence.IsUnlocked.Value = value;
}
