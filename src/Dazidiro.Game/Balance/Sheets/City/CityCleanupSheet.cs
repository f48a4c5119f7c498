namespace Dazidiro.Balance;

/// <summary>The blocks of the city, their income and rewards. Two archetypes do better there.</summary>
public sealed class CityCleanupSheet : Sheet<CityCleanupSheet.Row>
{
    public sealed class Row
    {
        [Key] public int StageId;
        public double IdleBolts;
        public string BonusArchetype1 = "", BonusArchetype2 = "";
        public double CleanupBolts; // super-truck currency
        public double CleanupJuice; // manager currency
        public int[] StageFreeRewardGameItemId = [];
        public double[] StageFreeRewardAmount = [];
        public int[] StageADRewardGameItemId = [];
        public double[] StageADRewardAmount = [];
    }
}
