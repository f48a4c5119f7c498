using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Inventory;

public interface IGameItemFactory
{
    IGameItemModel CreateGameItem(GameItemType gameItemType, int subType);
}

public sealed class GameItemFactory(IGameItemCollectionPersistence persistenceCollection, CustomFactory factory) : IGameItemFactory
{
    public IGameItemModel CreateGameItem(GameItemType gameItemType, int subType) =>
        gameItemType.IsCurrency() || gameItemType is GameItemType.SkillPoint ? factory.Create<CurrencyModel>(persistenceCollection[gameItemType, subType])
        : gameItemType.IsStored() ? factory.Create<GameItemModel>(persistenceCollection[gameItemType, subType])
        : Enum.IsDefined(gameItemType) && !gameItemType.IsRandomCard() ? factory.Create<TransientGameItemModel>(gameItemType, subType)
        : throw new IncompleteEnumHandlerException<GameItemType>(gameItemType);
}
