/*
 * Toolboxes add no columns to those inherited from GameItemsSheet.Row.
 */
namespace Dazidiro.Balance;

/// <summary>The toolboxes.</summary>
public sealed class GachaGameItemsSheet : Sheet<GachaGameItemsSheet.Row>
{
    public sealed class Row : GameItemsSheet.Row;
}
