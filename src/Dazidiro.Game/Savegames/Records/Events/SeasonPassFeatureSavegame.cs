/*
 * Stores the current season pass, those before it, and for each the tasks, levels and passes of
 * the player. Older files are converted while they are read: their single earlier season arrives
 * through a private setter and lands in the list.
 */
using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class SeasonPassFeatureSavegame
{
    /// <summary>
    /// Null when no season is stored as the current one.
    /// </summary>
    public SeasonPassSavegame? CurrentSeason;

    /// <summary>A clock that was wrong may have ended them too early.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public List<SeasonPassSavegame> EarlierSeasons = [];

    /// <summary>Older files know only one.</summary>
    [JsonProperty]
    SeasonPassSavegame? LastSeason
    {
        // Without a getter the property is read from a file but not written: an old LastSeason
        // becomes an entry of EarlierSeasons and is saved there from then on.
        set
        {
            if (value is not null) EarlierSeasons.Add(value);
        }
    }
}

public sealed class SeasonPassSavegame
{
    public SeasonPassMetaSavegame MetaSavegame = new();
    public EventFlagsSavegame FlagsSavegame = new();
    public SeasonPassTaskCollectionSavegame TaskCollectionSavegame = new();
    public SeasonPassProgressSavegame ProgressSavegame = new();

    /// <summary>Until the player has opened the panel of this season once.</summary>
    public bool FirstTimeEnterEvent = true;
}

public sealed class SeasonPassMetaSavegame : EventMetaSavegame
{
    public int SeasonPassId;
    public SeasonPassTheme Theme;
    public string PremiumOfferStoreId = "";
    public string UltimateOfferStoreId = "";
}

/// <summary>
/// The tasks are in the inherited Savegames list; the reset date is stored beside them and applies
/// to them all.
/// </summary>
public sealed class SeasonPassTaskCollectionSavegame : CollectionSavegame<SeasonPassTaskRequirementSavegame>
{
    public DateTime LastResetDateUtc;
}

public sealed class SeasonPassTaskRequirementSavegame
{
    public int Id;
    public double Current;
    public bool HasCollectedOnCurrentDay;
    /// <summary>
    /// True from the start, so a new task does not look as if the day before had been missed.
    /// </summary>
    public bool HasCollectedOnPreviousDay = true;
}

public sealed class SeasonPassProgressSavegame : CollectionSavegame<SeasonPassLevelSavegame>
{
    public double ProgressPoints;
    public bool HasPremiumPass;
    public bool HasUltimatePass;
}

public sealed class SeasonPassLevelSavegame
{
    public int Id;
    public bool HasClaimedFreeRewards;
    public bool HasClaimedPremiumRewards;
    public bool HasClaimedUltimateRewards;
}
