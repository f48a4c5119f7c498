namespace Dazidiro.Savegames;

public abstract class AbstractStationSavegame(int id)
{
    public readonly int Id = id;

    /// <summary>0 while the station is locked.</summary>
    public int Level;

    /// <summary>The level that opens places for workers; 0 while the station is locked.</summary>
    public int FrictionLevel;

    public bool IsUnlocked;
    public int AssignedWorkers;
    public bool HasAutoAssignedWorkerOnUnlock;
}

public sealed class PickUpStationSavegame(int id) : AbstractStationSavegame(id);

public sealed class DropOffStationSavegame(int id) : AbstractStationSavegame(id);

public sealed class MaintenanceStationSavegame(int id) : AbstractStationSavegame(id);

public sealed class GarageStationSavegame(int id) : AbstractStationSavegame(id);

public sealed class RecycleStationSavegame(int id) : AbstractStationSavegame(id)
{
    /// <summary>What the station makes; nothing until it is chosen.</summary>
    public string? ItemName;
}
