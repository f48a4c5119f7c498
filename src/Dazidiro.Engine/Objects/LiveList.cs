namespace Dazidiro.Engine.Objects;

/// <summary>Things in the order in which they came to life. They may come and go while it runs; whoever comes waits for the next run.</summary>
sealed class LiveList<T> where T : class
{
    readonly List<T?> items = [];
    bool running, hasGaps;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index < 0) return;
        items[index] = null;
        hasGaps = true;
    }

    /// <summary>One that fails is reported; the others go on.</summary>
    public void Run(Action<T> call)
    {
        if (running) throw new InvalidOperationException("A frame cannot run inside itself");
        running = true;
        for (int i = 0, count = items.Count; i < count; i++)
            if (items[i] is { } item)
                Guard(item, call);
        running = false;
        if (!hasGaps) return;
        items.RemoveAll(static item => item is null);
        hasGaps = false;
    }

    public static void Guard(T item, Action<T> call)
    {
        try
        {
            call(item);
        }
        catch (Exception e)
        {
            MainThread.Report(e);
        }
    }
}
