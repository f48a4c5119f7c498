/*
 * Ties reactive values to plain stored fields and lists through subscriptions that live as long as
 * the given disposer. For collections, adding, removing and clearing are carried over; replacing
 * or moving an item is not observed.
 */
namespace Dazidiro.Savegames;

/// <summary>Write-through properties and collections for objects that are no persistences themselves.</summary>
public static class PersistenceUtils
{
    /// <inheritdoc cref="AbstractPersistence.CreateSyncedProperty{T}(T, Action{T})"/>
    public static IReactiveProperty<T> CreateSyncedProperty<T>(T defaultValue, Action<T> setter, IDisposer disposer)
    {
        // Written before any change happens, so a value that the caller corrected, such as the 0
        // from CreateSyncedAmount, reaches the record at once.
        setter(defaultValue);
        return DisposerExtensionsUtil.GetReactivePersistence(defaultValue, setter, disposer);
    }

    /// <inheritdoc cref="AbstractPersistence.CreateSyncedCollection"/>
    public static ReactiveCollection<T> CreateSyncedCollection<T>(IList<T> list, IDisposer disposer)
    {
        var collection = new ReactiveCollection<T>(list).AddTo(disposer);
        collection.ObserveAdd().Subscribe(added => list.Add(added.Value)).AddTo(disposer);
        collection.ObserveRemove().Subscribe(removed => list.Remove(removed.Value)).AddTo(disposer);
        collection.ObserveReset().Subscribe(_ => list.Clear()).AddTo(disposer);
        return collection;
    }
}
