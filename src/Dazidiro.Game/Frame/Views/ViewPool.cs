/*
 * Keeps unused views on a stack and creates a new one when the stack is empty. A view counts as
 * spawned when it is not on that stack; nothing else is recorded. Dispose destroys only what lies
 * unused.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

public sealed class ViewPool<TIView, TCView> : IViewPool<TIView>, IDisposable
    where TCView : UiNode, TIView
{
    readonly CustomFactory factory;
    readonly Stack<TCView> inactive = new();

    public ViewPool(CustomFactory factory, int initialSize)
    {
        this.factory = factory;
        while (inactive.Count < initialSize) inactive.Push(factory.Create<TCView>());
    }

    public TIView Spawn()
    {
        if (!inactive.TryPop(out var view)) view = factory.Create<TCView>();
        if (view is IPooledView pooled) pooled.ResetView();
        view.Active = true; // whoever had it before may have hidden it
        return view;
    }

    public void Despawn(TIView view)
    {
        if (!IsSpawned(view)) throw new InvalidOperationException($"Tried to return an item to pool {typeof(TCView).Name} twice");
        var node = (TCView)view!;
        // Told while it still hangs in the tree, before it leaves its parent.
        if (view is IDespawnedView despawned) despawned.DespawnView();
        node.Parent?.Children.Remove(node);
        inactive.Push(node);
    }

    public bool IsSpawned(TIView view) => !inactive.Contains((TCView)view!);

    public void DespawnIfSpawned(TIView view)
    {
        // A view may have been destroyed along with its parent; such a one must not be handed out
        // again.
        if (view is TCView { IsDestroyed: false } && IsSpawned(view)) Despawn(view);
    }

    public void Dispose()
    {
        while (inactive.TryPop(out var view)) view.Destroy();
    }
}
