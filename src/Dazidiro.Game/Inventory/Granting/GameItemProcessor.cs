namespace Dazidiro.Inventory;

public interface IGameItemProcessor
{
    void Process(IEnumerable<IRewardItem> items);
}

/// <summary>Puts items into the inventory. What else they cause is up to those who watch their amounts.</summary>
public sealed class GameItemProcessor(IGameItemCollectionModel gameItemCollectionModel) : IGameItemProcessor
{
    public void Process(IEnumerable<IRewardItem> items)
    {
        foreach (var item in items) gameItemCollectionModel[item.GameItemType, item.SubType].AddAmount(item.Amount);
    }
}
