using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Ends what was added, in the order in which it was added. One item that fails is reported and never keeps the others
/// alive. May be used from any thread; what is added after the end is disposed at once. Items that say that they have
/// ended are let go now and then, so a scope may live long and be added to often.
/// </summary>
public class DisposalScope : IDisposer, ICancelable
{
    readonly Lock guard = new();
    List<IDisposable>? items = [];
    int nextSweep = 64;

    public bool IsDisposed => Volatile.Read(ref items) is null;

    /// <summary>What it will end.</summary>
    public int Count
    {
        get
        {
            lock (guard) return items?.Count ?? 0;
        }
    }

    public void Add(IDisposable disposable)
    {
        ArgumentNullException.ThrowIfNull(disposable);
        lock (guard)
        {
            if (items is not null)
            {
                if (items.Count == nextSweep)
                {
                    items.RemoveAll(static item => item is ICancelable { IsDisposed: true });
                    nextSweep = Math.Max(nextSweep, items.Count * 2);
                }
                items.Add(disposable);
                return;
            }
        }
        disposable.Dispose();
    }

    public void Dispose()
    {
        List<IDisposable>? ending;
        lock (guard)
        {
            ending = items;
            items = null;
        }
        foreach (var item in ending ?? [])
        {
            try
            {
                item.Dispose();
            }
            catch (Exception e)
            {
                Report(item, e);
            }
        }
        GC.SuppressFinalize(this);
    }

    protected virtual void Report(IDisposable item, Exception e) => MainThread.Report(e);
}
