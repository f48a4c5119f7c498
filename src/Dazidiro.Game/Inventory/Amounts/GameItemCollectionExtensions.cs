using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Inventory;

public static class GameItemCollectionExtensions
{
    /// <summary>For those who outlive an item: once it was taken away, the one that comes in its place counts.</summary>
    public static IObservable<double> ObserveAmount(this IGameItemCollectionModel gameItems, GameItemType type, int subType) =>
        gameItems.OnGameItemRemoved.Where(removed => removed == new GameItemId(type, subType)).Select(_ => Unit.Default).StartWith(Unit.Default)
            .Select(_ => gameItems[type, subType].Amount).Switch();
}
