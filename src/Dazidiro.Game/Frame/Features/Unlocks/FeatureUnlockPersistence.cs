/*
 * Wraps one savegame record: the property starts with the saved flag and writes each change back
 * to the record, while the feature id is read once.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Frame;

public interface IFeatureUnlockPersistence
{
    FeatureId FeatureId { get; }
    IReactiveProperty<bool> IsUnlocked { get; }
}

public sealed class FeatureUnlockPersistence : AbstractPersistence, IFeatureUnlockPersistence
{
    public FeatureUnlockPersistence(FeatureUnlockSavegame savegame, IDisposer disposer) : base(disposer)
    {
        FeatureId = savegame.FeatureId;
        IsUnlocked = CreateSyncedProperty(savegame.IsUnlocked, value => savegame.IsUnlocked = value);
    }

    public FeatureId FeatureId { get; }
    public IReactiveProperty<bool> IsUnlocked { get; }
}
