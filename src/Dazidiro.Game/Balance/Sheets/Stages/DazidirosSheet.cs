namespace Dazidiro.Balance;

/// <summary>The junkyards.</summary>
public sealed class DazidirosSheet : Sheet<DazidirosSheet.Row>
{
    public sealed class Row
    {
        [Key] public int Dazidiro;
        public int CostTiers; // levels for each step of the upgrade price
        public double CostTierUp; // 0.2 is +20 % for each step
        public int MissionNum, MissionMilestone, StartingTrucks;
        public double StartCash;
        public int RewardGameItemId;
        public double RewardAmount, MinimumProfitBoost, RecommendedProfitBoost;
    }
}
