namespace Dazidiro.Analytics;

public interface ICrashReportingLogProvider
{
    /// <summary>What is logged before is not reported.</summary>
    void SetIsInitialized(bool isInitialized);
}

/// <summary>Passes warnings and errors on as soon as the kit has started.</summary>
public sealed class CrashReportingLogger(CrashReportingAdapter adapter) : ILogProvider, ICrashReportingLogProvider
{
    bool isInitialized;

    public void SetIsInitialized(bool isInitialized) => this.isInitialized = isInitialized;

    public void Trace(string message) { }
    public void Log(string message) { }
    public void Critical(string message, Exception? e) { }

    public void Warning(string message, Exception? e)
    {
        if (isInitialized) adapter.Log(message, e);
    }

    public void Error(string message, Exception? e)
    {
        if (isInitialized) adapter.LogError(message, e);
    }
}
