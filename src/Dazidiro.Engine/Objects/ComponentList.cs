namespace Dazidiro.Engine.Objects;

/// <summary>Components in the order in which they came to life. They may come and go while it runs; who comes waits for the next run.</summary>
sealed class ComponentList
{
    readonly List<Component?> items = [];
    bool running, hasGaps;

    public void Add(Component component) => items.Add(component);

    public void Remove(Component component)
    {
        var index = items.IndexOf(component);
        if (index < 0) return;
        items[index] = null;
        hasGaps = true;
    }

    public void Run(Action<Component> call)
    {
        if (running) throw new InvalidOperationException("A frame cannot run inside itself");
        running = true;
        for (int i = 0, count = items.Count; i < count; i++)
            if (items[i] is { } component)
                Scene.Guard(component, call);
        running = false;
        if (!hasGaps) return;
        items.RemoveAll(static item => item is null);
        hasGaps = false;
    }
}
