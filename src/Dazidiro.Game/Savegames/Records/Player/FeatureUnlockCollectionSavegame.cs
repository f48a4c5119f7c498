namespace Dazidiro.Savegames;

public sealed class FeatureUnlockCollectionSavegame : CollectionSavegame<FeatureUnlockSavegame>;

public sealed class FeatureUnlockSavegame
{
    public FeatureId FeatureId;
    public bool IsUnlocked;
}
