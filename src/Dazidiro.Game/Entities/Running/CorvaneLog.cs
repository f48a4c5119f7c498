namespace Dazidiro.Entities;

/// <summary>What the entity framework says for itself, so that it can be told from what the game says.</summary>
public sealed class CorvaneLog(ILogger logger)
{
    const string Prefix = "[Corvane] ";

    public void Log(string message) => logger.Log(LogLevel.Information, Prefix + message);
    public void Error(string message, Exception e) => logger.Error(Prefix + message, e);
}
