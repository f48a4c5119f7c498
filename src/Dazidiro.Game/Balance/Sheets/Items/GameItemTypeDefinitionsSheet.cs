namespace Dazidiro.Balance;

/// <summary>What a kind of item is.</summary>
public sealed class GameItemTypeDefinitionsSheet : Sheet<GameItemTypeDefinitionsSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public int GameItemType;
        public bool IsConsumable, IsCurrency;
    }
}
