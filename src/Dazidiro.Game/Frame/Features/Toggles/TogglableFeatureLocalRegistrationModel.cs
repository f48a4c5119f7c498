using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

/// <summary>
/// Tells those outside of a level's own features, once all its services have been made: what follows from a switch may need
/// any of them. Whoever looks for a switch himself finds it earlier, see <see cref="TogglableFeatureRegistrationModel"/>.
/// </summary>
public sealed class TogglableFeatureLocalRegistrationModel(
    [Local] IReadOnlyList<ITogglableFeature> togglableFeatures, ITogglableFeatureRegistry registry, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        foreach (var feature in togglableFeatures)
        {
            registry.Register(feature);
            disposer.OnDisposal(() => registry.Unregister(feature));
        }
    }
}
