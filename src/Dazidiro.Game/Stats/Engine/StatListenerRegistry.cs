using System.Runtime.CompilerServices;

namespace Dazidiro.Stats;

/// <summary>Disposing ends the listeners that are shared; the registry stays usable and makes new ones.</summary>
public interface IStatListenerRegistry : IDisposable
{
    /// <summary>The listener of this key. It ends with the engine's reset at a stage switch: ask again then.</summary>
    StatListener RegisterListener(StatId listenFor, [CallerFilePath] string callerPath = "", [CallerLineNumber] int callerLine = 0);

    /// <summary>A listener for the caller alone, who ends it. It follows the stat from stage to stage.</summary>
    StatListener RegisterOneTimeUseListener(StatId listenFor, [CallerFilePath] string callerPath = "", [CallerLineNumber] int callerLine = 0);
}

public sealed class StatListenerRegistry(StatRegistryCache cache, IStatRegistry statRegistry, ILogger logger) : IStatListenerRegistry
{
    readonly Dictionary<StatId, StatListener> listeners = [];

    public StatListener RegisterListener(StatId listenFor, string callerPath, int callerLine)
    {
        var listener = listeners.GetOrAdd(listenFor, Register);
        listener.Callers.Add(GetCallerLocation(callerPath, callerLine));
        return listener;
    }

    public StatListener RegisterOneTimeUseListener(StatId listenFor, string callerPath, int callerLine)
    {
        var listener = Register(listenFor);
        listener.Callers.Add(GetCallerLocation(callerPath, callerLine));
        return listener;
    }

    public void Dispose()
    {
        var ended = listeners.Values.ToArray();
        listeners.Clear();
        foreach (var listener in ended) listener.Dispose();
    }

    StatListener Register(StatId listenFor)
    {
        var listener = new StatListener(listenFor, logger);
        listener.Value.Subscribe(_ => { }, () => cache.OnListenerUnregister(listener));
        cache.OnListenerRegister(listener, statRegistry);
        return listener;
    }

    static string GetCallerLocation(string path, int line) => $"{Path.GetFileName(path)}:{line}";
}
