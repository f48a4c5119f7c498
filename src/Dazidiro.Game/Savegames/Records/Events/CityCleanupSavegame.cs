using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class CityCleanupSavegame
{
    /// <summary>The city block, counted from 0.</summary>
    public int CurrentStageId;

    public double CleanupProgress;
    public List<int> AssignedTruckIds = [];

    /// <summary>Not used any more: the idle bolts have a section of their own.</summary>
    public DateTime LastIdleBoltCollectionTime;

    public int CurrentTreasureId;
    public bool HasReceivedTreasure;
    public CityCleanupPatrolFuelButtonSavegame FuelButton = new();

    /// <summary>The heap is gone; its prize waits.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public bool HasWonBattle;
}

public sealed class CityCleanupPatrolFuelButtonSavegame
{
    public DateTime FreeFuelCollectionTime;
    public bool AdFuelCollected;
}
