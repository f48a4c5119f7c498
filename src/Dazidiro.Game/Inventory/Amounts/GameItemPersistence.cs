/*
 * Wraps one savegame record, so that its amount can be observed and changed while type and sub
 * type are only read from it.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Inventory;

public interface IGameItemPersistence
{
    GameItemType GameItemType { get; }
    int SubType { get; }
    IReactiveProperty<double> Amount { get; }
}

public sealed class GameItemPersistence : AbstractPersistence, IGameItemPersistence
{
    readonly GameItemSavegame savegame;

    public GameItemPersistence(GameItemSavegame savegame, IDisposer disposer) : base(disposer)
    {
        this.savegame = savegame;
        // Starts with the saved amount, and the callback copies a new one into the record, so a
        // model only has to set Amount.
        Amount = CreateSyncedProperty(savegame.Amount, value => savegame.Amount = value);
    }

    public GameItemType GameItemType => savegame.GameItemType;
    public int SubType => savegame.SubType;
    public IReactiveProperty<double> Amount { get; }
}
