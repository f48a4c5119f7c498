namespace Dazidiro.Balance;

/// <summary>The three rows of prizes of a season. An ultimate reward with id 0 or below is none.</summary>
public sealed class SeasonPassRewardsSheet : Sheet<SeasonPassRewardsSheet.Row>
{
    public sealed class Row
    {
        [Key] public int SeasonPassId, LevelId;
        public double RequiredPoints;
        public int FreeRewardId;
        public double FreeRewardAmount;
        public int PremiumRewardId;
        public double PremiumRewardAmount;
        public int UltimateRewardId1;
        public double UltimateRewardAmount1;
        public int UltimateRewardId2;
        public double UltimateRewardAmount2;
    }
}
