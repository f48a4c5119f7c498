namespace Dazidiro.Balance;

/// <summary>The order in which kinds of rewards are shown, lowest first.</summary>
public interface IGameItemWeightsData
{
    int GetWeight(GameItemType gameItemType);
}

public sealed class GameItemWeightsImporter(ItemSheets sheets) : IGameItemWeightsData
{
    readonly Dictionary<GameItemType, int> weights = sheets.Weights.Rows.ToDictionary(row => (GameItemType)row.GameItemType, row => row.Weight);

    public int GetWeight(GameItemType gameItemType) => weights[gameItemType];
}
