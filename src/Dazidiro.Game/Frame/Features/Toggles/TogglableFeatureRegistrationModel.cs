using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

/// <summary>Offers the switches of a level's own features for as long as the level is there.</summary>
public sealed class TogglableFeatureRegistrationModel
{
    public TogglableFeatureRegistrationModel([Local] IReadOnlyList<ITogglableFeature> togglableFeatures, ITogglableFeatureRegistrar registrar,
        IDisposer disposer)
    {
        foreach (var feature in togglableFeatures)
        {
            registrar.RegisterTogglableFeature(feature);
            disposer.OnDisposal(() => registrar.UnregisterTogglableFeature(feature));
        }
    }
}
