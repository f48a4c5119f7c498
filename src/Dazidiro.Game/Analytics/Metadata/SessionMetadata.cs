/*
 * Remembers when the latest session started, for the events to tell. Each session start overwrites
 * the time until the disposer ends the subscription, and a direct call of
 * SetCurrentSessionTimeUtcToNow does the same at any moment.
 */
namespace Dazidiro.Analytics;

public interface ISessionMetadata : IMetadata
{
    /// <summary>Null until the first session of this run has started.</summary>
    DateTime? CurrentSessionStartClientTimeUtc { get; }
    void SetCurrentSessionTimeUtcToNow();
}

public sealed class SessionMetadata : ISessionMetadata
{
    readonly ITimeService time;

    public SessionMetadata(ISessionService sessions, ITimeService time, IDisposer disposer)
    {
        this.time = time;
        sessions.OnSessionStart.Subscribe(SetCurrentSessionTimeUtcToNow).AddTo(disposer);
    }

    public DateTime? CurrentSessionStartClientTimeUtc { get; private set; }

    public void SetCurrentSessionTimeUtcToNow() => CurrentSessionStartClientTimeUtc = time.UtcNow;
}
