namespace Dazidiro.Balance;

/// <summary>All items but those of the three sheets below it in the catalogue. Ids are unique over the four sheets.</summary>
public sealed class GameItemsSheet : Sheet<GameItemsSheet.Row>
{
    public class Row
    {
        public int Id, GameItemType, SubType;
    }
}
