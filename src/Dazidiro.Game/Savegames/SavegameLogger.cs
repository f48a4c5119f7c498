namespace Dazidiro.Savegames;

public interface ISavegameLogger
{
    void Error(string message, params object?[] values);
    void Error(string message, Exception exception, params object?[] values);
}

/// <summary>Marks what the savegames have to say. Any thread may call it. No document goes into the log.</summary>
public sealed class SavegameLogger(ILogger logger) : ISavegameLogger
{
    const string Category = "[Savegame] ";

    public void Error(string message, params object?[] values) => logger.Error(Category + message, values);
    public void Error(string message, Exception exception, params object?[] values) => logger.Error(Category + message, exception, values);
}
