using Newtonsoft.Json;

namespace Dazidiro.Savegames;

/// <summary>The missions of each stage.</summary>
public sealed class StageMissionCollectionSavegame : CollectionSavegame<MissionProgressCollectionSavegame>;

/// <summary>The missions that one stage shows now, and those that it is done with.</summary>
public sealed class MissionProgressCollectionSavegame : CollectionSavegame<MissionProgressSavegame>
{
    public StageId StageId;
    public List<int> CompletedMissions = [];
}

public sealed class MissionProgressSavegame
{
    public int MissionId;

    /// <summary>What the counted value was when the mission began; not a number until it has begun.</summary>
    public double StartingValue = double.NaN;

    public double AccumulatedValue;

    /// <summary>Only kept for the jobs of an event.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public bool IsDone;
}
