namespace Dazidiro.Balance;

/// <summary>The heaps at the end of the blocks.</summary>
public sealed class CityCleanUpBattlesSheet : Sheet<CityCleanUpBattlesSheet.Row>
{
    public sealed class Row
    {
        [Key] public int StageId;
        public double TrashAmount, DangerBarSpeed, ConstantDangerBarSpeed, DangerBarDamage, RecommendedPower;
    }
}
