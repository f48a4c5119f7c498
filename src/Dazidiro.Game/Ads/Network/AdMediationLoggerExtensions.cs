using System.Diagnostics;

namespace Dazidiro.Ads;

/// <summary>Tells each step on the way to a commercial, in builds that define the switch. Debug builds do.</summary>
static class AdMediationLoggerExtensions
{
    const string Switch = "MAX_MEDIATION_VERBOSE_LOGGING", Prefix = "[Ad Mediation] ";

    [Conditional(Switch)]
    public static void Verbose_Debug(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Debug, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Info(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Information, Prefix + message, null, values);

    [Conditional(Switch)]
    public static void Verbose_Warning(this ILogger logger, string message, params object?[] values) =>
        logger.Log(LogLevel.Warning, Prefix + message, null, values);
}
