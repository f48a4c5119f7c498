using System.Reactive.Subjects;
using Dazidiro.Economy;

namespace Dazidiro.Inventory;

public sealed class GameItemCollectionModel : IGameItemCollectionModel
{
    readonly Dictionary<(GameItemType, int), IGameItemModel> gameItems = [];
    readonly List<IGameItemModel> inOrder;
    readonly IGameItemCollectionPersistence persistence;
    readonly IGameItemFactory gameItemFactory;
    readonly IStageStateCollectionPersistence stages;
    readonly Subject<IGameItemModel> onGameItemModelLazyCreated;
    readonly Subject<(GameItemType, int)> onGameItemRemoved;

    public GameItemCollectionModel(
        IGameItemCollectionPersistence persistence, IGameItemFactory gameItemFactory, IStageStateCollectionPersistence stages, IDisposer disposer)
    {
        this.persistence = persistence;
        this.gameItemFactory = gameItemFactory;
        this.stages = stages;
        onGameItemModelLazyCreated = new Subject<IGameItemModel>().AddTo(disposer);
        onGameItemRemoved = new Subject<(GameItemType, int)>().AddTo(disposer);
        inOrder = [.. persistence.GameItems.Select(item => gameItemFactory.CreateGameItem(item.GameItemType, item.SubType))];
        foreach (var item in inOrder) gameItems.Add((item.GameItemType, item.SubType), item);
    }

    public IEnumerable<IGameItemModel> All => inOrder;
    public IObservable<IGameItemModel> OnGameItemModelLazyCreated => onGameItemModelLazyCreated;
    public IObservable<(GameItemType Type, int SubType)> OnGameItemRemoved => onGameItemRemoved;

    public IGameItemModel this[GameItemType type, int subType]
    {
        get
        {
            subType = Decode(type, subType);
            return gameItems.TryGetValue((type, subType), out var item) ? item : CreateLazyGameItemModel(type, subType);
        }
    }

    public IEnumerable<IGameItemModel> OfType(GameItemType type) => [.. inOrder.Where(item => item.GameItemType == type)];
    public IEnumerable<IGameItemModel> OfTypes(IEnumerable<GameItemType> types) => inOrder.Where(item => types.Contains(item.GameItemType));
    public IEnumerable<T> OfType<T>() => inOrder.OfType<T>();

    public bool TryRemoveGameItem(GameItemType type, int subType)
    {
        if (!gameItems.Remove((type, subType), out var item)) return false;
        inOrder.Remove(item);
        persistence.TryRemoveGameItem(type, subType);
        onGameItemRemoved.OnNext((type, subType));
        return true;
    }

    IGameItemModel CreateLazyGameItemModel(GameItemType type, int subType)
    {
        var item = gameItemFactory.CreateGameItem(type, subType);
        inOrder.Add(item);
        gameItems.Add((type, subType), item);
        onGameItemModelLazyCreated.OnNext(item);
        return item;
    }

    int Decode(GameItemType type, int subType) =>
        type == GameItemType.PremiumCurrency ? StageConstants.SharedStageSubtype // there is only one of it, whatever a reward says
        : subType == StageConstants.MainProgressionStageSubtype ? (int)stages.LastStageId.Value
        : subType;
}
