namespace Dazidiro.Balance;

/// <summary>What turns up while the city gets cleaner. A treasure that needs junkyard -1 and milestone -1 is never found.</summary>
public sealed class CityCleanupTreasuresSheet : Sheet<CityCleanupTreasuresSheet.Row>
{
    public sealed class Row
    {
        [Key] public int TreasureId;
        public double RequiredCleanup;
        public int[] TreasureRewardGameItemId = [];
        public double[] TreasureRewardAmount = [];
        public int RequiredDazidiro, RequiredDazidiroMilestone;
    }
}
