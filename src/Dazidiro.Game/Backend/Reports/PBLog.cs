using System.Reactive.Subjects;

namespace Dazidiro.Backend;

/// <summary>Marks what the client of the service has to say.</summary>
public sealed class PBLog(ILogger logger)
{
    const string Mark = "[Pombrook] ";

    readonly Subject<(string Message, Exception Cause)> onCriticalLogged = new();

    public IObservable<(string Message, Exception Cause)> OnCriticalLogged => onCriticalLogged;

    public void Information(string message) => logger.Log(LogLevel.Information, Mark + message);
    public void Error(string message, Exception? exception = null) => logger.Log(LogLevel.Error, Mark + message, exception);

    /// <summary>The client cannot go on.</summary>
    public void Critical(string message, Exception cause)
    {
        onCriticalLogged.OnNext((message, cause));
        Error(message, cause);
    }
}
