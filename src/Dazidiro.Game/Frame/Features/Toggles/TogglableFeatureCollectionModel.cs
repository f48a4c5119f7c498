namespace Dazidiro.Frame;

public interface ITogglableFeatureCollectionModel
{
    /// <exception cref="KeyNotFoundException">The feature has no switch, or its level is not there.</exception>
    ITogglableFeature GetTogglableFeature(TogglableFeatureId feature);
}

/// <summary>For levels, whose features come and go.</summary>
public interface ITogglableFeatureRegistrar
{
    void RegisterTogglableFeature(ITogglableFeature feature);
    void UnregisterTogglableFeature(ITogglableFeature feature);
}

/// <summary>Finds the switch of a feature, wherever the feature lives.</summary>
public sealed class TogglableFeatureCollectionModel(IEnumerable<ITogglableFeature> togglableFeatures, ILogger logger)
    : ITogglableFeatureCollectionModel, ITogglableFeatureRegistrar
{
    readonly Dictionary<TogglableFeatureId, ITogglableFeature> togglableFeatures = togglableFeatures.ToDictionary(feature => feature.FeatureId);

    public ITogglableFeature GetTogglableFeature(TogglableFeatureId feature) => togglableFeatures[feature];

    public void RegisterTogglableFeature(ITogglableFeature feature)
    {
        if (!togglableFeatures.TryAdd(feature.FeatureId, feature))
            logger.Error("Trying to register feature with id {0} that is already registered.", feature.FeatureId);
    }

    public void UnregisterTogglableFeature(ITogglableFeature feature)
    {
        if (!togglableFeatures.Remove(feature.FeatureId))
            logger.Error("Trying to unregister feature with id {0} that is not registered.", feature.FeatureId);
    }
}
