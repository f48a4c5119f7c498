namespace Dazidiro.Balance;

/// <summary>The card of each super truck.</summary>
public sealed class TruckGameItemsSheet : Sheet<TruckGameItemsSheet.Row>
{
    public sealed class Row : GameItemsSheet.Row;
}
