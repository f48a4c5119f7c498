namespace Dazidiro.Stats;

/// <summary>Disposing ends all listeners; the registry stays usable and makes new ones.</summary>
public interface IStatListenerRegistry : IDisposable
{
    /// <summary>The listener of this key. It ends with the engine's reset at a stage switch: ask again then.</summary>
    StatListener RegisterListener(StatId listenFor);
}

public sealed class StatListenerRegistry(StatRegistryCache cache, IStatRegistry statRegistry, ILogger logger) : IStatListenerRegistry
{
    public StatListener RegisterListener(StatId listenFor)
    {
        if (cache.FindListener(listenFor) is { } known) return known;
        var listener = new StatListener(listenFor, logger);
        cache.OnListenerRegister(listener, statRegistry);
        return listener;
    }

    public void Dispose()
    {
        foreach (var listener in cache.RemoveListeners()) listener.Dispose();
    }
}
