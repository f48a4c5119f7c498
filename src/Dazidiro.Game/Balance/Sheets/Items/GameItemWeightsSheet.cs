namespace Dazidiro.Balance;

/// <summary>The order in which rewards are shown, lowest first.</summary>
public sealed class GameItemWeightsSheet : Sheet<GameItemWeightsSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public int GameItemType;
        public int Weight;
    }
}
