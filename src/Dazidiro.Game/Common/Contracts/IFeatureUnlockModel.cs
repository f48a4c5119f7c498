namespace Dazidiro.Common;

public interface IUnlockProvider
{
    IReadOnlyReactiveProperty<bool> IsUnlocked { get; }
}

/// <summary>Whether the player has a part of the game yet. It is saved.</summary>
public interface IFeatureUnlockModel : IUnlockProvider
{
    void SetIsUnlocked(bool value);
    void Unlock();
}

public interface IFeatureUnlockCollectionModel
{
    /// <summary>Always the same model for the same feature.</summary>
    IFeatureUnlockModel this[FeatureId id] { get; }
}
