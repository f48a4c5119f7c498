namespace Dazidiro.Balance;

/// <summary>The level at which each of the ten brackets begins; -1 for one that is not used.</summary>
public sealed class StationLevelBracketsSetupSheet : Sheet<StationLevelBracketsSetupSheet.Row>
{
    public class Row
    {
        [Key] public string StationType = "";
        [Key] public int StationId;
        public int[] Level_Bracket = [];
    }
}
