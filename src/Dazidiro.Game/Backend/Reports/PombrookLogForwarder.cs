using Dazidiro.Analytics;

namespace Dazidiro.Backend;

/// <summary>Critical messages of the client are reported even before the log is. The last trouble is kept for the debug console.</summary>
public sealed class PombrookLogForwarder
{
    public PombrookLogForwarder(PBLog log, CrashReportingAdapter crashReporting, IDisposer disposer)
    {
        log.OnCriticalLogged.Subscribe(critical => crashReporting.LogError(critical.Message, critical.Cause)).AddTo(disposer);
        log.OnErrorLogged.Subscribe(error => LastError = error.Message).AddTo(disposer);
    }

    public string LastError { get; private set; } = "none";
}
