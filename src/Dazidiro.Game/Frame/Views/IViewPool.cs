using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

/// <summary>Views that come and go in numbers: what goes is kept and used again, the last one first.</summary>
public interface IViewPool<T>
{
    /// <summary>Active, and not in the tree yet.</summary>
    T Spawn();

    /// <exception cref="InvalidOperationException">It is in the pool already.</exception>
    void Despawn(T view);
    bool IsSpawned(T view);

    /// <summary>As often as you like.</summary>
    void DespawnIfSpawned(T view);
}

public static class ViewPoolExtensions
{
    /// <summary>Back into the pool with the scope.</summary>
    public static T Spawn<T>(this IViewPool<T> viewPool, IDisposer disposer)
    {
        var view = viewPool.Spawn();
        disposer.OnDisposal(() => viewPool.DespawnIfSpawned(view));
        return view;
    }

    public static T Spawn<T>(this IViewPool<T> viewPool, IDisposer disposer, UiNode parent)
    {
        var view = viewPool.Spawn(disposer);
        parent.Add((UiNode)(object)view!);
        return view;
    }
}
