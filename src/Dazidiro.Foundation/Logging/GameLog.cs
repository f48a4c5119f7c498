namespace Dazidiro.Foundation;

/// <summary>
/// The log of the running game for code that no context makes, such as what a library calls. Everybody else asks for an
/// <see cref="ILogger"/>.
/// </summary>
public static class GameLog
{
    /// <summary>Before and after a game there is none, and messages go to the terminal.</summary>
    internal static ILogger? Logger { get; set; }

    public static void Log(string message) => Write(LogLevel.Information, message);
    public static void Warn(string message) => Write(LogLevel.Warning, message);
    public static void Error(string message) => Write(LogLevel.Error, message);
    public static void Error(string message, Exception e) => Write(LogLevel.Error, message, e);

    static void Write(LogLevel level, string message, Exception? e = null)
    {
        if (Logger is { } logger) logger.Log(level, message, e);
        else LogConsole.Standard.Write(e is null ? message : $"{message}\n{e.Message}");
    }
}
