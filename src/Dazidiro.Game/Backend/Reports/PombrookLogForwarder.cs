using Dazidiro.Analytics;

namespace Dazidiro.Backend;

/// <summary>Critical messages of the client are reported even before the log is.</summary>
public sealed class PombrookLogForwarder
{
    public PombrookLogForwarder(PBLog log, CrashReportingAdapter crashReporting, IDisposer disposer) =>
        log.OnCriticalLogged.Subscribe(critical => crashReporting.LogError(critical.Message, critical.Cause)).AddTo(disposer);
}
