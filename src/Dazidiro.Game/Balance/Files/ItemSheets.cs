namespace Dazidiro.Balance;

/// <summary>The sheets that say what items there are. They belong to no balance and never change.</summary>
public sealed record ItemSheets(
    GameItemsSheet GameItems, TruckGameItemsSheet TruckGameItems, ManagerGameItemsSheet ManagerGameItems, GachaGameItemsSheet GachaGameItems,
    GameItemTypeDefinitionsSheet Definitions, GameItemWeightsSheet Weights)
{
    /// <summary>In the order of the catalogue.</summary>
    public IEnumerable<GameItemsSheet.Row> All => [.. GameItems.Rows, .. TruckGameItems.Rows, .. ManagerGameItems.Rows, .. GachaGameItems.Rows];
}
