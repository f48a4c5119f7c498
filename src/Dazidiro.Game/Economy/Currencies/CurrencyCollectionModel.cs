using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>The currencies among the items. It keeps none of them: an item that was removed must not live on here.</summary>
public sealed class CurrencyCollectionModel(IGameItemCollectionModel gameItems) : ICurrencyCollectionProvider
{
    public ICurrencyModel this[CurrencyType type, StageId stageId] => (ICurrencyModel)gameItems[type.ToGameItemType(), (int)stageId];
}
