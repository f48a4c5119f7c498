namespace Dazidiro.Savegames;

public sealed class MilestoneCollectionSavegame : CollectionSavegame<StageMilestoneSavegame>;

/// <summary>How far a stage is; -1 before its first milestone.</summary>
public sealed class StageMilestoneSavegame
{
    public StageId StageId;
    public int HighestCompletedMilestoneId = -1;
    public int HighestClaimedMilestoneId = -1;
}
