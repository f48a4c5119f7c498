/*
 * Gathers the formatted messages of errors and worse in a list for a test to read, and drops
 * milder entries.
 */
namespace Dazidiro.Tests;

/// <summary>Keeps what was logged, errors apart.</summary>
sealed class TestLogger : ILogger
{
    public List<string> Errors { get; } = [];

    public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace)
    {
        if (level >= LogLevel.Error) Errors.Add(values is null ? message : string.Format(null, message, values));
    }
}
