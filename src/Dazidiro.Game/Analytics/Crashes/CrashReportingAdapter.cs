namespace Dazidiro.Analytics;

/// <summary>Gives errors of the log to the kit in the form in which reports can be told apart: each with a stack trace.</summary>
public sealed class CrashReportingAdapter(ITelemetryKit kit)
{
    static readonly string[] ExcludeStackTraceLabels = ["Logging", "Logger", "Debug", nameof(CrashReportingAdapter)];

    public void Log(string message, Exception? e = null) => kit.CrashLog(Describe(message, e, e?.StackTrace));

    public void LogError(string message, Exception? e)
    {
        if (string.IsNullOrWhiteSpace(e?.StackTrace)) e = new CrashReportingCustomException(e is null ? message : $"{message}: {e.Message}", CurrentStack());
        kit.CrashLog(Describe(message, e, e.StackTrace));
        kit.Record(e);
    }

    public void SetUserId(string? userId) => kit.SetUserId(userId);
    public void SetCustomKey(string key, string value) => kit.SetKey(key, value);

    static string Describe(string message, Exception? e, string? stackTrace) =>
        e is null ? message + "\n" : $"{message}\nException: {e}\nStackTrace: \n{stackTrace}\n";

    /// <summary>Of whoever has logged, without the way from there to here.</summary>
    static string CurrentStack() => Environment.StackTrace.Split('\n')
        .Where(line => !ExcludeStackTraceLabels.Any(label => line.Contains(label, StringComparison.Ordinal)) && !line.Contains("System.Environment"))
        .ToMultiLineString();
}

/// <summary>For an error that was logged and not thrown.</summary>
public sealed class CrashReportingCustomException(string message, string stackTrace) : Exception(message)
{
    public override string StackTrace => stackTrace;
}
