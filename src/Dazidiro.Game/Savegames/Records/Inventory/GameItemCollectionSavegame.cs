namespace Dazidiro.Savegames;

public sealed class GameItemCollectionSavegame
{
    public List<GameItemSavegame> GameItemSavegames = [];
}

/// <summary>How much the player has of one kind and sub type; what belongs to a stage has its id as sub type.</summary>
public sealed class GameItemSavegame
{
    public GameItemType GameItemType;
    public int SubType;
    public double Amount;
}
