/*
 * Cheat entry that shows and opens the chosen feature; even reading the state adds a missing
 * feature to the savegame.
 */
using System.ComponentModel;

namespace Dazidiro.Frame;

[Category("Unlockable Features")]
public sealed class FeatureUnlockCheatContainer(IFeatureUnlockCollectionModel features) : ICheatContainer
{
    [Sort(0)]
    public FeatureId FeatureId { get; set; } = FeatureId.Shop;

    [Sort(1)]
    public bool IsUnlocked => features[FeatureId].IsUnlocked.Value;

    [Sort(2)]
    public void Unlock() => features[FeatureId].Unlock();
}
