namespace Dazidiro.Foundation;

/// <summary>
/// The scope of one context. One failing item never keeps the others alive: it is logged, and the rest goes on.
/// May be used from any thread; an item that comes after the end is disposed at once.
/// </summary>
public sealed class Disposer(ILogger logger, DisposerType type, string optionalIdentifier = "") : IDisposer, IDisposable
{
    readonly Lock guard = new();
    List<IDisposable>? items = [];

    public void Add(IDisposable disposable)
    {
        ArgumentNullException.ThrowIfNull(disposable);
        lock (guard)
        {
            if (items is not null)
            {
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
                logger.Error("Scope {0} {1}: {2} failed to end", e, type, optionalIdentifier, item.GetType().Name);
            }
        }
    }
}
