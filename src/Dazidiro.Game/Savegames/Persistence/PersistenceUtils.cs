using System.Reactive.Disposables;

namespace Dazidiro.Savegames;

/// <summary>Write-through properties and collections for objects that are no persistences themselves.</summary>
public static class PersistenceUtils
{
    /// <inheritdoc cref="AbstractPersistence.CreateSyncedProperty{T}(T, Action{T})"/>
    public static IReactiveProperty<T> CreateSyncedProperty<T>(T defaultValue, Action<T> setter, IDisposer disposer) =>
        CreateSyncedProperty(defaultValue, setter, new CompositeDisposable().AddTo(disposer));

    /// <inheritdoc cref="AbstractPersistence.CreateSyncedCollection"/>
    public static ReactiveCollection<T> CreateSyncedCollection<T>(IList<T> list, IDisposer disposer) =>
        CreateSyncedCollection(list, new CompositeDisposable().AddTo(disposer));

    internal static IReactiveProperty<T> CreateSyncedProperty<T>(T defaultValue, Action<T> setter, CompositeDisposable disposer)
    {
        var property = new ReactiveProperty<T>(defaultValue);
        property.Subscribe(setter).AddTo(disposer);
        return property;
    }

    internal static ReactiveCollection<T> CreateSyncedCollection<T>(IList<T> list, CompositeDisposable disposer)
    {
        var collection = new ReactiveCollection<T>(list).AddTo(disposer);
        collection.ObserveAdd().Subscribe(added => list.Add(added.Value)).AddTo(disposer);
        collection.ObserveRemove().Subscribe(removed => list.Remove(removed.Value)).AddTo(disposer);
        collection.ObserveReset().Subscribe(_ => list.Clear()).AddTo(disposer);
        return collection;
    }
}
