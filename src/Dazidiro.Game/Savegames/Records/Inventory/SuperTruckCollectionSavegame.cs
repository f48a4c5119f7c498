namespace Dazidiro.Savegames;

public sealed class SuperTruckCollectionSavegame : CollectionSavegame<SuperTruckSavegame>;

public sealed class SuperTruckSavegame
{
    public int Id;
    public int Level;
    public int Rank;
    public bool IsUnlocked;
    public bool CanBeCollected;
    public int Copies;
    public bool DebutPerformed;

    /// <summary>Not used any more: each stage keeps its own assignments.</summary>
    public int AssignedStationId = -1;
}
