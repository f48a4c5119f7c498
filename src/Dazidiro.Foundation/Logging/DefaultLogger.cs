using System.Diagnostics;
using System.Globalization;

namespace Dazidiro.Foundation;

/// <summary>
/// The one logger of the game: to the console, with coloured keywords, and to every provider. Logging never fails, as it
/// would hide what was to be logged.
/// </summary>
public sealed class DefaultLogger(ILogProvider[] logProviders, LogConsole console) : ILogger, IColorizeLogsProvider
{
    bool useColorize = true;

    public void SetUseColorize(bool value) => useColorize = value;

    public void Log(LogLevel level, string message, Exception? e = null, object?[]? values = null, string? stackTrace = null)
    {
        message = Fill(message, values);
        switch (level)
        {
            case LogLevel.Trace:
                ForEachProvider(provider => provider.Trace(message));
                break;
            case LogLevel.Debug or LogLevel.Information:
                WriteInformation(message, e);
                break;
            case LogLevel.Warning:
                WriteWarning(message, e);
                break;
            case LogLevel.Error:
                WriteError(message, e);
                break;
            case LogLevel.Critical:
                WriteError("[FATAL] " + message, e);
                ForEachProvider(provider => provider.Critical(message, e));
                break;
            case LogLevel.None:
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(level), level, null);
        }
    }

    [Conditional("DEBUG")]
    void WriteInformation(string message, Exception? e)
    {
        console.Write(ConsoleText(message, e));
        ForEachProvider(provider => provider.Log(message));
    }

    [Conditional("DEBUG")]
    void WriteWarning(string message, Exception? e)
    {
        console.Write(ConsoleText(message, e));
        ForEachProvider(provider => provider.Warning(message, e));
    }

    void WriteError(string message, Exception? e)
    {
        console.Write(ConsoleText(message, e));
        ForEachProvider(provider => provider.Error(message, e));
    }

    string ConsoleText(string message, Exception? e)
    {
#if DEBUG
        var text = e is null ? message : message + Environment.NewLine + e;
#else
        var text = e is null ? message : $"{message}: {e.GetBaseException().Message}"; // the file has the rest
#endif
        return useColorize ? LogColorizer.Colorize(text) : text;
    }

    void ForEachProvider(Action<ILogProvider> write)
    {
        foreach (var provider in logProviders)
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
