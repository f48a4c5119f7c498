namespace Dazidiro.Inventory;

/// <summary>Everything that the player has.</summary>
public interface IGameItemCollectionModel
{
    IEnumerable<IGameItemModel> All { get; }

    /// <summary>
    /// Always the same model for the same item, made when it is first asked for. The sub type
    /// <see cref="StageConstants.MainProgressionStageSubtype"/> means the stage that the player has reached.
    /// </summary>
    IGameItemModel this[GameItemType type, int subType] { get; }

    IEnumerable<IGameItemModel> OfType(GameItemType type);
    IEnumerable<IGameItemModel> OfTypes(IEnumerable<GameItemType> types);
    IEnumerable<T> OfType<T>();

    /// <summary>Items that come after the start, for those who follow all of a kind.</summary>
    IObservable<IGameItemModel> OnGameItemModelLazyCreated { get; }

    IObservable<GameItemId> OnGameItemRemoved { get; }

    /// <summary>Takes an item away with its record; whoever asks for it again gets a new one.</summary>
    bool TryRemoveGameItem(GameItemType type, int subType);
}
