/*
 * Stores by name which features are unlocked, and offers the name as an enum value.
 */
using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class FeatureUnlockCollectionSavegame : CollectionSavegame<FeatureUnlockSavegame>;

public sealed class FeatureUnlockSavegame
{
    /// <summary>Only a newer game may know it.</summary>
    [JsonProperty("FeatureId")]
    public string FeatureName = "";

    public bool IsUnlocked;

    [JsonIgnore]
    public FeatureId FeatureId
    {
        // An unknown name reads as Unknown, but FeatureName keeps its text, so saving does not
        // lose it.
        get => Enum.TryParse(FeatureName, out FeatureId id) ? id : FeatureId.Unknown;
        init => FeatureName = value.ToString();
    }
}
