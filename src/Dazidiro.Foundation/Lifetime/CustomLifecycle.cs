/*
 * Keeps the current batch of disposables in a DisposalScope inside a SerialDisposable. Add makes
 * the scope when it is first needed, Reset ends it, and the end of the parent ends the holder for
 * good.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

public sealed class CustomLifecycle : ICustomLifecycle
{
    readonly SerialDisposable generation = new();
    IDisposer? parent;

    CustomLifecycle() { }

    public static ICustomLifecycle Create() => new CustomLifecycle();

    public static ICustomLifecycle Create(IDisposer? parent)
    {
        var lifecycle = new CustomLifecycle();
        if (parent is null) return lifecycle;
        lifecycle.SetParentDisposer(parent);
        // The parent is set before wrapping, so callers may get a tracking decorator instead of
        // this object.
        return CustomLifecycleDebug.Replace(lifecycle, parent);
    }

    public void SetParentDisposer(IDisposer parent)
    {
        if (this.parent is not null) throw new InvalidOperationException("Parent already set on CustomLifecycle");
        this.parent = parent;
        parent.Add(generation);
    }

    public void Add(IDisposable disposable)
    {
        // After the parent's end there is no later reset to wait for.
        if (generation.IsDisposed)
        {
            disposable.Dispose();
            return;
        }
        if (generation.Disposable is not DisposalScope scope) generation.Disposable = scope = new DisposalScope();
        scope.Add(disposable);
    }

    /// <summary>
    /// SerialDisposable disposes what it held when it is given null; the next Add finds no scope
    /// and starts a new one.
    /// </summary>
    public void Reset() => generation.Disposable = null;
}
