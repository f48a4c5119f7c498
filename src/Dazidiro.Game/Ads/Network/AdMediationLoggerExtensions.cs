/*
 * Log helpers for the ad code, a pair for each level, with and without an exception, that put one
 * prefix before the message. Conditional makes the compiler drop the whole call, arguments
 * included, where the calling code is built without the switch. An argument must therefore never
 * do work that the program needs. The last overload adds a stack trace behind the values and a
 * place for it on a new line: with two values in {0} and {1}, the trace lands in {2}.
 */
using System.Diagnostics;

namespace Dazidiro.Ads;

/// <summary>Tells each step on the way to a commercial, in builds that define the switch. Debug builds do.</summary>
static class AdMediationLoggerExtensions
{
    /// <summary>
    /// The prefix has no braces, so the numbered places in a message keep their meaning.
    /// </summary>
    const string Switch = "MAX_MEDIATION_VERBOSE_LOGGING", Prefix = "[Ad Mediation] ";

    [Conditional(Switch)]
    public static void Verbose_Trace(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Trace, Prefix + message, null, values);

    /// <summary>
    /// An exception right after the message selects this form and goes to the logger as the
    /// exception, not as the value for {0}. The pairs below work alike.
    /// </summary>
    [Conditional(Switch)]
    public static void Verbose_Trace(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Trace, Prefix + message, e, values);

    [Conditional(Switch)]
    public static void Verbose_Debug(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Debug, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Debug(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Debug, Prefix + message, e, values);

    [Conditional(Switch)]
    public static void Verbose_Info(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Information, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Info(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Information, Prefix + message, e, values);

    /// <summary>
    /// Serves the adapter's failed loads: ad unit, interval and error text fill {0}, {1} and {2}.
    /// The first value is a string, so the form with an exception is not chosen.
    /// </summary>
    [Conditional(Switch)]
    public static void Verbose_Warning(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Warning, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Warning(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Warning, Prefix + message, e, values);

    [Conditional(Switch)]
    public static void Verbose_Error(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Error, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Error(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Error, Prefix + message, e, values);

    /// <summary>
    /// Without values the array is empty, not null.
    /// </summary>
    [Conditional(Switch)]
    public static void Verbose_Critical(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Critical, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Critical(this ILogger logger, string message, Exception e, params object?[] values) =>
        logger.Log(LogLevel.Critical, Prefix + message, e, values);

    /// <param name="logger">Where it stands.</param>
    /// <param name="stackTrace">Who is to blame; it follows the message.</param>
    /// <param name="message">With places for the values.</param>
    /// <param name="values">In their order.</param>
    [Conditional(Switch)]
    public static void Verbose_Critical(this ILogger logger, StackTrace stackTrace, string message, params object?[] values) =>
        logger.Log(LogLevel.Critical, $"{Prefix}{message}\n{{{values.Length}}}", null, [.. values, stackTrace]);
}
