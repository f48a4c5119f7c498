namespace Dazidiro.Balance;

/// <summary>What an event junkyard pays for the cash earned there.</summary>
public sealed class EventMilestonesSheet : Sheet<EventMilestonesSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId, MilestoneId;
        public double MilestoneRequirement;
        public int RewardId1;
        public double RewardAmount1;
        public int RewardId2;
        public double RewardAmount2;
        public int RewardId3;
        public double RewardAmount3;
    }
}
