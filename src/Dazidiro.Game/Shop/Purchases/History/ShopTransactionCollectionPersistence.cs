/*
 * Keeps the savegame's transactions and a list of wrappers around them in step: the constructor
 * wraps what is stored, and Add appends to both.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

public interface IShopTransactionCollectionPersistence
{
    IReadOnlyList<IShopTransactionPersistence> All { get; }
    IShopTransactionPersistence Add(IShopTransactionCreationRequest request);
}

public sealed class ShopTransactionCollectionPersistence(ShopTransactionCollectionSavegame savegame, IRemoteShopSavegameFactory savegameFactory)
    : IShopTransactionCollectionPersistence
{
    readonly List<IShopTransactionPersistence> all = [.. savegame.Savegames.Select(record => new ShopTransactionPersistence(record))];

    public IReadOnlyList<IShopTransactionPersistence> All => all;

    public IShopTransactionPersistence Add(IShopTransactionCreationRequest request)
    {
        var record = savegameFactory.CreateShopTransactionSavegame(request);
        // The list and the wrapper share this one record, so later changes through the wrapper
        // reach the savegame. Duplicate ids are not checked here.
        savegame.Savegames.Add(record);
        all.Add(new ShopTransactionPersistence(record));
        return all[^1];
    }
}
