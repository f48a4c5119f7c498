/*
 * Lets a maker choose a togglable feature by id and read or switch its state. IsUnlocked stores
 * nothing, as both accessors look up the feature that FeatureId names at that moment.
 */
using System.ComponentModel;
using Dazidiro.Cheats;

namespace Dazidiro.App;

[Category("Togglable Features")]
public sealed class TogglableFeaturesCheatContainer(ITogglableFeatureCollectionModel togglableFeatures, IDisposer disposer) : AbstractCheatContainer(disposer)
{
    [Sort(0)]
    public TogglableFeatureId FeatureId
    {
        get;
        set
        {
            field = value;
            // The same property now answers for another feature, so whoever displays it must read
            // it again.
            OnPropertyChanged(nameof(IsUnlocked));
        }
    }

    [Sort(1)]
    public bool IsUnlocked
    {
        get => togglableFeatures.GetTogglableFeature(FeatureId).Enabled.Value;
        set => togglableFeatures.GetTogglableFeature(FeatureId).SetIsEnabled(value);
    }
}
