namespace Dazidiro.Balance;

/// <summary>The card of each manager.</summary>
public sealed class ManagerGameItemsSheet : Sheet<ManagerGameItemsSheet.Row>
{
    public sealed class Row : GameItemsSheet.Row;
}
