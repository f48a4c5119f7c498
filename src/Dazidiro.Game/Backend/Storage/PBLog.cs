namespace Dazidiro.Backend;

/// <summary>Marks what the client of the service has to say.</summary>
public sealed class PBLog(ILogger logger)
{
    public void Information(string message) => logger.Log(LogLevel.Information, "[Pombrook] " + message);
    public void Error(string message, Exception? exception = null) => logger.Log(LogLevel.Error, "[Pombrook] " + message, exception);
}
