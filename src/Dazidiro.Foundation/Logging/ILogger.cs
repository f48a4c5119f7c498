namespace Dazidiro.Foundation;

public enum LogLevel
{
    Trace = 0,
    Debug = 1,
    Information = 2,
    Warning = 3,
    Error = 4,
    Critical = 5,
    None = 6,
}

public interface ILogger
{
    /// <param name="message">A composite format string when values are given, else plain text.</param>
    void Log(LogLevel level, string message, Exception? e = null, object?[]? values = null, string? stackTrace = null);
}
