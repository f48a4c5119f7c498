/*
 * Gives each item record of the savegame an object through which its amount can be observed. The
 * constructor wraps the records that are there, the indexer adds a missing one, and
 * TryRemoveGameItem takes one away. Type and sub type together are the key, and each of these
 * steps changes the savegame's list along with the list of objects.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Inventory;

public interface IGameItemCollectionPersistence
{
    IReadOnlyList<IGameItemPersistence> GameItems { get; }

    /// <summary>Looking an item up makes it part of the savegame.</summary>
    IGameItemPersistence this[GameItemType type, int subType] { get; }

    bool TryRemoveGameItem(GameItemType type, int subType);
}

public sealed class GameItemCollectionPersistence : IGameItemCollectionPersistence
{
    readonly GameItemCollectionSavegame savegame;
    readonly IFactory<GameItemSavegame, GameItemPersistence> factory;
    readonly List<IGameItemPersistence> gameItems = [];

    public GameItemCollectionPersistence(GameItemCollectionSavegame savegame, IFactory<GameItemSavegame, GameItemPersistence> factory, ILogger logger)
    {
        this.savegame = savegame;
        this.factory = factory;
        // RemoveAll serves as loop and filter in one: true throws the record out of the savegame.
        // It goes from front to back, so of two records with amounts 5 and 8 the 5 stays and the 8
        // is lost.
        savegame.GameItemSavegames.RemoveAll(record =>
        {
            // Such a record stays in the savegame but gets no object, so GameItems can be shorter
            // than the savegame's list.
            if (!record.GameItemType.IsStored()) return false; // a newer game may know it
            if (Find(record.GameItemType, record.SubType) is null)
            {
                gameItems.Add(factory.Create(record));
                return false;
            }
            logger.Error("GameItem {0} stands twice in the savegame, the first one counts", new GameItemId(record.GameItemType, record.SubType));
            return true;
        });
    }

    public IReadOnlyList<IGameItemPersistence> GameItems => gameItems;
    public IGameItemPersistence this[GameItemType type, int subType] => Find(type, subType) ?? Add(new() { GameItemType = type, SubType = subType });

    public bool TryRemoveGameItem(GameItemType type, int subType)
    {
        if (Find(type, subType) is not { } found) return false;
        gameItems.Remove(found);
        // The record is searched by its key because positions in the two lists can differ. It is
        // there, since each object was made from a record in that list.
        savegame.GameItemSavegames.Remove(savegame.GameItemSavegames.Find(record => record.GameItemType == type && record.SubType == subType)!);
        return true;
    }

    IGameItemPersistence? Find(GameItemType type, int subType) => gameItems.Find(item => item.GameItemType == type && item.SubType == subType);

    IGameItemPersistence Add(GameItemSavegame record)
    {
        savegame.GameItemSavegames.Add(record);
        gameItems.Add(factory.Create(record));
        return gameItems[^1];
    }
}
