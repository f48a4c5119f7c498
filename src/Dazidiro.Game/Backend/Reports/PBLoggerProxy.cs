namespace Dazidiro.Backend;

/// <summary>For what the game does with the service. The client itself has its <see cref="PBLog"/>.</summary>
public interface IPBLoggerProxy
{
    void Error(string message, Exception? exception = null);
}

public sealed class PBLoggerProxy(ILogger logger) : IPBLoggerProxy
{
    const string Mark = "[Pombrook-QZ] ";

    public void Error(string message, Exception? exception = null) => logger.Log(LogLevel.Error, Mark + message, exception);
}
