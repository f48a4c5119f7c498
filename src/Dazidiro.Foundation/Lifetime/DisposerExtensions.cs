/*
 * Registers disposables or plain actions with a scope or a collection. Each method returns its
 * receiver, so calls can be chained or used within an assignment.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

public static class DisposerExtensions
{
    /// <summary>
    /// Generic so that the caller gets back the concrete type, not just IDisposable.
    /// </summary>
    public static T AddTo<T>(this T disposable, IDisposer disposer) where T : IDisposable
    {
        disposer.Add(disposable);
        return disposable;
    }

    public static T AddTo<T>(this T disposable, ICollection<IDisposable> disposables) where T : IDisposable
    {
        disposables.Add(disposable);
        return disposable;
    }

    /// <summary>Runs the action once when the scope ends, or at once if it has ended.</summary>
    public static IDisposer OnDisposal(this IDisposer disposer, Action action)
    {
        disposer.Add(Disposable.Create(action));
        return disposer;
    }

    /// <summary>
    /// Runs when the entry is disposed; a plain list only stores it, so its owner must do that.
    /// </summary>
    public static ICollection<IDisposable> OnDisposal(this ICollection<IDisposable> disposables, Action action)
    {
        disposables.Add(Disposable.Create(action));
        return disposables;
    }
}
