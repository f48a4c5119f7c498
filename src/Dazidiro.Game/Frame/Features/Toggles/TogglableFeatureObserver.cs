using System.Reactive.Linq;

namespace Dazidiro.Frame;

/// <summary>For what outlives levels and depends on a switch in one of them, such as an offer.</summary>
public sealed class TogglableFeatureObserver : ITogglableFeatureRegistry
{
    readonly Dictionary<TogglableFeatureId, ReactiveProperty<ITogglableFeature?>> features = [];
    readonly IDisposer disposer;

    /// <param name="togglableFeatures">Those that are always there.</param>
    public TogglableFeatureObserver(IEnumerable<ITogglableFeature> togglableFeatures, IDisposer disposer)
    {
        this.disposer = disposer;
        foreach (var feature in togglableFeatures) Register(feature);
    }

    /// <summary>Whether the feature is on; null while it is not there.</summary>
    public IObservable<bool?> Observe(TogglableFeatureId feature) =>
        PlaceOf(feature).Select(found => found?.Enabled.Select(isEnabled => (bool?)isEnabled) ?? Observable.Return<bool?>(null)).Switch();

    public void Register(ITogglableFeature feature) => PlaceOf(feature.FeatureId).Value = feature;
    public void Unregister(ITogglableFeature feature) => PlaceOf(feature.FeatureId).Value = null;

    ReactiveProperty<ITogglableFeature?> PlaceOf(TogglableFeatureId id) =>
        features.TryGetValue(id, out var place) ? place : features[id] = new ReactiveProperty<ITogglableFeature?>().AddTo(disposer);
}
