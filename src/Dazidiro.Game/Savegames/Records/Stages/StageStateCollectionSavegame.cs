/*
 * Stores how each stage stands, with its idle cash, a time span and its truck assignments. The
 * nested records are made along with the stage, so a new one has no cash, no assignments and the
 * smallest time at both ends of its span.
 */
namespace Dazidiro.Savegames;

public sealed class StageStateCollectionSavegame : CollectionSavegame<StageStateSavegame>
{
    /// <summary>The stage in which the game starts.</summary>
    public StageId LastStageId;
}

public sealed class StageStateSavegame
{
    public StageId StageId;
    public bool IsUnlocked;
    public bool IsCompleted;
    public bool IsFirstVisit;
    public IdleCashSavegame IdleCashSavegame = new();
    public DurationSavegame SessionSavegame = new();
    public SuperTruckAssignmentCollectionSavegame SuperTruckAssignmentCollectionSavegame = new();
}

public sealed class IdleCashSavegame
{
    public double ActiveCashPerSecond;
    public double UnclaimedIdleCash;
    public double UnclaimedIdleSeconds;
}

public sealed class DurationSavegame
{
    public DateTime StartsAt;
    public DateTime EndsAt;
}

public sealed class SuperTruckAssignmentCollectionSavegame : CollectionSavegame<SuperTruckAssignmentSavegame>;

/// <summary>
/// Pairs a truck with a garage; the stage follows only from the list that holds the record.
/// </summary>
public sealed class SuperTruckAssignmentSavegame
{
    public int SuperTruckId;
    public int GarageId;
}
