/*
 * Cheat entry that reads or sets the switch of the chosen feature; both throw a
 * KeyNotFoundException while no such switch is registered.
 */
using System.ComponentModel;

namespace Dazidiro.Frame;

[Category("Togglable Features")]
public sealed class TogglableFeaturesCheatContainer(ITogglableFeatureCollectionModel togglableFeatures) : ICheatContainer
{
    [Sort(0)]
    public TogglableFeatureId FeatureId { get; set; }

    [Sort(1)]
    public bool IsUnlocked
    {
        get => togglableFeatures.GetTogglableFeature(FeatureId).Enabled.Value;
        set => togglableFeatures.GetTogglableFeature(FeatureId).SetIsEnabled(value);
    }
}
