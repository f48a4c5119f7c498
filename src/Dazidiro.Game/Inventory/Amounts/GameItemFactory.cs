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
        : gameItemType.IsStored() ? CreateDefaultGameItem(persistenceCollection[gameItemType, subType])
        : Enum.IsDefined(gameItemType) && !gameItemType.IsRandomCard() ? factory.Create<TransientGameItemModel>(gameItemType, subType)
        : throw new IncompleteEnumHandlerException<GameItemType>(gameItemType);

    /// <summary>Nothing but an amount that is kept.</summary>
    GameItemModel CreateDefaultGameItem(IGameItemPersistence persistence) => factory.Create<GameItemModel>(persistence);
}
