/*
 * Chooses the model class for an item. Currencies and other saved kinds get a model over their
 * record, all others one without a record. The lookup in persistenceCollection creates a missing
 * record, so it stands only in the branches that save.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Inventory;

public interface IGameItemFactory
{
    IGameItemModel CreateGameItem(GameItemType gameItemType, int subType);
}

public sealed class GameItemFactory(IGameItemData catalogue, IGameItemCollectionPersistence persistenceCollection, CustomFactory factory)
    : IGameItemFactory
{
    /// <summary>
    /// The order counts: a currency must be caught before IsStored is asked, or it could become a
    /// plain GameItemModel. Random cards and undefined values throw before any record is made.
    /// </summary>
    public IGameItemModel CreateGameItem(GameItemType gameItemType, int subType) =>
        !Enum.IsDefined(gameItemType) || gameItemType.IsRandomCard() ? throw new IncompleteEnumHandlerException<GameItemType>(gameItemType)
        : catalogue.IsCurrency(gameItemType) ? factory.Create<CurrencyModel>(persistenceCollection[gameItemType, subType])
        : gameItemType.IsStored() ? CreateDefaultGameItem(persistenceCollection[gameItemType, subType])
        : factory.Create<TransientGameItemModel>(gameItemType, subType);

    /// <summary>Nothing but an amount that is kept.</summary>
    GameItemModel CreateDefaultGameItem(IGameItemPersistence persistence) => factory.Create<GameItemModel>(persistence);
}
