using Dazidiro.Engine.Composition;

namespace Dazidiro.Cheats;

/// <param name="Level">How serious it is.</param>
public readonly record struct LogLine(LogLevel Level, string Text);

/// <summary>The last lines of the log, for whoever has the console before him. As long as it is there, any build logs everything.</summary>
public sealed class DebugLog(DefaultLogger logger, IDisposer disposer) : ILogProvider, IInitializable
{
    const int KeptLines = 200;

    readonly Lock guard = new();
    readonly Queue<LogLine> lines = [];

    /// <summary>Grows with each line.</summary>
    public int Count { get; private set; }

    public void Initialize() => logger.Add(this).AddTo(disposer);

    /// <summary>The latest last.</summary>
    public LogLine[] Last(int count)
    {
        lock (guard) return [.. lines.TakeLast(count)];
    }

    void ILogProvider.Trace(string message) { }
    void ILogProvider.Log(string message) => Add(LogLevel.Information, message);
    void ILogProvider.Warning(string message, Exception? e) => Add(LogLevel.Warning, message);
    void ILogProvider.Error(string message, Exception? e) => Add(LogLevel.Error, message);
    void ILogProvider.Critical(string message, Exception? e) { }

    void Add(LogLevel level, string message)
    {
        lock (guard)
        {
            Count++;
            lines.Enqueue(new(level, message));
            if (lines.Count > KeptLines) lines.Dequeue();
        }
    }
}
