/*
 * Prefixes messages with a mark and hands them to the logger, while errors and critical failures
 * also go to subscribers through two separate streams.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Backend;

/// <summary>Marks what the client of the service has to say.</summary>
public sealed class PBLog(ILogger logger)
{
    const string Mark = "[Pombrook] ";

    readonly Subject<(string Message, Exception? Cause)> onErrorLogged = new();
    readonly Subject<(string Message, Exception Cause)> onCriticalLogged = new();

    public IObservable<(string Message, Exception? Cause)> OnErrorLogged => onErrorLogged;
    public IObservable<(string Message, Exception Cause)> OnCriticalLogged => onCriticalLogged;

    public void Information(string message) => logger.Log(LogLevel.Information, Mark + message);

    public void Error(string message, Exception? exception = null)
    {
        // Subscribers run first, within this call, and get the text without the mark; if one
        // throws, nothing is written.
        onErrorLogged.OnNext((message, exception));
        Write(message, exception);
    }

    /// <summary>The client cannot go on.</summary>
    public void Critical(string message, Exception cause)
    {
        onCriticalLogged.OnNext((message, cause));
        Write(message, cause);
    }

    /// <summary>
    /// Critical failures are written at Error level too, so only their stream tells them apart.
    /// </summary>
    void Write(string message, Exception? exception) => logger.Log(LogLevel.Error, Mark + message, exception);
}
