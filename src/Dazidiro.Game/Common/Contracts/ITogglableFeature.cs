namespace Dazidiro.Common;

/// <summary>
/// A service that can be switched off while the game runs. Bound in the game context or in a level's, it is found by
/// its id; the switch is its own and is not saved.
/// </summary>
public interface ITogglableFeature
{
    TogglableFeatureId FeatureId { get; }
    IReadOnlyReactiveProperty<bool> Enabled { get; }
    void SetIsEnabled(bool value);
}
