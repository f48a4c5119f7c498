namespace Dazidiro.Frame;

/// <summary>Hears of the features of a level as soon as the level stands, and again when it ends.</summary>
public interface ITogglableFeatureRegistry
{
    void Register(ITogglableFeature feature);
    void Unregister(ITogglableFeature feature);
}
