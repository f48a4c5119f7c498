using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Savegames;

public interface ISwappablePersistence<in T>
{
    IObservable<Unit> OnUpdated { get; }
    void SetSavegame(T savegame);
}

/// <summary>A model that can be pointed at another persistence while it runs.</summary>
public interface ISwappablePersistenceModel<in TPers>
{
    void SetPersistence(TPers persistence);
}

/// <summary>A persistence whose record can be exchanged while it runs.</summary>
public abstract class AbstractSwappablePersistence<T>(T savegame, IDisposer disposer) : AbstractPersistence(disposer), ISwappablePersistence<T>
{
    readonly Subject<Unit> onUpdated = new();
    T savegame = savegame;

    protected T Savegame => savegame;

    public virtual IObservable<Unit> OnUpdated => onUpdated;

    public virtual void SetSavegame(T savegame)
    {
        this.savegame = savegame;
        OnSavegameUpdated();
        onUpdated.OnNext(Unit.Default);
    }

    /// <summary>Binds the properties to the new record.</summary>
    protected abstract void OnSavegameUpdated();
}
