namespace Dazidiro.Savegames;

public sealed class SuperTruckCollectionSavegame : CollectionSavegame<SuperTruckSavegame>;

public sealed class SuperTruckSavegame : ManagerSavegame
{
    /// <summary>Not used any more: each stage keeps its own assignments.</summary>
    public int AssignedStationId = -1;
}
