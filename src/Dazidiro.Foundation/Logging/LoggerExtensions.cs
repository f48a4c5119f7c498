/*
 * Shorthands that pass a level, a format string and its values to ILogger.Log. Each level has one
 * overload without and one with an exception. Conditional removes a call from callers compiled
 * without DEBUG, along with the evaluation of its arguments, so these must have no side effects
 * the program relies on.
 */
using System.Diagnostics;

namespace Dazidiro.Foundation;

/// <summary>How everybody logs. The levels below error exist only in debug builds.</summary>
public static class LoggerExtensions
{
    [Conditional("DEBUG")]
    public static void Trace(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Trace, message, null, values);

    /// <summary>
    /// An exception given right after the message lands here, not among the values.
    /// </summary>
    [Conditional("DEBUG")]
    public static void Trace(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Trace, message, e, values);

    [Conditional("DEBUG")]
    public static void Debug(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Debug, message, null, values);

    [Conditional("DEBUG")]
    public static void Debug(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Debug, message, e, values);

    [Conditional("DEBUG")]
    public static void Info(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Information, message, null, values);

    [Conditional("DEBUG")]
    public static void Info(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Information, message, e, values);

    [Conditional("DEBUG")]
    public static void Warning(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Warning, message, null, values);

    [Conditional("DEBUG")]
    public static void Warning(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Warning, message, e, values);

    /// <summary>
    /// Without values the array is empty, and DefaultLogger then leaves the message unformatted, so
    /// braces in it stay as they are.
    /// </summary>
    public static void Error(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Error, message, null, values);

    /// <summary>
    /// Placeholders count from after the exception: in Error("{0} failed", e, name), {0} is the
    /// name.
    /// </summary>
    public static void Error(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Error, message, e, values);

    /// <summary>
    /// DefaultLogger first writes it as an error marked [FATAL], then hands the unmarked message to
    /// each provider's Critical.
    /// </summary>
    public static void Critical(this ILogger logger, string message, params object?[] values) => logger.Log(LogLevel.Critical, message, null, values);

    public static void Critical(this ILogger logger, string message, Exception e, params object?[] values) => logger.Log(LogLevel.Critical, message, e, values);
}
