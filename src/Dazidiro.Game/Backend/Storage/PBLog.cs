namespace Dazidiro.Backend;

/// <summary>The log of the client. What it calls critical can also be heard.</summary>
public sealed class PBLog(ILogger logger)
{
    const string Prefix = "[Pombrook] ";

    public event Action<string, Exception?>? OnErrorLogged;
    public event Action<string, Exception?>? OnCriticalLogged;

    public void Error(string message, Exception? exception = null)
    {
        OnErrorLogged?.Invoke(message, exception);
        logger.Log(LogLevel.Error, Prefix + message, exception);
    }

    public void Critical(string message, Exception? exception = null)
    {
        OnCriticalLogged?.Invoke(message, exception);
        logger.Log(LogLevel.Critical, Prefix + message, exception);
    }
}
