namespace Dazidiro.Balance;

/// <summary>What a junkyard pays for each group of missions. Id -1 or amount 0 is no reward.</summary>
public sealed class MissionMilestonesSheet : Sheet<MissionMilestonesSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId, MilestoneId;
        public int RewardId1;
        public double RewardAmount1;
        public int RewardId2;
        public double RewardAmount2;
        public int RewardId3;
        public double RewardAmount3;
    }
}
