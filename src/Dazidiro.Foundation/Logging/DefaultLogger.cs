using System.Globalization;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// The one logger of the game: to the console, with coloured keywords, and to every provider. Logging never fails, as it
/// would hide what was to be logged.
/// </summary>
public sealed class DefaultLogger(ILogProvider[] logProviders, LogConsole console) : ILogger, IColorizeLogsProvider
{
#if DEBUG
    const bool IsMadeForDebugging = true;
#else
    const bool IsMadeForDebugging = false;
#endif

    ILogProvider[] providers = logProviders; // replaced as a whole, as other threads log, too
    bool useColorize = true, tellsAll = IsMadeForDebugging;

    public void SetUseColorize(bool value) => useColorize = value;

    /// <summary>A tool of the game's makers listens. From now on a released build logs as much as a debug build.</summary>
    public IDisposable Add(ILogProvider tool)
    {
        tellsAll = true;
        providers = [.. providers, tool];
        return Disposable.Create(() => providers = [.. providers.Where(provider => provider != tool)]);
    }

    public void Log(LogLevel level, string message, Exception? e = null, object?[]? values = null, string? stackTrace = null)
    {
        message = Fill(message, values);
        switch (level)
        {
            case LogLevel.Trace:
                ForEachProvider(provider => provider.Trace(message));
                break;
            case LogLevel.Debug or LogLevel.Information:
                if (tellsAll) Write(provider => provider.Log(message), message, e);
                break;
            case LogLevel.Warning:
                if (tellsAll) Write(provider => provider.Warning(message, e), message, e);
                break;
            case LogLevel.Error:
                Write(provider => provider.Error(message, e), message, e);
                break;
            case LogLevel.Critical:
                var fatal = "[FATAL] " + message;
                Write(provider => provider.Error(fatal, e), fatal, e);
                ForEachProvider(provider => provider.Critical(message, e));
                break;
            case LogLevel.None:
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(level), level, null);
        }
    }

    void Write(Action<ILogProvider> write, string message, Exception? e)
    {
        console.Write(ConsoleText(message, e));
        ForEachProvider(write);
    }

    string ConsoleText(string message, Exception? e)
    {
        var text = e is null ? message
            : IsMadeForDebugging ? message + Environment.NewLine + e
            : $"{message}: {e.GetBaseException().Message}"; // the file has the rest
        return useColorize ? LogColorizer.Colorize(text) : text;
    }

    void ForEachProvider(Action<ILogProvider> write)
    {
        foreach (var provider in providers)
        {
            try
            {
                write(provider);
            }
            catch (Exception e)
            {
                console.Write($"{provider.GetType().Name} failed to log: {e.Message}");
            }
        }
    }

    static string Fill(string message, object?[]? values)
    {
        if (values is null or []) return message;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, message, values);
        }
        catch (Exception)
        {
            return message;
        }
    }
}
