/*
 * Keeps one model for each item, in a dictionary for lookup and in a list for the order in which
 * they were made; both must hold the same models. The constructor makes models for what the
 * savegame holds, the indexer makes others when they are first asked for. Since the factory looks
 * up a record for kinds that are saved, merely reading such an item can add it to the savegame.
 */
using System.Reactive.Subjects;
using Dazidiro.Economy;

namespace Dazidiro.Inventory;

public sealed class GameItemCollectionModel : IGameItemCollectionModel
{
    readonly Dictionary<GameItemId, IGameItemModel> gameItems = [];
    readonly List<IGameItemModel> inOrder;
    readonly IGameItemCollectionPersistence persistence;
    readonly IGameItemFactory gameItemFactory;
    readonly IStageStateCollectionPersistence stages;
    readonly Subject<IGameItemModel> onGameItemModelLazyCreated;
    readonly Subject<GameItemId> onGameItemRemoved;

    public GameItemCollectionModel(
        IGameItemCollectionPersistence persistence, IGameItemFactory gameItemFactory, IStageStateCollectionPersistence stages, IDisposer disposer)
    {
        this.persistence = persistence;
        this.gameItemFactory = gameItemFactory;
        this.stages = stages;
        onGameItemModelLazyCreated = new Subject<IGameItemModel>().AddTo(disposer);
        onGameItemRemoved = new Subject<GameItemId>().AddTo(disposer);
        // Each of these items has its record already, so the factory's lookup adds none. A new
        // record would change the list while it is being enumerated.
        inOrder = [.. persistence.GameItems.Select(item => gameItemFactory.CreateGameItem(item.GameItemType, item.SubType))];
        foreach (var item in inOrder) gameItems.Add(new(item.GameItemType, item.SubType), item);
    }

    public IEnumerable<IGameItemModel> All => inOrder;
    public IObservable<IGameItemModel> OnGameItemModelLazyCreated => onGameItemModelLazyCreated;
    public IObservable<GameItemId> OnGameItemRemoved => onGameItemRemoved;

    public IGameItemModel this[GameItemType type, int subType]
    {
        get
        {
            var id = Decode(new(type, subType));
            return gameItems.TryGetValue(id, out var item) ? item : CreateLazyGameItemModel(id);
        }
    }

    /// <summary>
    /// This is a copy, so a caller may create or remove items while going through it. The two
    /// methods below read the living list, where such a change makes the enumeration throw.
    /// </summary>
    public IEnumerable<IGameItemModel> OfType(GameItemType type) => [.. inOrder.Where(item => item.GameItemType == type)];
    public IEnumerable<IGameItemModel> OfTypes(IEnumerable<GameItemType> types) => inOrder.Where(item => types.Contains(item.GameItemType));
    public IEnumerable<T> OfType<T>() => inOrder.OfType<T>();

    public bool TryRemoveGameItem(GameItemType type, int subType)
    {
        // The sub type is taken as it stands, without Decode: a caller must name the stage itself
        // and not the one that means the current stage.
        if (!gameItems.Remove(new(type, subType), out var item)) return false;
        inOrder.Remove(item);
        persistence.TryRemoveGameItem(type, subType);
        // Told last, when model and record are both gone. ObserveAmount reacts by asking the
        // indexer again and must get a new model, not the removed one.
        onGameItemRemoved.OnNext(new(type, subType));
        return true;
    }

    IGameItemModel CreateLazyGameItemModel(GameItemId id)
    {
        var item = gameItemFactory.CreateGameItem(id.Type, id.Key1);
        inOrder.Add(item);
        gameItems.Add(id, item);
        // The item is registered before anybody hears of it, so a listener that asks for it gets
        // this model and does not cause a second one.
        onGameItemModelLazyCreated.OnNext(item);
        return item;
    }

    GameItemId Decode(GameItemId id)
    {
        var owned = new CashItemId(id);
        // With stage 4 as the last one, the main progression sub type becomes stage 4, so both
        // ways of asking lead to the same model. This is settled at the moment of the call: a
        // model fetched earlier stays with its old stage when the player moves on.
        var stage = id.Type == GameItemType.PremiumCurrency ? StageConstants.SharedStageSubtype // there is only one of it, whatever a reward says
            : owned.CashStageId == StageConstants.MainProgressionStageSubtype ? (int)stages.LastStageId.Value
            : owned.CashStageId;
        return (owned with { CashStageId = stage }).ToGameItemId();
    }
}
