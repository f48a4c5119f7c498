namespace Dazidiro.Savegames;

/// <summary>
/// Keeps one record of the savegame and is its only writer: each field is seen from outside as a reactive property or
/// collection, and every change goes straight into the record. After its scope has ended nothing reaches the record.
/// </summary>
public abstract class AbstractPersistence(IDisposer disposer) : AbstractDisposableObject(disposer)
{
    /// <param name="defaultValue">What the field holds now: the setter gets it at once.</param>
    /// <param name="setter">Writes the field.</param>
    protected IReactiveProperty<T> CreateSyncedProperty<T>(T defaultValue, Action<T> setter) =>
        PersistenceUtils.CreateSyncedProperty(defaultValue, setter, Disposer);

    /// <inheritdoc cref="CreateSyncedProperty{T}(T, Action{T})"/>
    protected IReactiveProperty<T> CreateSyncedProperty<T>(T defaultValue, IDisposer disposer, Action<T> setter) =>
        PersistenceUtils.CreateSyncedProperty(defaultValue, setter, disposer);

    /// <summary>For a number that counts something. A stored one that cannot is taken as 0.</summary>
    /// <inheritdoc cref="CreateSyncedProperty{T}(T, Action{T})"/>
    protected IReactiveProperty<double> CreateSyncedAmount(double defaultValue, Action<double> setter) =>
        CreateSyncedProperty(defaultValue.IsAmount() ? defaultValue : 0, setter);

    /// <summary>For a list that only changes by adding, removing and clearing; its order is that of the additions.</summary>
    protected ReactiveCollection<T> CreateSyncedCollection<T>(IList<T> list) =>
        PersistenceUtils.CreateSyncedCollection(list, Disposer);
}
