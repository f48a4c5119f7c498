namespace Dazidiro.Balance;

/// <summary>The slots of the lucky wheel and how their rewards grow with its level.</summary>
public sealed class RNGRewardsSheet : Sheet<RNGRewardsSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId, SlotId;
        public double RewardChances;
        public int RewardId1;
        public double RewardAmount1, RewardIncrease1;
        public int RewardId2;
        public double RewardAmount2, RewardIncrease2;
        public int RewardId3;
        public double RewardAmount3, RewardIncrease3;
    }
}
